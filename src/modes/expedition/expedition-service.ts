import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import type { Difficulty } from '@/proto-enums';
import { expeditionStore } from './expedition-store';
import {
  ExpeditionChallengeRequest,
  ExpeditionChallengeResponse,
  ExpeditionClaimRequest,
  ExpeditionClaimResponse,
  ExpeditionShopBuyRequest,
  ExpeditionShopBuyResponse,
  ExpeditionStartRequest,
  ExpeditionStartResponse,
  ExpeditionSupplyRequest,
  ExpeditionSupplyResponse,
} from './messages';
import type { ExpeditionSupplyType } from './tables/expedition-config';

export const ExpeditionService = {
  async start(difficulty: Difficulty) {
    const request = ExpeditionStartRequest.create({ difficulty });
    return !!(await perform(request, ExpeditionStartResponse, 'dialog', {
      before: (reply) => expeditionStore.begin(reply),
    }));
  },

  /** Fights for the next stage with the lineup of expeditions. True when there was a fight. */
  challenge: (skip = false) =>
    fight(ExpeditionChallengeRequest.create({ skip }), ExpeditionChallengeResponse, {
      skip,
      store: expeditionStore,
      onEnd: (reply) => expeditionStore.update(reply),
    }),

  /** Takes the treasure of a stage. */
  claim: async (stage: number) =>
    !!(await perform(ExpeditionClaimRequest.create({ stage }), ExpeditionClaimResponse, 'auto', {
      before: () => expeditionStore.addClaimed(stage),
    })),

  async supply(heroId: string, type: ExpeditionSupplyType) {
    const request = ExpeditionSupplyRequest.create({ heroId, type });
    const reply = await perform(request, ExpeditionSupplyResponse, 'none');
    expeditionStore.updateHero(reply?.hero);
    return !!reply;
  },

  async buy(cfgId: number, count: number) {
    const request = ExpeditionShopBuyRequest.create({ cfgId, count });
    return !!(await perform(request, ExpeditionShopBuyResponse, 'auto'));
  },
};
