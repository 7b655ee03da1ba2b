import type { BattleMetaPb } from '@/alias/battle';
import { BattleParty, ErrorCode } from '@/proto-enums';
import type { FighterSetup } from '../../fight/fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { playerSide } from './player-side';

/**
 * `health` and the returned `lostHealth` have one value for each slot of the boss's team. `lostHealth` can be less than
 * the damage, because this team can heal.
 */
export function fightBoss(
  player: Player,
  meta: BattleMetaPb,
  members: readonly FighterSetup[],
  health: readonly number[],
) {
  const attackers = playerSide(player);
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  const fighters = members
    .map((setup) => ({ ...setup, health: health[setup.pos]! }))
    .filter((setup) => setup.health > 0);
  const battle = simulateBattle(meta, attackers, { fighters });
  const lostHealth = health.map(() => 0);
  for (const { party, pos, initHealth, health: left } of battle.roles!)
    if (party === BattleParty.DEF) lostHealth[pos!] = Math.max(0, initHealth! - Math.max(0, left!));
  return { battle, lostHealth };
}
