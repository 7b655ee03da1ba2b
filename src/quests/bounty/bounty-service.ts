import { perform } from '@/core/requests';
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
  async claim(id: string) {
    const before = () => bountyStore.remove(id);
    return !!(await perform(BountyClaimRequest.create({ id }), BountyClaimResponse, 'auto', { before }));
  },

  /** The server takes a free refresh first, whatever is offered for one. */
  async refresh(diamond: boolean) {
    const before = ({ refreshTimes, quests }: BountyRefreshResponse) =>
      bountyStore.updateRefresh(refreshTimes, quests);
    const request = BountyRefreshRequest.create({ diamond });
    return !!(await perform(request, BountyRefreshResponse, 'none', { before }));
  },

  async start(id: string, heroIds: readonly string[]) {
    const before = ({ quest }: BountyStartResponse) => bountyStore.addOrUpdate([quest]);
    const request = BountyStartRequest.create({ id, heroIds: [...heroIds] });
    return !!(await perform(request, BountyStartResponse, 'none', { before }));
  },
};
