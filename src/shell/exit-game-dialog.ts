/*
 * Asks for confirmation before exiting the app, with texts in the language at the time of the
 * call.
 */
import { currentTranslation } from '@/i18n-shared';
import { exitApp } from '@/platform/app';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';

export function openExitGameDialog() {
  const { exitGame, exitGameConfirm } = currentTranslation.t.ui.word;
  openConfirmDialog(exitApp, { title: exitGame, text: exitGameConfirm });
}
