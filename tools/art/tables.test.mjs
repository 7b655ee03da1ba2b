import { readFileSync, readdirSync } from 'node:fs';
import { expect, it } from 'vitest';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { GemConfig } from '@/inventory/gem/gem-table';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { TrinketConfigService } from '@/inventory/trinket/tables/trinket-config';
import { spriteGroup } from '@/kit/sprites';
import { AssetType } from '@/proto-enums';
import { AssetTypeConfigService } from '@/rules/assets/asset-type-table';
import { FeatureTable } from '@/rules/features/feature-table';

const folder = new URL('../../src/assets/sprites/', import.meta.url);
const styles = Object.fromEntries(
  readdirSync(folder).map((file) => [file.replace('.css', ''), readFileSync(new URL(file, folder), 'utf8')]),
);

/** Kinds of which the game shows the icon of the piece itself, never that of the kind. */
const NEVER_DRAWN = [AssetType.identifiedGear, AssetType.mount].map(
  (type) => new AssetTypeConfigService().cfg(type).icon,
);

it.each([
  ['hero', () => new HeroConfigService()],
  ['asset type', () => new AssetTypeConfigService()],
  ['feature', () => new FeatureTable()],
  ['gear', () => new GearConfig()],
  ['item', () => new ItemConfigService()],
  ['trinket', () => new TrinketConfigService()],
  ['mount', () => new MountConfig()],
  ['gem', () => new GemConfig()],
])('has a picture, in the group that will be fetched, for every icon of the %s table', (_, table) => {
  const icons = new Set(table().cfgs.map(({ icon }) => icon));
  const missing = [...icons].filter(
    (icon) => !styles[spriteGroup(icon)]?.includes(`.${icon}{background-size`),
  );
  expect(missing.filter((icon) => !NEVER_DRAWN.includes(icon))).toEqual([]);
});
