import { SoundId, playSound } from '@/audio';
import { type DialogRender, dialogManager } from './dialog-manager';
import { isReachable } from './use-dialog-focus';

export function openDialog(render: DialogRender, sound: string = SoundId.effOpenDialog) {
  playSound(sound);
  dialogManager.open(render, dialogManager.nextKey());
}

/** Resolves with the value passed to `dismiss`, or with null if the player closes the dialog. */
export const openDialogForResult = <T>(render: DialogRender) =>
  dialogManager.open(render, dialogManager.nextKey()).promise as Promise<T | null | undefined>;

/** Opens a dialog. It replaces an open dialog of the same group. */
export function openDialogInGroup(groupKey: string, render: DialogRender) {
  dialogManager.open(render, groupKey);
}

/** Opens a dialog unless one of the same group is already open. */
export function openDialogOnce(groupKey: string, render: DialogRender) {
  const open = dialogManager.dialogs.some((entry) => entry.groupKey === groupKey && !entry.dismissed);
  if (!open) openDialogInGroup(groupKey, render);
}

/**
 * Call this when the player taps a button that opens a lazy-loaded dialog. After loading, call the returned function:
 * it returns false if the dialog should no longer open, because the player has left the page, or another dialog has
 * opened or closed.
 */
export function createDialogOpenCheck(element: Element) {
  const { top } = dialogManager;
  return () => isReachable(element) && dialogManager.top === top;
}
