import { toast } from 'sonner';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import { type CmdsDisplayMode, LAST_ORDER, eventBus } from '@/core/event-bus';
import { AnimateRisingValues } from '@/kit/rising-values';
import type { CmdSource } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetLineList } from '../ui/asset-line';
import { showRewardDialog } from '../ui/reward-dialog';
import { ResultSummary } from './result-summary';

/** In the display mode `auto`, more gains than this open a dialog instead of a toast. */
const MAX_GAINS_IN_TOAST = 6;

const RewardToast = ({ assets }: { assets: readonly AssetEntry[] }) => (
  <AnimateRisingValues subject="toast">
    <AssetLineList
      assets={assets}
      label={assets.length === 1}
      total={false}
      className="flex-row flex-wrap gap-x-4 gap-y-1"
    />
  </AnimateRisingValues>
);

interface VisibleToast {
  id: string | number;
  gain: readonly AssetEntry[];
}

let visibleToast: VisibleToast | null = null;

/** Returns the visible toast with `gain` added, or null if there is no toast or it would become too long. */
function addToVisibleToast(gain: readonly AssetEntry[]) {
  const sum = new ResultSummary();
  for (const asset of [...(visibleToast?.gain ?? []), ...gain]) sum.addAsset(asset);
  return visibleToast && sum.gain.length <= MAX_GAINS_IN_TOAST
    ? { id: visibleToast.id, gain: sum.gain }
    : null;
}

/** Shows gains in a toast. If a reward toast is still visible, adds the gains to it. */
export function showRewardToast({ gain: newGain }: Pick<ResultSummary, 'gain'>) {
  const { id, gain } = addToVisibleToast(newGain) ?? { gain: newGain };
  const close = (closed: { id: string | number }) => {
    if (visibleToast?.id === closed.id) visibleToast = null;
  };
  const shownId = toast.info(<RewardToast assets={gain} />, {
    id,
    icon: null,
    className: 'reward-toast',
    onAutoClose: close,
    onDismiss: close,
  });
  visibleToast = { id: shownId, gain };
  playSound(SoundId.effRewards);
}

export function toastRewards(batch: CmdResultsPb, merge = true) {
  const summary = new ResultSummary(batch, merge);
  if (summary.gain.length) showRewardToast(summary);
}

type Display = (summary: ResultSummary) => unknown;
const customDisplays = new Map<CmdSource, Display>();

/** Registers a replacement for the reward dialog, such as an animation of summoned heroes. */
export function registerRewardDisplay(sources: readonly CmdSource[], display: Display) {
  for (const source of sources) customDisplays.set(source, display);
}

function showResults(batch: CmdResultsPb, mode: CmdsDisplayMode, merge = true) {
  if (mode === 'none') return;
  const summary = new ResultSummary(batch, merge);
  const { length } = summary.gain;
  if (!length) return;
  if (mode === 'toast' || (mode === 'auto' && length <= MAX_GAINS_IN_TOAST)) return showRewardToast(summary);
  const display = customDisplays.get(batch.source!) ?? showRewardDialog;
  display(summary);
}

// Shows the rewards after the player's data has been updated.
eventBus.on('cmds', showResults, LAST_ORDER);
