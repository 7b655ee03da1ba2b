import { currentTranslation } from '@/i18n-shared';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { ContactService } from './contact-service';

export const openContactRemoveDialog = (playerId: string) =>
  openConfirmDialog(() => ContactService.delete(playerId), currentTranslation.t.ui.contact.confirmRemove);

export function openBlockPlayerDialog(playerId: string) {
  const { blockTips, blockTitle } = currentTranslation.t.ui.contact;
  openConfirmDialog(() => ContactService.block(playerId), blockTips, null, blockTitle);
}
