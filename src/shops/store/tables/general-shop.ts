import { SingleConfig } from '@/core/config-table';
import { HOUR_MS } from '@/core/time-units';
import { cmdDiamond } from '@/rules/commands';

const SETTINGS = {
  /** Time between two resets of the gold shop's purchase limits. */
  goldShopReset: 8 * HOUR_MS,
  /** Ids of the goods that a new player sees. */
  initItems: [1018, 1017, 1016, 1011, 1013, 1014],
  itemCount: 6,
  /** Maximum number of free refreshes. One regenerates every `timesRegen` ms. */
  maxTimes: 5,
  timesRegen: 2 * HOUR_MS,
  /** Price of a refresh if the player has no free one. */
  refreshCost: [cmdDiamond(-20)],
};

export class GeneralShopConfig extends SingleConfig<typeof SETTINGS> {
  protected createConfig() {
    return SETTINGS;
  }
}
