import { SingleConfig } from '@/core/config-table';
import { type Cmd, cmdDelItem, cmdDiamond } from '@/rules/commands';

export const DEFAULT_AVATAR_ID = 110_101;
const SOUL_SHARD = 10_002;

/** What each of the expansions of a bag costs: 30 diamonds more than the one before. */
export const bagExpansionCosts = (): Cmd[][] =>
  Array.from({ length: 20 }, (_, done) => [cmdDiamond(-30 * (done + 1))]);

/** The places of a bag after so many expansions. */
export const bagCapacity = (start: number, expanded: number, costs: readonly unknown[], size: number) =>
  start + Math.min(expanded, costs.length) * size;

interface HeroBagSettings {
  capacity: number;
  defaultId: number;
  expandCapacityCosts: readonly (readonly Cmd[])[];
  expandCapacitySize: number;
  /** The hero's level. */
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
