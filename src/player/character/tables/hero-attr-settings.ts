/*
 * Supplies the fixed numbers behind a character's attributes and the size of the gear bag.
 * `CharacterRules` multiplies the spent points by `attrMappings` and combines the result with
 * `initAttrs`, while `calcGearCapacity` reads the three values for the gear bag.
 */
import { SingleConfig } from '@/core/config-table';
import {
  type AttrDelta,
  attackFlat,
  healthFlat,
  initEnergyFlat,
  withSource,
} from '@/hero/attributes/attr-delta';
import { INIT_ENERGY } from '@/hero/hero-attrs';
import { bagExpansionCosts } from '@/hero/tables/hero-bag-config';
import { AttrSource, Attribute } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';

const { attack, defense, health, speed, dmgRed, defBreak, crit, expertise, heal, dmgCrit, damage, block } =
  Attribute;

/**
 * Whether `perPoint` is a flat value or a percentage depends on the target, which
 * `isFlatAttribute` decides. A target may appear under several attributes, as `attack` does for
 * strength and intellect.
 */
type Mapping = readonly (readonly [target: Attribute, perPoint: number])[];

/**
 * An attribute without an entry in `attrMappings` is allowed: `mappingOf` then returns an empty
 * list, and its points add nothing.
 */
interface HeroAttrSettingsData {
  /** What one point of strength, agility and so on adds to other attributes. For percentages, 0.16 means 0.16 %. */
  attrMappings: { readonly [attr in Attribute]?: Mapping };
  /**
   * What a character has before any points, skills or gear count.
   */
  initAttrs: readonly AttrDelta[];
  gearBagCapacity: number;
  expandGearBagSize: number;
  expandGearBagCosts: readonly (readonly Cmd[])[];
}

/** Settings for the attributes and the gear bag of the player's own character. */
export class HeroAttrSettings extends SingleConfig<HeroAttrSettingsData> {
  protected createConfig() {
    return {
      attrMappings: {
        [Attribute.strength]: [
          [attack, 4.27],
          [defense, 0.674],
          [dmgRed, 0.003],
          [defBreak, 0.017],
        ],
        [Attribute.agility]: [
          [health, 13.8],
          [speed, 0.315],
          [crit, 0.16],
          [expertise, 0.062],
        ],
        [Attribute.intellect]: [
          [attack, 2.36],
          [heal, 0.017],
          [dmgCrit, 0.012],
          [damage, 0.012],
        ],
        [Attribute.stamina]: [
          [health, 50.7],
          [defense, 0.098],
          [dmgRed, 0.079],
          [block, 0.176],
        ],
      } as const,
      initAttrs: withSource(AttrSource.base, [
        attackFlat(100),
        healthFlat(10_000),
        initEnergyFlat(INIT_ENERGY),
      ]),
      gearBagCapacity: 50,
      expandGearBagSize: 10,
      expandGearBagCosts: bagExpansionCosts(),
    };
  }
}
