/*
 * Checks what the player sees of a response: the summary of gains and costs, and the handling of
 * gear that the server sold automatically. Asset tables, held gold and owned mounts are small
 * replacements registered once for all tests. Each test builds a batch of results and passes it to
 * the functions under test.
 */
import { beforeAll, expect, test } from 'vitest';
import * as r from '@/alias/cmd-results';
import { AssetType, CmdType, Quality } from '@/proto-enums';
import { registerAssetTable } from '../assets/asset-tables';
import { registerHeldCount, registerMountCfgId } from '../assets/held-counts';
import {
  autoSoldGoldOnly,
  dropAutoSoldGear,
  registerAutoSellSetting,
  gearAutoSoldSummary,
  hasGearAutoSold,
} from './auto-sold-gear';
import { annotateResourceDeltas } from './delta-annotator';
import { ResultSummary } from './result-summary';

const { diamond, gold, hero, identifiedGear, item, mount } = AssetType;
const UNKNOWN = 99;

beforeAll(() => {
  const cfg = { icon: '', quality: Quality.common };
  const table = {
    // A null configuration is what makes an asset unknown to the summary.
    tryCfg: (id: number) => (id === UNKNOWN ? null : cfg),
    getName: () => '',
    getWorth: () => 1,
  };
  for (const type of [hero, identifiedGear, item, mount]) registerAssetTable(type, table);
  // The gold gains are measured from this balance if a result has no `goldDelta`.
  registerHeldCount(gold, () => 100);
  registerMountCfgId((id) => (id === '4' ? 7 : null));
});

const batchOf = (...results: r.CmdResultPb[]) => r.CmdResultsPb.create({ results });
const player = (fields: Partial<r.CmdChangePlayerResultPb>) =>
  r.CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, ...fields });
/**
 * The total of 50 differs from `delta`, so a summary that used the total would fail.
 */
const items = (cfgId: number, delta: number) =>
  r.CmdAddItemResultPb.create({ item: { id: String(cfgId), cfgId, count: 50 }, delta });
const newHero = () => r.CmdAddHeroResultPb.create({ hero: { id: '1', cfgId: 110_705 } });
const newGear = () => r.CmdAddIdentifiedGearResultPb.create({ gear: { id: '3', cfgId: 4033 } });

const rows = (list: ResultSummary['gain']) => list.map(({ type, cfgId, count }) => [type, cfgId ?? 0, count]);

test('sums up the gains, not the new balances', () => {
  const batch = batchOf(
    player({ gold: 150 }),
    player({ gold: 120, diamond: 5 }),
    items(5, 3),
    items(5, 4),
    newHero(),
  );
  // The deltas haven't been added yet, so gold and diamonds are missing. The items are merged: 3 +
  // 4 = 7.
  expect(rows(new ResultSummary(batch).gain)).toEqual([
    [item, 5, 7],
    [hero, 110_705, 1],
  ]);
  // Gold goes from 100 to 150 and then to 120, which gives a gain of 50 and a cost of 30. Diamonds
  // go from 9 to 5, a cost of 4.
  annotateResourceDeltas(batch.results!, { gold: 100, diamond: 9 });
  const merged = new ResultSummary(batch);
  expect([rows(merged.gain), rows(merged.cost)]).toEqual([
    [
      [gold, 0, 50],
      [item, 5, 7],
      [hero, 110_705, 1],
    ],
    [
      [gold, 0, -30],
      [diamond, 0, -4],
    ],
  ]);
  // Unmerged, the gains are the gold, both item results and the hero.
  expect(new ResultSummary(batch, false).gain).toHaveLength(4);
});

test('ignores unknown assets', () =>
  expect(new ResultSummary(batchOf(items(UNKNOWN, 1), items(5, 1))).gain).toHaveLength(1));

// The mount is a unique asset, so it appears among the gains despite its count of -1.
test('lists a removed mount while the store still contains it', () =>
  expect(rows(new ResultSummary(batchOf(r.CmdDelMountByIdResultPb.create({ id: '4' }))).gain)).toEqual([
    [mount, 7, -1],
  ]));

// A flag from the server overrides both the setting and the gold. Without a flag, 130 gold against
// the held 100 counts as a sale, while 90 doesn't.
test.each<[string, r.CmdResultPb[], flag: boolean | undefined, selling: boolean, sold: boolean]>([
  ['was sold if the server says so', [newGear()], true, false, true],
  ['was not sold if the server says so', [newGear(), player({ gold: 130 })], false, true, false],
  ['was sold if the player has more gold', [newGear(), player({ gold: 130 })], undefined, true, true],
  [
    'was not sold if automatic sales are disabled',
    [newGear(), player({ gold: 130 })],
    undefined,
    false,
    false,
  ],
  ['was not sold if the player has less gold', [newGear(), player({ gold: 90 })], undefined, true, false],
  ['was not sold if the results contain no gear', [player({ gold: 130 })], undefined, true, false],
])('reports that gear %s', (_, results, flag, selling, sold) => {
  registerAutoSellSetting(() => selling);
  const batch = batchOf(...results);
  expect(hasGearAutoSold(batch, flag)).toBe(sold);
  const kept = dropAutoSoldGear(batch, flag).results!;
  // The last case has no gear to keep, so `sold` alone can't tell what remains.
  expect(kept.some((result) => result instanceof r.CmdAddIdentifiedGearResultPb)).toBe(
    !sold && results[0] instanceof r.CmdAddIdentifiedGearResultPb,
  );
});

test('returns the gold from the sale, not the new balance', () => {
  const batch = batchOf(newGear(), player({ gold: 130 }), items(5, 1));
  expect(gearAutoSoldSummary(batch)).toEqual({ gearCfgId: 4033, gold: 30 });
  // The item is dropped along with the gear, as only results that gained gold remain.
  expect(autoSoldGoldOnly(batch, true).results).toEqual([batch.results![1]]);
  // Without a sale, the same batch comes back, not a copy.
  expect(autoSoldGoldOnly(batch, false)).toBe(batch);
});
