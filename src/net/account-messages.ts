/*
 * Declares the records that requests to the `/api/user` paths send and get back. Each field pairs
 * a readable name with a one-letter key, and the key is what goes over the wire, so a changed
 * letter breaks the exchange with the server while a renamed property doesn't. Several operations
 * take two steps: a send-code request first, then a request that carries the code. Many answers
 * bring the list of `UserIdentityPb`, so the caller can replace the list it holds.
 */
import type { AuthProvider } from '@/proto-enums';
import { boolean, number, struct, record, records, request, response, text, texts } from './record';

/**
 * Shared by `UserPb`, `UserDetailsPb` and `UserCurrentPb`, so a field added here appears in all
 * three. Its key must not be `g` or `j`, which two of them use for a field of their own.
 */
const user = {
  id: text('a'),
  username: text('b'),
  nickname: text('c'),
  status: number('d'),
  createdAt: number('f'),
};

/**
 * Used by both `UserCreatePb` and `UserCreateRequest`, which therefore stay in step. The request
 * sends these fields at its top level, not as a nested record.
 */
const newUser = { username: text('a'), password: text('b'), status: number('c'), roleIds: texts('d') };

/**
 * `provider` travels as a plain number. `AuthProvider` is imported as a type, so it checks nothing
 * at runtime.
 */
export class UserIdentityPb extends struct('UserIdentityPb', {
  id: text('a'),
  userId: text('b'),
  provider: number<AuthProvider>('c'),
  username: text('d'),
  /** 1 if the identity has a password, otherwise 0. */
  password: number('e'),
  verified: boolean('f'),
  createdAt: number('g'),
}) {}

export class UserIdentitiesRequest extends request('UserIdentitiesRequest', '/api/user/identities', {}) {}
export class UserIdentitiesResponse extends response('UserIdentitiesResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserBindEmailSendCodeRequest extends request(
  'UserBindEmailSendCodeRequest',
  '/api/user/bind-email/send-code',
  { email: text('a') },
) {}
export class UserBindEmailSendCodeResponse extends response('UserBindEmailSendCodeResponse', {
  resendAt: number('a'),
  /** Only sent by test servers, which don't send e-mails. */
  devCode: text('b'),
}) {}

/**
 * Repeats the address next to the code, whereas `UserVerifyEmailRequest` sends the code alone.
 */
export class UserBindEmailRequest extends request('UserBindEmailRequest', '/api/user/bind-email', {
  email: text('a'),
  code: text('b'),
}) {}
export class UserBindEmailResponse extends response('UserBindEmailResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserBindProviderRequest extends request('UserBindProviderRequest', '/api/user/bind-provider', {
  provider: number<AuthProvider>('a'),
  credential: text('b'),
}) {}
export class UserBindProviderResponse extends response('UserBindProviderResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserUnbindProviderRequest extends request(
  'UserUnbindProviderRequest',
  '/api/user/unbind-provider',
  { provider: number<AuthProvider>('a') },
) {}
export class UserUnbindProviderResponse extends response('UserUnbindProviderResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserChangeEmailSendCodeRequest extends request(
  'UserChangeEmailSendCodeRequest',
  '/api/user/change-email/send-code',
  { email: text('a') },
) {}
export class UserChangeEmailSendCodeResponse extends response('UserChangeEmailSendCodeResponse', {
  resendAt: number('a'),
}) {}

export class UserChangeEmailRequest extends request('UserChangeEmailRequest', '/api/user/change-email', {
  email: text('a'),
  code: text('b'),
}) {}
export class UserChangeEmailResponse extends response('UserChangeEmailResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

/**
 * Has no fields, so unlike the requests for binding or changing an address, it doesn't name the
 * address.
 */
export class UserVerifyEmailSendCodeRequest extends request(
  'UserVerifyEmailSendCodeRequest',
  '/api/user/verify-email/send-code',
  {},
) {}
export class UserVerifyEmailSendCodeResponse extends response('UserVerifyEmailSendCodeResponse', {
  resendAt: number('a'),
}) {}

export class UserVerifyEmailRequest extends request('UserVerifyEmailRequest', '/api/user/verify-email', {
  code: text('a'),
}) {}
export class UserVerifyEmailResponse extends response('UserVerifyEmailResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserChangePasswordSendCodeRequest extends request(
  'UserChangePasswordSendCodeRequest',
  '/api/user/change-password/send-code',
  {},
) {}
export class UserChangePasswordSendCodeResponse extends response('UserChangePasswordSendCodeResponse', {
  resendAt: number('a'),
}) {}

/**
 * Takes the current password under `a`, where `UserChangePasswordByEmailRequest` takes a code
 * under the same key. The path tells the server which of the two it gets.
 */
export class UserChangePasswordRequest extends request(
  'UserChangePasswordRequest',
  '/api/user/change-password',
  { current: text('a'), password: text('b') },
) {}
export class UserChangePasswordResponse extends response('UserChangePasswordResponse', {}) {}

export class UserChangePasswordByEmailRequest extends request(
  'UserChangePasswordByEmailRequest',
  '/api/user/change-password/by-email',
  { code: text('a'), password: text('b') },
) {}
export class UserChangePasswordByEmailResponse extends response('UserChangePasswordByEmailResponse', {}) {}

export class UserCreatePasswordRequest extends request(
  'UserCreatePasswordRequest',
  '/api/user/create-password',
  { provider: number<AuthProvider>('a'), password: text('b') },
) {}
/**
 * Brings no identities, so a caller that needs their current `password` flags has to send
 * `UserIdentitiesRequest`.
 */
export class UserCreatePasswordResponse extends response('UserCreatePasswordResponse', {}) {}

export class UserCreateUsernameRequest extends request(
  'UserCreateUsernameRequest',
  '/api/user/create-username',
  { username: text('a'), password: text('b') },
) {}
export class UserCreateUsernameResponse extends response('UserCreateUsernameResponse', {
  identities: records('a', () => UserIdentityPb),
}) {}

export class UserDeleteRequest extends request('UserDeleteRequest', '/api/user/delete', {
  ids: texts('a'),
}) {}
export class UserDeleteResponse extends response('UserDeleteResponse', {}) {}

export class UserCreatePb extends struct('UserCreatePb', newUser) {}

/**
 * The keys differ from those of `newUser`: `status` is `b` here but `c` there, and `roleIds` is
 * `c` here but `d` there. The two field lists can't be merged.
 */
export class UserUpdatePb extends struct('UserUpdatePb', {
  nickname: text('a'),
  status: number('b'),
  roleIds: texts('c'),
}) {}

export class UserPb extends struct('UserPb', user) {}

export class UserDetailsPb extends struct('UserDetailsPb', { ...user, roleIds: texts('j') }) {}

export class UserCurrentPb extends struct('UserCurrentPb', { ...user, authorities: texts('g') }) {}

/**
 * The only request here that names its HTTP method. The others leave it to the default of
 * `request`.
 */
export class UserCurrentRequest extends request('UserCurrentRequest', '/api/user/current', {}, 'GET') {}
/**
 * The user is nested, so `a` means the whole record at the top level and the user's id inside it.
 */
export class UserCurrentResponse extends response('UserCurrentResponse', {
  user: record('a', () => UserCurrentPb),
}) {}

export class UserCreateRequest extends request('UserCreateRequest', '/api/user/create', newUser) {}
export class UserCreateResponse extends response('UserCreateResponse', {}) {}
