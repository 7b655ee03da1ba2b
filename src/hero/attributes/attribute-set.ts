import { ATTRIBUTE_LIST, AttrSource, type Attribute, ValueDeltaType } from '@/proto-enums';
import { bonusDelta, flatDelta } from '@/rules/value-delta';
import { isDefined } from '@/shell/lists';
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
  private readonly accumulators = new Map<Attribute, AttrDeltaAccumulator>();

  constructor(...deltas: (readonly AttrDelta[])[]) {
    for (const list of deltas) this.addTraced(list);
  }

  getAttrDeltas(attr: Attribute) {
    let accumulator = this.accumulators.get(attr);
    if (!accumulator) this.accumulators.set(attr, (accumulator = new AttrDeltaAccumulator(attr)));
    return accumulator;
  }

  addTraced(deltas: readonly AttrDelta[]) {
    for (const delta of deltas) this.getAttrDeltas(delta.attr).deltas.push(delta);
  }

  getFinalList(): AttrDelta[] {
    return ATTRIBUTE_LIST.map((attr) => this.accumulators.get(attr)?.getFinal()).filter(isDefined);
  }
}
