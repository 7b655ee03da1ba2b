import { AssetType } from '@/proto-enums';
import type { AssetEntry } from './asset-entry';
import { AssetHelper } from './asset-helper';

export interface DetailOptions {
  /** The tapped gain, or the tapped cost as a negative number. */
  deltaCount?: number;
  holdCount: number;
}
type Open = (entry: AssetEntry, options: DetailOptions) => void;

const openers = new Map<AssetType, Open>();
/**
 * A tap before the game's code has loaded. The dialog opens afterwards, unless the player has tapped again or left the
 * page.
 */
let earlyTap: { tap: Parameters<Open>; page: string } | undefined;
let openDefault: Open = (...tap) => {
  earlyTap = { tap, page: location.pathname };
  addEventListener('pointerdown', () => (earlyTap = undefined), { capture: true, once: true });
};

/** Registers the details dialog of an asset type. */
export const registerAssetDetail = (type: AssetType, open: Open) => void openers.set(type, open);
/** Registers the details dialog of all other asset types. */
export const registerDefaultAssetDetail = (open: Open) => {
  openDefault = open;
  if (earlyTap && earlyTap.page === location.pathname) open(...earlyTap.tap);
};

export function openAssetDetail(entry: AssetEntry) {
  const open = openers.get(entry.type) ?? openDefault;
  open(entry, { deltaCount: entry.count, holdCount: AssetHelper.getHoldCount(entry) });
}
