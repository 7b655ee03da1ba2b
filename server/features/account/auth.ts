/*
 * Signs users in as guests, through a provider, with a password or with a refresh token, and
 * resets passwords with an e-mailed code. Every sign-in ends in `grantTokens`. Guests, providers
 * and passwords share one scheme: the user is looked up by provider and name, and is created if
 * there is none.
 */
import { isEmail } from '@/core/texts';
import {
  AuthGuestRequest,
  AuthLoginRequest,
  AuthProviderRequest,
  AuthResetPasswordRequest,
  AuthResetPasswordSendCodeRequest,
  AuthResetPasswordSendCodeResponse,
  AuthTokenRequest,
} from '@/net/messages';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { publicRoute } from '../../wire/routes';
import { consumeEmailCode, sendEmailCode } from '../../world/email-codes';
import { refuse } from '../../world/refusal';
import {
  createUser,
  findUser,
  grantTokens,
  hasPassword,
  newIdentity,
  findUserByRefreshToken,
  setPassword,
} from '../../world/users';
import { readProviderToken } from './provider-tokens';

/** Creates an account at the first sign-in. */
const signIn = (provider: AuthProvider, name?: string | null) =>
  name
    ? grantTokens(findUser(provider, name) ?? createUser(newIdentity(provider, name)))
    : refuse(ErrorCode.BAD_CREDENTIAL);

publicRoute(AuthGuestRequest, ({ deviceId }) => signIn(AuthProvider.guest, deviceId));

// The token is read before any user is looked up, and the address in it becomes the name of the
// account.
publicRoute(AuthProviderRequest, ({ provider, credential }) =>
  signIn(provider!, readProviderToken(provider, credential ?? '')),
);

publicRoute(AuthLoginRequest, ({ username, password }) => {
  if (!username || !password) return refuse(ErrorCode.BAD_CREDENTIAL);
  const provider = isEmail(username) ? AuthProvider.email : AuthProvider.username;
  // Guests can also choose an e-mail address as their user name.
  const existingUser = findUser(provider, username) ?? findUser(AuthProvider.username, username);
  // This check must come before the tokens are granted, as the lookup above went by name alone.
  if (existingUser && !hasPassword(existingUser, password)) return refuse(ErrorCode.BAD_CREDENTIAL);
  // An unknown name isn't refused. It becomes a new account with the given password.
  return grantTokens(existingUser ?? createUser(newIdentity(provider, username, password)));
});

publicRoute(AuthTokenRequest, ({ refreshToken }) => grantTokens(findUserByRefreshToken(refreshToken ?? '')));

publicRoute(AuthResetPasswordSendCodeRequest, ({ email }) =>
  AuthResetPasswordSendCodeResponse.create({ resendAt: sendEmailCode(email ?? '').resendAt }),
);

publicRoute(AuthResetPasswordRequest, ({ email, code, password }) => {
  consumeEmailCode(email ?? '', code ?? '');
  const user = findUser(AuthProvider.email, email!);
  // A missing password gets the same refusal as an address without an account.
  if (!user || !password) return refuse(ErrorCode.USER_NOT_FOUND);
  setPassword(user, password);
});
