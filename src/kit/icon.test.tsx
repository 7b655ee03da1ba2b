// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { Icon, IconSizeBase } from './icon';
import { ICON_METRICS, getIconMetrics } from './icon-metrics';
import { mount } from './testing/mount';
import { StarRow } from './tiles';

test.each([
  ['guild-badge-1001', 'guild_badge'],
  ['star-wing-1012', 'star_wing'],
  ['star-filter-1005', 'star_filter'],
  ['star-1006', 'star'],
  ['feature-daily-quest', 'feature'],
  ['ui-bg-ribbon', 'ui_bg_ribbon'],
])('%s is measured as %s', (icon, kind) => expect(getIconMetrics(icon)).toBe(ICON_METRICS[kind]));

test('a name of no kind is refused, whatever objects inherit', () => {
  expect(() => getIconMetrics('foo')).toThrow('Unknown icon: foo');
  expect(() => getIconMetrics('constructor')).toThrow('Unknown icon: constructor');
});

test.each([
  ['a frame smaller than its box is centred', { icon: 'asset-gold' }, ['83.33%', '8.33%', '8.33%']],
  [
    'a focus is enlarged into the middle',
    { icon: 'hero-110101', focus: { x: 100, y: 60, width: 100 } },
    ['200%', '-50%', '-10%'],
  ],
])('%s', async (_, props, expected) => {
  const { find } = await mount(<Icon {...props} />);
  const { width, left, top } = find('.sprite')!.style;
  const rounded = [width, left, top].map((value) => `${Number(Number.parseFloat(value).toFixed(2))}%`);
  expect(rounded).toEqual(expected);
});

test.each([
  [0, []],
  [5, Array(5).fill('star-1001')],
  [8, Array(3).fill('star-1006')],
  [10, ['star-1010']],
  [12, ['star-wing-1012']],
])('%d stars', async (star, icons) => {
  const { host } = await mount(<StarRow star={star} sizeBased={IconSizeBase.height} />);
  const names = [...host.querySelectorAll('.sprite')].map(
    ({ className }) => /star-[\w-]+/.exec(className)?.[0],
  );
  expect(names).toEqual(icons);
});
