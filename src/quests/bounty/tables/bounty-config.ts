import { SingleConfig } from '@/core/config-table';
import { HOUR_MS } from '@/core/time-units';
import { FactionType } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond, weightedValues } from '@/rules/commands';

interface BountySettings {
  /** How likely a quest asks for each faction. */
  factionWeights: ReturnType<typeof weightedValues<FactionType>>;
  /** Offered by one refresh. */
  questCount: number;
  /** The board holds no more; VIP levels raise it. */
  questLimit: number;
  refreshDiamondCost: readonly Cmd[];
  refreshItemCost: readonly Cmd[];
  /** A day. */
  refreshFreeTimes: number;
  /** Of finishing a running quest, for each `speedupStep` that is left. */
  speedupCost: readonly Cmd[];
  speedupStep: number;
}

export class BountyConfig extends SingleConfig<BountySettings> {
  protected createConfig() {
    return {
      factionWeights: weightedValues(
        [FactionType.light, 10],
        [FactionType.shadow, 10],
        [FactionType.undead, 30],
        [FactionType.arcane, 30],
        [FactionType.demon, 30],
        [FactionType.nature, 30],
      ),
      questCount: 6,
      questLimit: 30,
      refreshDiamondCost: [cmdDiamond(-30)],
      refreshItemCost: [cmdDelItem(10_015, 1)],
      refreshFreeTimes: 3,
      speedupCost: [cmdDiamond(-10)],
      speedupStep: 2 * HOUR_MS,
    };
  }
}
