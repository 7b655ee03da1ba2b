import { SingleConfig } from '@/core/config-table';
import { itemAtOrLast } from '@/core/lists';
import { hoursToMs, minutesToMs, secondsToMs } from '@/core/time-units';
import { type Cmd, cmdDiamond } from '@/rules/commands';

interface CampaignIdleSettings {
  /** Idle rewards such as gold accumulate at this interval. All durations are in milliseconds. */
  gainDuration: number;
  /** Random idle rewards such as items accumulate at this interval. */
  lootDuration: number;
  /** Idle rewards accumulate for at most this long. VIP levels extend it. */
  idleDurationLimit: number;
  /** A few times a day, the player can get the idle rewards for this duration without waiting. */
  fastLootDuration: number;
  /** How often the player can get idle rewards without waiting, per day. VIP levels increase it. */
  buyFastLootTimesLimit: number;
  /**
   * What the player pays to get idle rewards at once: the first time on a day, the second time and so on. The last
   * price also applies to all later times.
   */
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
