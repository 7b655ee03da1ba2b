import { AssetType } from '@/proto-enums';
import type { AssetEntry } from './asset-entry';
import { AssetHelper } from './asset-helper';

export interface DetailOptions {
  /** How many this place gives or takes. */
  deltaCount?: number;
  holdCount: number;
}
type Open = (entry: AssetEntry, options: DetailOptions) => void;

const openers = new Map<AssetType, Open>();
/** A tap before the game has loaded waits for it, until the player goes on: to another page, or with another tap. */
let early: { tap: Parameters<Open>; page: string } | undefined;
let openAmount: Open = (...tap) => {
  early = { tap, page: location.pathname };
  addEventListener('pointerdown', () => (early = undefined), { capture: true, once: true });
};

/** Each kind of thing brings its own dialog. */
export const registerAssetDetail = (type: AssetType, open: Open) => void openers.set(type, open);
/** The dialog of everything else. */
export const registerDefaultAssetDetail = (open: Open) => {
  openAmount = open;
  if (early && early.page === location.pathname) open(...early.tap);
};

/** What a tap on any asset opens. */
export function openAssetDetail(entry: AssetEntry) {
  const open = openers.get(entry.type) ?? openAmount;
  open(entry, { deltaCount: entry.count, holdCount: AssetHelper.getHoldCount(entry) });
}
