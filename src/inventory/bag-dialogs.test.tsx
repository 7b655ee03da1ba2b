// @vitest-environment jsdom
import '@/player/register';
import './register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { attackBonus } from '@/hero/attributes/attr-delta';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ValueDeltaType } from '@/proto-enums';
import { gearStore } from './gear/gear-store';
import { openGearSellDialog } from './gear/ui/gear-detail';
import { identifiedGearStore } from './identified-gear/identified-gear-store';
import { createGearSellSelection, keepSelectionInSync } from './identified-gear/sell-selection';
import { openIdentifyDialog } from './identified-gear/ui/identify-dialog';
import { openIdentifiedGearBatchSellDialog } from './identified-gear/ui/sell-dialog';
import { itemStore } from './item/item-store';
import { openItemDialog } from './item/ui/item-dialogs';
import { trinketStore } from './trinket/trinket-store';
import { openTrinketRevertDialog } from './trinket/ui/trinket-exchange';

const request = vi.fn();

beforeEach(() => {
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  request.mockReset().mockResolvedValue({});
  runInAction(() => Object.assign(playerStore, { gold: 1_000_000, level: 205 }));
});
afterEach(async () => {
  await settle(() => {
    dialogManager.dismissAll();
    for (const store of [gearStore, itemStore, identifiedGearStore, trinketStore]) store.dispose();
    characterStore.update({});
  });
});

const button = (name: string) =>
  [...document.querySelectorAll<HTMLButtonElement>('[role=dialog] button')].find(
    ({ textContent, ariaLabel }) => ariaLabel === name || textContent?.includes(name),
  )!;
const press = (name: string) => settle(() => button(name).click());
const count = () => document.querySelector<HTMLInputElement>('[role=dialog] input[type=number]')!;

const piece = (id: string, cfgId: number, roll = 0) => ({
  id,
  cfgId,
  attrs: Array.from({ length: 6 }, () => ({
    attr: attackBonus(0).attr,
    delta: { type: ValueDeltaType.bonus, value: roll },
  })),
});
const addGears = (...gears: object[]) => identifiedGearStore.addOrUpdate(gears as never);

test('does not sell gear that has been equipped, locked or lost since its selection', async () => {
  await mount(<DialogContainer />);
  addGears(piece('a', 1001), piece('b', 2001), piece('c', 3001), piece('d', 4001, 0.85), piece('e', 3001));
  const selection = createGearSellSelection();
  const stop = keepSelectionInSync(selection);
  selection.selectAll();
  await settle(() => void openIdentifiedGearBatchSellDialog(selection));
  await settle(() => {
    characterStore.setEquipment(['a'], null, null);
    identifiedGearStore.findById('b')!.setLocked(true);
    identifiedGearStore.remove(['e']);
  });
  expect(selection.selected.map(({ id }) => id)).toEqual(['d', 'c']);
  expect(button('Confirm').disabled).toBe(true);
  await settle(() => document.querySelector<HTMLElement>('#confirm')!.click());
  await press('Confirm');
  expect(request.mock.lastCall![0]).toMatchObject({ ids: ['d', 'c'] });
  expect(selection.selected).toEqual([]);
  stop();
});

test('sells only what is left after the stack has shrunk', async () => {
  await mount(<DialogContainer />);
  gearStore.addOrUpdate([{ id: '1', cfgId: 1033, count: 5 }]);
  await settle(() => void openGearSellDialog(gearStore.findByCfgId(1033)!));
  expect(count().value).toBe('5');
  await settle(() => gearStore.remove(1033, 2));
  await press('Confirm');
  expect(request.mock.lastCall![0]).toMatchObject({ cfgId: 1033, count: 3 });
});

test('enables an action as soon as the player can pay for it', async () => {
  await mount(<DialogContainer />);
  runInAction(() => (playerStore.diamond = 0));
  itemStore.addOrUpdate([{ id: '4', cfgId: 40_001, count: 19 }]);
  await settle(() => void openItemDialog(itemStore.findByCfgId(40_001)!));
  expect(button('Fuse').disabled).toBe(true);
  await settle(() => itemStore.addOrUpdate([{ id: '4', cfgId: 40_001, count: 20 }]));
  await press('Fuse');
  expect(request.mock.lastCall![0]).toMatchObject({ cfgId: 40_001, count: 1 });
});

test('offers to revert a whole stack of trinkets, but only if the player can pay for it', async () => {
  await mount(<DialogContainer />);
  runInAction(() => (playerStore.diamond = 0));
  trinketStore.addOrUpdate([
    { id: '5', cfgId: 600_107, count: 2 },
    { id: '6', cfgId: 100_001, count: 1040 },
  ]);
  await settle(() => void openTrinketRevertDialog(trinketStore.findByCfgId(600_107)!));
  expect([count().value, button('Confirm').disabled]).toEqual(['2', true]);
  await settle(() => runInAction(() => (playerStore.diamond = 400)));
  await press('Confirm');
  expect(request.mock.lastCall![0]).toMatchObject({ cfgId: 600_107, count: 2 });
});

test('limits identification by bag space, stack size, gold and sigils', async () => {
  await mount(<DialogContainer />);
  gearStore.addOrUpdate([{ id: '1', cfgId: 1033, count: 25 }]);
  await settle(() => void openIdentifyDialog(gearStore.findByCfgId(1033)!));
  expect(count().value).toBe('10');
  await settle(() => addGears(...Array.from({ length: 47 }, (_, index) => piece(`${index}`, 1001))));
  expect(count().value).toBe('3');

  // Without sigils, the player can't pay for this option.
  await press('Min Epic (3 sigils)');
  expect([count().value, button('Confirm').disabled]).toEqual(['0', true]);
  await press('Random');
  expect([count().value, button('Confirm').disabled]).toEqual(['1', false]);

  await settle(() => itemStore.addOrUpdate([{ id: '2', cfgId: 10_026, count: 6 }]));
  await press('Min Epic (3 sigils)');
  await press('Confirm');
  expect(request.mock.lastCall![0]).toMatchObject({
    cfgId: 1033,
    count: 1,
    identifySigilCount: 3,
    identifySigilMinQuality: 3,
  });
});

test('shows that the gear bag is full and offers to expand it', async () => {
  await mount(<DialogContainer />);
  gearStore.addOrUpdate([{ id: '1', cfgId: 1033, count: 5 }]);
  addGears(...Array.from({ length: 50 }, (_, index) => piece(`${index}`, 1001)));
  await settle(() => void openIdentifyDialog(gearStore.findByCfgId(1033)!));
  expect(document.querySelector('[role=dialog]')!.textContent).toContain('Gear Bag is full');
  await press('50/50');
  expect(button('Confirm').disabled).toBe(true);
});

test('uses boxes with the chosen reward until none are left', async () => {
  await mount(<DialogContainer />);
  itemStore.addOrUpdate([{ id: '3', cfgId: 30_002, count: 2 }]);
  const box = itemStore.findByCfgId(30_002)!;
  await settle(() => void openItemDialog(box));
  await settle(() => document.querySelectorAll<HTMLElement>('[role=dialog] .grid [role=button]')[2]!.click());
  request.mockResolvedValue(null);
  await press('Use');
  expect(request.mock.lastCall![0]).toMatchObject({ cfgId: 30_002, count: 2, selected: 2 });
  await settle(() => itemStore.remove(30_002, 2));
  expect(button('Use').disabled).toBe(true);
});
