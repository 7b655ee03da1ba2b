import { CmdAddGearResultPb, CmdDelGearResultPb } from '@/alias/cmd-results';
import { AssetType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { enterTier } from '@/shell/store-tiers';
import { StackStore } from '../stack-store';
import { GearHelper } from './gear-helper';
import { GearService } from './gear-service';
import { type GearCfg, GearConfig } from './tables/gear-config';

/** Unidentified gear, which heroes wear. */
export const gearStore = enterTier(
  'gearStore',
  new StackStore<GearCfg>({
    type: AssetType.gear,
    tryCfg: (id) => resolve(GearConfig).tryCfg(id),
    sortCfg: GearHelper.sortCfg,
    list: () => GearService.list(),
    added: (result) => (result instanceof CmdAddGearResultPb ? result.gear : null),
    removed: (result) => (result instanceof CmdDelGearResultPb ? result : null),
  }),
);
