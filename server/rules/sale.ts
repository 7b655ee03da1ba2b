import { type CmdSource, CondType, type ErrorCode, type ShopType } from '@/proto-enums';
import { multiplyCmds } from '@/rules/commands';
import type { Goods } from '@/shops/store/tables/goods';
import { refuse } from '../world/refusal';
import type { Player } from '../world/world';
import { cmdCountAction } from './action-counters';
import { validCount } from './amounts';
import { apply } from './engine';

/** How many of each goods were sold since the shelves were filled. */
export type Sold = Record<number, number>;

interface Sale {
  /** Conditions that ask for purchases name it. */
  shop?: ShopType;
  source: CmdSource;
  goods: Pick<Goods, 'id' | 'gain' | 'cost' | 'limit'>;
  count?: number | null;
  /** Shops without limits keep no count. */
  sold?: Sold;
  soldOut?: ErrorCode;
}

/** Sells so many units of some goods, as far as the shelf holds them. */
export function sell(player: Player, { shop, source, goods, count, sold = {}, soldOut }: Sale) {
  const { id, gain, cost, limit } = goods;
  const units = validCount(count);
  const total = (sold[id] ?? 0) + units;
  if (limit >= 0 && total > limit) refuse(soldOut!);
  const traded = multiplyCmds([...cost, ...gain], units);
  const bought = shop === undefined ? [] : cmdCountAction(CondType.shopBuy, units, shop);
  const results = apply(player, source, traded, bought);
  sold[id] = total;
  return results;
}
