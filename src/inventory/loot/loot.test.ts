/*
 * Checks that the rows of the loot table can be built, that their weights have the expected sums
 * and that the hero pools contain the expected heroes. Small helpers unpack a chance group into
 * its entries and weights. The expected numbers are fixed, so a deliberate change of the loot or
 * hero data needs a matching change here.
 */
import { expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CmdType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { lootCmds, lootIds } from './loot-table';

/**
 * Works only for random loot. A fixed reward such as 101_104 has no nested commands to unpack.
 */
const entriesOf = (id: number) => lootCmds(id)[0]!.cmds!;
const totalOf = (id: number) => entriesOf(id).reduce((sum, { weight }) => sum + weight!, 0);
/**
 * The ids become string keys, which is why the tests pass hero ids as strings. If an id occurred
 * twice, only its last weight would remain.
 */
const weightsOf = (id: number): Record<string, number> =>
  Object.fromEntries(entriesOf(id).map(({ cmds, weight }) => [cmds![0]!.cfgId, weight!]));

// Looking up each id also runs its function, so a row that throws fails here.
it('every row of the loot table has a reward', () =>
  expect(lootIds().filter((id) => !lootCmds(id).length)).toEqual([]));

// For example, 40_003 has ten trinkets with weight 3 and 33 with weight 1, which makes 63.
test.each([
  [40_001, 10],
  [40_002, 12],
  [40_003, 63],
  [40_004, 2668],
  [40_005, 28],
  [40_006, 26],
  [100_001, 30],
  [100_003, 30],
  [101_608, 79],
  [210_001, 288],
  [210_002, 288],
  [210_005, 575],
  [220_001, 1440],
  [220_002, 2880],
  [220_003, 2160],
  [220_004, 7331],
  [220_005, 6400],
  [220_006, 7855],
])('the weights of loot %i add up to %i', (id, total) => expect(totalOf(id)).toBe(total));

test.each([
  [20_009, '110905', 4],
  [20_009, '550105', 6],
  [20_015, '620105', 168],
  [20_015, '620205', 1],
  [102_001, '110101', 576],
  [102_001, '110404', 7],
])('in loot %i, hero %s has the weight %i', (id, hero, weight) => expect(weightsOf(id)[hero]).toBe(weight));

test.each([
  [20_003, [110_404, 110_504, 110_604, 120_204, 130_304, 140_204, 150_104, 150_204]],
  [20_017, [110_905, 111_005, 111_105, 111_205, 130_505, 140_605, 150_505]],
])('loot %i has all heroes with the right star, faction and worth', (id, firstHeroes) => {
  // Depending on the row, the hero id is on the entry itself or on its first nested command.
  const heroes = entriesOf(id).map(({ cfgId, cmds }) =>
    resolve(HeroConfigService).cfg(cfgId ?? cmds![0]!.cfgId!),
  );
  // Heroes with a `version` are dropped, so the expected lists name only those without one.
  const ids = heroes.flatMap((cfg) => (cfg.version ? [] : cfg.id));
  // Without a comparator, `sort` compares numbers as text. That gives the numeric order here,
  // because the expected ids all have six digits.
  expect(ids.sort()).toEqual(firstHeroes);
});

test('returns the reward itself if it is not random', () => {
  // These are the fourth prize of the first wheel and the fifth prize of the sixth.
  expect(lootCmds(101_104, 101_605)).toEqual<Cmd[]>([
    { type: CmdType.addItem, cfgId: 10_005, count: 15 },
    { type: CmdType.addItem, cfgId: 40_005, count: 10 },
  ]);
});
