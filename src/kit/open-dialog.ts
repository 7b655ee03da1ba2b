import { SoundId, playSound } from '@/audio';
import { type DialogRender, dialogManager } from './dialog-manager';
import { isInView } from './use-own-focus';

/** Opens a dialog or drawer with a sound. */
export function openDialog(render: DialogRender, sound: string = SoundId.effOpenDialog) {
  playSound(sound);
  dialogManager.open(render, dialogManager.nextKey());
}

/** Resolves with what the dialog is dismissed with; null when it is closed without an answer. */
export const openDialogForResult = <T>(render: DialogRender) =>
  dialogManager.open(render, dialogManager.nextKey()).promise as Promise<T | null | undefined>;

/** Of each group at most one dialog is open: a second one takes the place of the first. */
export function openDialogInGroup(groupKey: string, render: DialogRender) {
  dialogManager.open(render, groupKey);
}

/** Of each group at most one dialog is open: while there is one, it stays as it is. */
export function openDialogOnce(groupKey: string, render: DialogRender) {
  const open = dialogManager.dialogs.some((entry) => entry.groupKey === groupKey && !entry.dismissed);
  if (!open) openDialogInGroup(groupKey, render);
}

/**
 * For dialogs with lazy-loaded code. Call it on the tap. The returned function says whether the dialog can still open:
 * not if the player has left the page, or if another dialog has opened or closed, for example after a second tap.
 */
export function watchTapped(element: Element) {
  const { top } = dialogManager;
  return () => isInView(element) && dialogManager.top === top;
}
