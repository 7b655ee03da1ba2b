import { resolve } from '@/core/container';
import { sendRequest } from '@/core/requests';
import type { ErrorCode } from '@/proto-enums';
import type { NetErrorHandler } from './net-error';
import type { RecordClass } from './record';
import { RsocketClient } from './rsocket-client';

/** Ignores one expected error and reports all others. */
export const ignoreError =
  (expected: ErrorCode): NetErrorHandler =>
  (error) =>
    error.code === expected ? undefined : resolve(RsocketClient).defaultErrorHandler(error);

/**
 * Loads the data of a store. Returns an empty record if the server refuses the request with the code `expected`, because
 * it has no data for the player yet. Throws after all other errors, which have already been reported.
 */
export async function loadOrEmpty<T extends object>(
  request: object,
  type: RecordClass<T>,
  expected: ErrorCode,
): Promise<T> {
  let refused = false;
  const response = await sendRequest(request, type, {
    errorHandler(error) {
      refused = error.code === expected;
      return refused || resolve(RsocketClient).handleUnexpectedError(error);
    },
  });
  if (!response && !refused) throw new Error(`No ${type.CLASS} received`);
  return response ?? type.create();
}
