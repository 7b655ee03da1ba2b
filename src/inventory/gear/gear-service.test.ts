// @vitest-environment jsdom
import { beforeEach, expect, it, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { Hero } from '@/hero/hero';
import { toAlias } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { Quality } from '@/proto-enums';
import { TrinketConfigService } from '../trinket/tables/trinket-config';
import { TrinketService } from '../trinket/trinket-service';
import { trinketStore } from '../trinket/trinket-store';
import { GearService } from './gear-service';
import { gearStore } from './gear-store';

const request = vi.fn();
provide(RsocketClient, { request } as unknown as RsocketClient);
const sent = () => toAlias(request.mock.lastCall![0]);

beforeEach(() => {
  request.mockReset().mockResolvedValue({});
  gearStore.dispose();
  trinketStore.dispose();
});

test.each([
  [[], { a: 1033, b: 2 }],
  [[0, Quality.epic], { a: 1033, b: 2 }],
  [[3], { a: 1033, b: 2, c: 3 }],
  [[3, Quality.epic], { a: 1033, b: 2, c: 3, d: 3 }],
] as const)('identifying with the sigils %j sends %j', async (sigils, expected) => {
  await GearService.identify(1033, 2, ...sigils);
  expect(sent()).toEqual(expected);
});

const stacks = (...ids: number[]) => ids.map((cfgId) => ({ id: `${cfgId}`, cfgId, count: 1 }));

it('equips the best gear from the bag and keeps better gear that the hero already wears', async () => {
  const hero = new Hero('7', 110_705);
  hero.setGears([1041, 3011]);
  hero.setTrinket(500_101);
  gearStore.addOrUpdate(stacks(1033, 1012, 3012, 16_001));
  trinketStore.addOrUpdate(stacks(400_105, 500_102));
  await GearService.equipAll(hero);
  expect(sent()).toEqual({ a: '7', b: [1041, 3012, 16_001], c: 500_102 });
  expect([hero.getGears(), hero.trinket]).toEqual([[1041, 3012, 16_001], 500_102]);

  request.mockClear();
  expect(await GearService.equip(hero, 500_102, [16_001, 1041, 3012])).toBe(true);
  expect(request).not.toHaveBeenCalled();

  request.mockResolvedValue(null);
  expect(await GearService.unequipAll(hero)).toBe(false);
  expect([sent(), hero.getGears().length]).toEqual([{ a: '7', b: [], c: null }, 3]);
});

it('equips a hero again if the player taps "equip all" while "unequip all" is still running', async () => {
  const hero = new Hero('7', 110_705);
  hero.setGears([1041]);
  gearStore.addOrUpdate(stacks(1041));
  await Promise.all([GearService.unequipAll(hero), GearService.equipAll(hero)]);
  expect(hero.getGears()).toEqual([1041]);
});

it('keeps the upgrade of a trinket if the player removes the gear while it is still running', async () => {
  const hero = new Hero('7', 110_705);
  hero.setGears([1041]);
  hero.setTrinket(600_106);
  const cfg = new TrinketConfigService().cfg(600_106);
  await Promise.all([TrinketService.tierUp(cfg, [], { hero }), GearService.unequip(hero, 1041)]);
  expect([hero.getGears(), hero.trinket]).toEqual([[], 600_107]);
});

it('upgrades a trinket only once if the player taps again while the upgrade is still running', async () => {
  const hero = new Hero('7', 110_705);
  hero.setTrinket(600_106);
  const cfg = new TrinketConfigService().cfg(600_106);
  const upgrade = () => TrinketService.tierUp(cfg, [], { hero });
  await Promise.all([upgrade(), upgrade()]);
  expect([request.mock.calls.length, hero.trinket]).toEqual([1, 600_107]);
});

it('keeps unknown gear of a newer version if there is nothing else for its slot', async () => {
  const hero = new Hero('7', 110_705);
  hero.setGears([1099, 3099]);
  hero.setTrinket(699_999);
  gearStore.addOrUpdate(stacks(3012));
  await GearService.equipAll(hero);
  expect(sent()).toEqual({ a: '7', b: [1099, 3012], c: 699_999 });
});

it('upgrades the trinket of a hero and of the character', async () => {
  const cfg = new TrinketConfigService().cfg(600_106);
  const materials = [{ trinket: { cfgId: 600_106 }, count: 1 }];
  await TrinketService.tierUp(cfg, materials, { character: true });
  expect([sent(), characterStore.trinket]).toEqual([{ b: true, c: [{ a: 600_106, b: 1 }] }, 600_107]);
  const hero = new Hero('7', 110_705);
  await TrinketService.starUp(cfg, materials, { hero });
  expect([sent(), hero.trinket]).toEqual([{ a: '7', b: false, c: [{ a: 600_106, b: 1 }] }, 600_107]);
});
