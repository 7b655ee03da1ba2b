/*
 * Defines the messages that load the player's character, save its attribute points and let it
 * inherit a hero's skills. Each request names its path, and the response class after it describes
 * the answer.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, request, response, text } from '@/net/record';

/**
 * `CharacterStore.update` finds the gear slots by their names in `GearType`, so a renamed slot
 * would look empty. Fields that are missing reset the store's values.
 */
export class CharacterPb extends struct('CharacterPb', {
  id: text('a'),
  tileId: number('b'),
  strength: number('c'),
  agility: number('d'),
  intellect: number('e'),
  stamina: number('f'),
  mount: text('g'),
  /** The gear slots, from `weapon` to `shield`, contain ids of owned pieces, not `cfgId`s. */
  weapon: text('h'),
  ring: text('i'),
  helmet: text('j'),
  armor: text('k'),
  belt: text('l'),
  boots: text('m'),
  cloak: text('n'),
  bracers: text('o'),
  gloves: text('p'),
  shield: text('q'),
  /** The `cfgId` of the trinket. */
  trinket: number('r'),
  skills: numbers('s'),
}) {}

export class CharacterDataRequest extends request('CharacterDataRequest', '/api/character/data', {}) {}
export class CharacterDataResponse extends response('CharacterDataResponse', {
  character: record('a', () => CharacterPb),
}) {}

/**
 * `attrUpdate` copies `CharacterPoints` into this request, so the field names must match.
 */
export class CharacterAttrUpdateRequest extends request(
  'CharacterAttrUpdateRequest',
  '/api/character/attr-update',
  {
    /** The new total of each attribute, not the difference. */
    strength: number('a'),
    agility: number('b'),
    intellect: number('c'),
    stamina: number('d'),
  },
) {}
export class CharacterAttrUpdateResponse extends response('CharacterAttrUpdateResponse', {}) {}

export class CharacterInheritSkillRequest extends request(
  'CharacterInheritSkillRequest',
  '/api/character/inherit-skill',
  { heroId: text('a') },
) {}
/**
 * If `skillIds` is missing, `inheritSkill` empties the character's stored skills.
 */
export class CharacterInheritSkillResponse extends response('CharacterInheritSkillResponse', {
  results: record('a', () => CmdResultsPb),
  skillIds: numbers('b'),
}) {}
