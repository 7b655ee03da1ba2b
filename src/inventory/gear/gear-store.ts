/*
 * Sets up the shared store for stacks of unidentified gear by giving the generic stack store its
 * gear-specific parts: config lookup, sorting, the first load and the reading of command results.
 */
import { CmdAddGearResultPb, CmdDelGearResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { registerStore } from '@/core/store-tiers';
import { StackStore } from '../stack-store';
import { GearHelper } from './gear-helper';
import { GearListRequest, GearListResponse } from './messages';
import { type GearCfg, GearConfig } from './tables/gear-config';

/** Unidentified gear. Heroes can wear it, but the player's character can only wear identified gear. */
export const gearStore = registerStore(
  'gearStore',
  new StackStore<GearCfg>({
    tryCfg: (id) => resolve(GearConfig).tryCfg(id),
    sortCfg: GearHelper.sortCfg,
    loadStacks: async (sendRequest) =>
      (await sendRequest(GearListRequest.create({}), GearListResponse)).gears,
    // Null marks a result that adds no unidentified gear.
    getIncreasedStack: (result) => (result instanceof CmdAddGearResultPb ? result.gear : null),
    getRemovedPieces: (result) => (result instanceof CmdDelGearResultPb ? result : null),
  }),
);
