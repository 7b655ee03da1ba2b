import { expect, test } from 'vitest';
import { displayWidth } from '@/core/texts';
import type { Translator } from '@/i18n-shared';
import { randomPlayerName } from './random-player-name';

const names = (prefix: string, name: string) =>
  ({ cfg: { name: { prefixes: [prefix], names: [name] } } }) as unknown as Translator;

test.each([
  ['Bold', 'Fox', 16, /^BoldFox\d{3}$/],
  ['Bold', 'Fox', 8, /^BoldFox\d$/],
  ['Bold', 'Fox', 7, /^BoldFox$/],
  ['Bold', 'Fox', 5, /^BoldF$/],
  ['黒い', '狐', 7, /^黒い狐\d$/],
  ['黒い', '狐', 5, /^黒い$/],
])('combines %s and %s to a name that is at most %d columns wide', (prefix, name, width, expected) => {
  const made = randomPlayerName(names(prefix, name), width);
  expect(made).toMatch(expected);
  expect(displayWidth(made)).toBeLessThanOrEqual(width);
});
