/*
 * Checks the trinket table against known values: its levels, prices, refunds and attributes, the
 * faction bonus and the trinkets that shards can give. The import of `register-tables` is needed
 * for its side effects, because `attrsFrom` finds the trinket attributes through that
 * registration. Names depend on the translation set before the tests.
 */
import '../../register-tables';
import { beforeAll, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { attrsFrom } from '@/hero/attributes/attr-sources';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { Attribute, FactionType, Quality } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { lootCmds } from '../../loot/loot-table';
import { TrinketConfigService, trinketName } from './trinket-config';

beforeAll(() => setTranslation(I18N_EN_US));

const table = resolve(TrinketConfigService);
/**
 * Shortens commands for comparison: a diamond command becomes its amount, any other a pair of
 * `cfgId` and count.
 */
const sizes = (cmds: readonly Cmd[]) => cmds.map(({ cfgId, diamond, count }) => diamond ?? [cfgId, count]);
/**
 * Reads the general attributes only, without those for a faction. `Attribute[attr]` turns the enum
 * number into its name.
 */
const valuesOf = (id: number) => table.cfg(id).attrs.map(({ attr, value }) => [Attribute[attr], value]);

it('the table contains all levels of every trinket', () => {
  // A `nextId` of 0 marks the last level of a trinket.
  const last = table.cfgs.filter(({ nextId }) => !nextId);
  // The last two digits of an id are the level, so 600111 gives 'artifact 11'. The set keeps the
  // order of first appearance, which means that the expectation also checks the order of the
  // table.
  const lastLevels = new Set(last.map(({ id, quality }) => `${Quality[quality]} ${id % 100}`));
  expect([...lastLevels]).toEqual([
    'common 1',
    'common 4',
    'uncommon 4',
    'rare 5',
    'epic 5',
    'legendary 6',
    'artifact 11',
  ]);
  // Levels at which an alternating attribute is 0 must still have another attribute.
  expect(table.cfgs.filter(({ attrs }) => !attrs.length)).toEqual([]);
  expect(table.keys.filter((id) => !trinketName(currentTranslation.t, id))).toEqual([]);
});

// The columns are the id, some fields, the gain from disassembling, and the cost and gain of
// reverting. Tiers count in level 6 trinkets: 600111 returns 16 of 600106 for 1600 diamonds, 100
// for each, and disassembles into 16 * 30 = 480 shards.
test.each([
  [100_001, { nextId: 0, worth: 150, starTotalExp: 1, price: 200 }, [], [], []],
  [100_104, { nextId: 0, starUpExp: 0, starTotalExp: 14, tierUpExp: 0, tierTotalExp: 0 }, [], [], []],
  [501_106, { nextId: 0, worth: 12_000, starUpExp: 0, tierUpExp: 1, tierTotalExp: 1 }, [], [], []],
  [600_101, { nextId: 600_102, worth: 15_000 }, [[40_004, 0]], [], []],
  [
    600_106,
    { price: 824_000 },
    [
      [40_004, 30],
      [100_001, 2600],
    ],
    [],
    [],
  ],
  [
    600_107,
    { price: 400_000, tier: 1 },
    [[40_004, 60]],
    [-200],
    [
      [600_106, 2],
      [100_001, -520],
    ],
  ],
  [
    600_111,
    { nextId: 0, tierTotalExp: 16 },
    [[40_004, 480]],
    [-1600],
    [
      [600_106, 16],
      [100_001, -520],
    ],
  ],
  [
    605_306,
    { nextId: 605_307, worth: 24_000 },
    [
      [40_004, 30],
      [100_001, 2600],
    ],
    [],
    [],
  ],
])('trinket %i has the expected values and refunds', (id, fields, disassemble, revertCost, revertGain) => {
  const cfg = table.cfg(id);
  expect(cfg).toMatchObject(fields);
  expect([cfg.disassembleGain, cfg.revertCost, cfg.revertGain].map(sizes)).toEqual([
    disassemble,
    revertCost,
    revertGain,
  ]);
});

// Artifacts 600207 and 600208 show the alternation: kind 2 has its bonus against mages at level 8
// but not at level 7. Trinket 604607 has no crit here, because that belongs to its faction.
test.each([
  [
    100_801,
    [
      ['health', 1014],
      ['dmgPriest', 0.05],
    ],
  ],
  [
    300_204,
    [
      ['attack', 548],
      ['dmgMage', 0.18],
    ],
  ],
  [
    400_901,
    [
      ['health', 3675],
      ['dmgMage', 0.17],
    ],
  ],
  [
    600_208,
    [
      ['attack', 2730],
      ['dmgMage', 0.9],
      ['crit', 0.04],
      ['critResist', 0.04],
    ],
  ],
  [
    600_207,
    [
      ['attack', 2730],
      ['crit', 0.02],
      ['critResist', 0.02],
    ],
  ],
  [
    604_601,
    [
      ['damage', 0.251],
      ['speed', 12],
      ['initEnergy', 25],
    ],
  ],
  [
    604_607,
    [
      ['damage', 0.505],
      ['speed', 30],
      ['initEnergy', 50],
      ['critResist', 0.02],
    ],
  ],
])('trinket %i has the attributes %j', (id, values) => expect(valuesOf(id)).toEqual(values));

it('a trinket gives heroes of its faction more attributes, even if the faction is 0 (undead)', () => {
  // Undead has the value 0, so a check for truthiness would treat it like a missing faction and
  // give 2 instead of 3.
  const count = (id: number, faction?: FactionType) => attrsFrom('trinket', id, faction).length;
  expect([count(501_106, FactionType.undead), count(501_106, FactionType.demon), count(501_106)]).toEqual([
    3, 2, 2,
  ]);
  // At level 1, the tier bonuses are 0 and therefore left out, so only attack and the class bonus
  // remain.
  expect(count(600_101)).toBe(2);
});

it('shards give only existing trinkets, and exclusive shards only trinkets with a faction', () => {
  // Follows the first command of the loot to its possible results and looks up the trinket of
  // each. An id that isn't in the table becomes null.
  const trinketsFrom = (id: number) =>
    lootCmds(id)[0]!.cmds!.map(({ cmds }) => table.tryCfg(cmds![0]!.cfgId));
  expect([40_001, 40_002, 40_003, 40_004].flatMap(trinketsFrom)).not.toContain(null);
  // Compares with undefined because faction 0 is valid. A missing trinket would fail here as well,
  // since `cfg?.faction` is then undefined.
  expect([40_005, 40_006].flatMap(trinketsFrom).filter((cfg) => cfg?.faction === undefined)).toEqual([]);
});
