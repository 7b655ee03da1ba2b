import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import type { Translator } from '@/i18n-shared';
import { AssetType, GEAR_TYPE_LIST, type GearType, type Quality } from '@/proto-enums';
import { type AssetCfg } from '@/rules/assets/asset-tables';
import { AssetTypeConfigService } from '@/rules/assets/asset-type-table';
import { type Cmd, cmdAddGear, cmdAddIdentifiedGear, cmdDelGear, cmdGold } from '@/rules/commands';
import { GEAR_ID_BASES, gearSlotOf } from '../gear-slot';
import { GEAR_LEVEL_THRESHOLDS, GEAR_TIER_SUFFIXES, TOP_GEAR_TIER, gearIdOf, gearTierOf } from '../gear-tier';
import { type AttrBases, calcGearAttrBases, gearAttrFactor } from './gear-attr-bases';
import { gearForgeGold, gearIdentifyGold, gearSlotStats, roundedGearStat } from './gear-stats';

export interface GearCfg extends AssetCfg {
  id: number;
  type: GearType;
  star: number;
  quality: Quality;
  tier: number;
  /** The gear that three pieces are forged into. 0 if they can't be forged. */
  nextId: number;
  /** The lowest level that this gear can have. */
  level: number;
  /** Value in diamonds. */
  worth: number;
  /** Selling price in gold. */
  price: number;
  /** Attributes for the hero who wears the gear. */
  attrs: readonly AttrDelta[];
  attrBases: AttrBases;
  /** All `attrBases` are multiplied by this factor. */
  factor: number;
  forge: readonly Cmd[];
  identify: readonly Cmd[];
}

/** The two lowest tiers can't be forged. */
const FIRST_FORGED_TIER = 2;
const FORGE_PIECES = 3;

const forgeStep = (id: number, nextId: number, tier: number) =>
  nextId ? [cmdDelGear(id, FORGE_PIECES), cmdGold(-gearForgeGold(tier)), cmdAddGear(nextId)] : [];

/** Unidentified gear: 10 slots with 19 tiers each. */
export class GearConfig extends ConfigTable<number, GearCfg> {
  private readonly slots = new Map<GearType, readonly GearCfg[]>();

  protected createKeys() {
    return GEAR_TYPE_LIST.flatMap((slot) => GEAR_TIER_SUFFIXES.map((suffix) => GEAR_ID_BASES[slot] + suffix));
  }

  protected createConfig(id: number): GearCfg {
    const type = gearSlotOf(id);
    const tier = gearTierOf(id);
    if (type === undefined || tier < 0) throw new Error(`No gear has the id ${id}`);
    const nextId = tier >= FIRST_FORGED_TIER && tier < TOP_GEAR_TIER ? gearIdOf(type, tier + 1) : 0;
    const worth = roundedGearStat(5, tier);
    return {
      id,
      type,
      star: id % 10,
      quality: Math.floor((id % 100) / 10),
      tier,
      nextId,
      level: GEAR_LEVEL_THRESHOLDS[tier]!,
      worth,
      price: Math.round(worth / resolve(AssetTypeConfigService).cfg(AssetType.gold).worth / 10),
      icon: `gear-${GEAR_ID_BASES[type] + tier + 1}`,
      attrs: gearSlotStats(type, tier),
      attrBases: calcGearAttrBases(type, tier),
      factor: gearAttrFactor(tier),
      forge: forgeStep(id, nextId, tier),
      identify: [cmdDelGear(id), cmdGold(-gearIdentifyGold(tier)), cmdAddIdentifiedGear(id)],
    };
  }

  /** Returns the slot's gear, the lowest tier first. */
  cfgByType(slot: GearType) {
    let cfgs = this.slots.get(slot);
    if (!cfgs) this.slots.set(slot, (cfgs = this.cfgs.filter(({ type }) => type === slot)));
    return cfgs;
  }
}

export const identifiedGearOfEachSlot = (tier: number, quality?: Quality) =>
  GEAR_TYPE_LIST.map((slot) => cmdAddIdentifiedGear(gearIdOf(slot, tier), quality));

export const gearName = (t: Translator, id: number): string => t.cfg.gear[id] ?? '';
