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
import { openRoute } from '../../wire/routes';
import { checkCode, sendCode } from '../../world/mail-codes';
import { refuse } from '../../world/refusal';
import {
  createUser,
  findUser,
  grantTokens,
  hashPassword,
  isPassword,
  newIdentity,
  userOfRefreshToken,
} from '../../world/users';
import { readProviderToken } from './provider-tokens';

/** A user who signs in for the first time gets an account. */
const signIn = (provider: AuthProvider, name?: string | null) =>
  name
    ? grantTokens(findUser(provider, name) ?? createUser(newIdentity(provider, name)))
    : refuse(ErrorCode.BAD_CREDENTIAL);

openRoute(AuthGuestRequest, ({ deviceId }) => signIn(AuthProvider.guest, deviceId));

openRoute(AuthProviderRequest, ({ provider, credential }) =>
  signIn(provider!, readProviderToken(provider, credential ?? '')),
);

openRoute(AuthLoginRequest, ({ username, password }) => {
  if (!username || !password) return refuse(ErrorCode.BAD_CREDENTIAL);
  const provider = isEmail(username) ? AuthProvider.email : AuthProvider.username;
  const known = findUser(provider, username);
  const identity = known?.identities.find(({ name }) => name === username);
  if (identity && !isPassword(password, identity.password)) return refuse(ErrorCode.BAD_CREDENTIAL);
  return grantTokens(known ?? createUser(newIdentity(provider, username, password)));
});

openRoute(AuthTokenRequest, ({ refreshToken }) => grantTokens(userOfRefreshToken(refreshToken ?? '')));

openRoute(AuthResetPasswordSendCodeRequest, ({ email }) =>
  AuthResetPasswordSendCodeResponse.create({ resendAt: sendCode(email ?? '').resendAt }),
);

openRoute(AuthResetPasswordRequest, ({ email, code, password }) => {
  checkCode(email ?? '', code ?? '');
  const identity = findUser(AuthProvider.email, email!)?.identities.find(({ name }) => name === email);
  if (!identity || !password) return refuse(ErrorCode.USER_NOT_FOUND);
  identity.password = hashPassword(password);
});
