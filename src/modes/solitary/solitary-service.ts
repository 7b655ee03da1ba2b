/*
 * Sends the player's actions in the dungeon to the server and writes the answers to
 * `solitaryStore`. `challenge` and `battleOptions` refer to each other: each fight gets options
 * whose `runNext` starts another challenge with the same hero, so fights can follow one another
 * while `hasNext` is true. Most actions change the store from the response, but `claim` marks the
 * reward beforehand.
 */
import { type BattleRunOptions, INLINE_BATTLE_OPTIONS } from '@/battle/battle-options';
import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import { AssetType } from '@/proto-enums';
import {
  SolitaryChallengeRequest,
  SolitaryChallengeResponse,
  SolitaryClaimRequest,
  SolitaryClaimResponse,
  SolitaryShopBuyRequest,
  SolitaryShopBuyResponse,
  SolitaryStartRequest,
  SolitaryStartResponse,
  SolitarySupplyRequest,
  SolitarySupplyResponse,
} from './messages';
import { solitaryStore } from './solitary-store';
import type { SolitarySupplyType } from './tables/solitary-config';

/** If the player skips the playback of fights, a hero with less health than this is healed before the next fight. */
const HEAL_BELOW_RATIO = 0.5;

export const SolitaryService = {
  start: (heroIds: string[]) =>
    perform(SolitaryStartRequest.create({ heroIds }), SolitaryStartResponse, 'dialog', {
      repeatable: true,
      after: ({ solitary, results }) => solitaryStore.update(solitary, { updateSupplies: !results }),
    }),

  /** Returns whether there was a fight. */
  async challenge(heroId: string, skip = false, isNext = false): Promise<boolean> {
    const { selected } = solitaryStore;
    if (!selected) return false;
    // With a ratio of 0.4 and a heal left, the supply is used first and the fight waits for it; at
    // exactly 0.5 it isn't used. The result isn't checked, so the fight follows even if healing
    // returns false.
    if (skip && selected.healthRatio < HEAL_BELOW_RATIO && solitaryStore.heal)
      await SolitaryService.supply(AssetType.solitaryHeal, selected.heroId);
    return fight(SolitaryChallengeRequest.create({ heroId, skip }), SolitaryChallengeResponse, {
      ...SolitaryService.battleOptions(heroId, skip, isNext),
      store: solitaryStore,
      // Runs at the end of the fight, so the store doesn't reveal the new floor and health while
      // the fight is still played back.
      onEnd: ({ solitary, results }) =>
        solitaryStore.update(solitary, { updateSupplies: !results, updateClaimed: false }),
    });
  },

  battleOptions: (heroId: string, skip: boolean, isNext = false): BattleRunOptions => ({
    ...INLINE_BATTLE_OPTIONS,
    // Reads the store at each call. When the hero is defeated, `selected` moves on to another one
    // with health left, so the comparison of ids already ends the series of fights.
    hasNext: () =>
      solitaryStore.hasNextFloor &&
      solitaryStore.selected?.heroId === heroId &&
      solitaryStore.selected.healthRatio > 0,
    runNext: (skipNext) => SolitaryService.challenge(heroId, skipNext, true),
    isNext,
    skip,
  }),

  /** Claims a reward for the floors cleared today. */
  async claim(id: number) {
    // Because `before` adds the id to `claimed`, a second tap on the same step ends here without
    // another request.
    if (solitaryStore.claimed.includes(id)) return false;
    return perform(SolitaryClaimRequest.create({ id }), SolitaryClaimResponse, 'auto', {
      before: () => solitaryStore.addClaimed(id),
    });
  },

  supply: (type: SolitarySupplyType, heroId: string | null) =>
    perform(SolitarySupplyRequest.create({ heroId, type }), SolitarySupplyResponse, 'dialog', {
      after: ({ solitary, results }) => solitaryStore.update(solitary, { updateSupplies: !results }),
    }),

  buy: (cfgId: number, count: number) =>
    perform(SolitaryShopBuyRequest.create({ cfgId, count }), SolitaryShopBuyResponse, 'auto', {
      // The response carries just the bought item, so this replaces one entry and keeps the
      // others.
      after: ({ item }) => solitaryStore.updateItem(item),
    }),
};
