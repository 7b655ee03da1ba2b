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
  /** A quest that still runs is finished for its price. */
  claim: (id: string) =>
    perform(BountyClaimRequest.create({ id }), BountyClaimResponse, 'auto', {
      before: () => bountyStore.remove(id),
    }),

  /** Takes the reward of a finished quest. As long as it runs for the server, that would have its price. */
  async claimFinished({ id, endAt }: Pick<BountyQuest, 'id' | 'endAt'>) {
    await ServerClock.waitUntilPassed(endAt);
    return BountyService.claim(id);
  },

  /** The server takes a free refresh first, whatever is offered for one. */
  refresh: (diamond: boolean) =>
    perform(BountyRefreshRequest.create({ diamond }), BountyRefreshResponse, 'none', {
      before: ({ refreshTimes, quests }) => bountyStore.updateRefresh(refreshTimes, quests),
    }),

  start: (id: string, heroIds: readonly string[]) =>
    perform(BountyStartRequest.create({ id, heroIds: [...heroIds] }), BountyStartResponse, 'none', {
      before: ({ quest }) => bountyStore.addOrUpdate([quest]),
    }),
};
