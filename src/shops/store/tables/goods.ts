import { ConfigTable } from '@/core/config-table';
import { GEAR_ID_BASES } from '@/inventory/gear/gear-slot';
import { type FactionType, GEAR_TYPE_LIST } from '@/proto-enums';
import { type Cmd, SummonCounts, cmdAddGear, cmdAddItem, heroStarId } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';

export interface Goods {
  id: number;
  gain: readonly Cmd[];
  cost: readonly Cmd[];
  /** Maximum number of purchases until the next reset. -1 = unlimited. */
  limit: number;
  /** 0.8 means 20 % off. `cost` is already reduced. */
  discount?: number;
  cond?: Cond;
  faction?: FactionType;
}

const UNLIMITED = -1;

export interface GoodsRow {
  gain: Cmd;
  limit: number;
  faction?: FactionType;
}

const each = (ids: readonly number[], limit: number, gain: (id: number) => Cmd): GoodsRow[] =>
  ids.map((id) => ({ gain: gain(id), limit }));

export const items = (count: number, ids: readonly number[], limit = UNLIMITED) =>
  each(ids, limit, (id) => cmdAddItem(id, count));

/** Creates goods with enough shards to summon each hero. */
export const heroShards = (star: number, heroes: readonly number[], limit = UNLIMITED) =>
  each(heroes, limit, (hero) => cmdAddItem(heroStarId(hero, star), SummonCounts.getSummonCount(star)));

/** `suffix` is the end of the gear ids: 42 stands for quality 4 with 2 stars. */
export const gearOfEachSlot = (suffix: number, limit = 1) =>
  each(
    GEAR_TYPE_LIST.map((slot) => GEAR_ID_BASES[slot] + suffix),
    limit,
    (id) => cmdAddGear(id),
  );

/** A shop with fixed goods and one currency. */
export abstract class GoodsTable extends ConfigTable<number, Goods> {
  private made?: ReadonlyMap<number, GoodsRow>;

  /** Takes one unit of the currency from the player. */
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
