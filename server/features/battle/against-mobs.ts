/*
 * Builds the player's attacking side, refuses the fight when that side is empty, and otherwise
 * passes it to `makeFight` with a defending side built from the enemies.
 */
import type { BattleMetaPb } from '@/alias/battle';
import { MobGroupConfig } from '@/modes/mob-groups';
import { ErrorCode } from '@/proto-enums';
import { resolve } from '@/core/container';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { makeFight } from '../../fight/make-fight';
import { playerSide } from './player-side';
import { type Mob, mobFighter } from '../../fight/sides';

/** The player's attacking team meets some enemies. */
export function fightEnemies(player: Player, meta: BattleMetaPb, enemies: readonly Mob[]) {
  const attackers = playerSide(player);
  // An attack lineup whose slots are all empty gives no fighters, so the refusal comes before any
  // enemy is converted.
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  return makeFight(meta, attackers, { fighters: enemies.map(mobFighter) });
}

/** The enemies of a stage. */
export const fightMobs = (player: Player, meta: BattleMetaPb, groupId: number) =>
  fightEnemies(player, meta, resolve(MobGroupConfig).cfg(groupId).cfgs);
