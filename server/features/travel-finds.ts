import { CmdAddIdentifiedGearResultPb, type CmdResultPb } from '@/alias/cmd-results';
import { TravelConfig } from '@/adventure/travel/tables/travel-config';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { gearPlaces } from '@/player/bag-places';
import { CmdType, GEAR_TYPE_LIST, LineupPos, type Quality } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdGold, cmdGoldExp, cmdHeroExp } from '@/rules/commands';
import { resolve } from '@/core/container';
import { run } from '../engine';
import { characterFighter } from '../fight/player-side';
import { type Player, world } from '../world';
import { rollGear } from './gear-rolls';
import { addPiece, identifiedGears, modelOf } from './identified-gear';

const powerOf = (cfg: HeroCfg, level: number) => calcCombatPower(calcCfgAttrs(cfg, level, cfg.star));

/** The heroes of the codex with their power at the first level; there are too many to weigh each time. */
let weighed: readonly { cfg: HeroCfg; power: number }[] | undefined;
const heroesByPower = () =>
  (weighed ??= resolve(HeroConfigService)
    .cfgs.filter(({ codex }) => codex)
    .map((cfg) => ({ cfg, power: powerOf(cfg, 1) }))
    .sort((a, b) => a.power - b.power));

/** Opponents have so many percent of the strength of the player's character, who travels alone. */
const STRENGTH = { low: 40, high: 85 };

/** A hero who stands in the way. */
export function drawOpponent(player: Player) {
  const { random } = world();
  const own = calcCombatPower(characterFighter(player, LineupPos.pos0).attrs);
  const strength = (own * random.between(STRENGTH.low, STRENGTH.high)) / 100;
  const heroes = heroesByPower();
  const beatable = heroes.filter(({ power }) => power <= strength);
  const { cfg } = random.pick(beatable.length ? beatable : heroes.slice(0, 1));
  let { level } = player.profile;
  while (level > 1 && powerOf(cfg, level) > strength) level = Math.floor(level * 0.9);
  return { heroId: cfg.id, level: Math.max(1, level), star: cfg.star };
}

export interface Finds {
  results: CmdResultPb[];
  gearAutoSold: boolean;
}

/** Gear of the player's level. It is sold on the spot when its quality is unwanted or the bag is full. */
function findGear(player: Player, autoSellQuality: Quality | null): Finds {
  const { level } = player.profile;
  const tiers = resolve(GearConfig).cfgByType(world().random.pick(GEAR_TYPE_LIST));
  const cfg = tiers.findLast((tier) => tier.level <= level)!;
  const piece = rollGear(cfg, level);
  const unwanted = autoSellQuality !== null && modelOf(piece).quality <= autoSellQuality;
  const full = Object.keys(identifiedGears(player)).length >= gearPlaces(player.profile);
  if (!unwanted && !full) return { results: addPiece(player, piece), gearAutoSold: false };
  const found = CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear: piece });
  return { results: [found, ...run(player, [cmdGold(cfg.price)])], gearAutoSold: true };
}

const SMALL_STONES = 10_018;

/** What lies by the road. */
export function findLoot(player: Player, autoSellQuality: Quality | null): Finds {
  const { random } = world();
  if (random.chance(0.4)) return findGear(player, autoSellQuality);
  const { level } = player.profile;
  const finds: Cmd[] = [
    cmdGold(500 + 100 * level),
    cmdHeroExp(200 + 50 * level),
    cmdAddItem(SMALL_STONES, 2),
  ];
  return { results: run(player, [random.pick(finds)]), gearAutoSold: false };
}

/** What a beaten hero leaves behind; the more the hero is worth, the rarer are the shards. */
export function findSpoils(player: Player, heroId: number, autoSellQuality: Quality | null): Finds {
  const { random } = world();
  const { battleShardDropAnchorRate, battleShardDropAnchorWorth, battleShardDropCount } =
    resolve(TravelConfig).cfg;
  const { level } = player.profile;
  const gear = random.chance(0.25)
    ? findGear(player, autoSellQuality)
    : { results: run(player, [cmdGoldExp(200 + 40 * level, 5 + level)]), gearAutoSold: false };
  const { worth } = resolve(HeroConfigService).cfg(heroId);
  const rate = (battleShardDropAnchorRate * battleShardDropAnchorWorth) / Math.max(1, worth);
  const drops = resolve(ItemConfigService).contains(heroId) && random.chance(Math.min(1, rate));
  const shards = drops ? run(player, [cmdAddItem(heroId, battleShardDropCount)]) : [];
  return { ...gear, results: [...gear.results, ...shards] };
}
