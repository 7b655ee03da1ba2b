import { ERROR_CODE_BY_NAME, ErrorCode } from '@/proto-enums';

/** The error of a failed request, on the main channel (a WebSocket) or over HTTP. */
export class NetError extends Error {
  override readonly name = 'NetError';
  readonly code: ErrorCode;
  /** Status code of the HTTP response, if any. */
  readonly status?: number;

  constructor(code: ErrorCode | keyof typeof ErrorCode, status?: number, message = '') {
    super(message);
    this.code = typeof code === 'string' ? (ERROR_CODE_BY_NAME[code] as ErrorCode) : code;
    this.status = status;
  }
}

export type NetErrorHandler = (error: NetError) => unknown;

export const isNetError = (value: unknown): value is NetError => value instanceof NetError;

/** If a request over the WebSocket connection fails with one of these codes, the user is signed out. */
export const SIGN_OUT_CODES: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.EMPTY_TOKEN,
  ErrorCode.ACCESS_DENIED,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
]);

/** If the server refuses a token or closes the WebSocket connection with one of these codes, the user is signed out. */
export const AUTH_ERROR_CODES: ReadonlySet<ErrorCode> = new Set([
  ...SIGN_OUT_CODES,
  ErrorCode.USER_NOT_FOUND,
  ErrorCode.USER_SUSPENDED,
  ErrorCode.FORCE_LOGOUT,
  ErrorCode.PLAYER_NOT_FOUND,
]);

export const isAuthErrorCode = (code: ErrorCode) => AUTH_ERROR_CODES.has(code);

/** If an `error` event has one of these codes, for example after an HTTP request or a push, the user is signed out. */
const FORCED_LOGOUT_CODES: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.FORCE_LOGOUT,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
]);

export const isForcedLogoutCode = (code: ErrorCode) => FORCED_LOGOUT_CODES.has(code);
