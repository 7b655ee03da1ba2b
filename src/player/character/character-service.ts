import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { CharacterRules } from './character-rules';
import { characterStore } from './character-store';
import * as m from './messages';
import type { CharacterPoints } from './points';

export const CharacterService = {
  async fetch() {
    const request = m.CharacterDataRequest.create({});
    const reply = await resolve(RsocketClient).request(request, m.CharacterDataResponse);
    if (reply?.character) characterStore.update(reply.character);
  },

  /** The new totals. */
  attrUpdate: async (points: CharacterPoints) =>
    !!(await resolve(RsocketClient).request(
      m.CharacterAttrUpdateRequest.create({ ...points }),
      m.CharacterAttrUpdateResponse,
    )),

  /** The hero disappears, and the character has its skills. */
  async inheritSkill(heroId: string) {
    const request = m.CharacterInheritSkillRequest.create({ heroId });
    const reply = await perform(request, m.CharacterInheritSkillResponse, 'dialog');
    if (reply) CharacterRules.replaceSkills(reply.skillIds ?? []);
    return !!reply;
  },
};
