/*
 * Adds up a hero's attributes from configuration and equipment. `calcCfgAttrs` builds an
 * `AttributeSet` from the configuration, level, stars and active skills; `calcHeroAttrs` starts
 * from that set and adds gem, gear, trinket and guild buffs. Nothing is cached here, so each call
 * computes a new set.
 */
import { resolve } from '@/core/container';
import { AttrSource } from '@/proto-enums';
import { type AttrDelta, initEnergyFlat, withSource } from './attributes/attr-delta';
import { type GuildBuffLevel, attrsFrom } from './attributes/attr-sources';
import { AttributeSet } from './attributes/attribute-set';
import { GemRefineConfig } from './tables/gem-refine';
import type { HeroCfg } from './tables/hero-config';
import { HeroStarConfig } from './tables/hero-star';
import { HeroStarAttrConfig } from './tables/hero-stats';

/** Energy of every fighter at the start of a battle, without bonuses. */
export const INIT_ENERGY = 50;
const ENERGY = withSource(AttrSource.base, [initEnergyFlat(INIT_ENERGY)]);

/** Everything that affects the attributes of a hero. */
export interface HeroBuild {
  cfg: HeroCfg;
  level: number;
  gem: number;
  gemAttr: number | null;
  gemRefine: number;
  trinket: number | null;
  getGears(): readonly number[];
}

/**
 * The first level is already covered by the unscaled `levelAttrs` in `calcCfgAttrs`, so only
 * `level - 1` shares are added. Each product is rounded by itself: 124.8 per level at level 100
 * gives 124.8 × 99 = 12,355.2, so 12,355.
 */
const levelGrowth = ({ growthId }: HeroCfg, level: number) =>
  level > 1
    ? resolve(HeroStarAttrConfig)
        .cfg(growthId)
        .levelAttrs.map((delta) => ({ ...delta, value: Math.round(delta.value * (level - 1)) }))
    : [];

/**
 * `activeLevels` runs parallel to `skills`. A skill counts from the level at its own index, that
 * level included.
 */
const activeSkills = ({ skills, activeLevels }: HeroCfg, level: number) =>
  skills.filter((_, index) => activeLevels[index]! <= level);

/** Attributes of a hero without equipment, for previews and enemies. */
export function calcCfgAttrs(cfg: HeroCfg, level: number, star: number) {
  const { baseAttrs, levelAttrs } = resolve(HeroStarAttrConfig).cfg(cfg.id);
  return new AttributeSet(
    baseAttrs,
    levelAttrs,
    levelGrowth(cfg, level),
    ENERGY,
    resolve(HeroStarConfig).cfg(star).attrs,
    attrsFrom('skills', activeSkills(cfg, level)),
  );
}

/** `option` selects the attributes that the gem raises. */
export const gemAttrs = (gem: number, option?: number | null) =>
  gem && option ? attrsFrom('gem', gem, option) : [];
export const refineAttrs = (refine: number, option?: number | null) =>
  refine && option ? resolve(GemRefineConfig).of(option, refine).attrs : [];

/** For another player's hero, pass that player's `guildBuffs`. */
export function calcHeroAttrs(hero: HeroBuild, guildBuffs?: readonly GuildBuffLevel[]): AttributeSet {
  const { cfg, level, gem, gemAttr, gemRefine, trinket } = hero;
  const attrs = calcCfgAttrs(cfg, level, cfg.star);
  const gears = hero.getGears();
  const { classType } = cfg;
  // An empty `guildBuffs` array still counts as given. Only when the argument is left out do the
  // signed-in player's own buffs apply.
  for (const deltas of [
    gemAttrs(gem, gemAttr),
    gem ? refineAttrs(gemRefine, gemAttr) : [],
    attrsFrom('gear', gears),
    attrsFrom('gearSets', gears),
    trinket ? attrsFrom('trinket', trinket, cfg.faction) : [],
    guildBuffs ? attrsFrom('guildBuffs', classType, guildBuffs) : attrsFrom('ownGuildBuffs', classType),
  ])
    attrs.addTraced(deltas);
  return attrs;
}

/**
 * Refining only raises deltas that the gem already has: one without a match in both `attr` and
 * `type` is dropped. The result keeps the gem's order and its other fields.
 */
export const mergeGemAttrs = (gem: readonly AttrDelta[], refine: readonly AttrDelta[]): AttrDelta[] =>
  gem.map((delta) => {
    const added = refine.find(({ attr, type }) => attr === delta.attr && type === delta.type);
    return { ...delta, value: delta.value + (added?.value ?? 0) };
  });
