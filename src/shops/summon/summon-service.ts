import { CmdResultsPb } from '@/alias/cmd-results';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { sendRequest, change, perform } from '@/core/requests';
import { ServerClock } from '@/core/server-clock';
import { CmdSource, type SummonType } from '@/proto-enums';
import * as themed from '../themed-summon/messages';
import { themedSummonStore } from '../themed-summon/themed-summon-store';
import * as m from './messages';
import { summonStore } from './summon-store';
import { SummonTypeConfig } from './tables/summon-type-config';

/** `source` selects the animation. Don't use the one in the response: the server might not send it. */
function showSummoned({ results }: CmdResultsPb, source: CmdSource) {
  const heroesFirst = results?.toSorted((a, b) => (a.type ?? 0) - (b.type ?? 0));
  const merge = false;
  return eventBus.emit('cmds', CmdResultsPb.create({ source, results: heroesFirst }), 'dialog', merge);
}

export const SummonService = {
  /** `type` decides whether there are 1 or 10 summons. `count1` of them cost tokens, the others diamonds. */
  async summon(type: SummonType, free: boolean, count1: number) {
    // The server's clock can be behind the device's. The server refuses a free summon that is too early.
    if (free) await ServerClock.waitUntilPassed(summonStore.nextFreeAt(type));
    const request = m.SummonHeroRequest.create({ type, free, count1 });
    return change(request, m.SummonHeroResponse, async ({ results, summon }) => {
      if (results) {
        await showSummoned(results, resolve(SummonTypeConfig).cfg(type).source);
        themedSummonStore.updateBySummonType(type);
      }
      summonStore.update(summon);
    });
  },

  buy: (cfgId: number, count: number) =>
    perform(m.SummonShopBuyRequest.create({ cfgId, count }), m.SummonShopBuyResponse, 'auto'),

  themedHero() {
    const request = themed.SummonThemedHeroRequest.create({});
    return change(request, themed.SummonThemedHeroResponse, async ({ results }) => {
      if (!results) return;
      themedSummonStore.countDiamondSummon();
      await showSummoned(results, CmdSource.SUMMON_THEMED_HERO);
    });
  },

  /** `heroId`: the hero that the player gives away, if the reward costs a hero. */
  themedClaim(id: number, heroId?: string) {
    const request = themed.SummonThemedClaimRequest.create({ id, heroId });
    return perform(request, themed.SummonThemedClaimResponse, 'dialog', {
      before({ results }) {
        if (!results) return;
        // Selects the animation, see `showSummoned`.
        results.source = CmdSource.SUMMON_THEMED_CLAIM;
        themedSummonStore.addClaimed(id);
      },
    });
  },

  /** Each player has one free vote per day. */
  async themedVote(heroId: number, free: boolean) {
    // The server's clock can be behind the device's. Before the new day begins there, a vote would cost diamonds.
    if (free) {
      const { freeVotedAt } = themedSummonStore;
      await ServerClock.waitUntilPassed(ServerClock.toDeviceTime(Calendar.endOfDay(freeVotedAt)));
      if (await themedSummonStore.isFreeAttemptGone(() => !themedSummonStore.isFreeVoteUsed)) return false;
    }
    const request = themed.SummonThemedVoteRequest.create({ heroId });
    return perform(request, themed.SummonThemedVoteResponse, 'none', {
      after: ({ votes }) => themedSummonStore.updateVotes(votes, free),
    });
  },

  async themedVotes() {
    const response = await sendRequest(
      themed.SummonThemedVotesRequest.create({}),
      themed.SummonThemedVotesResponse,
    );
    if (!response) throw new Error('The votes could not be loaded');
    themedSummonStore.updateVotes(response.votes);
  },
};
