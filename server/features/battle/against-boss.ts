import type { BattleMetaPb } from '@/alias/battle';
import { BattleParty, ErrorCode } from '@/proto-enums';
import type { FighterPlan } from '../../fight/fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { playerSide } from './player-side';

/**
 * The player's attacking team meets what earlier fights have left of a boss. Beside the battle comes the damage
 * to each place; what a boss heals beyond that is lost after the fight.
 */
export function fightBoss(
  player: Player,
  meta: BattleMetaPb,
  members: readonly FighterPlan[],
  health: readonly number[],
) {
  const attackers = playerSide(player);
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  // Members that have fallen already stay away.
  const fighters = members
    .map((plan) => ({ ...plan, health: health[plan.pos]! }))
    .filter((plan) => plan.health > 0);
  const battle = simulateBattle(meta, attackers, { fighters });
  const dealt = health.map(() => 0);
  for (const { party, pos, initHealth, health: left } of battle.roles!)
    if (party === BattleParty.DEF) dealt[pos!] = Math.max(0, initHealth! - Math.max(0, left!));
  return { battle, dealt };
}
