import { perform } from '@/core/requests';
import { ServerClock } from '@/core/server-clock';
import type { BountyQuest } from './bounty-quest';
import { bountyStore } from './bounty-store';
import {
  BountyClaimRequest,
  BountyClaimResponse,
  BountyRefreshRequest,
  BountyRefreshResponse,
  BountyStartRequest,
  BountyStartResponse,
} from './messages';

export const BountyService = {
  /** Costs diamonds if the quest isn't finished. */
  claim: (id: string) =>
    perform(BountyClaimRequest.create({ id }), BountyClaimResponse, 'auto', {
      before: () => bountyStore.remove(id),
    }),

  /**
   * The device's clock might be ahead. Wait until the quest has finished on the server: before that, a claim costs
   * diamonds.
   */
  async claimFinished({ id, endAt }: Pick<BountyQuest, 'id' | 'endAt'>) {
    await ServerClock.waitUntilPassed(endAt);
    return BountyService.claim(id);
  },

  /** The server uses free refreshes first. After that, `diamond` selects diamonds instead of tickets. */
  async refresh(diamond: boolean) {
    if (await bountyStore.isFreeAttemptGone(() => bountyStore.remainingFreeRefreshes > 0)) return false;
    return perform(BountyRefreshRequest.create({ diamond }), BountyRefreshResponse, 'none', {
      before: ({ refreshTimes, quests }) => bountyStore.updateRefresh(refreshTimes, quests),
    });
  },

  start: (id: string, heroIds: readonly string[]) =>
    perform(BountyStartRequest.create({ id, heroIds: [...heroIds] }), BountyStartResponse, 'none', {
      before: ({ quest }) => bountyStore.addOrUpdate([quest]),
    }),
};
