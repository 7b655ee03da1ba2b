import { change, perform } from '@/core/requests';
import { CharacterRules } from './character-rules';
import * as m from './messages';
import type { CharacterPoints } from './points';

export const CharacterService = {
  /** The new totals. */
  attrUpdate: async (points: CharacterPoints) =>
    !!(await change(m.CharacterAttrUpdateRequest.create({ ...points }), m.CharacterAttrUpdateResponse)),

  /** The hero disappears, and the character has its skills. */
  async inheritSkill(heroId: string) {
    const request = m.CharacterInheritSkillRequest.create({ heroId });
    const reply = await perform(request, m.CharacterInheritSkillResponse, 'dialog');
    if (reply) CharacterRules.replaceSkills(reply.skillIds ?? []);
    return !!reply;
  },
};
