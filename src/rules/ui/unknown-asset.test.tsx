// @vitest-environment jsdom
import type { ComponentType } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { AssetType, Quality } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { registerAssetTable } from '../assets/asset-tables';
import { AssetCell } from './asset-cell';
import { AssetGridCell } from './asset-grid';
import { AssetLine } from './asset-line';

/**
 * Only the first id has a config in the table registered below.
 */
const [KNOWN, UNKNOWN] = [5, 99];

beforeAll(() =>
  registerAssetTable(AssetType.item, {
    // Returning null is how the table reports an id that it doesn't know.
    tryCfg: (id) => (id === KNOWN ? { icon: '', quality: Quality.common } : null),
    getName: () => 'Badge',
    getWorth: () => 1,
  }),
);

test.each<[string, ComponentType<{ asset: AssetEntry }>]>([
  ['cell', AssetCell],
  ['grid cell', AssetGridCell],
  ['line', AssetLine],
])("an unknown asset doesn't hide the others: %s", async (_, AssetComponent) => {
  // The unknown asset comes first, so a component that throws on it would also keep the known one
  // from rendering.
  await mount(
    [UNKNOWN, KNOWN].map((cfgId) => <AssetComponent key={cfgId} asset={{ type: AssetType.item, cfgId }} />),
  );
  // Exactly one match proves both halves: the known asset is shown, and the unknown one doesn't
  // borrow its name.
  expect(document.body.textContent!.match(/Badge/g)).toHaveLength(1);
});
