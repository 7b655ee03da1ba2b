import { eventBus } from '@/core/event-bus';
import { hasUnsentText, isMissingCode, reloadForMissingCode } from '@/platform/lazy-code';
import { ErrorCode } from '@/proto-enums';

/** After a press that did nothing because a part of the client did not arrive. */
export async function recoverMissingCode(error: unknown) {
  if (!isMissingCode(error)) return;
  if (!hasUnsentText()) await reloadForMissingCode(true);
  await eventBus.emit('error', ErrorCode.ERROR_NETWORK);
}

// Controls that don't wait for what they have begun.
globalThis.window?.addEventListener('unhandledrejection', (event) => {
  if (!isMissingCode(event.reason)) return;
  event.preventDefault();
  void recoverMissingCode(event.reason);
});
