import { resolve } from '@/core/container';
import type { ErrorCode } from '@/proto-enums';
import type { NetErrorHandler } from './net-error';
import { RsocketClient } from './rsocket-client';

/** Ignores one expected error and reports all others. */
export const ignoreError =
  (expected: ErrorCode): NetErrorHandler =>
  (error) =>
    error.code === expected ? undefined : resolve(RsocketClient).defaultErrorHandler(error);
