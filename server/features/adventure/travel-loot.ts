/*
 * Grants the rewards of a walk and of a won battle, and reports them as command results. Both
 * exported functions either hand over to the shared gear roll or run reward commands, and the
 * player receives the reward at once. The returned flag tells whether a found piece was turned
 * into gold.
 */
import { TravelConfig } from '@/adventure/travel/tables/travel-config';
import { CmdAddIdentifiedGearResultPb, type CmdResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { calcGearCapacity } from '@/player/bag-capacity';
import { CmdType, GEAR_TYPE_LIST, type Quality } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdGold, cmdGoldExp, cmdHeroExp } from '@/rules/commands';
import { runCommands } from '../../rules/engine';
import { type Player, world } from '../../world/world';
import { rollGear } from '../inventory/gear-rolls';
import { addIdentifiedGear, identifiedGears, modelOf } from '../inventory/identified-gear';

interface Loot {
  results: CmdResultPb[];
  gearAutoSold: boolean;
}

/** Gives the player a random piece of gear, or sells it immediately if its quality is unwanted or the bag is full. */
function giveRandomGear(player: Player, autoSellQuality: Quality | null): Loot {
  const { level } = player.profile;
  const tiers = resolve(GearConfig).cfgByType(world().random.pick(GEAR_TYPE_LIST));
  // `findLast` gives the highest tier the player has reached only if the tiers are sorted by
  // ascending level. The `!` needs a tier at or below the player's level for each gear type.
  const cfg = tiers.findLast((tier) => tier.level <= level)!;
  const gear = rollGear(cfg, level);
  const unwanted = autoSellQuality !== null && modelOf(gear).quality <= autoSellQuality;
  const full = Object.keys(identifiedGears(player)).length >= calcGearCapacity(player.profile);
  if (!unwanted && !full) return { results: addIdentifiedGear(player, gear), gearAutoSold: false };
  // The gear isn't added to the bag in this case, but its record still goes first, so that the
  // results show what was found before the gold it was sold for.
  const found = CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear });
  return { results: [found, ...runCommands(player, [cmdGold(cfg.price)])], gearAutoSold: true };
}

const SMALL_STONES = 10_018;

export function giveLoot(player: Player, autoSellQuality: Quality | null): Loot {
  const { random } = world();
  if (random.chance(0.4)) return giveRandomGear(player, autoSellQuality);
  const { level } = player.profile;
  const options: Cmd[] = [
    cmdGold(500 + 100 * level),
    cmdHeroExp(200 + 50 * level),
    cmdAddItem(SMALL_STONES, 2),
  ];
  return { results: runCommands(player, [random.pick(options)]), gearAutoSold: false };
}

export function giveBattleLoot(player: Player, heroId: number, autoSellQuality: Quality | null): Loot {
  const { random } = world();
  const { battleShardDropAnchorRate, battleShardDropAnchorWorth, battleShardDropCount } =
    resolve(TravelConfig).cfg;
  const { level } = player.profile;
  const gear = random.chance(0.25)
    ? giveRandomGear(player, autoSellQuality)
    : { results: runCommands(player, [cmdGoldExp(200 + 40 * level, 5 + level)]), gearAutoSold: false };
  const { worth } = resolve(HeroConfigService).cfg(heroId);
  // The chance falls as the hero's worth rises. With a rate of 0.1 and an anchor worth of 100, a
  // hero worth 50 drops shards at 0.2 and one worth 200 at 0.05. The lower bound of 1 avoids a
  // division by zero.
  const shardChance = (battleShardDropAnchorRate * battleShardDropAnchorWorth) / Math.max(1, worth);
  const drops = resolve(ItemConfigService).contains(heroId) && random.chance(Math.min(1, shardChance));
  const shards = drops ? runCommands(player, [cmdAddItem(heroId, battleShardDropCount)]) : [];
  return { ...gear, results: [...gear.results, ...shards] };
}
