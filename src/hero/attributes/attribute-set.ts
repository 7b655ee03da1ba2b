import { AttrSource, type Attribute, ValueDeltaType } from '@/proto-enums';
import { bonusDelta, flatDelta } from '@/rules/value-delta';
import type { AttrDelta } from './attr-delta';

const { scale, bonus } = ValueDeltaType;

/** Flat amounts from these are what factors and bonuses multiply. */
const isBase = (source?: AttrSource) =>
  source === AttrSource.base || source === AttrSource.level || source === AttrSource.star;

/** All that changes one attribute. */
export class AttrDeltaAccumulator {
  readonly deltas: AttrDelta[] = [];

  constructor(readonly attr: Attribute) {}

  /** What it comes to, unrounded; nothing when the attribute stays as it is. */
  getFinal(): AttrDelta | undefined {
    let base = 0;
    let added = 0;
    let share = 0;
    let factor = 1;
    for (const { type, value, source } of this.deltas) {
      if (type === bonus) share += value;
      else if (type === scale) factor *= value;
      else if (isBase(source)) base += value;
      else added += value;
    }
    const { attr } = this;
    if (base || added) return { attr, ...flatDelta(base * factor * (1 + share) + added) };
    return share ? { attr, ...bonusDelta(share) } : undefined;
  }

  /** One row for each source and kind, in the order of their first appearance. */
  getSourceRows(): AttrDelta[] {
    const rows: AttrDelta[] = [];
    for (const delta of this.deltas) {
      if (!delta.value) continue;
      const row = rows.find(({ source, type }) => source === delta.source && type === delta.type);
      if (!row) rows.push({ ...delta });
      else if (row.type === scale) row.value *= delta.value;
      else row.value += delta.value;
    }
    return rows;
  }
}

/** The attributes of one fighter, with everything that makes them up. */
export class AttributeSet {
  /** By attribute; those that nothing changes are missing. */
  private readonly accumulators: (AttrDeltaAccumulator | undefined)[] = [];

  constructor(...deltas: (readonly AttrDelta[])[]) {
    for (const list of deltas) this.addTraced(list);
  }

  getAttrDeltas(attr: Attribute) {
    return (this.accumulators[attr] ??= new AttrDeltaAccumulator(attr));
  }

  addTraced(deltas: readonly AttrDelta[]) {
    for (const delta of deltas) this.getAttrDeltas(delta.attr).deltas.push(delta);
  }

  /** In the order of the attributes' numbers. */
  getFinalList(): AttrDelta[] {
    const finals: AttrDelta[] = [];
    for (const accumulator of this.accumulators) {
      const final = accumulator?.getFinal();
      if (final) finals.push(final);
    }
    return finals;
  }
}
