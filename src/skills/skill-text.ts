import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { SkillService } from './skill-service';

const FIRST_BASIC_ATTACK = 20_000;
const FIRST_HERO_SKILL = 30_000;

/** In the table, a skill can have the id of another skill instead of its own texts. Both then have the same texts. */
function textsOf(t: Translator, id: number) {
  let texts = t.cfg.skill[id];
  while (typeof texts === 'number') texts = t.cfg.skill[texts];
  return texts;
}

export const SkillText = {
  getName: (t: Translator, id: number) => textsOf(t, id)?.name ?? '',

  getDesc: (t: Translator, id: number): ReactNode =>
    textsOf(t, id)?.desc(...resolve(SkillService).effectCfg(id).args, { id }),

  getBuffs: (t: Translator, id: number): ReactNode[] =>
    (textsOf(t, id)?.buffs ?? []).map((buff) => buff(...resolve(SkillService).effectCfg(id).args, { id })),

  /** Returns the level of a hero's skill or the tier of an artifact's skill. Basic attacks have no level. */
  getLevel(id: number) {
    if (id < FIRST_BASIC_ATTACK) return id % 100;
    return id < FIRST_HERO_SKILL ? null : id % 10;
  },

  /**
   * The last digits of a skill id are its level. Returns the id with level 0, even if the skill starts at a higher
   * level.
   */
  getBaseId: (id: number) => id - (id % (id < FIRST_BASIC_ATTACK ? 100 : 10)),
};

export function skillLevelIds(id: number) {
  const skills = resolve(SkillService);
  const base = SkillText.getBaseId(id);
  const ids: number[] = [];
  for (let level = 0; level < 100; level++) {
    if (skills.exists(base + level)) ids.push(base + level);
    // Some skills start at level 1 or 2 instead of 0.
    else if (level >= 2) break;
  }
  return ids;
}
