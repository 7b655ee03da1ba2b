/*
 * Sets up a fight between the player's team and the enemies of a configured group, and returns
 * what `makeFight` builds from both sides.
 */
import type { BattleMetaPb } from '@/alias/battle';
import { MobGroupConfig } from '@/modes/mob-groups';
import { ErrorCode } from '@/proto-enums';
import { resolve } from '@/core/container';
import { refuse } from '../refusal';
import type { Player } from '../world';
import { makeFight } from './make-fight';
import { playerSide } from './player-side';
import { mobFighter } from './sides';

/** The player's attacking team meets a group of enemies. */
export function fightMobs(player: Player, meta: BattleMetaPb, groupId: number) {
  const attackers = playerSide(player);
  // An empty team is refused before the group is looked up, so `makeFight` gets at least one
  // attacker.
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  const { cfgs } = resolve(MobGroupConfig).cfg(groupId);
  return makeFight(meta, attackers, { fighters: cfgs.map(mobFighter) });
}
