/*
 * Turns whatever was thrown into a `NetError`. A `NetError` passes through unchanged, an
 * `HttpFailure` is judged by its reason, status and body, and other values are first reduced to
 * one message text. Codes found in a body or in JSON text go through `toNetError`, which also
 * triggers the notices for a full server and a required update. Normalizing can therefore change
 * shared state, but passing the result in again doesn't repeat the notices.
 */
import { logger } from '@/core/logger';
import { ErrorCode } from '@/proto-enums';
import { HttpFailure } from './http-failure';
import { maintenancePoller } from './maintenance-poller';
import { ErrorMessage } from './messages';
import { isNetError, NetError } from './net-error';
import { isMaintenanceBody } from './ping';
import type { WireMap } from './record';
import { serverFullState } from './server-full';
import { updateManagerApi } from './update-manager-api';

/** Errors with these messages only say that the connection is closed. Their `cause` can contain the reason. */
const CLOSED_MESSAGES = new Set(['Already closed', 'Closed.', 'Closed. ']);
/**
 * Ends the walk through `cause`, which would never stop if an error were its own cause. The depth
 * starts at 0, so at most six levels are read.
 */
const MAX_CAUSE_DEPTH = 5;

/**
 * Keys must match the whole message exactly, including upper and lower case.
 */
const CODE_OF_MESSAGE: Readonly<Record<string, ErrorCode>> = {
  timeout: ErrorCode.REQUEST_TIMEOUT,
  'Access Denied': ErrorCode.ACCESS_DENIED,
  'Invalid bearer token': ErrorCode.BAD_ACCESS_TOKEN,
};

/**
 * Converts all errors to `NetError`. Informs the player if the server is full, in maintenance or requires an update.
 */
export const ErrorNormalizer = {
  normalize(failure: unknown): NetError {
    if (isNetError(failure)) return failure;
    if (failure instanceof HttpFailure) return fromHttp(failure);
    logger.error(failure);
    const message = resolveMessage(failure);
    if (message === undefined) return new NetError(ErrorCode.ERROR_NETWORK);
    // Reached only if no `cause` had a more useful text.
    if (CLOSED_MESSAGES.has(message)) return new NetError(ErrorCode.ALREADY_CLOSED, undefined, message);
    // The text can be anything. Without the check for own keys, "constructor" would find an
    // inherited function instead of a code.
    const code = Object.hasOwn(CODE_OF_MESSAGE, message) ? CODE_OF_MESSAGE[message] : undefined;
    return code === undefined
      ? toNetError(parseJsonOrNull(message), message)
      : new NetError(code, undefined, message);
  },
};

function fromHttp({ reason, message, status, body }: HttpFailure) {
  if (reason === 'timeout') return new NetError(ErrorCode.REQUEST_TIMEOUT, undefined, message);
  if (reason === 'network') return new NetError(ErrorCode.ERROR_NETWORK, undefined, message);
  // A 503 without the maintenance body continues below like other statuses, and the poller stays
  // as it is.
  if (status === 503 && isMaintenanceBody(body)) {
    maintenancePoller.setActive(true);
    return new NetError(ErrorCode.ERROR_NETWORK, status, message);
  }
  return toNetError(body, message, status);
}

/**
 * Returns undefined if there is no text at all. For "Closed." caused by "Closed." caused by
 * "Access Denied", it descends to depth 2 and returns "Access Denied".
 */
function resolveMessage(failure: unknown, depth = 0): string | undefined {
  if (!failure || depth > MAX_CAUSE_DEPTH) return undefined;
  const { message, cause } = failure as { message?: unknown; cause?: unknown };
  const raw = typeof failure === 'string' ? failure : message;
  if (typeof raw !== 'string') return undefined;
  // The greedy `.+` runs to the last bracket, so `{"a": 366, "c": ["x"]}` stays whole. A lazy
  // match would cut it off after `"x"`.
  const original = /Original cause \[Error: (.+)\]/.exec(raw)?.[1];
  if (original !== undefined) return original;
  // If the cause has no text or an empty one, the closed message itself is the result.
  return (CLOSED_MESSAGES.has(raw) && resolveMessage(cause, depth + 1)) || raw;
}

/** Creates a `NetError` with the error code in `body`. Ignores the text in `body`, which isn't meant for players. */
function toNetError(body: unknown, message: string, status?: number) {
  // Text that isn't JSON arrives here as null and counts as an empty record, so it ends as a
  // network error.
  const { code } = ErrorMessage.fromAlias(typeof body === 'object' && body ? (body as WireMap) : {});
  if (!code) return new NetError(ErrorCode.ERROR_NETWORK, status, message);
  if (code === ErrorCode.APP_VERSION_REQUIRES_UPDATE) updateManagerApi().notifyRequiresUpdate();
  if (code === ErrorCode.SERVER_FULL) serverFullState.notifyServerFull();
  // The general code `ERROR` gets no text, because `message` can be the raw JSON.
  return new NetError(code, status, code === ErrorCode.ERROR ? '' : message);
}

/**
 * The JSON text `null` gives the same result as invalid text, so callers can't tell them apart.
 */
export function parseJsonOrNull(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
