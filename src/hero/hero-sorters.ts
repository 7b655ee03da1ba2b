/*
 * Provides comparators for `Array.sort`. They chain criteria with `||`, so a later criterion only
 * decides when the earlier ones return 0.
 */
import { resolve } from '@/core/container';
import type { Hero } from './hero';
import { isHeroLockedForUse } from './hero-lock';
import { HeroRules } from './hero-rules';
import type { HeroCfg } from './tables/hero-config';
import { HeroFuseConfig } from './tables/hero-fuse';

type Sorter<T> = (a: T, b: T) => number;
/**
 * Items that pass `test` count as 1 and the others as 0, so the passing ones move to the end. Two
 * equal answers give 0 and leave the order to the next criterion.
 */
const sortLast =
  <T>(test: (item: T) => boolean): Sorter<T> =>
  (a, b) =>
    Number(test(a)) - Number(test(b));

/** Best heroes first. */
export const cfgSorter: Sorter<HeroCfg> = (a, b) => b.quality - a.quality || b.star - a.star || b.id - a.id;

export const lineupSorter: Sorter<Hero> = (a, b) => b.level - a.level || cfgSorter(a.cfg, b.cfg);

export const codexSorter: Sorter<HeroCfg> = (a, b) =>
  a.star - b.star || a.faction - b.faction || a.worth - b.worth || a.id - b.id;

export const inheritSorter: Sorter<Hero> = (a, b) =>
  sortLast<Hero>((hero) => !HeroRules.canInheritSkill(hero))(a, b) || lineupSorter(a, b);

const lockedLast = sortLast(isHeroLockedForUse);
/**
 * The table is resolved during each comparison, not when this module loads.
 */
const fusionMaterialsLast = sortLast<Hero>(({ cfgId }) => resolve(HeroFuseConfig).isMaterial(cfgId));

/** The least useful heroes come first. */
export const discardSorter: Sorter<Hero> = (a, b) =>
  lockedLast(a, b) ||
  a.cfg.star - b.cfg.star ||
  a.cfg.maxStar - b.cfg.maxStar ||
  fusionMaterialsLast(a, b) ||
  a.cfgId - b.cfgId ||
  a.level - b.level;

/** Like `discardSorter`, but training dummies come first: they are useful only as material. Their `worth` is -1. */
export const materialSorter: Sorter<Hero> = (a, b) =>
  sortLast<Hero>(({ cfg }) => cfg.worth >= 0)(a, b) || discardSorter(a, b);
