/*
 * Checks the NPC table, the builder behind it and the lookup of defeat times, without rendering
 * anything. Definitions are built with small ids such as 7 and compared with hand-written
 * conditions and menus, so the numbering of instances and menus is part of what is tested. The
 * tests of joining enemies also pass the built lists through `finalizeNpcCfgs`, because references
 * between NPCs are resolved only there.
 */
import '@/inventory/register-tables';
import { describe, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { DAY_MS, MINUTE_MS } from '@/core/time-units';
import { MenuType } from '@/proto-enums';
import { cmdGold } from '@/rules/commands';
import { condAlways, condAnd, condKilledAt, condLevel, condOr, condVipLevel } from '@/rules/conditions';
import { finalizeNpcCfgs } from './attack-extras';
import { defineMob, defineNpc } from './npc-builder';
import { latestKill } from './npc-cfg';
import { npcRespawn } from './npc-respawn';
import { NpcConfigService } from './npc-table';

const npcs = resolve(NpcConfigService);
/**
 * The hero id that the crabs in the table fight with.
 */
const CRAB = 240_305;

test('finds an NPC on the map by its id', () => {
  // The table places 45 Tide Crabs in the order of its `atN` calls. The last three, 042 to 044,
  // stand on tile 90_030, so moving or resizing an earlier group shifts these ids.
  expect(npcs.tryCfgById(100_009_044)).toMatchObject({ tileId: 90_030, level: 40, heroId: CRAB });
  // The first id is one past the last crab, and the second belongs to a group that has no
  // definition.
  expect([100_009_045, 100_999_000].map((id) => npcs.tryCfgById(id))).toEqual([undefined, undefined]);
  expect(npcs.cfgs(100_999)).toEqual([]);
});

test('the horse dealer sells horses for what they are worth', () => {
  const [menu] = npcs.cfgs(100_006)[0]!.menus;
  expect([menu!.id, menu!.type, menu!.products!.length]).toEqual([100_006_000, MenuType.buy, 2]);
  // The table writes `cmdGold(-1)` for both mounts, so a cost below -1 shows that the built menu
  // carries another price.
  for (const { cost } of menu!.products!) expect(cost[0]!.gold).toBeLessThan(-1);
});

describe('the definition of an NPC', () => {
  it('lets each defeated monster return separately, but lets other NPCs return on all their tiles at once', () => {
    const conds = (built: readonly { cond: unknown }[]) => built.map(({ cond }) => cond);
    // The first part is the condition of the tile, which is `condAlways` when `at` gets none. The
    // second part is the default respawn time of one minute.
    const back = (subject: number, ms = MINUTE_MS) => condAnd(condAlways(), condKilledAt(subject, '<=', ms));
    // Each mob waits for its own instance id, 7000 or 7001, whereas the NPC in the next check
    // waits for the shared id 7 on both tiles.
    expect(conds(defineMob().attack(CRAB, 1).atN(90_001, 2).build(7))).toEqual([back(7000), back(7001)]);
    expect(conds(defineNpc().at(90_001).at(90_002).build(7))).toEqual([back(7), back(7)]);
    // A respawn time of zero adds no defeat condition at all.
    expect(conds(defineNpc().respawn(0).at(90_001).build(7))).toEqual([condAlways()]);
    // An `npcRespawn` inside `visible` takes the place of the default minute: the expected
    // condition contains only the day.
    const [away] = defineNpc()
      .visible(npcRespawn(DAY_MS, condLevel(9)))
      .at(90_001)
      .build(7);
    expect(away!.cond).toEqual(condAnd(condAlways(), condAnd(condLevel(9), condKilledAt(7, '<=', DAY_MS))));
  });

  it('applies settings before the first `at` to all tiles, and later settings only to the tile of the last `at`', () => {
    const [first, second] = defineNpc()
      .icon('old')
      .attack(CRAB, 5)
      .at(90_001, condLevel(1), condVipLevel(1))
      .icon('new')
      .interact(3)
      .at(90_002)
      .gain(cmdGold(9))
      .build(7);
    // Several conditions for one tile are alternatives, so one of them is enough.
    expect(first!.cond.conds![0]).toEqual(condOr(condLevel(1), condVipLevel(1)));
    expect([first!.icon, second!.icon]).toEqual(['new', 'old']);
    expect(first!.menus.map(({ id, type }) => [id, type])).toEqual([
      [7000, MenuType.attack],
      [7001, MenuType.interact],
    ]);
    // `gain` comes after the second `at` and still reaches both tiles, because it extends the
    // attack menu that was defined before the first one.
    expect([first, second].map((npc) => npc!.menus[0]!.cmds)).toEqual([[cmdGold(9)], [cmdGold(9)]]);
  });

  // Each message serves both as the test name and as the expected error text. The definitions are
  // wrapped in functions so that `expect` can call them and catch the error.
  it.each([
    ['gain() must follow attack()', () => defineNpc().gain()],
    ['visible() must be called before attack()', () => defineNpc().attack(CRAB, 1).visible(condAlways())],
    [
      'attack menu when() does not accept respawn() spec',
      () => defineNpc().attack(CRAB, 1).when(npcRespawn(1)),
    ],
    ['with() requires at least one npc cfg id', () => defineNpc().attack(CRAB, 1).with()],
    ['withN() count must be positive', () => defineNpc().attack(CRAB, 1).withN(0, 8)],
    ['Mob npc must have heroId. id=7, index=0', () => defineMob().icon('crab1').atN(90_001, 1).build(7)],
  ])('fails with "%s"', (message, define) => expect(define).toThrow(message));
});

describe('enemies that join a fight', () => {
  const crab = () => defineMob().attack(CRAB, 10).atN(90_001, 1).build(8);
  // The leader stands on two tiles and refers to the crab by id 8, which can be found only because
  // both lists are finalized together.
  const finish = (define: (leader: ReturnType<typeof defineNpc>) => { build(id: number): unknown }) =>
    finalizeNpcCfgs([define(defineNpc().at(90_001).at(90_002).attack(CRAB, 20)).build(7) as never, crab()]);

  it('the same enemies always get the same random levels', () => {
    const built = finish((leader) => leader.with(8).withN(3, 8, 10).withN(4, 8, 99));
    const levels = built[0]!.flatMap(({ menus }) => menus.flatMap(({ extras }) => extras ?? []));
    // The first four extras are the one from `with` and the three from `withN(3, 8, 10)`. The crab
    // is level 10 and the maximum is 10 too, so no other level is possible.
    expect(levels.map(({ level }) => level).slice(0, 4)).toEqual([10, 10, 10, 10]);
    for (const { level } of levels.slice(4)) expect(level).toBeGreaterThanOrEqual(10);
    // A second build from new builders must give equal levels, which fresh random numbers would
    // not.
    expect(finish((leader) => leader.with(8).withN(3, 8, 10).withN(4, 8, 99))).toEqual(built);
    expect(built[0]![1]!.menus[0]).not.toHaveProperty('withN');
  });

  it.each([
    ['with() references unknown or non-attack npc cfgId=9', (leader) => leader.with(9)],
    ['withN() references unknown or non-attack npc cfgId=9', (leader) => leader.withN(1, 9)],
    [
      'withN() maxLevel must be >= referenced npc level. cfgId=8, level=10, maxLevel=9',
      (leader) => leader.withN(1, 8, 9),
    ],
  ] as [string, Parameters<typeof finish>[0]][])('an invalid definition fails with "%s"', (message, define) =>
    expect(() => finish(define)).toThrow(message),
  );
});

test('the last defeat of an NPC is the last defeat of any of its instances', () => {
  const times = [
    [7001, 30],
    [7002, 50],
    [8001, 90],
  ] as const;
  // Id 7001 matches its own entry, 30. Id 7 covers 7001 and 7002 and takes the later time, 50,
  // ignoring the 90 of group 8. Ids without an entry give 0.
  expect([7001, 7, 7003, 9].map((id) => latestKill(times, id))).toEqual([30, 50, 0, 0]);
});
