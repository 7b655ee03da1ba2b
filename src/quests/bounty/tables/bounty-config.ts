import { SingleConfig } from '@/core/config-table';
import { HOUR_MS } from '@/core/time-units';
import { FactionType } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond, weightedValues } from '@/rules/commands';

interface BountySettings {
  /** The random factions that quests require. A higher weight makes a faction more likely. */
  factionWeights: ReturnType<typeof weightedValues<FactionType>>;
  /** Number of new quests after a refresh. */
  questCount: number;
  /** Maximum number of quests. VIP levels increase it. */
  questLimit: number;
  refreshDiamondCost: readonly Cmd[];
  refreshItemCost: readonly Cmd[];
  /** Free refreshes per day. */
  refreshFreeTimes: number;
  /** Cost of finishing a quest early, for each `speedupStep` (in ms) of remaining time. */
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
