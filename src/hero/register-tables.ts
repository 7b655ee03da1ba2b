import { resolve } from '@/core/container';
import { AssetType } from '@/proto-enums';
import { registerAssetTable } from '@/rules/assets/asset-tables';
import { HeroBaseRules } from './tables/hero-base';
import { HeroConfigService } from './tables/hero-config';

// Separate from `register.ts`, because the stand-in server uses the tables, but not the stores.
registerAssetTable(AssetType.hero, {
  tryCfg: (id) => resolve(HeroConfigService).tryCfg(id),
  getName: (t, id) => t.cfg.heroBase[HeroBaseRules.toBaseId(id)] ?? '',
  getWorth: HeroBaseRules.getWorth,
});
