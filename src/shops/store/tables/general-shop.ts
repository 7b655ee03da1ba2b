import { SingleConfig } from '@/core/config-table';
import { HOUR_MS } from '@/core/time-units';
import { cmdDiamond } from '@/rules/commands';

const SETTINGS = {
  /** After which the gold shop fills its shelves again. */
  goldShopReset: 8 * HOUR_MS,
  /** What a new player finds. */
  initItems: [1018, 1017, 1016, 1011, 1013, 1014],
  itemCount: 6,
  /** Free refreshes that can be held, and how long the next one takes. */
  maxTimes: 5,
  timesRegen: 2 * HOUR_MS,
  /** The price of a refresh when no free one is left. */
  refreshCost: [cmdDiamond(-20)],
};

export class GeneralShopConfig extends SingleConfig<typeof SETTINGS> {
  protected createConfig() {
    return SETTINGS;
  }
}
