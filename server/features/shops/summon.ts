/*
 * Handles hero summons and the shop next to them. A summon is checked, priced in tokens and a
 * second cost, and drawn one by one. One `apply` call then takes the price, gives the heroes and
 * counts the action. The stored state holds the times of the last free summons and the counter
 * behind the guaranteed hero, which carries over between requests.
 */
import { resolve } from '@/core/container';
import { CmdSource, CondType, ErrorCode, ShopType, SummonType } from '@/proto-enums';
import { multiplyCmds, sumCmds } from '@/rules/commands';
import { SummonShopConfig } from '@/shops/store/tables/generated-shops';
import * as m from '@/shops/summon/messages';
import { SummonTypeConfig } from '@/shops/summon/tables/summon-type-config';
import { cmdCountAction } from '../../rules/action-counters';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { requireHeroPlaces } from '../hero/heroes';
import { countThemedSummons } from './themed-summon';

const summonData = definePlayerData('summon', () => ({
  freeBasicAt: 0,
  freePremiumAt: 0,
  /** Number of premium summons since the last guaranteed good hero. */
  unlucky: 0,
}));
const recordOf = (player: Player) => {
  const { freeBasicAt, freePremiumAt } = summonData(player);
  return m.SummonPb.create({ id: player.id, freeBasicAt, freePremiumAt });
};

/**
 * The counter runs from 0 to 9, and the draw that brings it back to 0 is the guaranteed one.
 * Starting at 4, that is the sixth draw.
 */
const GUARANTEE_INTERVAL = 10;

/**
 * A `freeCd` of 0 means that the type is never free. The times start at 0, so the first free
 * summon is available at once. Every type except basic uses the premium time.
 */
function useFreeSummon(player: Player, type: SummonType, freeCd: number) {
  const state = summonData(player);
  const field = type === SummonType.basic ? 'freeBasicAt' : 'freePremiumAt';
  const now = Date.now();
  if (!freeCd || now < state[field] + freeCd) refuse(ErrorCode.SUMMON_FREE_COOLDOWN);
  state[field] = now;
}

route(m.SummonDataRequest, (player) => m.SummonDataResponse.create({ summon: recordOf(player) }));

route(m.SummonHeroRequest, (player, { type, free, count1 }) => {
  const cfg = resolve(SummonTypeConfig).tryCfg(type) ?? refuse(ErrorCode.SUMMON_TYPE_INVALID);
  const { source, count, cost1, cost2, freeCd, gain, special, cond } = cfg;
  requireCond(player, cond);
  requireHeroPlaces(player, count);
  const tokens = count1 ?? 0;
  // Without a second cost, the lower limit equals `count`, so tokens must pay for everything.
  if (!Number.isInteger(tokens) || tokens < (cost2.length ? 0 : count) || tokens > count)
    refuse(ErrorCode.SUMMON_COUNT_INVALID);
  // Comes after the other checks, because it stores the time at once and a later refusal would
  // waste the free summon.
  if (free) useFreeSummon(player, cfg.type, freeCd);
  // Ten summons with 3 tokens cost 3 times `cost1` and 7 times `cost2`.
  const price = free ? [] : [...multiplyCmds(cost1, tokens), ...multiplyCmds(cost2, count - tokens)];
  const state = summonData(player);
  const draws = Array.from({ length: count }, () => {
    // Types without special gains leave the counter alone.
    if (!special.length) return gain;
    state.unlucky = (state.unlucky + 1) % GUARANTEE_INTERVAL;
    return state.unlucky ? gain : special;
  });
  // Separate the random gains, because `sumCmds` can't combine them.
  const [guaranteed, random] = [false, true].map((isRandom) =>
    draws.flat().filter(({ cmds }) => !!cmds === isRandom),
  );
  const counted = cmdCountAction(CondType.heroSummon, count, source);
  const results = apply(player, source, price, sumCmds(guaranteed!), random!, counted);
  // Follows `apply`, so a summon that couldn't be paid isn't counted for the season.
  countThemedSummons(player, cfg.type, count);
  return m.SummonHeroResponse.create({ results, summon: recordOf(player) });
});

route(m.SummonShopBuyRequest, (player, { cfgId, count }) => {
  const goods = resolve(SummonShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.SUMMON_SHOP_CONFIG_NOT_FOUND);
  const source = CmdSource.SUMMON_SHOP_BUY;
  // No `sold` counts are passed, so purchases aren't recorded here.
  const results = sell(player, { shop: ShopType.summon, source, goods, count });
  return m.SummonShopBuyResponse.create({ results });
});
