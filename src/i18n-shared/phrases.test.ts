import { beforeAll, expect, it } from 'vitest';
import { I18N_EN_US } from '@/i18n/en-US';
import { phrases } from '@/i18n/en-US/cfg/phrases';
import { createTemplate, setTranslation, toPlainText } from '.';
import { composePhrases, skillRows } from './phrases';

beforeAll(() => void setTranslation(I18N_EN_US));

it.each([
  ['Deals <atkDamage:2> to <enemies:1>', [1, 1], 'Deals 100% ATK DMG to 1 enemy hero'],
  ['Deals <atkDamage:2> to <randomEnemies:1>', [3, 1], 'Deals 100% ATK DMG to random 3 enemy heroes'],
  ['<randomEnemies:1>', [1], 'random 1 enemy hero'],
  ['<enemies:1>', [6], 'all enemy heroes'],
  ['<enemies:1>', [-1], 'all enemy heroes'],
  ['<frontEnemies>', [], 'all front-row enemy heroes'],
  ['<randomOrFrontEnemies:1>', [0], 'all front-row enemy heroes'],
  ['<trueDamage:1>, <times:2>, <rounds:2>', [223500, 2], '223,500 True DMG, 2x, 2 rounds'],
])('%s with %j reads %s', (text, values, expected) => {
  expect(toPlainText(createTemplate(composePhrases(phrases, text))(...values))).toBe(expected);
});

it('refuses phrases that do not exist or lack their value', () => {
  expect(() => composePhrases(phrases, '<friends:1>')).toThrow('No phrase "friends"');
  expect(() => composePhrases(phrases, '<times>')).toThrow('needs a value');
});

it('makes rows of skills, and tells the buffs of a skill with its values', () => {
  const rows = skillRows(phrases, {
    111211: ['Blade Dance', '<active>: <atkDamage:1> to <frontEnemies>', ['[buffDesc:protect:{5}]']],
    111212: 111211,
  });
  expect(rows[111212]).toBe(111211);
  const [, desc, buffs] = rows[111211] as Exclude<(typeof rows)[0], number>;
  expect(toPlainText(desc(1.5))).toBe('Active Skill: 150% ATK DMG to all front-row enemy heroes');
  expect(toPlainText(buffs![0]!(0, 0, 0, 0, 0.05))).toBe(
    'Blade Aegis Increases DMG Reduction by 5%. Cannot stack.',
  );
});
