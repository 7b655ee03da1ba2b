import { SingleConfig } from '@/core/config-table';
import { AssetType, Difficulty, Quality } from '@/proto-enums';
import {
  type Cmd,
  cmdAddItem,
  cmdDiamond,
  cmdExpeditionEnergy,
  cmdExpeditionHeal,
  cmdExpeditionRevive,
  cmdGold,
} from '@/rules/commands';
import { type Cond, condLevel } from '@/rules/conditions';

const REPUTATION = 10_003;

const entry = (
  difficulty: Difficulty,
  quality: Quality,
  level: number,
  gold: number,
  reputation: number,
) => ({
  difficulty,
  /** The name of the difficulty is shown in the color of this quality. */
  quality,
  cond: condLevel(level),
  /** Approximate rewards of all stages together. */
  gain: [cmdGold(gold), cmdAddItem(REPUTATION, reputation)],
});

export type ExpeditionSupplyType =
  | AssetType.expeditionHeal
  | AssetType.expeditionEnergy
  | AssetType.expeditionRevive;

const supply = (type: ExpeditionSupplyType, diamonds: number, change: (amount: number) => Cmd) => ({
  type,
  /** Only the production server uses this value. */
  buyCost: [cmdDiamond(-diamonds)],
  gain: [change(1)],
  supplyCost: [change(-1)],
});

interface ExpeditionSettings {
  entries: readonly { difficulty: Difficulty; quality: Quality; cond: Cond; gain: readonly Cmd[] }[];
  minHeroLevel: number;
  /** Not used in this repository. Only the production server defines what the value means. */
  rollbackStage: number;
  supplies: readonly ReturnType<typeof supply>[];
}

export class ExpeditionConfig extends SingleConfig<ExpeditionSettings> {
  protected createConfig(): ExpeditionSettings {
    return {
      entries: [
        entry(Difficulty.easy, Quality.uncommon, 40, 1_410_000, 2025),
        entry(Difficulty.normal, Quality.rare, 60, 1_810_000, 2650),
        entry(Difficulty.hard, Quality.epic, 100, 2_485_000, 3275),
      ],
      minHeroLevel: 40,
      rollbackStage: 3,
      supplies: [
        supply(AssetType.expeditionHeal, 80, cmdExpeditionHeal),
        supply(AssetType.expeditionEnergy, 60, cmdExpeditionEnergy),
        supply(AssetType.expeditionRevive, 120, cmdExpeditionRevive),
      ],
    };
  }
}
