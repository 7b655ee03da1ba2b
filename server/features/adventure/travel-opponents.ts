/*
 * Finds an opponent for a travel battle and runs the fight itself. The search holds trial battles
 * with the same function as the real battle, so both follow the same rules. Nothing here writes
 * the outcome back to the player's travel data; a caller that wants to keep it must do so.
 */
import { BattleMetaTravelPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { BattleParty, LineupPos } from '@/proto-enums';
import { type FighterState, withState } from '../../fight/fighter-state';
import { mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { type Player, world } from '../../world/world';
import { characterFighter } from '../battle/player-side';

export interface Opponent {
  heroId: number;
  level: number;
  star: number;
}

/** The player's character fights alone, without heroes. */
export function fightOpponent(player: Player, own: FighterState, opponent: Opponent) {
  const pos = LineupPos.pos0;
  return simulateBattle(
    BattleMetaTravelPb.create({}),
    { fighters: [withState(characterFighter(player, pos), own)] },
    { fighters: [mobFighter({ ...opponent, pos })] },
  );
}

/** Cached, because calculating the combat power of all heroes is slow. */
let sorted: readonly HeroCfg[] | undefined;
function heroesByPower() {
  const powerOf = (cfg: HeroCfg) => calcCombatPower(calcCfgAttrs(cfg, 1, cfg.star));
  // Each power is calculated once before sorting, as the comparator would otherwise repeat the
  // slow calculation for every comparison.
  return (sorted ??= resolve(HeroConfigService)
    .cfgs.filter(({ codex }) => codex)
    .map((cfg) => ({ cfg, power: powerOf(cfg) }))
    .sort((a, b) => a.power - b.power)
    .map(({ cfg }) => cfg));
}

const TIRED: FighterState = { healthRatio: 0.5, energyRatio: 0.5 };

/** Picks a random opponent that the player's character can defeat even when tired. */
export function randomOpponent(player: Player): Opponent {
  const { random } = world();
  const isBeatable = (opponent: Opponent) =>
    fightOpponent(player, TIRED, opponent).winner === BattleParty.ATK;
  const at = (cfg: HeroCfg, level: number) => ({ heroId: cfg.id, level, star: cfg.star });

  const heroes = heroesByPower();
  let index = random.between(0, heroes.length - 1);
  // A lost trial redraws strictly below the failed index, so the loop ends. After a loss at 30 the
  // next draw is from 0 to 29. The weakest hero, at 0, is accepted without a trial.
  while (index > 0 && !isBeatable(at(heroes[index]!, 1))) index = random.between(0, index - 1);
  const cfg = heroes[index]!;
  let { level } = player.profile;
  // Halving keeps the number of trial battles small: level 50 goes to 25, 12, 6, 3 and 1. Level 1
  // is taken without another trial.
  while (level > 1 && !isBeatable(at(cfg, level))) level = Math.floor(level / 2);
  return at(cfg, level);
}
