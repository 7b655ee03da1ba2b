/*
 * Wraps the server requests for the e-mail address, sign-in providers, password, username and
 * deletion of an account. Requests whose response lists the identities go through
 * `changeIdentities`, which replaces the list in `identityStore` and then refreshes the bind
 * reward, so observers of either store update without further calls. Requests for a code only
 * return the time for the next one, and the caller passes the code that the user enters to the
 * matching change method.
 */
import { resolve } from '@/core/container';
import { sendRequest, change } from '@/core/requests';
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
  UserChangePasswordByEmailResponse,
  UserChangePasswordRequest,
  UserChangePasswordResponse,
  UserChangePasswordSendCodeRequest,
  UserChangePasswordSendCodeResponse,
  UserCreatePasswordRequest,
  UserCreatePasswordResponse,
  UserCreateUsernameRequest,
  UserCreateUsernameResponse,
  UserDeleteRequest,
  UserDeleteResponse,
  type UserIdentityPb,
  UserUnbindProviderRequest,
  UserUnbindProviderResponse,
  UserVerifyEmailRequest,
  UserVerifyEmailResponse,
  UserVerifyEmailSendCodeRequest,
  UserVerifyEmailSendCodeResponse,
} from '@/net/messages';
import type { RecordClass } from '@/net/record';
import { Session } from '@/net/session';
import type { AuthProvider } from '@/proto-enums';
import { accountBindRewardStore } from '@/quests/gift/gift-status-store';
import { identityStore } from './identity-store';

/** Sends a request and stores the complete list of identities from its response. */
async function changeIdentities(
  request: object,
  type: RecordClass<{ identities?: readonly UserIdentityPb[] | null }>,
) {
  // A response without a list leaves the store as it is. An empty list is still truthy, so it does
  // replace the stored one.
  const isChanged = await change(
    request,
    type,
    ({ identities }) => identities && identityStore.setIdentities(identities),
  );
  // The identities decide whether the player can claim the reward.
  if (isChanged) void accountBindRewardStore.refresh();
  // The refresh isn't awaited, so callers get their result without waiting for the reward status.
  return isChanged;
}

/** Returns the server time from which the next code can be requested, or null if no code was sent. */
const sendCode = async (request: object, type: RecordClass<{ resendAt?: number | null }>) =>
  (await sendRequest(request, type))?.resendAt || null;

/** Requests that change the account of the signed-in user. They report errors themselves. */
export const AccountApi = {
  // Doesn't use `sendCode`, because the caller also needs `devCode` from the response.
  async bindEmailSendCode(email: string) {
    const response = await sendRequest(
      UserBindEmailSendCodeRequest.create({ email }),
      UserBindEmailSendCodeResponse,
    );
    // A missing response and a missing or zero `resendAt` all end up as null, which callers treat
    // as "no code was sent".
    return response?.resendAt ? { resendAt: response.resendAt, devCode: response.devCode } : null;
  },
  bindEmail: (email: string, code: string) =>
    changeIdentities(UserBindEmailRequest.create({ email, code }), UserBindEmailResponse),

  bindProvider: (provider: AuthProvider, credential: string) =>
    changeIdentities(UserBindProviderRequest.create({ provider, credential }), UserBindProviderResponse),
  unbindProvider: (provider: AuthProvider) =>
    changeIdentities(UserUnbindProviderRequest.create({ provider }), UserUnbindProviderResponse),

  changeEmailSendCode: (email: string) =>
    sendCode(UserChangeEmailSendCodeRequest.create({ email }), UserChangeEmailSendCodeResponse),
  changeEmail: (email: string, code: string) =>
    changeIdentities(UserChangeEmailRequest.create({ email, code }), UserChangeEmailResponse),

  // Takes no address, unlike the methods for binding and changing one: the request is empty, so
  // the server has to know where to send the code.
  verifyEmailSendCode: () =>
    sendCode(UserVerifyEmailSendCodeRequest.create({}), UserVerifyEmailSendCodeResponse),
  verifyEmail: (code: string) =>
    changeIdentities(UserVerifyEmailRequest.create({ code }), UserVerifyEmailResponse),

  changePasswordSendCode: () =>
    sendCode(UserChangePasswordSendCodeRequest.create({}), UserChangePasswordSendCodeResponse),
  // Has no callback, so a new password leaves `identityStore` untouched: the user had one before,
  // and the flag stays the same.
  changePassword: (current: string, password: string) =>
    change(UserChangePasswordRequest.create({ current, password }), UserChangePasswordResponse),
  changePasswordByEmail: (code: string, password: string) =>
    change(UserChangePasswordByEmailRequest.create({ code, password }), UserChangePasswordByEmailResponse),
  // The callback ignores the response and only marks the password of this provider in the store.
  // This is enough for the identity cards to stop offering the form for creating one.
  createPassword: (provider: AuthProvider, password: string) =>
    change(UserCreatePasswordRequest.create({ provider, password }), UserCreatePasswordResponse, () =>
      identityStore.setPassword(provider),
    ),
  createUsername: (username: string, password: string) =>
    changeIdentities(UserCreateUsernameRequest.create({ username, password }), UserCreateUsernameResponse),

  // Resolves to true only after the logout has finished, so the caller can rely on the session
  // having ended.
  async delete() {
    // The logout must come after this check. Otherwise, a failed deletion would still sign the
    // user out.
    if (!(await change(UserDeleteRequest.create({}), UserDeleteResponse))) return false;
    await resolve(Session).logout();
    return true;
  },
};
