/*
 * Creates the shared store of the guild shop, a `ShopStore` with the guild's own messages.
 */
import { registerStore } from '@/core/store-tiers';
import { ShopStore } from '@/shops/store/shop-store';
import { GuildShopDataRequest, GuildShopDataResponse } from './messages';

export const guildShopStore = registerStore(
  'guildShopStore',
  new ShopStore(GuildShopDataRequest, GuildShopDataResponse),
);
