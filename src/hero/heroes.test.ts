// @vitest-environment jsdom
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { CmdAddHeroResultPb, CmdDelHeroByIdsResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, AttrSource, Attribute, FactionType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { type AttrDelta, attackBonus, attackFlat, healthFlat, withSource } from './attributes/attr-delta';
import { registerAttrSources } from './attributes/attr-sources';
import { containsFaction } from './factions';
import { Hero } from './hero';
import { mergeGemAttrs } from './hero-attrs';
import { HeroService } from './hero-service';
import { discardSorter, lineupSorter, materialSorter } from './hero-sorters';
import { heroStore } from './hero-store';
import { calcHeroLevelUpOptions } from './level-up-options';
import { HeroLevelUpRequest, HeroPb } from './messages';

const request = vi.fn();
// Tests queue the server's replies on `request`, so no connection is needed.
beforeAll(() => void provide(RsocketClient, { request } as unknown as RsocketClient));
// The reset also drops queued replies that a test didn't use, so they can't answer a request of
// the next test.
beforeEach(() => request.mockReset());

const record = (id: string, cfgId: number, fields: Partial<HeroPb> = {}) =>
  HeroPb.create({ id, cfgId, level: 1, ...fields });
/**
 * The id is the `cfgId` as text, so two heroes with the same configuration share an id. That is
 * fine here because these heroes never enter the store.
 */
const hero = (cfgId: number, fields: Partial<HeroPb> = {}) =>
  Hero.fromPb(record(String(cfgId), cfgId, fields));
const finals = ({ attrs }: Hero, ...wanted: Attribute[]) =>
  wanted.map((attr) => attrs.getAttrDeltas(attr).getFinal()?.value);

describe('a hero', () => {
  const { attack, health, initEnergy } = Attribute;

  it('attributes grow with each level above 1', () => {
    // Lists only the health deltas with the source `level`. The first is the unscaled share from
    // `calcCfgAttrs`, the second comes from `levelGrowth`, which is empty at level 1.
    const growth = (level: number) =>
      hero(110_705, { level })
        .attrs.getAttrDeltas(health)
        .deltas.filter(({ source }) => source === AttrSource.level)
        .map(({ value }) => value);
    expect([growth(1), growth(11), growth(100)]).toEqual([[124.8], [124.8, 1248], [124.8, 12_355]]);
    // (base + growth) × star bonus. Health: (1248 + 124.8) × 2.5. Attack: (51 + 5.1) × 1.75.
    expect(finals(hero(110_705), health, attack, initEnergy)).toEqual([3432, 98.175, 50]);
  });

  it('attributes are cached until the hero or the guild buffs change', () => {
    // `Hero` compares the buffs by reference, so this array must stay the same object until the
    // test assigns a new one.
    let buffs: readonly AttrDelta[] = [];
    const skills = vi.fn<(ids: readonly number[]) => AttrDelta[]>(() => []);
    registerAttrSources({
      skills,
      gear: (ids) => ids.map(attackFlat),
      gem: (gem, option) => [attackFlat(gem * option)],
      trinket: (_, faction) => [healthFlat(faction === FactionType.undead ? 1000 : 0)],
      ownGuildBuffs: () => buffs,
    });
    const one = hero(110_705, { level: 40 });
    const before = finals(one, attack)[0]!;
    const { combatPower } = one;
    expect(one.combatPower).toBe(combatPower);
    // One call for three reads, `attrs` once and `combatPower` twice, proves that the result was
    // cached. At level 40 two skills are active.
    expect(skills.mock.calls).toEqual([[[110_711, 110_721]]]);

    // 1001 and 1002 belong in the same slot. `setGears` keeps the later one, so 1001 is lost.
    one.setGears([1001, 1002, 4001]);
    one.setGem(5, 7);
    one.setTrinket(600_101);
    expect(one.getGears()).toEqual([1002, 4001]);
    // Each gear adds its own id as flat attack and the gem adds 5 × 7 = 35, together 5038. The
    // trinket can only change health, so it doesn't show here.
    expect(finals(one, attack)[0]! - before).toBeCloseTo(1002 + 4001 + 35, 6);
    // The hero itself doesn't change here. Only the new array can make the cache outdated.
    buffs = [attackBonus(1)];
    expect(finals(one, attack)[0]).toBeGreaterThan(before + 5038);
    // `update` ignores the id of the record, so '1' does no harm. The record has no gem and no
    // gear, which clears both.
    one.update(record('1', 110_705));
    expect([one.gem, one.gemAttr, one.getGears()]).toEqual([0, null, []]);
    // Registrations outlast the test, so these sources go back to adding nothing.
    registerAttrSources({ skills: () => [], ownGuildBuffs: () => [], trinket: () => [] });
  });

  // Option 99 is outside the known range of 1 to 11. The lookups for the gem and its refinement
  // must cope with it instead of throwing.
  it('ignores gem attributes of a newer version', () =>
    expect(hero(110_705, { gem: 40, gemAttr: 99, gemRefine: 3 }).combatPower).toBeGreaterThan(0));

  // Both deltas raise attack, but only the flat one matches in `type` too: 100 + 25 = 125, while
  // the bonus stays at 0.1.
  it('flat attack from refining only increases the flat attack of the gem', () =>
    expect(
      mergeGemAttrs([attackFlat(100), attackBonus(0.1)], withSource(AttrSource.gemRefine, [attackFlat(25)])),
    ).toEqual([attackFlat(125), attackBonus(0.1)]));
});

// 729 experience pays for exactly 9 levels from level 1, and one less for only 8. With 10 not even
// one level is affordable, but the single level is still offered. At level 98 only 2 levels are
// left, so the plans are 1, 2 and 2, and the repeated one is dropped. At level 100 nothing is
// left.
it.each([
  [{ heroExp: 729, gold: 3168 }, 1, [1, 9]],
  [{ heroExp: 728, gold: 3168 }, 1, [1, 8]],
  [{ heroExp: 10, gold: 3168 }, 1, [1]],
  [{ heroExp: 1e9, gold: 1e9 }, 1, [1, 10, 99]],
  [{ heroExp: 1e9, gold: 1e9 }, 98, [1, 2]],
  [{ heroExp: 1e9, gold: 1e9 }, 100, []],
])('with %o, a hero at level %d can gain %o levels', (held, level, expected) => {
  registerHeldCount(AssetType.heroExp, () => held.heroExp);
  registerHeldCount(AssetType.gold, () => held.gold);
  const options = calcHeroLevelUpOptions(hero(110_705, { level }));
  expect(options.map((option) => option.level)).toEqual(expected);
  if (options[0]) expect(options[0].assets.enough).toBe(held.heroExp > 10);
});

it('sorts heroes for use as material, for disassembly and for lineups', () => {
  const puppet = hero(110_005);
  const locked = hero(110_101, { locked: true });
  const material = hero(110_605);
  const spare = hero(110_405);
  const best = hero(110_706, { level: 100 });
  const heroes = [best, material, spare, locked, puppet];
  const ids = (sorted: Hero[]) => sorted.map(({ cfgId }) => cfgId);
  // The dummy comes first because of its negative `worth`, and the locked hero comes last whatever
  // its stars are.
  expect(ids([...heroes].sort(materialSorter))).toEqual([110_005, 110_405, 110_605, 110_706, 110_101]);
  // Same configuration as `spare`, so only the level can decide: level 1 goes before level 60. The
  // dummy gets no priority in `discardSorter` and isn't among the first two.
  const trained = hero(110_405, { level: 60 });
  expect([trained, ...heroes].sort(discardSorter).slice(0, 2)).toEqual([spare, trained]);
  expect(ids([...heroes].sort(lineupSorter))[0]).toBe(110_706);
});

it.each([
  [FactionType.all, FactionType.light, true],
  [FactionType.basic, FactionType.shadow, false],
  [FactionType.premium, FactionType.shadow, true],
  [FactionType.undead, FactionType.arcane, false],
])('filter %d includes faction %d: %s', (filter, faction, expected) =>
  expect(containsFaction(filter, faction)).toBe(expected),
);

describe('the hero store', () => {
  const ids = () => heroStore.heroes.map(({ id }) => id);
  // Queues one reply, then fetches: the first load initializes the store, a later one forces a new
  // fetch.
  const load = async (...heroes: HeroPb[]) => {
    request.mockResolvedValueOnce({ heroes });
    await (heroStore.initialized ? heroStore.forceSyncData() : heroStore.initialize());
  };
  // The store is shared by all tests, so its heroes must be cleared before each one.
  beforeEach(() => heroStore.dispose());

  it('a reload updates the existing hero objects, and a failed reload changes nothing', async () => {
    await load(record('1', 110_705), record('2', 110_101), record('3', 999_999));
    const [first] = heroStore.heroes;
    // The second reply lacks hero 2 and lists 4 before 1, so it checks removal and order as well
    // as the update.
    await load(record('4', 110_101), record('1', 110_705, { level: 7 }));
    expect(ids()).toEqual(['4', '1']);
    expect(heroStore.findById('1')).toBe(first);
    expect(first!.level).toBe(7);
    // An empty reply makes the fetch reject before the list is touched.
    request.mockResolvedValueOnce(null);
    await expect(heroStore.forceSyncData()).rejects.toThrow();
    expect(ids()).toEqual(['4', '1']);
  });

  it('applies the results of every action and ignores unknown heroes', async () => {
    await load(record('1', 110_705));
    const add = (id: string, cfgId = 110_101) => CmdAddHeroResultPb.create({ hero: record(id, cfgId) });
    const drop = (...gone: string[]) => CmdDelHeroByIdsResultPb.create({ ids: gone });
    // Hero 5 is added and then dropped, while the drop of 6 comes before its addition, so 6 stays.
    // Hero 7 has no configuration. The record for 1 updates the existing hero, which keeps its
    // place.
    await eventBus.emit(
      'cmds',
      CmdResultsPb.create({
        results: [add('5'), drop('5'), drop('6'), add('6'), add('7', 999_999), add('1', 110_706)],
      }),
      'none',
    );
    expect(ids()).toEqual(['1', '6']);
    expect(heroStore.findById('1')!.cfgId).toBe(110_706);
  });

  it('ignores an unknown hero that the server offers as a replacement', async () => {
    request.mockResolvedValueOnce({ cfgId: 999_905 });
    expect(await HeroService.replace('1')).toBeNull();
  });

  it('raises the level only if the request succeeds', async () => {
    await load(record('1', 110_705, { level: 5 }));
    const [first] = heroStore.heroes;
    // The first request fails and the second succeeds, so the level must stay at 5 and then become
    // 5 + 10 = 15.
    request.mockResolvedValueOnce(null).mockResolvedValueOnce({});
    const list = heroStore.heroes;
    expect([await HeroService.levelUp(first!, 10), first!.level]).toEqual([false, 5]);
    expect([await HeroService.levelUp(first!, 10), first!.level]).toEqual([true, 15]);
    // `level` in the request is the number of levels to gain, not the level to reach.
    expect(request.mock.lastCall![0]).toEqual(HeroLevelUpRequest.create({ id: '1', level: 10 }));
    // The hero is the same object, so a new array is what tells sorted lists to update.
    expect(heroStore.heroes).not.toBe(list);
  });
});
