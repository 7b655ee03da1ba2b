import {
  CmdAddIdentifiedGearResultPb,
  CmdChangePlayerResultPb,
  type CmdResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { type CmdsDisplayMode, eventBus } from '@/core/event-bus';
import { AssetType } from '@/proto-enums';
import { heldCount } from '../assets/held-counts';

/*
 * On the road the server may sell gear as soon as it is found. The reply then holds the gear and the gold, and
 * usually a flag that says so.
 */

let isAutoSelling = () => false;
/** Whether the player has told the server to sell what is found. */
export const registerAutoSellSetting = (reader: () => boolean) => {
  isAutoSelling = reader;
};

type Batch = CmdResultsPb | null | undefined;
type Flag = boolean | null | undefined;

/** By how much each result raises the gold; results carry balances until the batch was broadcast. */
function goldRises(results: readonly CmdResultPb[]) {
  let balance = heldCount(AssetType.gold);
  const rises = new Map<CmdResultPb, number>();
  for (const result of results) {
    if (!(result instanceof CmdChangePlayerResultPb) || result.gold == null) continue;
    const rise = result.goldDelta ?? result.gold - balance;
    balance = result.gold;
    if (rise > 0) rises.set(result, rise);
  }
  return rises;
}

export function gearAutoSoldSummary(batch: Batch) {
  const results = batch?.results ?? [];
  const found = results.findLast(
    (result) => result instanceof CmdAddIdentifiedGearResultPb && result.gear?.cfgId,
  ) as CmdAddIdentifiedGearResultPb | undefined;
  const gold = [...goldRises(results).values()].reduce((sum, rise) => sum + rise, 0);
  return found && gold > 0 ? { gearCfgId: found.gear!.cfgId!, gold } : null;
}

/** Without a word from the server, gear and gold together mean a sale, if the player wants sales at all. */
export const hasGearAutoSold = (batch: Batch, sold: Flag): boolean =>
  sold ?? (isAutoSelling() && gearAutoSoldSummary(batch) !== null);

const filtered = (batch: CmdResultsPb, keep: (result: CmdResultPb) => boolean) =>
  CmdResultsPb.create({ ...batch, results: batch.results?.filter(keep) });

/** The batch without what was sold before it ever reached the bag. */
export const dropAutoSoldGear = <B extends Batch>(batch: B, sold: Flag): B =>
  batch && hasGearAutoSold(batch, sold)
    ? (filtered(batch, (result) => !(result instanceof CmdAddIdentifiedGearResultPb)) as B)
    : batch;

export async function emitCmdsAutoSold(batch: Batch, sold: Flag, mode: CmdsDisplayMode = 'none') {
  if (batch) await eventBus.emit('cmds', dropAutoSoldGear(batch, sold)!, mode);
}

/** Only what the sale brought. */
export function autoSoldGoldOnly<B extends Batch>(batch: B, sold: Flag): B {
  if (!batch || !hasGearAutoSold(batch, sold)) return batch;
  const rises = goldRises(batch.results ?? []);
  return filtered(batch, (result) => rises.has(result)) as B;
}
