/*
 * Declares the records for connecting, server notices and signing in, each with the letters that
 * replace its field names in messages. The called functions return complete classes with path,
 * fields and conversion, so the class bodies stay empty and only provide a name for value and
 * type. A letter needs to be unique only within its record.
 */
import type { AuthProvider, ErrorCode } from '@/proto-enums';
import { number, push, request, response, text, texts } from './record';

/** The first message on the main channel. */
export class AuthConnectRequest extends request('AuthConnectRequest', '/setup', {
  appVersion: text('a'),
  assetVersion: text('b'),
}) {}

/**
 * `ErrorCode` is only a compile-time type: decoding accepts any number. As `code` is a number
 * here, `loggable` doesn't take it for a secret, unlike the text `code` of
 * `AuthResetPasswordRequest`.
 */
export class ErrorMessage extends push('ErrorMessage', '/msg/error', {
  code: number<ErrorCode>('a'),
  message: text('b'),
  errors: texts('c'),
}) {}

export class ServerClosedMessage extends push('ServerClosedMessage', '/msg/server/closed', {
  message: text('a'),
}) {}

export class AuthLoginRequest extends request('AuthLoginRequest', '/api/auth/login', {
  username: text('a'),
  password: text('b'),
}) {}

export class AuthGuestRequest extends request('AuthGuestRequest', '/api/auth/guest', {
  deviceId: text('a'),
}) {}

export class AuthProviderRequest extends request('AuthProviderRequest', '/api/auth/provider', {
  provider: number<AuthProvider>('a'),
  /** Identity token from the provider. */
  credential: text('b'),
}) {}

export class AuthTokenRequest extends request('AuthTokenRequest', '/api/auth/token', {
  refreshToken: text('a'),
}) {}
/**
 * Decoding doesn't require any field: one that is absent or has the wrong type is simply missing
 * from the record.
 */
export class AuthTokenResponse extends response('AuthTokenResponse', {
  accessToken: text('a'),
  /** Lifetime of the access token, in seconds. */
  expiresIn: number('b'),
  refreshToken: text('c'),
  tokenType: text('d'),
}) {}

export class AuthResetPasswordSendCodeRequest extends request(
  'AuthResetPasswordSendCodeRequest',
  '/api/auth/reset-password/send-code',
  { email: text('a') },
) {}
export class AuthResetPasswordSendCodeResponse extends response('AuthResetPasswordSendCodeResponse', {
  resendAt: number('a'),
}) {}

export class AuthResetPasswordRequest extends request(
  'AuthResetPasswordRequest',
  '/api/auth/reset-password',
  { email: text('a'), code: text('b'), password: text('c') },
) {}
/**
 * Without declared fields, anything that arrives is kept under the key it came with.
 */
export class AuthResetPasswordResponse extends response('AuthResetPasswordResponse', {}) {}

export class AuthSignupRequest extends request('AuthSignupRequest', '/api/auth/signup', {
  username: text('a'),
  password: text('b'),
}) {}

export * from './account-messages';
