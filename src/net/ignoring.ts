import { resolve } from '@/core/container';
import type { ErrorCode } from '@/proto-enums';
import type { NetErrorHandler } from './net-error';
import { RsocketClient } from './rsocket-client';

/** For requests that the server may refuse for a reason that is no news to the player. */
export const ignoring =
  (expected: ErrorCode): NetErrorHandler =>
  (error) =>
    error.code === expected ? undefined : resolve(RsocketClient).defaultErrorHandler(error);
