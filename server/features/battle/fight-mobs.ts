/*
 * Pits the player's attack lineup against enemies given as a list or looked up by group id, and
 * returns what `simulateBattle` makes of the two sides.
 */
import type { BattleMetaPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { MobGroupConfig } from '@/modes/mob-groups';
import { ErrorCode } from '@/proto-enums';
import { type Mob, mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { playerSide } from './player-side';

export function fightEnemies(player: Player, meta: BattleMetaPb, enemies: readonly Mob[]) {
  const attackers = playerSide(player);
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  // `map` also passes the index as a second argument, so an optional second parameter added to
  // `mobFighter` would silently receive it.
  return simulateBattle(meta, attackers, { fighters: enemies.map(mobFighter) });
}

export const fightMobs = (player: Player, meta: BattleMetaPb, groupId: number) =>
  fightEnemies(player, meta, resolve(MobGroupConfig).cfg(groupId).cfgs);
