// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { mount, settle } from '@/kit/testing/mount';
import { LINEUP_POS_LIST } from '@/proto-enums';
import { type FormationMember, LineupFormationView, LineupHeroCell } from './lineup-formation-view';

const cfg = resolve(HeroConfigService).cfg(110_705);
/**
 * Creates one member for each position, with ids such as "hero-0" that `focusHeroId` can refer to.
 */
const at = (...positions: number[]): FormationMember[] =>
  positions.map((pos) => ({ cfg, pos, level: 7, id: `hero-${pos}` }));

// Only a battle layout shrinks: one member in front and two behind need 3 slots. Two in front
// already lead to all 6, even with just four members.
it.each([
  [6, 'a lineup', at(0), false],
  [1, 'a battle against one enemy', at(0), true],
  [3, 'a battle against one enemy in front and two behind', at(0, 2, 5), true],
  [6, 'a battle against two enemies in front and two behind', at(0, 1, 2, 3), true],
])('shows %i slots for %s', async (slots, _, heroes, battleLayout) => {
  const { host } = await mount(
    <LineupFormationView heroes={heroes} battleLayout={battleLayout} focusHeroId="hero-0" />,
  );
  expect(host.querySelectorAll('[data-testid=lineup-cell]')).toHaveLength(slots);
  expect(host.querySelectorAll('[data-testid=bouncing-triangle-marker]')).toHaveLength(1);
});

// `kind` is spread last over a member with the id "me", so `id: undefined` takes that id away.
it.each([
  ['a hero', true, {}, {}],
  ['an enemy', false, { id: undefined }, {}],
  ['a dummy', false, { isPuppet: true }, {}],
  ['the character', false, { isCharacter: true }, {}],
  ['the character with `allowCharacterClick`', true, { isCharacter: true }, { allowCharacterClick: true }],
])('a tap on %s opens its details: %s', async (_, opens, kind, props) => {
  const onClick = vi.fn();
  const { host } = await mount(
    <LineupHeroCell
      hero={{ cfg, pos: LINEUP_POS_LIST[0]!, level: 1, id: 'me', ...kind }}
      {...props}
      onClick={onClick}
    />,
  );
  // Clicks the row below the icon, which shows that the whole cell reacts and not only the
  // picture.
  await settle(() => host.querySelector<HTMLElement>('[data-testid=lineup-cell] > :last-child')!.click());
  // `flat` turns the single call `[['me']]` into `['me']`; without a call, the list is empty.
  expect(onClick.mock.calls.flat()).toEqual(opens ? ['me'] : []);
});
