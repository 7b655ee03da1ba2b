import { registerTier } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { GuildShopDataRequest, GuildShopDataResponse } from './messages';

export const guildShopStore = registerTier(
  'guildShopStore',
  new ShopStore(GuildShopDataRequest, GuildShopDataResponse),
);
