/*
 * Checks where `ObtainNavigator` leads the player, given the item's route, the player's level and
 * the current timed exchange. The navigator reports through the event bus, so mocks listen there
 * for opened pages and error messages. The player store, the bus and the registered functions are
 * shared by all tests in this file.
 */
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
// The bus outlives a test, so listeners that stay on it would record later events as well.
afterEach(() => removers.forEach((remove) => remove()));

// Without a `target`, no page may open. The campaign case has both a target and a notice: the
// player sees why the map is locked and is still led to another page.
test.each<[string, route: string, level: number, exchange: number | null, target?: string, notices?: number]>(
  [
    ['opens the page of an unlocked feature', '/game/tabs/tower', 24, null, '/game/tabs/tower'],
    ['does not open the page of a locked feature', '/game/tabs/tower', 23, null, undefined, 1],
    ['does not open the arena while its hub is locked', '/game/tabs/arena', 17, null, undefined, 1],
    ['opens the campaign if the map is locked', '/game/tabs/adventure', 39, null, '/game/tabs/campaign', 1],
    ['opens the event page if there is no timed exchange', '/game/tabs/event', 1, null, '/game/tabs/event'],
    ['opens the timed exchange with the item', '/game/tabs/event', 1, 7, '/game/tabs/event/timed-exchange'],
  ],
)('%s', async (_, route, level, exchange, target, notices = 0) => {
  runInAction(() => (playerStore.level = level));
  registerTimedExchangeFinder(() => exchange);
  expect(await ObtainNavigator.goObtain({ id: 1, route }, { dismiss })).toBe(!!target);
  // Only the timed exchange passes a query, so `cfgId` is undefined for the other pages.
  expect(navigate.mock.calls.map(([to, query]) => [to, query?.cfgId])).toEqual(
    target ? [[target, exchange ?? undefined]] : [],
  );
  // If no page opens, the dialog stays open and the player sees an error message.
  expect([dismiss.mock.calls.length, notify.mock.calls.length]).toEqual([target ? 1 : 0, notices]);
});

test('leads the player to an NPC that offers the item if no page does', async () => {
  // Without a `route`, the navigator falls back to NPCs.
  const item = { id: 1 };
  const source = { npcId: 9, type: MenuType.buy };
  // This must run before the registration below, while no NPC can be reached yet.
  expect(ObtainRules.canObtain(item, source)).toBe(false);
  const goTo = vi.fn(async () => true);
  registerNpcNavigation({ canWalkTo: (npcId) => npcId === 9, goTo });
  expect(ObtainRules.canObtain(item, source)).toBe(true);
  expect(await ObtainNavigator.goObtain(item, { source })).toBe(true);
  expect(goTo).toHaveBeenCalledWith(9);
});
