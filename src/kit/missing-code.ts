import { eventBus } from '@/core/event-bus';
import { hasUnsentText, isImportError, reloadForMissingCode } from '@/platform/lazy-code';
import { ErrorCode } from '@/proto-enums';

/**
 * Reloads the page if an action has failed because its code couldn't be downloaded. If a reload isn't possible or would
 * lose unsent text, shows a network error.
 */
export async function recoverMissingCode(error: unknown) {
  if (!isImportError(error)) return;
  if (!hasUnsentText()) await reloadForMissingCode(true);
  await eventBus.emit('error', ErrorCode.ERROR_NETWORK);
}

// Some event handlers don't await the promise of their action. If the code of such an action couldn't be downloaded, the
// browser reports the error here.
globalThis.window?.addEventListener('unhandledrejection', (event) => {
  if (!isImportError(event.reason)) return;
  event.preventDefault();
  void recoverMissingCode(event.reason);
});
