/*
 * Checks the level and base id that follow from the digits of an id, and the list of levels that
 * exist in the table.
 */
import { expect, it } from 'vitest';
import { SkillText, skillLevelIds } from './skill-text';

it.each([
  [10_100, 0, 10_100],
  [10_517, 17, 10_500],
  [20_001, null, 20_000],
  [110_713, 3, 110_710],
])('skill %d has level %s, and its base id is %d', (id, level, baseId) =>
  expect([SkillText.getLevel(id), SkillText.getBaseId(id)]).toEqual([level, baseId]),
);

it('lists the levels of a skill', () => {
  // Level 0 is missing in this list, which shows that a gap before level 2 doesn't end the search.
  expect(skillLevelIds(110_712)).toEqual([110_711, 110_712, 110_713]);
  expect(skillLevelIds(10_107)).toHaveLength(31);
});
