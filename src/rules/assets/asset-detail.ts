import { AssetType } from '@/proto-enums';
import type { AssetEntry } from './asset-entry';
import { AssetHelper } from './asset-helper';

export interface DetailOptions {
  /** The amount that the player receives or, if it is negative, pays. */
  deltaCount?: number;
  holdCount: number;
}
type Open = (entry: AssetEntry, options: DetailOptions) => void;

const openers = new Map<AssetType, Open>();
/**
 * A tap on an asset, such as an item, before the game's code has loaded. Its details open afterwards, unless the player
 * has tapped again or left the page.
 */
let earlyTap: { tap: Parameters<Open>; page: string } | undefined;
let openDefault: Open = (...tap) => {
  earlyTap = { tap, page: location.pathname };
  addEventListener('pointerdown', () => (earlyTap = undefined), { capture: true, once: true });
};

export const registerAssetDetail = (type: AssetType, open: Open) => void openers.set(type, open);
/** Registers the dialog for all asset types that have no details dialog of their own. */
export const registerDefaultAssetDetail = (open: Open) => {
  openDefault = open;
  if (earlyTap && earlyTap.page === location.pathname) open(...earlyTap.tap);
};

export function openAssetDetail(entry: AssetEntry) {
  const open = openers.get(entry.type) ?? openDefault;
  open(entry, { deltaCount: entry.count, holdCount: AssetHelper.getHoldCount(entry) });
}
