import { createAtom } from 'mobx';
import { resolve } from '@/core/container';
import { isDefined } from '@/core/lists';
import { gearSlotOf } from '@/inventory/gear/gear-slot';
import { GEAR_TYPE_LIST, GearType } from '@/proto-enums';
import { attrsFrom } from './attributes/attr-sources';
import { calcCombatPower } from './attributes/combat-power';
import { type HeroBuild, calcHeroAttrs } from './hero-attrs';
import type { HeroPb } from './messages';
import { type HeroCfg, HeroConfigService } from './tables/hero-config';

type Slots = { readonly [slot in keyof typeof GearType]?: number | null };

/** Each change creates a new object, so caches only compare references. */
interface HeroState extends Slots {
  cfg: HeroCfg;
  level: number;
  locked: boolean;
  gem: number;
  gemAttr: number | null;
  gemRefine: number;
  trinket: number | null;
}

const cfgOf = (cfgId: number) => resolve(HeroConfigService).cfg(cfgId);

/** A hero of the signed-in player or of another player. */
export class Hero implements HeroBuild {
  /** One MobX atom per hero is cheaper than one per field: players can have hundreds of heroes. */
  private readonly atom = createAtom('Hero');
  private rawState: HeroState;
  private computed?: ReturnType<Hero['compute']>;

  constructor(
    readonly id: string,
    cfgId: number,
  ) {
    this.rawState = {
      cfg: cfgOf(cfgId),
      level: 1,
      locked: false,
      gem: 0,
      gemAttr: null,
      gemRefine: 0,
      trinket: null,
    };
  }

  static fromPb(record: HeroPb) {
    const hero = new Hero(record.id!, record.cfgId!);
    hero.update(record);
    return hero;
  }

  private get state() {
    this.atom.reportObserved();
    return this.rawState;
  }

  get cfgId() {
    return this.state.cfg.id;
  }
  get cfg() {
    return this.state.cfg;
  }
  get level() {
    return this.state.level;
  }
  get locked() {
    return this.state.locked;
  }
  /** Level of the gem. 0 means no gem. */
  get gem() {
    return this.state.gem;
  }
  /** Id (1 to 11) of the group of attributes that the gem raises. */
  get gemAttr() {
    return this.state.gemAttr;
  }
  get gemRefine() {
    return this.state.gemRefine;
  }
  get trinket() {
    return this.state.trinket;
  }

  get attrs() {
    return this.current.attrs;
  }
  get combatPower() {
    return this.current.combatPower;
  }

  /** Cached by hand: a MobX `computed` only caches while a screen observes it. */
  private get current() {
    const { state } = this;
    const buffs = attrsFrom('ownGuildBuffs', this.cfg.classType);
    if (this.computed?.state !== state || this.computed.buffs !== buffs)
      this.computed = this.compute(state, buffs);
    return this.computed;
  }

  private compute(state: HeroState, buffs: ReturnType<typeof attrsFrom>) {
    const attrs = calcHeroAttrs(this);
    return { state, buffs, attrs, combatPower: calcCombatPower(attrs) };
  }

  getGear(slot: GearType) {
    return this.state[GearType[slot] as keyof typeof GearType] || null;
  }

  /** Returns configuration ids in the order of the slots. */
  getGears() {
    return GEAR_TYPE_LIST.map((slot) => this.getGear(slot)).filter(isDefined);
  }

  /** Applies the record from the server. Fields that are missing in the record are reset. */
  update(record: HeroPb) {
    const { cfgId, level, locked, gem, gemAttr, gemRefine, trinket } = record;
    this.change({
      ...Object.fromEntries(
        GEAR_TYPE_LIST.map((slot) => [GearType[slot], record[GearType[slot] as keyof Slots]]),
      ),
      cfg: cfgOf(cfgId!),
      level: level || 1,
      locked: !!locked,
      gem: gem ?? 0,
      gemAttr: gemAttr || null,
      gemRefine: gemRefine ?? 0,
      trinket: trinket || null,
    });
  }

  setCfgId(cfgId: number) {
    this.change({ cfg: cfgOf(cfgId) });
  }
  setLocked(locked: boolean) {
    this.change({ locked });
  }
  setGem(gem: number, gemAttr: number | null) {
    this.change({ gem, gemAttr });
  }
  setRefine(gemRefine: number) {
    this.change({ gemRefine });
  }
  setGears(cfgIds: readonly number[]) {
    const worn = Object.fromEntries(cfgIds.map((cfgId) => [gearSlotOf(cfgId), cfgId]));
    this.change(Object.fromEntries(GEAR_TYPE_LIST.map((slot) => [GearType[slot], worn[slot] ?? null])));
  }
  setTrinket(trinket: number | null) {
    this.change({ trinket });
  }
  levelUp(levels: number) {
    this.change({ level: this.level + levels });
  }

  private change(changes: Partial<HeroState>) {
    this.rawState = { ...this.rawState, ...changes };
    this.atom.reportChanged();
  }
}
