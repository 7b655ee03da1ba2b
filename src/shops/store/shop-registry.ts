import type { Store } from '@/page/use-sync-stores';
import type { ShopType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';

export interface Shop {
  /** Returns whether the purchase succeeded. */
  buy: (cfgId: number, count: number) => Promise<boolean>;
  /** Purchases since the last reset. Not needed if no goods have a limit. */
  getCount?: (cfgId: number) => number;
  /** `getCount` reads these stores. The shop page loads them first. */
  stores?: readonly Store[];
  /** Lets the player pay to reset the purchase limits. */
  refresh?: { cost: () => readonly Cmd[]; run: () => Promise<boolean> };
}

const shops = new Map<ShopType, Shop>();

/** Defines how players buy in a shop: `registerShop(ShopType.arena, { buy: ArenaService.buy })`. */
export const registerShop = (type: ShopType, shop: Shop) => void shops.set(type, shop);

export const getShop = (type: ShopType) => shops.get(type);
