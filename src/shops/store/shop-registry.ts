import type { ShopType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import type { FeatureModule } from '@/core/feature-module';

/** How a feature sells the goods of its shop. */
export interface Shop {
  /** Answers whether it succeeded. */
  buy: (cfgId: number, count: number) => Promise<boolean>;
  /** Bought since the shelves were filled; shops without limits keep no count. */
  getCount?: (cfgId: number) => number;
  /** Loaded, one after another, when the shop is opened. */
  stores?: readonly Pick<FeatureModule, 'synced' | 'syncData'>[];
  /** Fills the shelves for a price. */
  refresh?: { cost: () => readonly Cmd[]; run: () => Promise<boolean> };
}

const shops = new Map<ShopType, Shop>();

/** Opens a tab of the store: `registerShop(ShopType.arena, { buy: ArenaService.buy })`. */
export const registerShop = (type: ShopType, shop: Shop) => void shops.set(type, shop);

export const shopOf = (type: ShopType) => shops.get(type);
