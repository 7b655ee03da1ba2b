import { resolve } from '@/core/container';
import { AssetType } from '@/proto-enums';
import { registerAssetTable } from '@/rules/assets/asset-tables';
import { HeroBaseRules } from './tables/hero-base';
import { HeroConfigService } from './tables/hero-config';

// The local server in `server/` imports this file, too. Don't import stores here.
registerAssetTable(AssetType.hero, {
  tryCfg: (id) => resolve(HeroConfigService).tryCfg(id),
  getName: (t, id) => t.cfg.heroBase[HeroBaseRules.toBaseId(id)] ?? '',
  getWorth: HeroBaseRules.getWorth,
});
