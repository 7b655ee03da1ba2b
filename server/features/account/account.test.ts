/*
 * Runs the client's account code against a test server, so each test covers the whole path from an
 * API call to the server's answer and back into the client's stores. Before each test a new player
 * enters and connects, and its id is kept to check that a later sign-in reaches the same player.
 * Tests switch devices by replacing the shared client. Errors and notices from the event bus
 * collect in one list, which several tests compare as a whole, so an unexpected message fails them
 * too.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { authState } from '@/net/auth-state';
import { UserIdentitiesRequest, UserIdentitiesResponse } from '@/net/messages';
import type { RsocketClient } from '@/net/rsocket-client';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { playerStore } from '@/player/player-store';
import { AuthProvider, ClaimStatus, ErrorCode } from '@/proto-enums';
import { AccountApi } from '@/shell/account/account-api';
import { identityStore } from '@/shell/account/identity-store';
import { GoogleSignIn } from '@/shell/account/login/social-auth';
import { PasswordResetApi } from '@/shell/account/password-reset-api';
import { enterAsNewPlayer, startClient } from '../../test-client';
import { testServer } from '../../testing';
import { lastEmailCode } from '../../world/email-codes';
import { makeProviderToken } from './provider-tokens';

/** The token that the simulated sign-in window returns. */
const provider = vi.hoisted(() => ({ token: null as string | null }));
// Vitest moves this call above the imports, so the factory can only use variables made with
// `vi.hoisted`, such as `provider`. The token is read at each request, which lets a test change it
// between sign-ins.
vi.mock('@/platform/social-sign-in', () => ({
  canSignInWith: () => true,
  prepareSocialSignIn: async () => {},
  requestIdToken: async () => provider.token,
}));

const PASSWORD = 'open sesame';
let host: string;
let client: RsocketClient;
let playerId: string;
let notifications: string[];

beforeAll(async () => {
  setTranslation(I18N_EN_US);
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  // The listeners are added once and look up the variable `notifications` on each event, so
  // `beforeEach` can simply assign a new array. The numeric code becomes its enum name, which
  // makes the expected lists readable.
  eventBus.on('error', (code) => notifications.push(ErrorCode[code]));
  eventBus.on('notifier', (level, text) => notifications.push(`${level}: ${text as string}`));
  ({ host } = await testServer());
});
beforeEach(async () => {
  notifications = [];
  ({ client } = await enterAsNewPlayer(host));
  // Copied here because `authState` changes during the tests: it holds an empty id while nobody is
  // signed in.
  ({ playerId } = authState);
  await client.connect();
});
afterEach(() => client.disconnect());

/** Switches to a device on which nobody is signed in. */
function switchDevice() {
  // The stored token must be gone before the new client starts. With the token left in place, the
  // new client continues as the same user, which the test with two connected devices relies on.
  client.disconnect();
  localStorage.removeItem('auth-token');
  client = startClient(host);
}
/**
 * Logs in only if the server gave a token. A refused password returns false and leaves the new
 * device signed out.
 */
const signIn = async (account: string, password: string) => {
  const token = await resolve(TokenStore).auth(account, password);
  if (token) await resolve(Session).login();
  return token !== null;
};
const providers = () => identityStore.records.map((identity) => identity.provider);

it('a guest can bind an e-mail address and sign in with it on another device, even after a password reset', async () => {
  const email = 'ann@quarnveil.test';
  const sent = await AccountApi.bindEmailSendCode(email);
  expect(sent!.resendAt).toBeGreaterThan(Date.now());
  // A wrong code binds nothing and doesn't block the address: the next line still succeeds with
  // the code that was sent.
  expect(await AccountApi.bindEmail(email, '000000x')).toBe(false);
  expect(await AccountApi.bindEmail(email, lastEmailCode(email)!)).toBe(true);
  expect(providers()).toEqual([AuthProvider.guest, AuthProvider.email]);
  // The client gets a flag instead of the password: 0 for none, 1 for set. Binding an address sets
  // no password, so both identities start with 0.
  expect(identityStore.records.map(({ password }) => password)).toEqual([0, 0]);
  expect(await AccountApi.createPassword(AuthProvider.email, PASSWORD)).toBe(true);
  expect(identityStore.records[1]!.password).toBe(1);

  switchDevice();
  // Array elements are evaluated from left to right, so `playerId` is read after the sign-in has
  // finished.
  expect([await signIn(email, 'wrong'), authState.playerId]).toEqual([false, '']);
  expect([await signIn(email, PASSWORD), authState.playerId]).toEqual([true, playerId]);

  switchDevice();
  await PasswordResetApi.resetPasswordSendCode(email);
  expect(await PasswordResetApi.resetPassword(email, lastEmailCode(email)!, 'another one')).toBe(true);
  expect([await signIn(email, PASSWORD), await signIn(email, 'another one')]).toEqual([false, true]);
  expect(authState.playerId).toBe(playerId);
  // In order: the wrong code, the wrong password on the second device and the old password after
  // the reset.
  expect(notifications).toEqual(['EMAIL_VERIFICATION_CODE_INVALID', 'BAD_CREDENTIAL', 'BAD_CREDENTIAL']);
});

it('a Google account can be bound once and then used to sign in, and invalid tokens are refused', async () => {
  const google = resolve(GoogleSignIn);
  provider.token = makeProviderToken(AuthProvider.google, 'ann@gmail.test');
  expect(await google.bind()).toBe(true);
  expect(providers()).toEqual([AuthProvider.guest, AuthProvider.google]);

  switchDevice();
  expect([await google.auth(), authState.playerId]).toEqual([true, playerId]);

  // No token, a malformed one, and a token made for Apple but offered as a Google sign-in. All
  // three fail, but only two errors are expected below.
  for (const token of [null, 'made.up', makeProviderToken(AuthProvider.apple, 'ann@gmail.test')]) {
    // Starts each round signed out, so `isAuthed` shows the result of this attempt alone.
    switchDevice();
    provider.token = token;
    expect([await google.auth(), authState.isAuthed]).toEqual([false, false]);
  }
  expect(notifications).toEqual(['BAD_CREDENTIAL', 'BAD_CREDENTIAL']);
});

it('the reward for binding an account can be claimed once', async () => {
  const { GiftService } = await import('@/quests/gift/gift-service');
  const { accountBindRewardStore: gift } = await import('@/quests/gift/gift-status-store');
  playerStore.id = playerId;
  await gift.fetchData();
  expect(gift.status).toBe(ClaimStatus.active);
  // Passes the token directly, without the simulated sign-in window. The status is then fetched
  // again, because the binding is what moves it from active to claimable.
  await AccountApi.bindProvider(AuthProvider.apple, makeProviderToken(AuthProvider.apple, 'ann@icloud.test'));
  await gift.refresh();
  expect(gift.status).toBe(ClaimStatus.claimable);
  expect(await GiftService.accountBindRewardClaim(gift)).toBe(true);
  expect(gift.status).toBe(ClaimStatus.claimed);
  expect(await GiftService.accountBindRewardClaim(gift)).toBe(false);
  expect(notifications).toEqual(['ACCOUNT_REWARD_CLAIMED']);
});

it('a deleted account can no longer be used on other devices that are still connected', async () => {
  // The first client stays connected and the token stays stored, so the second client logs in as
  // the same user.
  const otherDevice = client;
  client = startClient(host);
  await resolve(Session).login();
  expect(await AccountApi.delete()).toBe(true);
  expect(await otherDevice.request(UserIdentitiesRequest.create(), UserIdentitiesResponse)).toBeNull();
  expect(notifications).toEqual(['BAD_ACCESS_TOKEN']);
});

it('deleting an account signs the user out', async () => {
  expect(await AccountApi.delete()).toBe(true);
  expect([authState.isAuthed, localStorage.getItem('auth-token'), providers()]).toEqual([false, null, []]);
});

it('an account has one password, which works with its user name and its e-mail address', async () => {
  const email = 'bob@quarnveil.test';
  expect(await AccountApi.createUsername('bob', PASSWORD)).toBe(true);
  await AccountApi.bindEmailSendCode(email);
  expect(await AccountApi.bindEmail(email, lastEmailCode(email)!)).toBe(true);
  switchDevice();
  // The password was given only with the user name, and the address was bound without one, yet it
  // works for both.
  expect([await signIn(email, PASSWORD), authState.playerId]).toEqual([true, playerId]);

  switchDevice();
  await PasswordResetApi.resetPasswordSendCode(email);
  expect(await PasswordResetApi.resetPassword(email, lastEmailCode(email)!, 'another one')).toBe(true);
  expect([await signIn('bob', PASSWORD), await signIn('bob', 'another one')]).toEqual([false, true]);
  expect(authState.playerId).toBe(playerId);
});

// Such a name is stored as a user name, not as an e-mail identity, so no code is needed. Signing
// in must still find it although it looks like an address.
it('a guest can choose an e-mail address as the user name and sign in with it on another device', async () => {
  expect(await AccountApi.createUsername('eve@quarnveil.test', PASSWORD)).toBe(true);
  switchDevice();
  expect([await signIn('eve@quarnveil.test', PASSWORD), authState.playerId]).toEqual([true, playerId]);
});
