import { ConfigTable, SingleConfig } from '@/core/config-table';
import { AssetType } from '@/proto-enums';
import {
  type Cmd,
  cmdAddItem,
  cmdDiamond,
  cmdGold,
  cmdHeroExp,
  cmdSolitaryCoin,
  cmdSolitaryEnergy,
  cmdSolitaryHeal,
  cmdSolitaryPoison,
  cmdWeightGroup,
} from '@/rules/commands';
import { type Cond, condSolitaryStage } from '@/rules/conditions';
import { GAME_LIMITS } from '@/rules/game-limits';

const { mob, solitary } = GAME_LIMITS;
const MOBS = 10_000;

const GAIN = [
  cmdWeightGroup(
    [50, cmdGold(50_000)],
    [40, cmdHeroExp(25_000)],
    [15, cmdAddItem(10_005, 20)],
    [5, cmdAddItem(20_009, 1)],
    [10, cmdAddItem(10_018, 30)],
    [10, cmdAddItem(10_019, 15)],
    [10, cmdSolitaryHeal(1)],
    [4, cmdSolitaryEnergy(1)],
    [3, cmdSolitaryPoison(1)],
    [10, cmdSolitaryCoin(1)],
  ),
];

interface SolitaryFloor {
  /** The floor number, from 1. */
  id: number;
  /** Id of the mob group, which has a single enemy. */
  mobId: number;
  gain: readonly Cmd[];
}

/** `cfg` also accepts the floor after the last one, which is shown when all floors are cleared. */
export class SolitaryStageConfig extends ConfigTable<number, SolitaryFloor> {
  protected createKeys() {
    return Array.from({ length: solitary.maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(id: number): SolitaryFloor {
    return { id, mobId: mob.solitaryBase + (id % MOBS), gain: GAIN };
  }
}

interface SolitaryMilestone {
  id: number;
  /** Requires a number of floors cleared on one day. */
  cond: Cond;
  gain: readonly Cmd[];
}

const MILESTONES = 5;

export class SolitaryMilestoneConfig extends ConfigTable<number, SolitaryMilestone> {
  protected createKeys() {
    return Array.from({ length: MILESTONES }, (_, index) => index + 1);
  }

  protected createConfig(id: number): SolitaryMilestone {
    return {
      id,
      cond: condSolitaryStage(true, 3 * id),
      gain: [cmdDiamond(8 * id), cmdGold(50_000 * id)],
    };
  }
}

export type SolitarySupplyType =
  | AssetType.solitaryHeal
  | AssetType.solitaryEnergy
  | AssetType.solitaryPoison
  | AssetType.solitaryCoin;

const supply = (type: SolitarySupplyType, change: (amount: number) => Cmd) => ({
  type,
  gain: [change(1)],
  supplyCost: [change(-1)],
});

interface SolitarySettings {
  /** The daily reset removes poisons above this number. */
  rollbackPoisonLimit: number;
  /** Each day starts this many floors below the highest floor ever cleared. */
  rollbackStage: number;
  supplies: readonly ReturnType<typeof supply>[];
}

export class SolitaryConfig extends SingleConfig<SolitarySettings> {
  protected createConfig(): SolitarySettings {
    return {
      rollbackPoisonLimit: 3,
      rollbackStage: 15,
      supplies: [
        supply(AssetType.solitaryHeal, cmdSolitaryHeal),
        supply(AssetType.solitaryEnergy, cmdSolitaryEnergy),
        supply(AssetType.solitaryPoison, cmdSolitaryPoison),
        supply(AssetType.solitaryCoin, cmdSolitaryCoin),
      ],
    };
  }
}
