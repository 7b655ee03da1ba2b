/*
 * Importing this module for its side effects connects heroes to the registries shared by the whole
 * game. The first three imports run modules that register themselves. The calls after them hand
 * over callbacks, which read the hero stores or pass actions to `HeroService` only when a registry
 * calls them.
 */
import './register-tables';
import './codex/hero-codex-store';
import './lineup/lineup-store';
import { registerFeatureAttention } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { AssetType, CondType, FeatureType, ShopType } from '@/proto-enums';
import { registerAssetDetail } from '@/rules/assets/asset-detail';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerCondValue } from '@/rules/cond-readers';
import { registerShop } from '@/shops/store/shop-registry';
import { artifactStore } from './artifact/artifact-store';
import { HeroService } from './hero-service';
import { heroStore } from './hero-store';
import { heroShopStore } from './shop/hero-shop-store';
import { HeroBagConfig } from './tables/hero-bag-config';
import { openHeroPreview } from './ui/hero-preview';

registerHeldCount(AssetType.hero, (cfgId) => heroStore.findByCfgId(cfgId).length);
// Counts the heroes at or above a level. Without a level, the limit is 0 and every hero counts.
registerCondValue(
  CondType.heroLevel,
  ({ level }) => heroStore.heroes.filter((hero) => hero.level >= (level ?? 0)).length,
);
// Here `cfgId` carries the lowest gem value that counts, not the id of a hero.
registerCondValue(
  CondType.heroGem,
  ({ cfgId }) => heroStore.heroes.filter(({ gem }) => gem >= (cfgId ?? 0)).length,
);
registerAssetDetail(AssetType.hero, ({ cfgId }) => openHeroPreview(cfgId!));

registerFeatureAttention(FeatureType.artifact, () => artifactStore.featureAttention);

registerShop(ShopType.hero, {
  buy: (cfgId, count) => HeroService.shopBuy(cfgId, count),
  getCount: (cfgId) => heroShopStore.getCount(cfgId),
  stores: [heroShopStore],
  refresh: {
    // Resolved on each call, so registering the shop doesn't create the config table yet.
    cost: () => resolve(HeroBagConfig).cfg.shopRefreshCost,
    run: () => HeroService.shopRefresh(),
  },
});
