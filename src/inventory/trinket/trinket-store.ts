/*
 * Keeps the stacks of trinkets in the bag by telling the generic `StackStore` how to load them,
 * look up their configs, sort them and recognize command results that concern trinkets.
 */
import { CmdAddTrinketResultPb, CmdDelTrinketResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { registerStore } from '@/core/store-tiers';
import { StackStore } from '../stack-store';
import { TrinketListRequest, TrinketListResponse } from './messages';
import { type TrinketCfg, TrinketConfigService } from './tables/trinket-config';
import { TrinketHelper } from './trinket-helper';

/** The trinkets in the bag, without those that are worn. */
export const trinketStore = registerStore(
  'trinketStore',
  new StackStore<TrinketCfg>({
    // Resolves the service at each call, so this module can load before the service is needed.
    tryCfg: (id) => resolve(TrinketConfigService).tryCfg(id),
    sortCfg: TrinketHelper.sortCfg,
    loadStacks: async (sendRequest) =>
      (await sendRequest(TrinketListRequest.create({}), TrinketListResponse)).trinkets,
    // Null means that the result adds no trinkets.
    getIncreasedStack: (result) => (result instanceof CmdAddTrinketResultPb ? result.trinket : null),
    getRemovedPieces: (result) => (result instanceof CmdDelTrinketResultPb ? result : null),
  }),
);
