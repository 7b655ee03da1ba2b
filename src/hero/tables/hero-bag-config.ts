import { SingleConfig } from '@/core/config-table';
import { type Cmd, cmdDelItem, cmdDiamond } from '@/rules/commands';

export const DEFAULT_AVATAR_ID = 110_101;
const SOUL_SHARD = 10_002;

export const bagExpansionCosts = (): Cmd[][] =>
  Array.from({ length: 20 }, (_, done) => [cmdDiamond(-30 * (done + 1))]);

/** `expanded` is the number of expansions, `size` the number of places that each one adds. */
export const bagCapacity = (start: number, expanded: number, costs: readonly unknown[], size: number) =>
  start + Math.min(expanded, costs.length) * size;

interface HeroBagSettings {
  capacity: number;
  defaultId: number;
  expandCapacityCosts: readonly (readonly Cmd[])[];
  expandCapacitySize: number;
  /** The hero level that unlocks the gem slot. */
  gemUnlockLevel: number;
  shopRefreshCost: readonly Cmd[];
}

export class HeroBagConfig extends SingleConfig<HeroBagSettings> {
  protected createConfig() {
    return {
      capacity: 100,
      defaultId: DEFAULT_AVATAR_ID,
      expandCapacityCosts: bagExpansionCosts(),
      expandCapacitySize: 10,
      gemUnlockLevel: 40,
      shopRefreshCost: [cmdDelItem(SOUL_SHARD, 2000)],
    };
  }
}
