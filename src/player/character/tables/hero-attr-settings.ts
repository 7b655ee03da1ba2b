import { bagExpansionCosts } from '@/hero/tables/hero-bag-config';
import type { Cmd } from '@/rules/commands';
import { SingleConfig } from '@/shell/config-table';

export interface HeroAttrSettingsData {
  gearBagCapacity: number;
  expandGearBagSize: number;
  expandGearBagCosts: readonly (readonly Cmd[])[];
}

export class HeroAttrSettings extends SingleConfig<HeroAttrSettingsData> {
  protected createConfig() {
    return { gearBagCapacity: 50, expandGearBagSize: 10, expandGearBagCosts: bagExpansionCosts() };
  }
}
