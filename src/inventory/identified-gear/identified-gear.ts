import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import type { Quality } from '@/proto-enums';
import { type GearCfg, GearConfig } from '../gear/tables/gear-config';
import { IdentifiedGearRules } from './identified-gear-rules';
import type { GearIdentifiedPb } from './messages';

/** One piece with its own rolls; the player's character wears it. */
export class IdentifiedGear {
  locked = false;
  /** To the player: it can't be sold to others. */
  bound = true;
  /** Which attributes it raises, and how well each was rolled, from 0 to 1. */
  attrs: readonly AttrDelta[] = [];
  private judged?: { attrs: readonly AttrDelta[]; quality: Quality; combatPower: number };

  constructor(
    readonly id: string,
    readonly cfg: GearCfg,
    /** That the character needs. */
    readonly level: number,
  ) {
    observed(this, 'locked', 'bound', 'attrs');
  }

  /** Null for gear that this version does not know. */
  static fromPb(record: GearIdentifiedPb) {
    const cfg = resolve(GearConfig).tryCfg(record.cfgId);
    if (!cfg) return null;
    const gear = new IdentifiedGear(record.id!, cfg, record.level ?? 1);
    gear.update(record);
    return gear;
  }

  get cfgId() {
    return this.cfg.id;
  }

  get slot() {
    return this.cfg.type;
  }

  /** As it was rolled. */
  get quality() {
    return this.judge().quality;
  }
  get combatPower() {
    return this.judge().combatPower;
  }

  /** Lists sort by it, so it is kept until the rolls change, whether or not a screen is looking. */
  private judge() {
    const { attrs } = this;
    if (this.judged?.attrs !== attrs)
      this.judged = {
        attrs,
        quality: IdentifiedGearRules.checkQuality(this),
        combatPower: IdentifiedGearRules.calcCombatPower(this),
      };
    return this.judged;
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
