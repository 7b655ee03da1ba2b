import { AttrSource, type Attribute, ValueDeltaType } from '@/proto-enums';
import { bonusDelta, flatDelta } from '@/rules/value-delta';
import type { AttrDelta } from './attr-delta';

const { scale, bonus } = ValueDeltaType;

/**
 * Whether percentages apply to amounts from this source. For example, +10 % attack raises the attack that a hero gains
 * from its level, but not the attack from its gear.
 */
const isRaisedByPercentages = (source?: AttrSource) =>
  source === AttrSource.base || source === AttrSource.level || source === AttrSource.star;

export class AttrDeltaAccumulator {
  readonly deltas: AttrDelta[] = [];

  constructor(readonly attr: Attribute) {}

  /** All deltas combined, not rounded. Undefined if the attribute doesn't change. */
  getFinal(): AttrDelta | undefined {
    let base = 0;
    let added = 0;
    let totalBonus = 0;
    let factor = 1;
    for (const { type, value, source } of this.deltas) {
      if (type === bonus) totalBonus += value;
      else if (type === scale) factor *= value;
      else if (isRaisedByPercentages(source)) base += value;
      else added += value;
    }
    const { attr } = this;
    if (base || added) return { attr, ...flatDelta(base * factor * (1 + totalBonus) + added) };
    return totalBonus ? { attr, ...bonusDelta(totalBonus) } : undefined;
  }

  /** Combines changes with the same source and type, in the order of their first appearance. */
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

/** The attributes of a fighter. Each attribute is calculated from a list of changes. */
export class AttributeSet {
  /** The index is the `Attribute`. Unchanged attributes have no entry. */
  private readonly accumulators: (AttrDeltaAccumulator | undefined)[] = [];

  constructor(...deltas: (readonly AttrDelta[])[]) {
    for (const list of deltas) this.addTraced(list);
  }

  getAttrDeltas(attr: Attribute) {
    return (this.accumulators[attr] ??= new AttrDeltaAccumulator(attr));
  }

  /** Stores each change separately, so that screens can list the sources of an attribute. */
  addTraced(deltas: readonly AttrDelta[]) {
    for (const delta of deltas) this.getAttrDeltas(delta.attr).deltas.push(delta);
  }

  getFinalList(): AttrDelta[] {
    const finals: AttrDelta[] = [];
    for (const accumulator of this.accumulators) {
      const final = accumulator?.getFinal();
      if (final) finals.push(final);
    }
    return finals;
  }
}
