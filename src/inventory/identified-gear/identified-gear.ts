import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import type { Quality } from '@/proto-enums';
import { type GearCfg, GearConfig } from '../gear/tables/gear-config';
import { IdentifiedGearRules } from './identified-gear-rules';
import type { GearIdentifiedPb } from './messages';

/** Gear with random attributes. Only the player's character can wear it, not the heroes. */
export class IdentifiedGear {
  locked = false;
  /** Bound gear can't be sold to other players. */
  bound = true;
  /** Each `value` is a random number from 0 (worst) to 1 (best). `identifiedGearAttrs` returns the real amounts. */
  attrs: readonly AttrDelta[] = [];
  private ratings?: { attrs: readonly AttrDelta[]; quality: Quality; combatPower: number };

  constructor(
    readonly id: string,
    readonly cfg: GearCfg,
    readonly level: number,
  ) {
    makeFieldsObservable(this, 'locked', 'bound', 'attrs');
  }

  /** Null if this client version doesn't know the gear. */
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

  /** Depends on the random attributes, unlike `cfg.quality`. */
  get quality() {
    return this.rate().quality;
  }
  get combatPower() {
    return this.rate().combatPower;
  }

  /** Caches the ratings, because lists are sorted by them. MobX would only cache them while they are observed. */
  private rate() {
    const { attrs } = this;
    if (this.ratings?.attrs !== attrs)
      this.ratings = {
        attrs,
        quality: IdentifiedGearRules.checkQuality(this),
        combatPower: IdentifiedGearRules.calcCombatPower(this),
      };
    return this.ratings;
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
