import { SingleConfig } from '@/core/config-table';
import { itemAtOrLast } from '@/core/lists';
import { hoursToMs, minutesToMs, secondsToMs } from '@/core/time-units';
import { type Cmd, cmdDiamond } from '@/rules/commands';

export interface CampaignIdleSettings {
  /** In milliseconds, as all times here: how often there is a gain, and how often loot. */
  gainDuration: number;
  lootDuration: number;
  /** No more than that is kept for the player; VIP levels extend it. */
  idleDurationLimit: number;
  /** What one fast reward is worth. */
  fastLootDuration: number;
  /** A day; VIP levels add to it. */
  buyFastLootTimesLimit: number;
  /** By those already taken today; the last one stays. */
  buyFastLootCosts: readonly (readonly Cmd[])[];
}

export class CampaignIdleConfig extends SingleConfig<CampaignIdleSettings> {
  protected createConfig() {
    return {
      gainDuration: secondsToMs(5),
      lootDuration: minutesToMs(5),
      idleDurationLimit: hoursToMs(8),
      fastLootDuration: hoursToMs(2),
      buyFastLootTimesLimit: 3,
      buyFastLootCosts: [[], [cmdDiamond(-50)], [cmdDiamond(-100)], [cmdDiamond(-200)]],
    };
  }

  fastLootCost(taken: number) {
    return itemAtOrLast(this.cfg.buyFastLootCosts, taken);
  }
}
