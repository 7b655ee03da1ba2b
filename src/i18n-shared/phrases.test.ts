import { beforeAll, expect, it } from 'vitest';
import { I18N_EN_US } from '@/i18n/en-US';
import { phrases } from '@/i18n/en-US/cfg/phrases';
import { createTemplate, setTranslation, toPlainText } from '.';
import { composePhrases } from './phrases';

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
])('%s with the values %j becomes "%s"', (text, values, expected) => {
  expect(toPlainText(createTemplate(composePhrases(phrases, text))(...values))).toBe(expected);
});

it('rejects unknown phrases and phrases without their value', () => {
  expect(() => composePhrases(phrases, '<friends:1>')).toThrow('No phrase "friends"');
  expect(() => composePhrases(phrases, '<times>')).toThrow('needs a value');
});

it.each([
  ['<enemies.dat:1>', [1], 'einem gegnerischen Helden'],
  ['<enemies.dat:1>', [6], 'allen gegnerischen Helden'],
  ['<enemies.dat:1>, <enemies:1>', [2], '2 gegnerischen Helden, 2 gegnerische Helden'],
  ['<enemies.dat>', [], 'allen gegnerischen Helden'],
  ['<allies.dat:1>', [2], 'denen vom eigenen Lager'],
  ['<allies.gen:1>, <times.gen:1>', [2], 'das eigene Lager, 2x'],
])('uses the requested grammatical case: %s with the values %j becomes "%s"', (text, values, expected) => {
  const german: typeof phrases = {
    ...phrases,
    enemies: '<count> gegnerische<n> Helden',
    count: ['{n, plural, =6 {alle} =1 {einen} other {#}}', 'alle'],
    'count.dat': ['{n, plural, =6 {allen} =1 {einem} other {#}}', 'allen'],
    n: ['{n, plural, =6 {n} =1 {n} other {}}', 'n'],
    'n.dat': 'n',
    allies: 'das eigene Lager',
    'allies.dat': 'denen vom eigenen Lager',
  };
  expect(toPlainText(createTemplate(composePhrases(german, text))(...values))).toBe(expected);
});
