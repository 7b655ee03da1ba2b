/*
 * Turns command results into two lists to show to the player, gains and costs. Each result becomes
 * zero or more asset entries, unknown assets are logged and skipped, and the rest are sorted into
 * the lists by count. Amounts come from the delta fields, not from the new balances. Entries for
 * the same asset are added together unless `merge` is false or the asset is unique.
 */
import {
  CmdAddGearResultPb,
  CmdAddHeroResultPb,
  CmdAddIdentifiedGearResultPb,
  CmdAddItemResultPb,
  CmdAddMountResultPb,
  CmdAddTrinketResultPb,
  CmdChangeExpeditionResultPb,
  CmdChangeGuildResultPb,
  CmdChangePlayerResultPb,
  CmdChangeSolitaryResultPb,
  CmdDelMountByIdResultPb,
  type CmdResultPb,
  type CmdResultsPb,
} from '@/alias/cmd-results';
import { logger } from '@/core/logger';
import { AssetType } from '@/proto-enums';
import { type AssetEntry, isSameAsset } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';
import { isUniqueAsset } from '../assets/asset-list';
import { ownedMountCfgId } from '../assets/held-counts';
import { identifiedGearQuality } from '../assets/identified-gear-reader';
import { PLAYER_AMOUNTS } from '../commands/cmd';

interface Owned {
  id?: string | null;
  cfgId?: number | null;
}

/**
 * Without a `cfgId` there is nothing to show, so the list is empty.
 */
const collectibleEntries = (
  type: AssetType,
  owned: Owned | null | undefined,
  count?: number | null,
): AssetEntry[] =>
  owned?.cfgId ? [{ type, cfgId: owned.cfgId, id: owned.id ?? undefined, count: count ?? 0 }] : [];

/**
 * Leaves out amounts that are missing or 0. A result without deltas therefore adds nothing here.
 */
const amountEntries = (...changes: [type: AssetType, delta?: number][]): AssetEntry[] =>
  changes.flatMap(([type, count]) => (count ? [{ type, count }] : []));

/** Returns the gains and costs to show for a result. Some types of results show none. */
function entriesOf(result: CmdResultPb): AssetEntry[] {
  if (result instanceof CmdAddItemResultPb)
    return collectibleEntries(AssetType.item, result.item, result.delta);
  if (result instanceof CmdAddGearResultPb)
    return collectibleEntries(AssetType.gear, result.gear, result.delta);
  if (result instanceof CmdAddTrinketResultPb)
    return collectibleEntries(AssetType.trinket, result.trinket, result.delta);
  if (result instanceof CmdAddHeroResultPb) return collectibleEntries(AssetType.hero, result.hero, 1);
  if (result instanceof CmdAddMountResultPb) return collectibleEntries(AssetType.mount, result.mount, 1);
  // The result contains only the id of the mount. Its `cfgId` comes from the mounts the player
  // owns, so summarize the results before the store removes the mount, or the entry is lost.
  if (result instanceof CmdDelMountByIdResultPb)
    return collectibleEntries(AssetType.mount, { id: result.id, cfgId: ownedMountCfgId(result.id) }, -1);
  if (result instanceof CmdAddIdentifiedGearResultPb)
    return collectibleEntries(AssetType.identifiedGear, result.gear, 1).map((entry) => ({
      ...entry,
      quality: identifiedGearQuality(result.gear),
    }));
  // Each name in `PLAYER_AMOUNTS` serves twice: `gold` selects `AssetType.gold` and the field
  // `goldDelta`.
  if (result instanceof CmdChangePlayerResultPb)
    return amountEntries(
      ...PLAYER_AMOUNTS.map((field): [AssetType, number?] => [AssetType[field], result[`${field}Delta`]]),
    );
  if (result instanceof CmdChangeExpeditionResultPb)
    return amountEntries(
      [AssetType.expeditionEnergy, result.energyDelta],
      [AssetType.expeditionHeal, result.healDelta],
      [AssetType.expeditionRevive, result.reviveDelta],
    );
  if (result instanceof CmdChangeGuildResultPb) return amountEntries([AssetType.guildExp, result.expDelta]);
  if (result instanceof CmdChangeSolitaryResultPb)
    return amountEntries(
      [AssetType.solitaryCoin, result.solitaryCoinDelta],
      [AssetType.solitaryEnergy, result.energyDelta],
      [AssetType.solitaryHeal, result.healDelta],
      [AssetType.solitaryPoison, result.poisonDelta],
    );
  return [];
}

/**
 * Collects gains and costs from command results. Call `annotateCmdDeltas` with the results first. Otherwise, amounts
 * such as gold are missing.
 */
export class ResultSummary {
  readonly gain: AssetEntry[] = [];
  readonly cost: AssetEntry[] = [];

  constructor(batch?: CmdResultsPb | null, merge = true) {
    this.addResults(batch?.results ?? [], merge);
  }

  get empty() {
    return !this.gain.length && !this.cost.length;
  }

  addResults(results: readonly CmdResultPb[] = [], merge = true) {
    for (const entry of results.flatMap(entriesOf)) {
      if (AssetHelper.isKnown(entry)) this.addAsset(entry, merge);
      else logger.warn('Ignored an unknown asset', entry);
    }
  }

  addAsset(entry: AssetEntry, merge = true) {
    const unique = isUniqueAsset(entry);
    // A unique asset is listed as a gain even if its count is negative, as for a removed mount.
    // Other assets with a count of 0 or less are costs.
    const list = unique || (entry.count ?? 0) > 0 ? this.gain : this.cost;
    // The search covers just the chosen list, so gains and costs don't cancel out: 50 gold gained
    // and 30 spent stay two entries.
    const same = merge && !unique ? list.findIndex((other) => isSameAsset(other, entry)) : -1;
    // Merging stores a new object, because the entry in the list may belong to the caller.
    if (same < 0) list.push(entry);
    else list[same] = { ...list[same]!, count: (list[same]!.count ?? 0) + (entry.count ?? 0) };
  }

  addAttr(type: AssetType, count: number, merge = true) {
    // A count of 0 would otherwise be listed as a cost.
    if (count) this.addAsset({ type, count }, merge);
  }
}
