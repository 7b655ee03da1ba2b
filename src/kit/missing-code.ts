import { eventBus } from '@/core/event-bus';
import { hasUnsentText, isMissingCode, reloadForMissingCode } from '@/platform/lazy-code';
import { ErrorCode } from '@/proto-enums';

/**
 * Call this when an action has failed. If missing code is the cause, the page reloads. If a reload isn't possible or
 * would lose unsent text, the player sees a network error instead.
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
