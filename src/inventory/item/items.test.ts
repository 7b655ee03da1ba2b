// @vitest-environment jsdom
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { CmdAddItemResultPb, CmdDelItemResultPb, type CmdResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { attentionService } from '@/attention/attention-service';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, Quality, UseResultType } from '@/proto-enums';
import { registerAssetTable } from '@/rules/assets/asset-tables';
import { cmdDelItem } from '@/rules/commands';
import type { ItemCfg } from './item-cfg';
import { ItemService } from './item-service';
import { itemStore } from './item-store';
import { UseCommonPb } from './messages';

/**
 * Short names for the item types that the table below uses.
 */
const { basic, gain, heroShard, factionShard, trinketShard } = UseResultType;
const { common, epic } = Quality;
/**
 * The only items that exist in these tests. Ids 99 and 77 have no row and stand for items that the
 * client doesn't know.
 */
const TABLE: Readonly<Record<number, Partial<ItemCfg>>> = {
  10_001: { type: basic, quality: epic },
  10_005: { type: basic, quality: common },
  20_025: { type: gain, quality: epic },
  20_003: { type: factionShard, quality: common, cost: [cmdDelItem(20_003, 30)] },
  110_705: { type: heroShard, quality: epic, cost: [cmdDelItem(110_705, 50)] },
  40_001: { type: trinketShard, quality: common, cost: [cmdDelItem(40_001, 10)] },
};

/**
 * Replaces the network call. Each test queues the response that it needs with
 * mockResolvedValueOnce.
 */
const request = vi.fn();
const stack = (cfgId: number, count: number) => ({ id: `s${cfgId}`, cfgId, count });
/**
 * The store receives these results through the event bus, and the returned promise lets a test
 * wait until they are applied.
 */
const send = (...results: CmdResultPb[]) => eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');
/**
 * The count is the total after the gain.
 */
const gained = (cfgId: number, count: number) => CmdAddItemResultPb.create({ item: stack(cfgId, count) });
/**
 * The count is the number taken away, so removing 1 from a stack of 1 leaves nothing.
 */
const removed = (cfgId: number, count: number) => CmdDelItemResultPb.create({ cfgId, count });
const ids = (list: readonly { cfgId: number }[]) => list.map(({ cfgId }) => cfgId);

beforeAll(() => {
  // Only request is faked, which is why the cast has to go through unknown.
  provide(RsocketClient, { request } as unknown as RsocketClient);
  registerAssetTable(AssetType.item, {
    tryCfg: (id) => (TABLE[id] ? ({ id, icon: '', ...TABLE[id] } as ItemCfg) : null),
    getName: () => '',
    getWorth: () => 1,
  });
});
beforeEach(async () => {
  // The store is shared by the whole module, so it is disposed and loaded again to keep one test's
  // items out of the next.
  itemStore.dispose();
  // mockReset also drops responses that an earlier test queued but didn't use. The new one answers
  // the initialize call below; its 49 hero shards are one short of the 50 needed.
  request.mockReset().mockResolvedValueOnce({
    items: [stack(10_005, 5), stack(99, 1), stack(20_025, 1), stack(10_001, 3), stack(110_705, 49)],
  });
  await itemStore.initialize();
});

it('keeps the items when a reload fails', async () => {
  // A null response counts as a failure, so the sync rejects and the records stay. Item 99 is
  // missing from them because it has no config.
  request.mockResolvedValueOnce(null);
  await expect(itemStore.forceSyncData()).rejects.toThrow();
  expect(ids(itemStore.records)).toEqual([10_005, 20_025, 10_001, 110_705]);
});

it('is empty after a reload if the server omits the empty list', async () => {
  // An empty object is a valid response, unlike the null above, so here the old items do go away.
  request.mockResolvedValueOnce({});
  await itemStore.forceSyncData();
  expect(itemStore.records).toEqual([]);
});

it('lists the best items first, without shards, and filters them by quality', () => {
  // The two epic items come before the common one. Item 110705 is epic too, but it is a shard and
  // stays out of the list.
  expect(ids(itemStore.filtered)).toEqual([20_025, 10_001, 10_005]);
  itemStore.setQualities([common]);
  expect(ids(itemStore.filtered)).toEqual([10_005]);
});

it('applies the results of an action and ignores unknown items', async () => {
  const badges = itemStore.findByCfgId(10_005);
  // The 9 trinket shards are one short of the 10 needed, and the only chest is removed, so both
  // flags end up false.
  await send(gained(99, 4), gained(10_005, 12), gained(40_001, 9), removed(20_025, 1), removed(77, 1));
  // The record fetched before the action shows the new count, so a stack is updated in place and
  // code may hold on to it.
  expect([itemStore.findByCfgId(10_005), badges!.count]).toEqual([badges, 12]);
  expect([itemStore.hasStarterChest, itemStore.trinketAttention]).toEqual([false, false]);
});

it('shows a red dot when shards can summon a hero, until the player dismisses it', async () => {
  expect(itemStore.heroAttention).toBe(false);
  // The 50 hero shards are enough, the single faction shard is not. Faction shards still come
  // first in the list, although their quality is lower.
  await send(gained(110_705, 50), gained(20_003, 1));
  expect([itemStore.heroAttention, ids(itemStore.heroShards)]).toEqual([true, [20_003, 110_705]]);
  attentionService.ignoreForToday('heroShard');
  expect([itemStore.heroAttention, itemStore.heroShardSummonable]).toEqual([false, true]);
});

it.each([
  [{ result: UseCommonPb.create({ results: CmdResultsPb.create({}) }) }, true, 1],
  [{ result: UseCommonPb.create({}) }, true, 0],
  [{}, false, 0],
  [null, false, 0],
])('an item counts as used only if the response contains a result: %o', async (response, used, emitted) => {
  const listener = vi.fn();
  const stop = eventBus.on('cmds', listener);
  request.mockResolvedValueOnce(response);
  // The array is evaluated from left to right, so the use has finished before the listener's calls
  // are counted.
  expect([await ItemService.use(20_025, 1), listener.mock.calls.length]).toEqual([used, emitted]);
  // Without this, the listener would stay on the shared bus during the following cases.
  stop();
});
