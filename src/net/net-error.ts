import { ERROR_CODE_BY_NAME, ErrorCode } from '@/proto-enums';

/** Every failed server call ends as one of these, whichever channel it took. */
export class NetError extends Error {
  override readonly name = 'NetError';
  readonly code: ErrorCode;
  /** The HTTP status, when the failure came with a reply. */
  readonly status?: number;

  constructor(code: ErrorCode | keyof typeof ErrorCode, status?: number, message = '') {
    super(message);
    this.code = typeof code === 'string' ? (ERROR_CODE_BY_NAME[code] as ErrorCode) : code;
    this.status = status;
  }
}

export type NetErrorHandler = (error: NetError) => unknown;

export const isNetError = (value: unknown): value is NetError => value instanceof NetError;

/** Codes that end the session when a token or a connection is refused with them. */
export const AUTH_ERROR_CODES: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.EMPTY_TOKEN,
  ErrorCode.ACCESS_DENIED,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
  ErrorCode.USER_NOT_FOUND,
  ErrorCode.PLAYER_NOT_FOUND,
]);

export const isAuthErrorCode = (code: ErrorCode) => AUTH_ERROR_CODES.has(code);

/** Codes that end the session when a request of the game is refused with them. */
export const SIGNS_OUT: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.EMPTY_TOKEN,
  ErrorCode.ACCESS_DENIED,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
]);

/** Codes that end the session whoever reports them. */
const FORCED_LOGOUT: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.FORCE_LOGOUT,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
]);

export const isForcedLogoutCode = (code: ErrorCode) => FORCED_LOGOUT.has(code);
