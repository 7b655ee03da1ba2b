import { runInAction } from 'mobx';
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { observed } from '@/shell/observed';
import { gearSlotOf } from '../gear/gear-slot';
import type { GearIdentifiedPb } from './messages';

/** One piece with its own rolls; the player's character wears it. */
export class IdentifiedGear {
  locked = false;
  /** To the player: it can't be sold to others. */
  bound = true;
  /** Which attributes it raises, and how well each was rolled, from 0 to 1. */
  attrs: readonly AttrDelta[] = [];

  constructor(
    readonly id: string,
    readonly cfgId: number,
    /** That the character needs. */
    readonly level: number,
  ) {
    observed(this, 'locked', 'bound', 'attrs');
  }

  static fromPb(record: GearIdentifiedPb) {
    const gear = new IdentifiedGear(record.id!, record.cfgId!, record.level ?? 1);
    gear.update(record);
    return gear;
  }

  get slot() {
    return gearSlotOf(this.cfgId);
  }

  update({ locked, bound, attrs }: GearIdentifiedPb) {
    runInAction(() => {
      this.locked = locked ?? false;
      this.bound = bound ?? true;
      this.attrs = AttributeRules.toIdentifiedGearAttrDeltas(attrs);
    });
  }

  setLocked(locked: boolean) {
    runInAction(() => (this.locked = locked));
  }
  setBound(bound: boolean) {
    runInAction(() => (this.bound = bound));
  }
}
