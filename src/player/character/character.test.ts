// @vitest-environment jsdom
import '@/skills/register';
import { runInAction } from 'mobx';
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { CmdMoveToResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { attackBonus } from '@/hero/attributes/attr-delta';
import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { currentTranslation, setTranslation, toPlainText } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { IdentifiedGearService } from '@/inventory/identified-gear/identified-gear-service';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { MountService } from '@/inventory/mount/mount-service';
import { mountStore } from '@/inventory/mount/mount-store';
import { TrinketService } from '@/inventory/trinket/trinket-service';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, Attribute, ClassType, GearType, Quality } from '@/proto-enums';
import { registerAssetTable } from '@/rules/assets/asset-tables';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { playerStore } from '../player-store';
import { CharacterRules } from './character-rules';
import { characterStore } from './character-store';
import { NO_POINTS } from './points';

const { attack, health, speed, crit, expertise, initEnergy, agility } = Attribute;
/**
 * Stands in for the connection to the server. Because `beforeAll` provides a client that has only
 * this method, each test decides what the server answers.
 */
const request = vi.fn();

beforeAll(() => {
  setTranslation(I18N_EN_US);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  registerAssetTable(AssetType.identifiedGear, {
    tryCfg: () => ({ icon: '', quality: Quality.common }),
    getName: () => '',
    getWorth: () => 0,
  });
});
beforeEach(() => {
  // Also drops answers that an earlier test queued, so a test that needs an answer must set its
  // own.
  request.mockReset();
  // Clears the saved points, which matters for `points` below: `update` overwrites `tempPoints`
  // only if the saved points change. Without this step, loading the same 10/10/10/10 again would
  // keep the unsaved points of the previous test.
  characterStore.update({});
});

describe('points', () => {
  beforeEach(() => {
    runInAction(() => (playerStore.level = 10));
    characterStore.update({ strength: 10, agility: 10, intellect: 10, stamina: 10 });
  });

  // At level 10 the player has 50 points, and 40 of them are spent. Strength can therefore grow
  // from 10 by the 10 free points, which turns 100 into 20. Negative values end at 0, and 15 stays
  // because it needs only 5 free points.
  it.each([
    ['strength', 100, 20],
    ['agility', -3, 0],
    ['stamina', 15, 15],
  ] as const)('the points for %s are limited: %d becomes %d', (name, value, expected) => {
    characterStore.setTempAttr(name, value);
    expect([characterStore.tempPoints[name], characterStore.points[name]]).toEqual([expected, 10]);
  });

  it('a reload keeps unsaved points, unless the saved points have changed', () => {
    characterStore.setTempAttr('strength', 12);
    characterStore.update({ strength: 10, agility: 10, intellect: 10, stamina: 10 });
    expect(characterStore.tempPoints.strength).toBe(12);
    // The saved strength is now 11 instead of 10, so the record wins and the unsaved 12 is lost.
    characterStore.update({ strength: 11, agility: 10, intellect: 10, stamina: 10 });
    expect(characterStore.tempPoints.strength).toBe(11);
  });

  it('points are saved only if the request succeeds', async () => {
    characterStore.setTempAttr('strength', 12);
    // The first answer, `null`, counts as a failure: the unsaved 12 must survive it, so that the
    // second `saveAttrs` can send it again. The empty object counts as success, although it
    // contains no points.
    request.mockResolvedValueOnce(null).mockResolvedValueOnce({});
    await characterStore.saveAttrs();
    expect([characterStore.points.strength, characterStore.hasTempAttrChanges]).toEqual([10, true]);
    await characterStore.saveAttrs();
    expect([characterStore.points.strength, characterStore.hasTempAttrChanges]).toEqual([12, false]);
  });

  // The tips show the numbers of the mapping table unchanged, so a percentage such as 0.16 is not
  // divided by 100 here, as it is when the attributes are calculated.
  it('describes what one point of agility adds', () =>
    expect(
      CharacterRules.getAttrMappingTips(currentTranslation.t, agility).map((tip) => toPlainText(tip)),
    ).toEqual([
      'Per point +13.8 HP',
      'Per point +0.315 Speed',
      'Per point +0.16% CRIT',
      'Per point +0.062% Precision',
    ]));
});

describe('attributes', () => {
  const build = { points: NO_POINTS, skills: [], gears: [], trinket: null };
  // Maps each final attribute to its value. Without an argument, `calcAttrs` uses the player's own
  // build from the stores.
  const finals = (...args: Parameters<typeof CharacterRules.calcAttrs>) =>
    Object.fromEntries(
      CharacterRules.calcAttrs(...args)
        .getFinalList()
        .map(({ attr, value }) => [attr, value]),
    );

  it('attributes increase with the points', () => {
    expect(finals(build)).toEqual({ [attack]: 100, [health]: 10_000, [initEnergy]: 50 });
    // Ten points of agility add 10 × 13.8 = 138 to the 10,000 health and 10 × 0.315 = 3.15 speed.
    // Percentages are divided by 100, so crit becomes 10 × 0.16 / 100 = 0.016. The comparison
    // allows for rounding errors of floating-point numbers.
    const grown = finals({ ...build, points: { ...NO_POINTS, agility: 10 } });
    for (const [attr, value] of [
      [health, 10_138],
      [speed, 3.15],
      [crit, 0.016],
      [expertise, 0.0062],
    ] as const)
      expect(grown[attr]).toBeCloseTo(value, 8);
  });

  it('attributes include guild buffs only if `guildBuffs` and `avatarId` are set', () => {
    registerAttrSources({
      // Only warriors get the bonus of 1, which doubles the attack from 100 to 200. The last case
      // thus also checks that the class comes from the hero `avatarId`.
      guildBuffs: (type) => [attackBonus(type === ClassType.warrior ? 1 : 0)],
      // If `calcAttrs` used this source for the player's own build, the first attack in the list
      // would no longer be 100.
      ownGuildBuffs: () => [attackBonus(9)],
    });
    const guildBuffs = [{ cfgId: 1001, level: 1 }];
    expect([
      finals()[attack],
      finals({ ...build, guildBuffs })[attack],
      finals({ ...build, guildBuffs, avatarId: 110_101 })[attack],
    ]).toEqual([100, 100, 200]);
  });
});

it('ignores inherited skills that only a newer client knows', () => {
  characterStore.setSkills([1_999_011, 1_999_021]);
  expect(CharacterRules.getDisplaySkills()).toEqual([20_001]);
  // The unknown skills are still stored and do enter this calculation. The check also fails for
  // `NaN`.
  expect(CharacterRules.calcCombatPower()).toBeGreaterThan(0);
});

it('the skills on the screen include the basic attack, but the stored skills do not', () => {
  // The basic attack is removed before storing and put first again for display. If it were stored
  // too, nothing but the filter in `getDisplaySkills` would keep it from appearing twice.
  CharacterRules.replaceSkills([20_001, 110_711]);
  expect([characterStore.skills, CharacterRules.getDisplaySkills()]).toEqual([[110_711], [20_001, 110_711]]);
});

it('the character moves faster with a mount, and moves to the tile that the server sends', async () => {
  const mount = { cfg: { speed: 500 } } as ReturnType<typeof mountStore.findById>;
  vi.spyOn(mountStore, 'findById').mockImplementation((id) => (id === '5' ? mount : null));
  const onFoot = characterStore.getMoveDelay();
  characterStore.setMount('5');
  // On foot, the mount speed counts as 0 and a step takes 1200 ms. Half of the mount's 500 is
  // added to the walking speed of 100, so a step takes 1200 × 100 / 350, or about 343 ms.
  expect([onFoot, characterStore.getMoveDelay()]).toEqual([1200, 120_000 / 350]);
  // The answer has no `character`, so loading the data leaves the store unchanged. `initialize` is
  // needed because the store listens for results only after it.
  request.mockResolvedValueOnce({});
  await characterStore.initialize();
  // The store checks results with `instanceof`, so a plain object with the same fields would not
  // move the character.
  const batch = CmdResultsPb.create({ results: [CmdMoveToResultPb.create({ data: { tileId: 90_003 } })] });
  await eventBus.emit('cmds', batch, 'none');
  expect(characterStore.tileId).toBe(90_003);
  characterStore.dispose();
});

describe('equipping', () => {
  const [OLD, NEW] = [600_102, 600_101];
  // Number of trinkets in the bag by `cfgId`. The registered function reads it at each call, so a
  // test can change the counts later.
  const bag: Record<number, number> = {};
  const applied: unknown[] = [];

  beforeEach(() => {
    // The gear must be in its store before `setEquipment` runs, because the slot of a piece is
    // looked up there. `b` and `c` share a slot.
    identifiedGearStore.addOrUpdate([
      { id: 'a', cfgId: 1001 },
      { id: 'b', cfgId: 3001 },
      { id: 'c', cfgId: 3002 },
    ]);
    registerHeldCount(AssetType.trinket, (cfgId) => bag[cfgId]);
    // Writes to the store directly, without a request, so the tests can count the requests of the
    // services.
    characterStore.setEquipment(['a', 'b'], '9', OLD);
    applied.length = 0;
  });

  it('sends no request if nothing changes', async () => {
    // The order of the ids doesn't matter, and leaving out the trinket keeps the current one. The
    // result is `true` even though nothing is sent.
    expect(await IdentifiedGearService.equip(['b', 'a'], '9')).toBe(true);
    expect(request).not.toHaveBeenCalled();
  });

  it('moves trinkets between the character and the bag', async () => {
    bag[OLD] = 2;
    const stop = eventBus.on('cmds', ({ results }) => void applied.push(...results!));
    request.mockResolvedValue({});
    // `c` takes the place of `b`, `a` is taken off because it isn't listed, and `gone` is ignored
    // because no such piece is owned.
    await IdentifiedGearService.equip(['c', 'gone'], '9', NEW);
    // The old trinket returns to the bag, and its result carries the new total, 2 + 1 = 3. The
    // count for `NEW` is the one piece that is put on, not a total.
    expect(applied).toMatchObject([{ trinket: { cfgId: OLD, count: 3 } }, { cfgId: NEW, count: 1 }]);
    expect([characterStore.getGears(), characterStore.trinket]).toEqual([['c'], NEW]);
    applied.length = 0;
    await IdentifiedGearService.unequip('c');
    // Taking off a single piece leaves the mount and the trinket alone, so no trinket results are
    // emitted.
    expect([applied, characterStore.mount, characterStore.trinket]).toEqual([[], '9', NEW]);
    await IdentifiedGearService.unequipAll();
    expect([characterStore.getGear(GearType.helmet), characterStore.mount, characterStore.trinket]).toEqual([
      null,
      null,
      null,
    ]);
    expect(request.mock.lastCall![0]).toMatchObject({ ids: [], mountId: null });
    stop();
  });

  it('keeps the current gear and mount if the bag has not loaded', async () => {
    // With an empty gear store, `setEquipment` can find the slots of `a` and `b` only in the
    // current equipment.
    identifiedGearStore.dispose();
    request.mockResolvedValue({});
    await IdentifiedGearService.equipAll();
    expect([characterStore.getGears(), characterStore.mount]).toEqual([['a', 'b'], '9']);
  });

  it('changes the equipment only after the previous change', async () => {
    request.mockResolvedValue({});
    // Both calls start without waiting for each other. If the second one used the equipment from
    // before the first, `a` and `b` would be back on the character.
    await Promise.all([IdentifiedGearService.unequipAll(), TrinketService.equipOnCharacter(NEW)]);
    expect([characterStore.getGears(), characterStore.trinket]).toEqual([[], NEW]);
  });

  it('keeps the mount that the player selects just before another change', async () => {
    request.mockResolvedValue({});
    // `unequip` has to pick up the mount `5`. With the mount from before the selection, it would
    // restore `9`.
    await Promise.all([MountService.select('5'), IdentifiedGearService.unequip('b')]);
    expect([characterStore.getGears(), characterStore.mount]).toEqual([['a'], '5']);
  });

  it('equips the best gear for the player’s level', async () => {
    runInAction(() => (playerStore.level = 10));
    // This piece needs level 11, one more than the player has, so `a` stays. `c` replaces `b` in
    // their common slot.
    identifiedGearStore.addOrUpdate([{ id: 'heavy', cfgId: 1002, level: 11 }]);
    request.mockResolvedValue({});
    await IdentifiedGearService.equipAll();
    expect(characterStore.getGears()).toEqual(['a', 'c']);
  });
});
