/*
 * Connects the quest features to the shared registries when the module is loaded: attention marks,
 * held counts, the timed exchange finder and two shops. The first import is there for its side
 * effect, which registers the referral store. Nearly everything is passed as a function, so stores
 * and configs are read when a registry asks and not during loading.
 */
import './referral/referral-store';
import { registerFeatureAttention } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { AssetType, EventType, FeatureType, ShopType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerTimedExchangeFinder } from '@/rules/obtain/obtain-navigator';
import { registerShop } from '@/shops/store/shop-registry';
import { achievementStore } from './achievement/achievement-store';
import { BattlePassService } from './battle-pass/battle-pass-service';
import { battlePassStore } from './battle-pass/battle-pass-store';
import { bountyStore } from './bounty/bounty-store';
import { dailyQuestStore } from './daily/daily-quest-store';
import { eventStore } from './event/event-store';
import { WheelShopConfig } from './wheel/tables/wheel-config';
import { WheelService } from './wheel/wheel-service';
import { wheelShopStore } from './wheel/wheel-shop-store';
import { wheelStore } from './wheel/wheel-store';

registerFeatureAttention(FeatureType.dailyQuest, () => dailyQuestStore.attention);

registerFeatureAttention(FeatureType.bounty, () => bountyStore.attention);

registerFeatureAttention(FeatureType.achievement, () => achievementStore.attention);
// Lets achievement points be counted like other assets, although their number lives in the
// achievement store.
registerHeldCount(AssetType.achievementPoint, () => achievementStore.count);

registerFeatureAttention(FeatureType.event, () => eventStore.attention);
// Gives the config id of the first visible timed exchange, or null if none is visible.
registerTimedExchangeFinder(
  () => eventStore.visible.find(({ cfg }) => cfg.type === EventType.timedExchange)?.cfgId ?? null,
);

registerFeatureAttention(FeatureType.battlePass, () => battlePassStore.attention);
registerShop(ShopType.battlePass, { buy: (cfgId, count) => BattlePassService.shopBuy(cfgId, count) });

registerFeatureAttention(FeatureType.wheel, () => wheelStore.attention);
// Unlike the battle pass shop, this one also supplies purchase counts, the store it depends on and
// a paid refresh.
registerShop(ShopType.wheel, {
  buy: (cfgId, count) => WheelService.shopBuy(cfgId, count),
  getCount: (cfgId) => wheelShopStore.getCount(cfgId),
  stores: [wheelShopStore],
  refresh: {
    // Resolved when the price is needed, so the config doesn't have to be loaded at registration.
    cost: () => resolve(WheelShopConfig).cfg.shopRefreshCost,
    run: () => WheelService.shopRefresh(),
  },
});
