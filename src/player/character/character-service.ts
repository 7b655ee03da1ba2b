import { perform, save } from '@/core/requests';
import { CharacterRules } from './character-rules';
import * as m from './messages';
import type { CharacterPoints } from './points';

export const CharacterService = {
  /** The new totals. */
  attrUpdate: (points: CharacterPoints) =>
    save(m.CharacterAttrUpdateRequest.create({ ...points }), m.CharacterAttrUpdateResponse),

  /** The hero disappears, and the character has its skills. */
  inheritSkill: (heroId: string) =>
    perform(m.CharacterInheritSkillRequest.create({ heroId }), m.CharacterInheritSkillResponse, 'dialog', {
      after: ({ skillIds }) => CharacterRules.replaceSkills(skillIds ?? []),
    }),
};
