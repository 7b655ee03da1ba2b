/*
 * Opens the confirmation dialogs for removing and blocking a player; `ContactService` is called
 * only through the callback given to the dialog.
 */
import { currentTranslation } from '@/i18n-shared';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { ContactService } from './contact-service';
import { contactStore } from './contact-store';

export function openContactRemoveDialog(playerId: string) {
  const { confirmRemove } = currentTranslation.t.ui.contact;
  // A null type means that the player is no longer a contact, so there is nothing left to confirm.
  const shouldClose = () => contactStore.contactType(playerId) === null;
  openConfirmDialog(() => ContactService.delete(playerId), { text: confirmRemove, shouldClose });
}

export function openBlockPlayerDialog(playerId: string) {
  const { blockTips, blockTitle } = currentTranslation.t.ui.contact;
  openConfirmDialog(() => ContactService.block(playerId), { title: blockTitle, text: blockTips });
}
