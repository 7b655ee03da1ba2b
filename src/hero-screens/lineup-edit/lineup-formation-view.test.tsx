// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { mount, settle } from '@/kit/testing/mount';
import { LINEUP_POS_LIST } from '@/proto-enums';
import { type FormationMember, LineupFormationView, LineupHeroCell } from './lineup-formation-view';

const cfg = resolve(HeroConfigService).cfg(110_705);
const at = (...positions: number[]): FormationMember[] =>
  positions.map((pos) => ({ cfg, pos, level: 7, id: `hero-${pos}` }));

it.each([
  ['all slots', at(0), false, 6],
  ['one enemy', at(0), true, 1],
  ['one enemy in front, two behind', at(0, 2, 5), true, 3],
  ['two enemies in front, two behind', at(0, 1, 2, 3), true, 6],
])('%s', async (_, heroes, battleLayout, cells) => {
  const { host } = await mount(
    <LineupFormationView heroes={heroes} battleLayout={battleLayout} focusHeroId="hero-0" />,
  );
  expect(host.querySelectorAll('[data-testid=lineup-cell]')).toHaveLength(cells);
  expect(host.querySelectorAll('[data-testid=bouncing-triangle-marker]')).toHaveLength(1);
});

it.each([
  ['a hero', {}, {}, ['me']],
  ['an enemy', { id: undefined }, {}, []],
  ['a dummy', { isPuppet: true }, {}, []],
  ['the character', { isCharacter: true }, {}, []],
  [
    'the character, if `allowCharacterClick` is set',
    { isCharacter: true },
    { allowCharacterClick: true },
    ['me'],
  ],
])('a tap on %s', async (_, kind, props, opened) => {
  const onClick = vi.fn();
  const { host } = await mount(
    <LineupHeroCell
      hero={{ cfg, pos: LINEUP_POS_LIST[0]!, level: 1, id: 'me', ...kind }}
      {...props}
      onClick={onClick}
    />,
  );
  await settle(() => host.querySelector<HTMLElement>('[data-testid=lineup-cell] > :last-child')!.click());
  expect(onClick.mock.calls.flat()).toEqual(opened);
});
