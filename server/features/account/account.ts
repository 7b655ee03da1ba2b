/*
 * Handles the requests with which signed-in users manage their ways to sign in: listing, binding,
 * changing and removing identities, setting passwords and deleting the account. The handlers
 * change the `User` object directly, and those that change the identities, apart from passwords,
 * answer with the complete new list. A refusal ends the handler, so checks and e-mail codes come
 * before the changes they protect.
 */
import {
  UserBindEmailRequest,
  UserBindEmailResponse,
  UserBindEmailSendCodeRequest,
  UserBindEmailSendCodeResponse,
  UserBindProviderRequest,
  UserBindProviderResponse,
  UserChangeEmailRequest,
  UserChangeEmailResponse,
  UserChangeEmailSendCodeRequest,
  UserChangeEmailSendCodeResponse,
  UserChangePasswordByEmailRequest,
  UserChangePasswordRequest,
  UserChangePasswordSendCodeRequest,
  UserChangePasswordSendCodeResponse,
  UserCreatePasswordRequest,
  UserCreateUsernameRequest,
  UserCreateUsernameResponse,
  UserDeleteRequest,
  UserIdentitiesRequest,
  UserIdentitiesResponse,
  UserIdentityPb,
  UserUnbindProviderRequest,
  UserUnbindProviderResponse,
  UserVerifyEmailRequest,
  UserVerifyEmailResponse,
  UserVerifyEmailSendCodeRequest,
  UserVerifyEmailSendCodeResponse,
} from '@/net/messages';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { userRoute } from '../../wire/routes';
import { consumeEmailCode, sendEmailCode } from '../../world/email-codes';
import { refuse } from '../../world/refusal';
import {
  findUser,
  hashPassword,
  hasPassword,
  type Identity,
  newIdentity,
  findPlayerByUser,
  removeUser,
  setPassword,
  type User,
} from '../../world/users';
import { guildOf, leaveGuild } from '../guild/guilds';
import { readProviderToken } from './provider-tokens';

/**
 * Builds the list for the client. The stored password is reduced to 1 or 0, so its hash isn't
 * sent.
 */
const identitiesOf = (user: User) => ({
  identities: user.identities.map(({ id, provider, name, password, verified, createdAt }) =>
    UserIdentityPb.create({
      id,
      userId: user.id,
      provider,
      username: name,
      password: password ? 1 : 0,
      verified,
      createdAt,
    }),
  ),
});

/**
 * Callers use the result without a check, because a missing identity is refused here. `bind`
 * allows one identity per provider, so the first match is enough.
 */
const findIdentity = (user: User, provider: AuthProvider): Identity =>
  user.identities.find((each) => each.provider === provider) ?? refuse(ErrorCode.USER_IDENTITY_NOT_FOUND);

const emailOf = (user: User) => findIdentity(user, AuthProvider.email).name;

/**
 * Adds an identity after all checks have passed, so a refusal leaves the user unchanged. An empty
 * or null name counts as a bad credential. The user's own identities are checked first: someone
 * with a Google account who offers another user's Google account gets
 * ACCOUNT_PROVIDER_ALREADY_BOUND, not ACCOUNT_ALREADY_BOUND.
 */
function bind(user: User, provider: AuthProvider, name?: string | null, password?: string) {
  if (!name) return refuse(ErrorCode.BAD_CREDENTIAL);
  if (user.identities.some((each) => each.provider === provider))
    return refuse(ErrorCode.ACCOUNT_PROVIDER_ALREADY_BOUND);
  if (findUser(provider, name))
    return refuse(provider === AuthProvider.email ? ErrorCode.EMAIL_EXISTS : ErrorCode.ACCOUNT_ALREADY_BOUND);
  const created = newIdentity(provider, name, password);
  user.identities.push(created);
  return created;
}

userRoute(UserIdentitiesRequest, (user) => UserIdentitiesResponse.create(identitiesOf(user)));

userRoute(UserBindEmailSendCodeRequest, (_, { email }) => {
  const { resendAt, code } = sendEmailCode(email ?? '');
  return UserBindEmailSendCodeResponse.create({ resendAt, devCode: code });
});
userRoute(UserBindEmailRequest, (user, { email, code }) => {
  consumeEmailCode(email ?? '', code ?? '');
  // `bind` returns the same object that it added to the user, so setting the flag here changes the
  // stored identity.
  bind(user, AuthProvider.email, email).verified = true;
  return UserBindEmailResponse.create(identitiesOf(user));
});

userRoute(UserBindProviderRequest, (user, { provider, credential }) => {
  bind(user, provider!, readProviderToken(provider, credential ?? ''));
  return UserBindProviderResponse.create(identitiesOf(user));
});
// Keeps at least one identity, because otherwise the user couldn't sign in again. A guest with no
// other identity who unbinds Google gets USER_IDENTITY_NOT_FOUND, because the lookup comes before
// the count.
userRoute(UserUnbindProviderRequest, (user, { provider }) => {
  const removed = findIdentity(user, provider ?? AuthProvider.google);
  if (user.identities.length === 1) return refuse(ErrorCode.ACCOUNT_LAST_LOGIN_METHOD);
  user.identities = user.identities.filter((each) => each !== removed);
  return UserUnbindProviderResponse.create(identitiesOf(user));
});

userRoute(UserChangeEmailSendCodeRequest, (_, { email }) =>
  UserChangeEmailSendCodeResponse.create({ resendAt: sendEmailCode(email ?? '').resendAt }),
);
userRoute(UserChangeEmailRequest, (user, { email, code }) => {
  consumeEmailCode(email ?? '', code ?? '');
  // The search includes the user's own identity, so changing to the current address is refused as
  // well.
  if (findUser(AuthProvider.email, email!)) return refuse(ErrorCode.EMAIL_EXISTS);
  // Changes the identity in place, so its id, creation time and password stay.
  Object.assign(findIdentity(user, AuthProvider.email), { name: email, verified: true });
  return UserChangeEmailResponse.create(identitiesOf(user));
});

// The code goes to the address on record, not to one from the request. Without an e-mail identity,
// `emailOf` refuses before anything is sent.
userRoute(UserVerifyEmailSendCodeRequest, (user) =>
  UserVerifyEmailSendCodeResponse.create({ resendAt: sendEmailCode(emailOf(user)).resendAt }),
);
userRoute(UserVerifyEmailRequest, (user, { code }) => {
  consumeEmailCode(emailOf(user), code ?? '');
  findIdentity(user, AuthProvider.email).verified = true;
  return UserVerifyEmailResponse.create(identitiesOf(user));
});

userRoute(UserChangePasswordSendCodeRequest, (user) =>
  UserChangePasswordSendCodeResponse.create({ resendAt: sendEmailCode(emailOf(user)).resendAt }),
);
userRoute(UserChangePasswordByEmailRequest, (user, { code, password }) => {
  // Checked before the code, so a request without a new password doesn't use the code.
  if (!password) return refuse(ErrorCode.BAD_REQUEST);
  consumeEmailCode(emailOf(user), code ?? '');
  setPassword(user, password);
});
userRoute(UserChangePasswordRequest, (user, { current, password }) => {
  if (!password) return refuse(ErrorCode.BAD_REQUEST);
  if (!hasPassword(user, current ?? '')) return refuse(ErrorCode.USER_PASSWORD_NOT_MATCH);
  setPassword(user, password);
});
userRoute(UserCreatePasswordRequest, (user, { provider, password }) => {
  const target = findIdentity(user, provider ?? AuthProvider.email);
  // This request carries neither the current password nor an e-mail code, so it may set a first
  // password but not replace one.
  if (target.password) return refuse(ErrorCode.USER_PASSWORD_ALREADY_SET);
  if (!password) return refuse(ErrorCode.BAD_REQUEST);
  target.password = hashPassword(password);
});

userRoute(UserCreateUsernameRequest, (user, { username, password }) => {
  // Comes before `bind`, which would report a taken name as ACCOUNT_ALREADY_BOUND. A missing name
  // skips this check and is refused by `bind`.
  if (username && findUser(AuthProvider.username, username)) return refuse(ErrorCode.USERNAME_EXISTS);
  bind(user, AuthProvider.username, username, password ?? '');
  return UserCreateUsernameResponse.create(identitiesOf(user));
});

userRoute(UserDeleteRequest, (user) => {
  // The player and the guild are looked up while the user still exists, because the search for the
  // player starts from the user. A user without a player has no guild to leave.
  const player = findPlayerByUser(user);
  const guild = player && guildOf(player);
  removeUser(user);
  if (guild) leaveGuild(guild, player);
});
