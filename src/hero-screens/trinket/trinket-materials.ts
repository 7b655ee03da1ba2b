/*
 * Holds which trinkets, and how many of each, the player wants to consume for an upgrade. The
 * constructor picks star or tier mode from the worn trinket, and this mode decides which stacks
 * are candidates and what one of them is worth. The chosen counts are the one changing field;
 * candidates come from the trinket store, and the totals are derived from both, so they follow a
 * change of either.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { type TrinketCfg, trinketBaseId } from '@/inventory/trinket/tables/trinket-config';
import { TrinketHelper, type TrinketRecord } from '@/inventory/trinket/trinket-helper';
import { trinketStore } from '@/inventory/trinket/trinket-store';

interface TrinketMaterialPick {
  trinket: TrinketRecord;
  count: number;
}

/** The trinkets that are consumed to raise a worn trinket by a star or, at 6 stars, by a tier. */
export class TrinketMaterialSelection {
  readonly byStar: boolean;
  /** Cost of the next star, in star experience. At 6 stars: cost of the next tier, in trinkets of the same kind. */
  readonly need: number;
  /** Number of selected trinkets by `cfgId`. */
  private counts: ReadonlyMap<number, number> = new Map();

  constructor(readonly worn: TrinketCfg) {
    this.byStar = worn.starUpExp > 0;
    this.need = TrinketHelper.getTrinketExp(worn, this.byStar).upExp;
    makeFieldsObservable(this, 'counts');
  }

  /** Least valuable trinkets first. */
  get candidates() {
    // `filter` returns a new array, so sorting it doesn't reorder the store.
    return trinketStore.records
      .filter((stack) => this.isUsable(stack))
      .sort((a, b) => TrinketHelper.sorter(b, a));
  }

  private isUsable({ cfg }: TrinketRecord) {
    // For a star, anything with star experience counts except the worn configuration itself. For a
    // tier, copies of the same kind with a tier total of exactly 1 count, including the worn
    // configuration.
    return this.byStar
      ? cfg.starTotalExp > 0 && cfg.id !== this.worn.id
      : cfg.tierTotalExp === 1 && trinketBaseId(cfg.id) === trinketBaseId(this.worn.id);
  }

  materialValue = ({ cfg }: TrinketRecord) => TrinketHelper.getTrinketExp(cfg, this.byStar).totalExp;
  /**
   * Capped by the stack, because the stack can shrink after the player has chosen a count.
   */
  countOf = ({ cfgId, count }: TrinketRecord) => Math.min(count, this.counts.get(cfgId) ?? 0);

  get selected(): TrinketMaterialPick[] {
    return this.candidates.flatMap((trinket) => {
      const count = this.countOf(trinket);
      return count ? [{ trinket, count }] : [];
    });
  }
  get selectedValue() {
    return this.selected.reduce((sum, { trinket, count }) => sum + this.materialValue(trinket) * count, 0);
  }
  get enough() {
    return this.selectedValue >= this.need;
  }
  /** Excess star experience, which is refunded. */
  get surplus() {
    const starExp = this.selected.reduce(
      (sum, { trinket, count }) => sum + trinket.cfg.starTotalExp * count,
      0,
    );
    // In tier mode `starUpExp` is 0, so the whole star experience of the consumed copies is left
    // over.
    return Math.max(0, starExp - this.worn.starUpExp);
  }

  /**
   * Includes what is already selected from this stack. With a need of 100 and 70 selected, 40 of
   * them from two trinkets worth 20, 30 are missing: ceil(30 / 20) + 2 = 4.
   */
  maxUsefulCount(trinket: TrinketRecord) {
    const missing = Math.max(0, this.need - this.selectedValue);
    return Math.min(trinket.count, Math.ceil(missing / this.materialValue(trinket)) + this.countOf(trinket));
  }

  select({ cfgId }: TrinketRecord, count: number) {
    // Copies the map and replaces the count of this trinket. A count of 0 stays in the map, but
    // `selected` skips it.
    this.setCounts(new Map([...this.counts, [cfgId, count]]));
  }
  deselectAll() {
    this.setCounts(new Map());
  }
  autoSelect() {
    // Starts from nothing and ignores the current selection. A need of 20 with stacks of 5 × 1, 3
    // × 2 and 30 × 4 takes 5, 3 and ceil(9 / 4) = 3. If the stock is too small, everything is
    // selected and `enough` stays false.
    let missing = this.need;
    const counts = new Map<number, number>();
    for (const trinket of this.candidates) {
      if (missing <= 0) break;
      const value = this.materialValue(trinket);
      const count = Math.min(trinket.count, Math.ceil(missing / value));
      counts.set(trinket.cfgId, count);
      missing -= count * value;
    }
    this.setCounts(counts);
  }

  private setCounts(counts: ReadonlyMap<number, number>) {
    runInAction(() => (this.counts = counts));
  }
}
