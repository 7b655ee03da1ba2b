/*
 * Checks which formation follows from the occupied slots and the battle type, and which slots each
 * row then draws.
 */
import { expect, it } from 'vitest';
import { BattleType } from '@/proto-enums';
import { BattleFormation, battleFormationOf, formationRows } from './formation';

const { standard, single, triangle } = BattleFormation;

// Slots 0, 1 and 3 hold two in front and one behind, so the result is `standard`, which also lists
// the empty slots.
it.each([
  [[0, 1, 3], undefined, standard, [0, 1], [2, 3, 4, 5]],
  [[0, 2, 5], undefined, triangle, [0], [2, 5]],
  [[4], undefined, single, [], [4]],
  [[0, 1, 2], BattleType.guildBoss, triangle, [0, 1], [2]],
  [[0, 1], BattleType.travel, single, [0, 1], []],
])('arranges fighters in the slots %j', (places, battleType, formation, front, back) => {
  const members = places.map((pos) => ({ pos }));
  expect(battleFormationOf(members, battleType)).toBe(formation);
  expect(formationRows(formation, members)).toEqual({ front, back });
});
