import type { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { AssetType, ShopType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetList } from '@/rules/assets/asset-list';
import { DailyShopConfig } from './tables/daily-shop';
import {
  ArenaShopConfig,
  ExpeditionShopConfig,
  GuildShopConfig,
  HeroShopConfig,
  TravelGearShopConfig,
} from './tables/fixed-shops';
import { BattlePassShopConfig, SummonShopConfig } from './tables/generated-shops';
import type { Goods } from './tables/goods';

/** Shops with fixed goods. */
const TABLES: { readonly [type in ShopType]?: new () => ConfigTable<number, Goods> } = {
  [ShopType.daily]: DailyShopConfig,
  [ShopType.arena]: ArenaShopConfig,
  [ShopType.expedition]: ExpeditionShopConfig,
  [ShopType.guild]: GuildShopConfig,
  [ShopType.hero]: HeroShopConfig,
  [ShopType.wheel]: TravelGearShopConfig,
  [ShopType.summon]: SummonShopConfig,
  [ShopType.battlePass]: BattlePassShopConfig,
};

export function goodsOf(type: ShopType): readonly Goods[] {
  const table = TABLES[type];
  return table ? resolve(table).cfgs : [];
}

export function shopCurrencies(type: ShopType): readonly (AssetType | AssetEntry)[] {
  const table = TABLES[type];
  if (table) return new AssetList(resolve(table).first.cost).cost;
  return type === ShopType.general ? [AssetType.diamond, AssetType.gold] : [AssetType.diamond];
}
