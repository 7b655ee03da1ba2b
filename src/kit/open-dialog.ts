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
 * For a dialog whose code has still to come: whether the player still looks at what they tapped. It must not open over
 * what they have gone on to meanwhile, nor twice for two taps.
 */
export function watchTapped(element: Element) {
  const { top } = dialogManager;
  return () => isInView(element) && dialogManager.top === top;
}
