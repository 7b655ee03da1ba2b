import { eventBus } from '@/core/event-bus';
import { hasUnsentText, isMissingCode, reloadForMissingCode } from '@/platform/lazy-code';
import { ErrorCode } from '@/proto-enums';

/**
 * Reloads the page if an action has failed because of missing code. If that isn't possible or would lose unsent text,
 * shows a network error.
 */
export async function recoverMissingCode(error: unknown) {
  if (!isMissingCode(error)) return;
  if (!hasUnsentText()) await reloadForMissingCode(true);
  await eventBus.emit('error', ErrorCode.ERROR_NETWORK);
}

// Handles missing code in event handlers that don't wait for the promise of their action.
globalThis.window?.addEventListener('unhandledrejection', (event) => {
  if (!isMissingCode(event.reason)) return;
  event.preventDefault();
  void recoverMissingCode(event.reason);
});
