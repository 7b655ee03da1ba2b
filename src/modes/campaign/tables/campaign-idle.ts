import { SingleConfig } from '@/core/config-table';
import { itemAtOrLast } from '@/core/lists';
import { hoursToMs, minutesToMs, secondsToMs } from '@/core/time-units';
import { type Cmd, cmdDiamond } from '@/rules/commands';

interface CampaignIdleSettings {
  /** The intervals at which idle gains and idle loot accumulate. All durations are in milliseconds. */
  gainDuration: number;
  lootDuration: number;
  /** Idle rewards accumulate for at most this long. VIP levels extend it. */
  idleDurationLimit: number;
  /** A fast reward equals the idle rewards for this duration. */
  fastLootDuration: number;
  /** Maximum number of fast rewards per day, without the VIP bonus. */
  buyFastLootTimesLimit: number;
  /** The price of each fast reward of the day. The last price applies to all further ones. */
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
