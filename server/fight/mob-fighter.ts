/*
 * Turns a short description of a mob into the setup from which a fighter is built. The hero
 * configuration supplies the default star, the base attributes and the skills, and the extra
 * attributes of the mob are added on top.
 */
import { resolve } from '@/core/container';
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { BattleRoleType, type LineupPos } from '@/proto-enums';
import '@/skills/register';
import type { FighterSetup } from './fighter';

/**
 * With the skills [a, b, c] and the active levels [1, 20, 40], level 20 gives [attackId, a, b].
 */
export const skillIdsOf = ({ attackId, skills, activeLevels }: HeroCfg, level: number) => [
  attackId,
  ...skills.filter((_, index) => activeLevels[index]! <= level),
];

export interface Mob {
  heroId: number;
  level: number;
  pos: LineupPos;
  /** Default: the star of the hero's configuration. */
  star?: number;
  attrs?: readonly AttrDelta[];
  battleScale?: number;
  npcId?: number;
}

export function mobFighter({ heroId, level, pos, star, attrs = [], battleScale, npcId }: Mob): FighterSetup {
  const cfg = resolve(HeroConfigService).cfg(heroId);
  // Only a missing star falls back to the configuration; a star of 0 is kept.
  const set = calcCfgAttrs(cfg, level, star ?? cfg.star);
  set.addTraced(attrs);
  return {
    type: BattleRoleType.mob,
    cfg,
    level,
    pos,
    attrs: set,
    skillIds: skillIdsOf(cfg, level),
    ...(battleScale && { battleScale }),
    ...(npcId && { npcId }),
  };
}
