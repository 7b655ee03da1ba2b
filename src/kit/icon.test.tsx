// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { Icon } from './icon';
import { ICON_METRICS, getIconMetrics } from './icon-metrics';
import { mount } from './testing/mount';
import { StarRow } from './tiles';

// The longest matching key must win: "star-wing-1012" also starts with `star`, which has other
// metrics. `toBe` checks that it is the very same entry, since several kinds have equal sizes.
test.each([
  ['guild-badge-1001', 'guild_badge'],
  ['star-wing-1012', 'star_wing'],
  ['star-filter-1005', 'star_filter'],
  ['star-1006', 'star'],
  ['feature-daily-quest', 'feature'],
  ['ui-bg-ribbon', 'ui_bg_ribbon'],
])('%s has the metrics of %s', (icon, kind) => expect(getIconMetrics(icon)).toBe(ICON_METRICS[kind]));

test('throws for an unknown kind, even for a name that all objects inherit', () => {
  expect(() => getIconMetrics('foo')).toThrow('Unknown icon: foo');
  // A plain lookup would find the inherited `constructor` function instead of throwing.
  expect(() => getIconMetrics('constructor')).toThrow('Unknown icon: constructor');
});

// The asset's image fills 100 of 120 pixels, so 83.33%. The hero's image is 200 pixels wide and
// the focus 100, so it is doubled; left is 50 - 100 / 200 * 200 = -50, and top is 50 - 60 / 200 *
// 200 = -10.
test.each([
  ['an image smaller than its icon keeps its size', { icon: 'asset-gold' }, { width: 83.33 }],
  [
    'a focused part is enlarged and centered',
    { icon: 'hero-110101', focus: { x: 100, y: 60, width: 100 } },
    { width: 200, left: -50, top: -10 },
  ],
])('%s', async (_, props, expected) => {
  const { find } = await mount(<Icon {...props} />);
  const { style } = find('.sprite')!;
  for (const [side, size] of Object.entries(expected))
    expect(Number.parseFloat(style.getPropertyValue(side)), side).toBeCloseTo(size);
});

// With 0 stars there is no sprite, so the search runs on an empty string and gives undefined.
test.each([
  [0, undefined],
  [5, 'star-row-1005'],
  [10, 'star-row-1010'],
  [12, 'star-wing-1012'],
])('shows the icon for %d stars', async (star, icon) => {
  const { find } = await mount(<StarRow star={star} />);
  expect(/star-[\w-]+/.exec(find('.sprite')?.className ?? '')?.[0]).toBe(icon);
});
