import { SoundId, playSound } from '@/audio';
import { type DialogRender, dialogManager } from './dialog-manager';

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
