import { type CmdSource, CondType, type ErrorCode, type ShopType } from '@/proto-enums';
import { multiplyCmds } from '@/rules/commands';
import type { Goods } from '@/shops/store/tables/goods';
import { refuse } from '../world/refusal';
import type { Player } from '../world/world';
import { cmdCountAction } from './action-counters';
import { requireValidCount } from './amounts';
import { apply } from './engine';

/** Units sold since the last restock, by id of the goods. */
export type Sold = Record<number, number>;

interface Sale {
  /** If set, the purchase counts toward quests such as "buy 2 items in this shop". */
  shop?: ShopType;
  source: CmdSource;
  goods: Pick<Goods, 'id' | 'gain' | 'cost' | 'limit'>;
  count?: number | null;
  /** Omit this for shops without purchase limits. */
  sold?: Sold;
  soldOut?: ErrorCode;
}

export function sell(player: Player, { shop, source, goods, count, sold = {}, soldOut }: Sale) {
  const { id, gain, cost, limit } = goods;
  const units = requireValidCount(count);
  const total = (sold[id] ?? 0) + units;
  if (limit >= 0 && total > limit) refuse(soldOut!);
  const traded = multiplyCmds([...cost, ...gain], units);
  const bought = shop === undefined ? [] : cmdCountAction(CondType.shopBuy, units, shop);
  const results = apply(player, source, traded, bought);
  sold[id] = total;
  return results;
}
