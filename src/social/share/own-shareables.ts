/*
 * Lists what the player owns and can share, grouped by type. Each group reads its store when
 * `list` is called, so the result reflects the inventory at that moment. Every entry pairs the
 * target of the share with the asset that represents it.
 */
import { heroStore } from '@/hero/hero-store';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { mountStore } from '@/inventory/mount/mount-store';
import { trinketStore } from '@/inventory/trinket/trinket-store';
import { AssetType, ShareType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import type { ShareTarget } from './share-target';

/**
 * `target` identifies the thing to share, while `asset` describes it by type and config, here with
 * a required `cfgId`.
 */
export interface OwnShareable {
  target: ShareTarget;
  asset: AssetEntry & { cfgId: number };
}

/** The assets that the player can share, in the order of the selection dialog. */
export const OWN_SHAREABLES: readonly { type: ShareType; list: () => readonly OwnShareable[] }[] = [
  {
    type: ShareType.hero,
    list: () =>
      heroStore.heroes.map(({ id, cfgId }) => ({
        target: { type: ShareType.hero, refId: id },
        asset: { type: AssetType.hero, cfgId },
      })),
  },
  {
    type: ShareType.identifiedGear,
    // The quality is passed along because it belongs to the single gear, not to its config id.
    list: () =>
      identifiedGearStore.records.map(({ id, cfgId, quality }) => ({
        target: { type: ShareType.identifiedGear, refId: id },
        asset: { type: AssetType.identifiedGear, cfgId, quality },
      })),
  },
  {
    type: ShareType.mount,
    // Records with a count of 0 can remain in the store, but nothing is owned then.
    list: () =>
      mountStore.mounts
        .filter(({ count }) => count > 0)
        .map(({ id, cfgId }) => ({
          target: { type: ShareType.mount, refId: id },
          asset: { type: AssetType.mount, cfgId },
        })),
  },
  {
    type: ShareType.trinket,
    // Trinkets are targeted by their config id, without a `refId`.
    list: () =>
      trinketStore.records
        .filter(({ count }) => count > 0)
        .map(({ cfgId }) => ({
          target: { type: ShareType.trinket, cfgId },
          asset: { type: AssetType.trinket, cfgId },
        })),
  },
];
