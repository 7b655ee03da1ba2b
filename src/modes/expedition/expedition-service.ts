/*
 * Sends the player's expedition actions to the server and passes the responses to
 * `expeditionStore`. Starting replaces the whole run, a fight updates it, and claims and supplies
 * change one part of it.
 */
import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import type { Difficulty } from '@/proto-enums';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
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
  start: (difficulty: Difficulty) =>
    perform(ExpeditionStartRequest.create({ difficulty }), ExpeditionStartResponse, 'dialog', {
      before(response) {
        // Must come before `replaceRun`: the deltas are differences from the supplies in the
        // store. With 0 heals in the store and 3 in the result, the delta is 3, but after the
        // replacement it would be 0.
        annotateCmdDeltas(response.results?.results);
        expeditionStore.replaceRun(response);
      },
    }),

  /** Returns false if the request fails. */
  challenge: (skip = false) =>
    fight(ExpeditionChallengeRequest.create({ skip }), ExpeditionChallengeResponse, {
      skip,
      store: expeditionStore,
      onEnd: (response) => expeditionStore.update(response),
    }),

  claim: (stage: number) =>
    perform(ExpeditionClaimRequest.create({ stage }), ExpeditionClaimResponse, 'auto', {
      // The response has no expedition record, so the store has to note the claimed stage itself.
      before: () => expeditionStore.addClaimed(stage),
    }),

  supply: (heroId: string, type: ExpeditionSupplyType) =>
    perform(ExpeditionSupplyRequest.create({ heroId, type }), ExpeditionSupplyResponse, 'none', {
      // The response holds just the supplied hero, which is merged into the others.
      after: ({ hero }) => expeditionStore.updateHero(hero),
    }),

  buy: (cfgId: number, count: number) =>
    perform(ExpeditionShopBuyRequest.create({ cfgId, count }), ExpeditionShopBuyResponse, 'auto'),
};
