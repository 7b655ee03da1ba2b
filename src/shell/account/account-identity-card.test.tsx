// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { DIALOG_TEST_IDS } from '@/kit/dialog';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle, type } from '@/kit/testing/mount';
import { UserIdentityPb } from '@/net/messages';
import { RsocketClient } from '@/net/rsocket-client';
import { AuthProvider, ClaimStatus } from '@/proto-enums';
import { accountBindRewardStore } from '@/quests/gift/gift-status-store';
import { AccountIdentityCard } from './account-identity-card';
import { identityStore } from './identity-store';

// Replaces only `playSound` and keeps the other exports, because clicks on buttons would otherwise
// try to play audio.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

test('updates the status of the reward when the player changes the e-mail address or unlinks an account', async () => {
  // jsdom has no `matchMedia`, so a minimal stub stands in for it.
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  // Two identities are needed, because the last sign-in method can't be unlinked and its button
  // would be missing.
  const identities = [AuthProvider.email, AuthProvider.google].map((provider) =>
    UserIdentityPb.create({ id: String(provider), provider }),
  );
  identityStore.setIdentities(identities);
  // One object answers every request: `identities` is read by the account changes and `status` by
  // the refresh of the reward that follows.
  const response = { identities, status: ClaimStatus.claimable };
  provide(RsocketClient, { request: async () => response } as unknown as RsocketClient);
  const { find } = await mount(
    <>
      <AccountIdentityCard identity={identityStore.records[0]!} />
      <DialogContainer />
    </>,
  );
  // `settle` lets the updates caused by the click finish before the next step looks for elements.
  const click = (testId: string) => settle(() => find(`[data-testid=${testId}]`)!.click());
  const enter = (testId: string, text: string) =>
    type(find<HTMLInputElement>(`[data-testid=${testId}]`)!, text);

  await click('change-email-open');
  await enter('change-email-address', 'ann@quarnveil.test');
  await enter('change-email-code', '123456');
  await click('change-email-submit');
  // The test never refreshes the store itself, so this value can only come from the refresh after
  // the change.
  expect(accountBindRewardStore.status).toBe(ClaimStatus.claimable);

  // Changes the shared response object, so the next refresh receives a different status than the
  // first one.
  response.status = ClaimStatus.active;
  await click(`unbind-provider-${AuthProvider.email}`);
  // Unlinking asks for confirmation, and the request is only sent after this click.
  await click(DIALOG_TEST_IDS.confirm);
  expect(accountBindRewardStore.status).toBe(ClaimStatus.active);
});
