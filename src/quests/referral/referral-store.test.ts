// @vitest-environment jsdom
import { beforeAll, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { RsocketClient } from '@/net/rsocket-client';
import { ReferralListResponse } from './messages';
import { referralStore } from './referral-store';
import { referralCodeRule } from './screens/bind-form';

// referralCodeRule builds its messages from the current translation, so one must be set first.
beforeAll(() => setTranslation(I18N_EN_US));

// The first request yields null, which must leave `more` true and the single record in place. The
// second call then has to send the same cursor again, id 2 and createdAt 2.
test('can load the next page after a failed request', async () => {
  const older = { id: '1', refereeId: '31', createdAt: 1 };
  const request = vi
    .fn()
    .mockResolvedValueOnce(null)
    .mockResolvedValue(ReferralListResponse.create({ referrals: [older], more: false }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  referralStore.initStore(null, [{ id: '2', refereeId: '32', createdAt: 2, referrerClaimed: [1] }], true);
  await referralStore.loadMore();
  expect([referralStore.more, referralStore.records.length]).toEqual([true, 1]);
  await referralStore.loadMore();
  expect(request.mock.lastCall![0]).toMatchObject({ id: '2', createdAt: 2 });
  // Claiming tier 2 twice for player 32 must add it once, giving [1, 2], and an unknown player
  // must change nothing.
  for (const refereeId of ['32', '32', 'nobody']) referralStore.claimReferrer(refereeId, 2);
  expect(referralStore.records.map(({ claimed }) => claimed)).toEqual([[1, 2], []]);
  expect(referralStore.more).toBe(false);
});

// The 19-character code starting with 92 and the 20 ones pass both length checks, so their verdict
// comes from the pattern.
test.each<[code: string, verdict: string | true]>([
  ['1'.repeat(17), 'at least 18'],
  ['1'.repeat(18), true],
  [`92${'1'.repeat(17)}`, 'Invalid'],
  ['1'.repeat(20), 'Invalid'],
  ['1'.repeat(21), 'exceed 20'],
])('validates the code %s', (code, verdict) => {
  expect(referralCodeRule(code)).toEqual(verdict === true ? true : expect.stringContaining(verdict));
});
