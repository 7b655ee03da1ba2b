/*
 * Connects the guild with the general systems of the game: attention marks, balances, conditions,
 * hero attributes and the shop. It runs once on import, and the first imports are there just for
 * their side effects, such as registering a store. Nearly everything is passed as a function, so
 * values are read when they are needed and not at startup.
 */
import './boss/guild-boss-damage-store';
import './log/guild-log-store';
import './members/guild-member-store';
import './register-tables';
import { registerFeatureAttention } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { AssetType, CondType, FeatureType, ShopType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerCondTest, registerCondValue } from '@/rules/cond-readers';
import { registerBalances } from '@/rules/results/delta-annotator';
import { registerShop } from '@/shops/store/shop-registry';
import { guildBuffStore } from './buff/guild-buff-store';
import { GuildService } from './guild-service';
import { guildShopStore } from './guild-shop-store';
import { guildStore } from './guild-store';
import { GuildConfig } from './tables/guild-config';

registerFeatureAttention(FeatureType.guild, () => guildStore.attention);
registerBalances(() => ({ guildExp: guildStore.guild?.exp }));
registerHeldCount(AssetType.guildExp, () => guildStore.guild?.exp);
// An empty guild id means that the player has no guild.
registerCondTest(CondType.hasGuild, () => guildStore.guildId !== '');
registerCondValue(CondType.guildBossTimes, () => guildStore.player.challengeTimes);
// Condition values are numbers, so the donation of the day counts as 1 or 0.
registerCondValue(CondType.guildDonate, () => (guildStore.player.hasDonatedToday ? 1 : 0));

// Depends on a store and therefore can't be in `register-tables`, which must stay free of stores
// for the local server.
registerAttrSources({ ownGuildBuffs: (classType) => guildBuffStore.attrsOf(classType) });

registerShop(ShopType.guild, {
  buy: (cfgId, count) => GuildService.shopBuy(cfgId, count),
  getCount: (cfgId) => guildShopStore.getCount(cfgId),
  stores: [guildShopStore],
  refresh: {
    cost: () => resolve(GuildConfig).cfg.shopRefreshCost,
    run: () => GuildService.shopRefresh(),
  },
});
