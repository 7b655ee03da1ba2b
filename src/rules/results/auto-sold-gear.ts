import {
  CmdAddIdentifiedGearResultPb,
  CmdChangePlayerResultPb,
  type CmdResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { type CmdsDisplayMode, eventBus } from '@/core/event-bus';
import { AssetType } from '@/proto-enums';
import { heldCount } from '../assets/held-counts';

/* While the player travels, the server can automatically sell the gear that the player finds. The response still
   contains this gear, so these functions find out whether it was sold. */

let isAutoSelling = () => false;
export const registerAutoSellSetting = (reader: () => boolean) => {
  isAutoSelling = reader;
};

type Batch = CmdResultsPb | null | undefined;
type Flag = boolean | null | undefined;

/** Returns the gold gained with each result. `goldDelta` is missing before `annotateCmdDeltas` has run. */
function goldGains(results: readonly CmdResultPb[]) {
  let balance = heldCount(AssetType.gold);
  const gains = new Map<CmdResultPb, number>();
  for (const result of results) {
    if (!(result instanceof CmdChangePlayerResultPb) || result.gold == null) continue;
    const gain = result.goldDelta ?? result.gold - balance;
    balance = result.gold;
    if (gain > 0) gains.set(result, gain);
  }
  return gains;
}

export function gearAutoSoldSummary(batch: Batch) {
  const results = batch?.results ?? [];
  const gearResult = results.findLast(
    (result) => result instanceof CmdAddIdentifiedGearResultPb && result.gear?.cfgId,
  ) as CmdAddIdentifiedGearResultPb | undefined;
  const gold = [...goldGains(results).values()].reduce((sum, gain) => sum + gain, 0);
  return gearResult && gold > 0 ? { gearCfgId: gearResult.gear!.cfgId!, gold } : null;
}

/**
 * Whether the server has sold gear automatically. If the server hasn't sent the flag `sold`, the result is a guess:
 * true if automatic sales are enabled and the response contains gear and gold.
 */
export const hasGearAutoSold = (batch: Batch, sold: Flag): boolean =>
  sold ?? (isAutoSelling() && gearAutoSoldSummary(batch) !== null);

const filtered = (batch: CmdResultsPb, keep: (result: CmdResultPb) => boolean) =>
  CmdResultsPb.create({ ...batch, results: batch.results?.filter(keep) });

/** Removes automatically sold gear from the results, because it never reached the bag. */
export const dropAutoSoldGear = <B extends Batch>(batch: B, sold: Flag): B =>
  batch && hasGearAutoSold(batch, sold)
    ? (filtered(batch, (result) => !(result instanceof CmdAddIdentifiedGearResultPb)) as B)
    : batch;

export async function emitCmdsAutoSold(batch: Batch, sold: Flag, mode: CmdsDisplayMode = 'none') {
  if (batch) await eventBus.emit('cmds', dropAutoSoldGear(batch, sold)!, mode);
}

/** Returns the results that the player sees. After an automatic sale of gear, that's only the gold. */
export function autoSoldGoldOnly<B extends Batch>(batch: B, sold: Flag): B {
  if (!batch || !hasGearAutoSold(batch, sold)) return batch;
  const gains = goldGains(batch.results ?? []);
  return filtered(batch, (result) => gains.has(result)) as B;
}
