// @vitest-environment jsdom
import '@/hero/register-tables';
import '@/player/register';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  CmdAddHeroResultPb,
  CmdAddItemResultPb,
  CmdChangePlayerResultPb,
  type CmdResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { type CmdsDisplayMode, eventBus } from '@/core/event-bus';
import { ServerClock } from '@/core/server-clock';
import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import { heroStore } from '@/hero/hero-store';
import { itemStore } from '@/inventory/item/item-store';
import { dialogManager } from '@/kit/dialog-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerDataRequest } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { AssetType, CmdType, Quality, UseResultType } from '@/proto-enums';
import { type AssetCfg, registerAssetTable } from '../assets/asset-tables';
import { annotateCmdDeltas } from './delta-annotator';
import './reward-display';

interface ToastOptions {
  id?: number;
  onAutoClose?(toast: { id: number }): void;
}

/**
 * Vitest moves `vi.mock` above the imports, so its factory can use `info` only because
 * `vi.hoisted` creates it even earlier. The stub returns the id it is given, as sonner does when
 * it updates a toast, and otherwise the next number from `made`.
 */
const { info } = vi.hoisted(() => {
  let made = 0;
  return {
    info: vi.fn((_content: { props: { assets: object[] } }, { id = ++made }: ToastOptions) => id),
  };
});
vi.mock('sonner', () => ({ toast: { info } }));

registerAssetTable(AssetType.item, {
  tryCfg: (id) => ({ id, icon: '', quality: Quality.common, type: UseResultType.basic }) as AssetCfg,
  getName: String,
  getWorth: () => 1,
});

const stores = [playerStore, itemStore, heroStore, heroCodexStore];

beforeEach(async () => {
  // Clears the recorded calls but keeps the stub and its counter, so a later test doesn't get an
  // old toast id again.
  info.mockClear();
  // Each test starts with 100 gold, the base for the gains and losses below.
  provide(RsocketClient, {
    request: async (request: object) =>
      request instanceof PlayerDataRequest ? { player: { id: '7', gold: 100 } } : {},
  } as unknown as RsocketClient);
  // Must run before the stores apply the batch: a delta is the new total minus the old one, which
  // the stores overwrite.
  const removeAnnotator = eventBus.on('cmds', ({ results }) => annotateCmdDeltas(results), -1);
  for (const store of stores) await store.initialize();
  return () => {
    removeAnnotator();
    for (const store of stores) store.dispose();
    ServerClock.dispose();
  };
});

/**
 * `amount` is the new total, not the change: `gold(150)` is a gain of 50 for a player with 100.
 */
const gold = (amount: number) => CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, gold: amount });
const item = (cfgId: number, delta: number, count: number) =>
  CmdAddItemResultPb.create({ type: CmdType.addItem, item: { id: String(cfgId), cfgId, count }, delta });
const hero = CmdAddHeroResultPb.create({
  type: CmdType.addHero,
  hero: { id: '9', cfgId: 110_705, level: 1 },
});

const broadcast = (mode: CmdsDisplayMode, ...results: CmdResultPb[]) =>
  eventBus.emit('cmds', CmdResultsPb.create({ results }), mode);

// Gold goes from 100 to 150 to 120, so the deltas are 50 and -30. The toast lists the gain of 50,
// not the net 20, while the store ends at 120.
test('updates all stores and shows the gains', async () => {
  const changes = [gold(150), gold(120)];
  await broadcast('auto', ...changes, item(10_005, 5, 12), hero);
  expect(changes.map(({ goldDelta }) => goldDelta)).toEqual([50, -30]);
  expect(playerStore.gold).toBe(120);
  expect(itemStore.findByCfgId(10_005)?.count).toBe(12);
  expect(heroStore.findById('9')?.cfgId).toBe(110_705);
  expect(heroCodexStore.cfgIds).toContain(110_705);
  expect(info).toHaveBeenCalledOnce();
  expect(info.mock.calls[0]![0].props.assets).toMatchObject([
    { type: AssetType.gold, count: 50 },
    { type: AssetType.item, cfgId: 10_005, count: 5 },
    { type: AssetType.hero, cfgId: 110_705, count: 1 },
  ]);
});

// Each batch also lowers the gold from 100 to 90, which must not count as a gain. In `auto`, six
// items still fit in a toast and a seventh switches to a dialog; `toast` and `dialog` ignore the
// number.
test.each<[CmdsDisplayMode, gains: number, toasts: number, dialogs: number]>([
  ['none', 1, 0, 0],
  ['toast', 7, 1, 0],
  ['auto', 6, 1, 0],
  ['auto', 7, 0, 1],
  ['dialog', 1, 0, 1],
])('the mode "%s" shows %d gains in %d toasts and %d dialogs', async (mode, gains, toasts, dialogs) => {
  // Dialogs of earlier rows may still be open, so only the difference counts.
  const open = dialogManager.dialogs.length;
  await broadcast(mode, gold(90), ...Array.from({ length: gains }, (_, index) => item(10_001 + index, 1, 1)));
  expect([info.mock.calls.length, dialogManager.dialogs.length - open]).toEqual([toasts, dialogs]);
});

test('shows nothing if there are only costs', async () => {
  await broadcast('dialog', gold(90));
  expect(info).not.toHaveBeenCalled();
});

// The visible toast is module state and outlasts a test. The table above leaves one with six
// items, so the first gold gain would be a seventh entry and gets a new toast. The next batch then
// adds 40 to the 50 gold and puts the 5 items beside it.
test('adds up gains in one toast until it closes', async () => {
  const last = () => {
    const [{ props }, { onAutoClose }] = info.mock.calls.at(-1)!;
    return { assets: props.assets, id: info.mock.results.at(-1)!.value as number, close: onAutoClose! };
  };
  await broadcast('toast', gold(150));
  await broadcast('toast', gold(190), item(10_005, 5, 12));
  const { assets, id, close } = last();
  expect(assets).toMatchObject([{ count: 90 }, { count: 5 }]);
  // The stub doesn't close toasts, so the test reports it. Otherwise the last 10 gold would be
  // added to the 90.
  close({ id });
  await broadcast('toast', gold(200));
  expect(last().assets).toMatchObject([{ count: 10 }]);
  expect(last().id).not.toBe(id);
});
