import { toast } from 'sonner';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { CmdSource } from '@/proto-enums';
import { SoundId, playSound } from '@/audio';
import { type CmdsDisplayMode, LAST_ORDER, eventBus } from '@/core/event-bus';
import { AssetLineList } from '../ui/asset-line';
import { showRewardDialog } from '../ui/reward-dialog';
import { ResultSummary } from './result-summary';

/** More gains than these open a dialog when the display is left to us. */
const MAX_TOASTED = 6;

export function showRewardToast({ gain }: Pick<ResultSummary, 'gain'>) {
  toast.info(
    <AssetLineList
      assets={gain}
      label={gain.length === 1}
      total={false}
      className="flex-row flex-wrap gap-x-4 gap-y-1"
    />,
    { icon: null, className: 'reward-toast' },
  );
  playSound(SoundId.effRewards);
}

export function toastRewards(batch: CmdResultsPb, merge = true) {
  const summary = new ResultSummary(batch, merge);
  if (summary.gain.length) showRewardToast(summary);
}

type Show = (summary: ResultSummary) => unknown;
const ownShows = new Map<CmdSource, Show>();

/** Where a dialog would list the gains, a feature may show them in a way of its own. */
export function registerRewardShow(sources: readonly CmdSource[], show: Show) {
  for (const source of sources) ownShows.set(source, show);
}

/** Shows what a broadcast batch has brought, as its sender asked. */
export function showResults(batch: CmdResultsPb, mode: CmdsDisplayMode, merge = true) {
  if (mode === 'none') return;
  const summary = new ResultSummary(batch, merge);
  const { length } = summary.gain;
  if (!length) return;
  if (mode === 'toast' || (mode === 'auto' && length <= MAX_TOASTED)) return showRewardToast(summary);
  const show = ownShows.get(batch.source!) ?? showRewardDialog;
  show(summary);
}

// The stores have taken the batch by then.
eventBus.on('cmds', showResults, LAST_ORDER);
