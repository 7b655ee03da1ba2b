import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { playerStore } from '@/player/player-store';
import { MenuType } from '@/proto-enums';
import { registerNpcNavigation } from '../npc-navigation';
import { ObtainNavigator, registerTimedExchangeFinder } from './obtain-navigator';
import { ObtainRules } from './obtain-rules';

const navigate = vi.fn();
const notify = vi.fn();
const dismiss = vi.fn();
let removers: (() => void)[];

beforeEach(() => {
  vi.clearAllMocks();
  removers = [eventBus.on('navigateTo', navigate), eventBus.on('notifier', notify)];
});
afterEach(() => removers.forEach((remove) => remove()));

test.each<[string, route: string, level: number, exchange: number | null, target?: string, notices?: number]>(
  [
    ['an open page', '/game/tabs/tower', 24, null, '/game/tabs/tower'],
    ['a locked page', '/game/tabs/tower', 23, null, undefined, 1],
    ['the arena belongs to its hub', '/game/tabs/arena', 17, null, undefined, 1],
    ['the locked map leads to the campaign', '/game/tabs/adventure', 39, null, '/game/tabs/campaign', 1],
    ['no exchange runs', '/game/tabs/event', 1, null, '/game/tabs/event'],
    ['an exchange runs', '/game/tabs/event', 1, 7, '/game/tabs/event/timed-exchange'],
  ],
)('%s', async (_, route, level, exchange, target, notices = 0) => {
  runInAction(() => (playerStore.level = level));
  registerTimedExchangeFinder(() => exchange);
  expect(await ObtainNavigator.goObtain({ id: 1, route }, { dismiss })).toBe(!!target);
  expect(navigate.mock.calls.map(([to, query]) => [to, query?.cfgId])).toEqual(
    target ? [[target, exchange ?? undefined]] : [],
  );
  // The dialog stays open above a notice that leads nowhere.
  expect([dismiss.mock.calls.length, notify.mock.calls.length]).toEqual([target ? 1 : 0, notices]);
});

test('an item without a page is found with a character on foot', async () => {
  const item = { id: 1 };
  const source = { npcId: 9, type: MenuType.buy };
  expect(ObtainRules.canObtain(item, source)).toBe(false);
  const goTo = vi.fn(async () => true);
  registerNpcNavigation({ canWalkTo: (npcId) => npcId === 9, goTo });
  expect(ObtainRules.canObtain(item, source)).toBe(true);
  expect(await ObtainNavigator.goObtain(item, { source })).toBe(true);
  expect(goTo).toHaveBeenCalledWith(9);
});
