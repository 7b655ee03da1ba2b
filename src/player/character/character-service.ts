import { perform, save } from '@/core/requests';
import { CharacterRules } from './character-rules';
import * as m from './messages';
import type { CharacterPoints } from './points';

export const CharacterService = {
  /** `points` are the new totals, not the difference. */
  attrUpdate: (points: CharacterPoints) =>
    save(m.CharacterAttrUpdateRequest.create({ ...points }), m.CharacterAttrUpdateResponse),

  /** Consumes the hero. Its skills replace the character's skills. */
  inheritSkill: (heroId: string) =>
    perform(m.CharacterInheritSkillRequest.create({ heroId }), m.CharacterInheritSkillResponse, 'dialog', {
      after: ({ skillIds }) => CharacterRules.replaceSkills(skillIds ?? []),
    }),
};
