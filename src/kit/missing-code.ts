import { ErrorCode } from '@/proto-enums';
import { eventBus } from '@/core/event-bus';

/** Failures of code that is fetched when it is first needed. */
const failures = new WeakSet<Error>();

globalThis.window?.addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));

/** The player hears of a press that did nothing because a part of the client did not arrive. */
export function tellOfMissingCode(error: unknown) {
  if (error instanceof Error && failures.has(error)) void eventBus.emit('error', ErrorCode.ERROR_NETWORK);
}
