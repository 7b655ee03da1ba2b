import type { Store } from '@/page/use-sync-stores';
import type { ShopType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';

/** How a feature sells the goods of its shop. */
export interface Shop {
  /** Answers whether it succeeded. */
  buy: (cfgId: number, count: number) => Promise<boolean>;
  /** Bought since the shelves were filled; shops without limits keep no count. */
  getCount?: (cfgId: number) => number;
  /** They tell what the shop has left for the player. */
  stores?: readonly Store[];
  /** Fills the shelves for a price. */
  refresh?: { cost: () => readonly Cmd[]; run: () => Promise<boolean> };
}

const shops = new Map<ShopType, Shop>();

/** Opens a tab of the store: `registerShop(ShopType.arena, { buy: ArenaService.buy })`. */
export const registerShop = (type: ShopType, shop: Shop) => void shops.set(type, shop);

export const shopOf = (type: ShopType) => shops.get(type);
