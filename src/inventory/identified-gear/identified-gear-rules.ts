import { resolve } from '@/core/container';
import { type AttrDelta, withSource } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { isFlatAttribute } from '@/hero/attributes/attribute-table';
import { type Attribute, QUALITY_LIST, Quality } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { bonusDelta, flatDelta } from '@/rules/value-delta';
import { type GearCfg, GearConfig } from '../gear/tables/gear-config';
import { gearSlotAttrSource } from '../gear/tables/gear-stats';
import type { GearIdentifiedPb } from './messages';
import { IdentifyAttrConfig } from './tables/identify-attrs';
import { IDENTIFY_SETTINGS } from './tables/identify-settings';

interface RolledGear {
  cfg: GearCfg;
  /** Each `value` is a random number from 0 (lowest possible amount of the attribute) to 1 (highest amount). */
  attrs: readonly AttrDelta[];
}

interface RatedGear {
  cfg: GearCfg;
  quality: Quality;
  combatPower: number;
}

const clampRoll = (roll: number) => Math.max(0, Math.min(roll, 1));

function qualityByFactor(factor: number): Quality {
  const { qualityFactors } = IDENTIFY_SETTINGS;
  return QUALITY_LIST.find((quality) => factor <= qualityFactors[quality]) ?? Quality.common;
}

/** Fewer attributes mean a lower quality: the sum is always divided by the maximum number of attributes. */
const qualityOfRolls = (rolls: readonly AttrDelta[]) =>
  qualityByFactor(
    rolls.reduce((sum, { value }) => sum + clampRoll(value), 0) / IDENTIFY_SETTINGS.maxAttrCount,
  );

/** Returns the real amounts of the attributes. `attrs` only contains random numbers from 0 to 1. */
export function identifiedGearAttrs({ cfg, attrs }: RolledGear): AttrDelta[] {
  const { minRollFactor, minBonusAttr } = IDENTIFY_SETTINGS;
  const { factors } = resolve(IdentifyAttrConfig).cfg(cfg.type);
  const resolved = attrs.flatMap(({ attr, value: roll }): AttrDelta[] => {
    const scale = minRollFactor + clampRoll(roll) * (1 - minRollFactor);
    const value = cfg.attrBases[attr] * scale * (factors[attr] ?? 0) * cfg.factor;
    if (!(value > 0)) return [];
    return [
      {
        attr,
        ...(isFlatAttribute(attr)
          ? flatDelta(Math.max(value, 1))
          : bonusDelta(Math.max(value, minBonusAttr))),
      },
    ];
  });
  return withSource(gearSlotAttrSource(cfg.type), resolved);
}

const formatIconLevelLabel = (level: number) => `Lv.${level}`;

function calcIdentifyLevelRange({ level, nextId }: GearCfg, playerLevel: number) {
  const next = resolve(GearConfig).tryCfg(nextId);
  const max = Math.min(next?.level ?? Infinity, playerLevel, GAME_LIMITS.player.maxLevel);
  return { min: Math.min(level, max), max };
}

export const IdentifiedGearRules = {
  formatIconLevelLabel,
  /** The levels that a piece of gear can have after it is identified. */
  calcIdentifyLevelRange,
  formatIdentifyLevelLabel(cfg: GearCfg, playerLevel: number) {
    const { min, max } = calcIdentifyLevelRange(cfg, playerLevel);
    return min === max ? formatIconLevelLabel(min) : `${formatIconLevelLabel(min)}~${max}`;
  },

  getDisplayAttrs: (gear: RolledGear) => new AttributeSet(identifiedGearAttrs(gear)).getFinalList(),
  calcCombatPower: (gear: RolledGear) =>
    AttributeRules.calcCombatPower(new AttributeSet(identifiedGearAttrs(gear))),

  checkQuality: ({ attrs }: Pick<RolledGear, 'attrs'>) => qualityOfRolls(attrs),
  checkQualityFromPb: ({ attrs }: GearIdentifiedPb) =>
    qualityOfRolls(AttributeRules.toIdentifiedGearAttrDeltas(attrs)),
  /** Returns how good the random value of each shown attribute is. */
  getDisplayAttrQualities({ attrs }: RolledGear, shown: readonly { attr: Attribute }[]) {
    const rolls = new Map(attrs.map(({ attr, value }) => [attr, value]));
    return shown.map(({ attr }) => qualityByFactor(clampRoll(rolls.get(attr) ?? 0)));
  },

  /** The price in diamonds. It doesn't depend on the random attributes. */
  calcUnbindCost({ cfg, level }: RolledGear & { level: number }) {
    const { unbindBaseDiamond, unbindLevelFactor, unbindQualityFactors } = IDENTIFY_SETTINGS;
    return Math.max(
      1,
      Math.round(unbindBaseDiamond * level * unbindLevelFactor * unbindQualityFactors[cfg.quality]),
    );
  },
};

export const identifiedSorter = (a: RatedGear, b: RatedGear) =>
  b.combatPower - a.combatPower || b.quality - a.quality || b.cfg.star - a.cfg.star || b.cfg.id - a.cfg.id;
