/*
 * Checks the pure functions behind the divider line with plain strings and numbers, so no browser
 * layout is needed.
 */
import { describe, expect, it } from 'vitest';
import { dominantColor, tabDividerGradient, tabIndicatorClip } from './tab-divider';

it('prefers the most frequent color, then the most transparent one', () => {
  // Both colors occur twice, so the opacity decides: 0.4 is less than the 1 of `red`.
  const faint = 'oklab(0.5 0 0 / 0.4)';
  expect(dominantColor(['red', faint, faint, 'red'])).toBe(faint);
  expect(dominantColor(['rgba(1, 2, 3, 0.5)', 'red', 'red'])).toBe('red');
});

describe('the line along a row of tabs', () => {
  const row = { left: 100, right: 300 };
  const tabs = (left: number, right: number) => [
    { left, right: left + 10 },
    { left: right - 10, right },
  ];
  // The row is 200 px wide. Tabs from 140 to 260 cover 20% to 80%, and the solid part shrinks to
  // 30% to 70%. Tabs from 190 to 210 would give 55% to 45%, which is reversed, so the fixed 10%
  // and 90% apply.
  it.each([
    ['center', 'ltr', tabs(100, 300), 'c'],
    [
      'center',
      'ltr',
      tabs(140, 260),
      'linear-gradient(to right, transparent 0%, c 30%, c 70%, transparent 100%)',
    ],
    [
      'center',
      'ltr',
      tabs(190, 210),
      'linear-gradient(to right, transparent 0%, c 10%, c 90%, transparent 100%)',
    ],
    ['start', 'ltr', tabs(100, 200), 'linear-gradient(to right, c 0%, c 50%, transparent 100%)'],
    ['start', 'rtl', tabs(200, 300), 'linear-gradient(to left, c 0%, c 50%, transparent 100%)'],
    ['end', 'ltr', tabs(250, 300), 'linear-gradient(to right, transparent 0%, c 75%, c 100%)'],
    ['end', 'ltr', [], 'c'],
  ] as const)('fades out beside the tabs: %s, %s, %o', (align, direction, triggers, expected) => {
    expect(tabDividerGradient(align, 'c', direction, row, triggers)).toBe(expected);
  });
});

// The values of `inset` run top, right, bottom, left. Cutting 100% from the right makes the line
// appear from the left.
it.each([
  ['center', 'ltr', 'inset(0 50%)'],
  ['start', 'ltr', 'inset(0 100% 0 0)'],
  ['start', 'rtl', 'inset(0 0 0 100%)'],
  ['end', 'ltr', 'inset(0 0 0 100%)'],
] as const)('hides the line along tabs with the alignment "%s" (%s)', (align, direction, clip) => {
  expect(tabIndicatorClip(align, direction, false)).toBe(clip);
});
