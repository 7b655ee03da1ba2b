import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import type { ClassType, FactionType } from '@/proto-enums';
import type { Hero } from './hero';
import { type HeroCfg, HeroConfigService } from './tables/hero-config';

const CONVERTIBLE_STAR = 6;
const TOP_BASIC_SKILL_STAR = 5;
const UNKNOWN_HERO_ICON = 'tab-social';

export const HeroRules = {
  getNextCfg: ({ id, star, maxStar }: HeroCfg) =>
    star < maxStar ? resolve(HeroConfigService).cfg(id + 1) : null,

  canRevert: ({ cfg, level }: Pick<Hero, 'cfg' | 'level'>) => cfg.star >= CONVERTIBLE_STAR || level > 1,
  canConvert: ({ cfg }: Pick<Hero, 'cfg'>) => cfg.star >= CONVERTIBLE_STAR,
  /**
   * Whether the character can learn the hero's skills. This consumes the hero, so above 5 stars, only the lowest star
   * that gives these skill levels (`minInheritStar`) is accepted.
   */
  canInheritSkill: ({ cfg }: Pick<Hero, 'cfg'>) =>
    cfg.star <= TOP_BASIC_SKILL_STAR || cfg.star === cfg.minInheritStar,

  getName: (t: Translator, baseId: number) => t.cfg.heroBase[baseId] ?? '',
  gemName: (t: Translator, gem: number) => t.cfg.gem[gem] ?? '',
  className: (t: Translator, classType: ClassType) => t.enum.classType[classType] ?? '',
  factionName: (t: Translator, faction: FactionType) => t.enum.factionType[faction]?.name ?? '',

  icon: (cfgId?: number | null) => resolve(HeroConfigService).tryCfg(cfgId)?.icon ?? UNKNOWN_HERO_ICON,
};
