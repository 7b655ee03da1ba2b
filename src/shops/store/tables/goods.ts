import { ConfigTable } from '@/core/config-table';
import { GEAR_ID_BASES } from '@/inventory/gear/gear-slot';
import { type FactionType, GEAR_TYPE_LIST } from '@/proto-enums';
import { type Cmd, SummonCounts, cmdAddGear, cmdAddItem, heroStarId } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';

export interface Goods {
  id: number;
  /** Of one unit. The price follows from what the gain is worth. */
  gain: readonly Cmd[];
  cost: readonly Cmd[];
  /** How many are sold until the shop fills its shelves again. */
  limit: number;
  /** The factor that is already in the price. */
  discount?: number;
  cond?: Cond;
  faction?: FactionType;
}

const UNLIMITED = -1;

/** Goods as a table writes them. */
export interface GoodsRow {
  gain: Cmd;
  limit: number;
  faction?: FactionType;
}

const each = (ids: readonly number[], limit: number, gain: (id: number) => Cmd): GoodsRow[] =>
  ids.map((id) => ({ gain: gain(id), limit }));

export const items = (count: number, ids: readonly number[], limit = UNLIMITED) =>
  each(ids, limit, (id) => cmdAddItem(id, count));

/** Goods for each of the heroes: as many shards as make one. */
export const heroShards = (star: number, heroes: readonly number[], limit = UNLIMITED) =>
  each(heroes, limit, (hero) => cmdAddItem(heroStarId(hero, star), SummonCounts.getSummonCount(star)));

/** A piece for each slot. `suffix`: quality and star, as the ids of gear end. */
export const gearOfEachSlot = (suffix: number, limit = 1) =>
  each(
    GEAR_TYPE_LIST.map((slot) => GEAR_ID_BASES[slot] + suffix),
    limit,
    (id) => cmdAddGear(id),
  );

/** A shop that always has the same goods and takes one kind of payment. */
export abstract class GoodsTable extends ConfigTable<number, Goods> {
  private made?: ReadonlyMap<number, GoodsRow>;

  /** One unit of what the shop is paid with. */
  protected abstract readonly currency: Cmd;
  protected abstract createRows(): readonly GoodsRow[];

  protected idOf(index: number) {
    return index + 1;
  }

  protected roundPrice(price: number) {
    return Math.round(price);
  }

  private get entries() {
    return (this.made ??= new Map(this.createRows().map((row, index) => [this.idOf(index), row])));
  }

  protected createKeys() {
    return [...this.entries.keys()];
  }

  protected createConfig(id: number): Goods {
    const { gain, ...row } = this.entries.get(id)!;
    const cost = CostCalculator.calcCosts([this.currency], [gain], this.roundPrice);
    return { id, gain: [gain], cost, ...row };
  }
}
