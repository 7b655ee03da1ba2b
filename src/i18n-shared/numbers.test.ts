import { beforeAll, expect, test } from 'vitest';
import { I18N_EN_US } from '@/i18n/en-US';
import { currentTranslation, setTranslation } from '.';
import { formatBytes, formatCompact, formatCompactGlobal } from './numbers';

beforeAll(() => {
  setTranslation(I18N_EN_US);
});

test.each([
  [0, '0'],
  [99_999, '99,999'],
  [100_000, '100K'],
  [2_500_000, '2.5M'],
  [-250_000, '-250K'],
  [-12, '-12'],
])('writes %d as %s', (value, text) => {
  expect(formatCompact(currentTranslation.t, value)).toBe(text);
  expect(formatCompactGlobal(value)).toBe(text);
});

test.each([
  [512, '512.0B'],
  [1023, '1023.0B'],
  [1024, '1.0KB'],
  [1536, '1.5KB'],
  [3 * 1024 * 1024, '3.0MB'],
])('writes %d bytes as %s', (bytes, text) => expect(formatBytes(bytes)).toBe(text));
