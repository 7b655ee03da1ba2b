import { PairTable } from '@/core/config-table';
import { AttrSource } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdGold, revertCmds } from '@/rules/commands';
import { type AttrDelta, withSource } from '../attributes/attr-delta';
import { GEM_REFINE_COSTS, GEM_REFINE_GROWTH } from './gem-refine-rows';

export const MALACHITE = 10_006;

function valueAt(values: readonly number[], refine: number) {
  return values.length === GEM_REFINE_COSTS.length ? values[refine - 1]! : values[Math.floor(refine / 5)]!;
}

interface GemRefineRow {
  /** Number of the gem's entry in `GEM_OPTIONS`, from 1 to 11. */
  attrId: number;
  refineId: number;
  combatPower: number;
  /** Cost of the next refine level. */
  cost: readonly Cmd[];
  revert: readonly Cmd[];
  /** Includes the attributes of all lower refine levels. */
  attrs: readonly AttrDelta[];
}

/** Rows by `attrId` and refine level. Refining requires the highest gem level. */
export class GemRefineConfig extends PairTable<GemRefineRow> {
  readonly maxRefine = GEM_REFINE_COSTS.length;
  protected readonly firsts = GEM_REFINE_GROWTH.map((_, index) => index + 1);
  protected readonly seconds = Array.from({ length: this.maxRefine + 1 }, (_, refine) => refine);

  protected createRow(attrId: number, refineId: number): GemRefineRow {
    const price = GEM_REFINE_COSTS[refineId];
    const cost = price ? [cmdGold(-price[0]), cmdDelItem(MALACHITE, price[1])] : [];
    // Heroes can have gem attributes that only a newer client knows.
    const growth = GEM_REFINE_GROWTH[attrId - 1] ?? [];
    const deltas = growth.map(([delta, values]) => delta(refineId ? valueAt(values, refineId) : 0));
    return {
      attrId,
      refineId,
      combatPower: 64 * refineId + 80 * Math.floor(refineId / 5),
      cost,
      revert: revertCmds(cost),
      attrs: withSource(
        AttrSource.gemRefine,
        deltas.filter(({ value }) => value),
      ),
    };
  }
}
