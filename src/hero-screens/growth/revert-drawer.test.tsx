// @vitest-environment jsdom
import '@/player/register';
import '@/hero/register-tables';
import { runInAction } from 'mobx';
import { beforeEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import '@/inventory/register-tables';
import { heroStore } from '@/hero/hero-store';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { openHeroConvertDrawer } from './convert-drawer';
import { openHeroLevelUpDrawer } from './level-up-drawer';
import { openHeroRevertDrawer } from './revert-drawer';

// Keeps the other exports of the audio module and silences `playSound`.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
// The dialog manager and the player store are shared between the tests, so a drawer left open
// would still be on top in the next one. 50 diamonds cover the highest price below, so the price
// does not disable the button.
beforeEach(() => {
  vi.restoreAllMocks();
  dialogManager.dialogs.forEach(({ dismiss }) => dismiss(null));
  runInAction(() => (playerStore.diamond = 50));
});

// A revert of 110706 returns 8 heroes and frees one place. With 100 heroes that makes 107, which
// is too many for 100 places, and with 93 it makes exactly 100.
it.each([
  ['a 3-star hero needs no free places', 110_303, '10', 100, true],
  ['a 6-star hero needs 7 free places, but there are none', 110_706, '50', 100, false],
  ['a 6-star hero needs 7 free places, and there are 7', 110_706, '50', 93, true],
])('a hero can be reverted only if there is enough space: %s', async (_, cfgId, price, owned, possible) => {
  const heroes = Array.from({ length: owned }, (__, id) => new Hero(`${id}`, cfgId));
  heroStore.setHeroes(heroes);
  // Answers with success without a request, and records the id.
  const revert = vi.spyOn(HeroService, 'revert').mockResolvedValue(true);
  const errors = vi.fn();
  const off = eventBus.on('error', errors);
  const { find } = await mount(<DialogContainer />);
  await settle(() => openHeroRevertDrawer(heroes[0]!));
  const button = [...find('[data-testid=hero-revert]')!.querySelectorAll('button')].find((each) =>
    each.textContent?.endsWith('Revert'),
  )!;
  // The button is enabled even without enough space, because that check follows the click.
  expect([button.textContent, button.disabled]).toEqual([`${price} Diamond Revert`, false]);
  await settle(() => button.click());
  // No confirmation opens when there are too few places, so the button may be missing.
  await settle(() => find('[data-testid=dialog-confirm]')?.click());
  off();
  expect(errors.mock.calls.flat()).toEqual(possible ? [] : [ErrorCode.HERO_COUNT_MAX]);
  expect(revert.mock.calls).toEqual(possible ? [['0']] : []);
});

it.each([
  ['a higher level', openHeroLevelUpDrawer],
  ['a conversion', openHeroConvertDrawer],
  ['a reversion', openHeroRevertDrawer],
])('the drawer for %s closes if the hero was used up on another device', async (_, open) => {
  const hero = new Hero('1', 110_706);
  // The hero must be in the store first, or the drawer would close as soon as it opens.
  heroStore.setHeroes([hero]);
  await mount(<DialogContainer />);
  await settle(() => open(hero));
  expect(dialogManager.top).toBeDefined();
  await settle(() => heroStore.setHeroes([]));
  expect(dialogManager.top).toBeUndefined();
});
