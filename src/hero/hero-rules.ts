import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import type { ClassType, FactionType } from '@/proto-enums';
import type { Hero } from './hero';
import { type HeroCfg, HeroConfigService, TOP_SKILL_STAR } from './tables/hero-config';

const CONVERTIBLE_STAR = 6;
const UNKNOWN_HERO_ICON = 'tab-social';

export const HeroRules = {
  getNextCfg: ({ id, star, maxStar }: HeroCfg) =>
    star < maxStar ? resolve(HeroConfigService).cfg(id + 1) : null,

  canRevert: ({ cfg, level }: Pick<Hero, 'cfg' | 'level'>) => cfg.star >= CONVERTIBLE_STAR || level > 1,
  canConvert: ({ cfg }: Pick<Hero, 'cfg'>) => cfg.star >= CONVERTIBLE_STAR,
  /**
   * Whether the player's character can learn this hero's skills. Learning them consumes the hero. Heroes with more than
   * 10 stars are refused, because the additional stars don't improve the skills and would be wasted.
   */
  canInheritSkill: ({ cfg }: Pick<Hero, 'cfg'>) => cfg.star <= TOP_SKILL_STAR,

  getName: (t: Translator, baseId: number) => t.cfg.heroBase[baseId] ?? '',
  gemName: (t: Translator, gem: number) => t.cfg.gem[gem] ?? '',
  className: (t: Translator, classType: ClassType) => t.enum.classType[classType] ?? '',
  factionName: (t: Translator, faction: FactionType) => t.enum.factionType[faction]?.name ?? '',

  icon: (cfgId?: number | null) => resolve(HeroConfigService).tryCfg(cfgId)?.icon ?? UNKNOWN_HERO_ICON,
};
