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
    ['the page of an unlocked feature', '/game/tabs/tower', 24, null, '/game/tabs/tower'],
    ['the page of a locked feature', '/game/tabs/tower', 23, null, undefined, 1],
    ['the arena is locked together with its hub', '/game/tabs/arena', 17, null, undefined, 1],
    ['the locked map leads to the campaign', '/game/tabs/adventure', 39, null, '/game/tabs/campaign', 1],
    ['no timed exchange', '/game/tabs/event', 1, null, '/game/tabs/event'],
    ['a timed exchange', '/game/tabs/event', 1, 7, '/game/tabs/event/timed-exchange'],
  ],
)('%s', async (_, route, level, exchange, target, notices = 0) => {
  runInAction(() => (playerStore.level = level));
  registerTimedExchangeFinder(() => exchange);
  expect(await ObtainNavigator.goObtain({ id: 1, route }, { dismiss })).toBe(!!target);
  expect(navigate.mock.calls.map(([to, query]) => [to, query?.cfgId])).toEqual(
    target ? [[target, exchange ?? undefined]] : [],
  );
  // Without a target, the dialog stays open behind an error message.
  expect([dismiss.mock.calls.length, notify.mock.calls.length]).toEqual([target ? 1 : 0, notices]);
});

test('a character on the map can offer an item that has no page', async () => {
  const item = { id: 1 };
  const source = { npcId: 9, type: MenuType.buy };
  expect(ObtainRules.canObtain(item, source)).toBe(false);
  const goTo = vi.fn(async () => true);
  registerNpcNavigation({ canWalkTo: (npcId) => npcId === 9, goTo });
  expect(ObtainRules.canObtain(item, source)).toBe(true);
  expect(await ObtainNavigator.goObtain(item, { source })).toBe(true);
  expect(goTo).toHaveBeenCalledWith(9);
});
