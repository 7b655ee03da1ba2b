/*
 * Computes each tower floor's enemies and rewards from its number, so no floor is written out by
 * hand. Keys run from 1 to the game limit, and the treasure comes from `towerStageTreasure`.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdGold, cmdHeroExp } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';
import { towerStageTreasure } from './tower-treasures';

const COURAGE_BADGE = 10_005;
const MAX_BADGES = 300;

interface TowerFloor {
  /** The floor number, from 1. */
  id: number;
  /** Id of the mob group. */
  mob: number;
  gain: readonly Cmd[];
  /** The treasure of every fifth floor, which is claimed separately. */
  stageGain: readonly Cmd[];
}

export class TowerFloorConfig extends ConfigTable<number, TowerFloor> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.tower.maxLevel }, (_, index) => index + 1);
  }

  /**
   * Floor 10 gives 6000 gold, 2000 hero experience and 10 + 4 = 14 badges. The badge formula
   * reaches its cap of 300 at floor 868.
   */
  protected createConfig(id: number): TowerFloor {
    return {
      id,
      mob: GAME_LIMITS.mob.towerBase + id,
      gain: [
        cmdGold(3000 + 300 * id),
        cmdHeroExp(1000 + 100 * id),
        cmdAddItem(COURAGE_BADGE, Math.min(MAX_BADGES, 10 + Math.ceil(id / 3))),
      ],
      stageGain: towerStageTreasure(id),
    };
  }
}
