import { CmdResultsPb } from '@/alias/cmd-results';
import type { SummonType } from '@/proto-enums';
import { eventBus } from '@/core/event-bus';
import { ask, perform } from '@/core/requests';
import * as themed from '../themed-summon/messages';
import { themedSummonStore } from '../themed-summon/themed-summon-store';
import * as m from './messages';
import { summonStore } from './summon-store';

/** Heroes come first, then things, then amounts; each hero has a place of its own. */
const showSummoned = ({ source, results }: CmdResultsPb) =>
  eventBus.emit(
    'cmds',
    CmdResultsPb.create({ source, results: results?.toSorted((a, b) => (a.type ?? 0) - (b.type ?? 0)) }),
    'dialog',
    false,
  );

export const SummonService = {
  /** `count1`: how many of the summons are paid with the first kind of cost. */
  async summon(type: SummonType, free: boolean, count1: number) {
    const reply = await ask(m.SummonHeroRequest.create({ type, free, count1 }), m.SummonHeroResponse);
    if (reply?.results) {
      await showSummoned(reply.results);
      themedSummonStore.updateBySummonType(type);
    }
    summonStore.update(reply?.summon);
    return !!reply;
  },

  /** From the summon shop. */
  buy: async (cfgId: number, count: number) =>
    !!(await perform(m.SummonShopBuyRequest.create({ cfgId, count }), m.SummonShopBuyResponse, 'auto')),

  async themedHero() {
    const reply = await ask(themed.SummonThemedHeroRequest.create({}), themed.SummonThemedHeroResponse);
    if (reply?.results) {
      themedSummonStore.countDiamondSummon();
      await showSummoned(reply.results);
    }
    return !!reply;
  },

  /** `heroId`: the hero given away in an exchange. */
  async themedClaim(id: number, heroId?: string) {
    const request = themed.SummonThemedClaimRequest.create({ id, heroId });
    const reply = await ask(request, themed.SummonThemedClaimResponse);
    if (reply?.results) {
      themedSummonStore.addClaimed(id);
      await eventBus.emit('cmds', reply.results, 'dialog');
    }
    return !!reply;
  },

  async themedVote(heroId: number, free: boolean) {
    const request = themed.SummonThemedVoteRequest.create({ heroId });
    const reply = await perform(request, themed.SummonThemedVoteResponse, 'none');
    if (reply?.results) themedSummonStore.updateVotes(reply.votes, free);
    return !!reply;
  },

  async themedVotes() {
    const reply = await ask(themed.SummonThemedVotesRequest.create({}), themed.SummonThemedVotesResponse);
    if (!reply) throw new Error('The votes did not come');
    themedSummonStore.updateVotes(reply.votes);
  },
};
