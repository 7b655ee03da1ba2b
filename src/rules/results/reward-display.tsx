import { toast } from 'sonner';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import { type CmdsDisplayMode, LAST_ORDER, eventBus } from '@/core/event-bus';
import { Growth } from '@/kit/growth';
import type { CmdSource } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetLineList } from '../ui/asset-line';
import { showRewardDialog } from '../ui/reward-dialog';
import { ResultSummary } from './result-summary';

/** More gains than these open a dialog when the display is left to us. */
const MAX_TOASTED = 6;

const RewardToast = ({ assets }: { assets: readonly AssetEntry[] }) => (
  <Growth of="toast">
    <AssetLineList
      assets={assets}
      label={assets.length === 1}
      total={false}
      className="flex-row flex-wrap gap-x-4 gap-y-1"
    />
  </Growth>
);

interface ToastedGains {
  id: string | number;
  gain: readonly AssetEntry[];
}

/** The toast on the screen, as long as more can come to it. */
let open: ToastedGains | null = null;

/** What is shown already together with what comes now; nothing when that would be too much for one toast. */
function addToOpen(gain: readonly AssetEntry[]) {
  const sum = new ResultSummary();
  for (const asset of [...(open?.gain ?? []), ...gain]) sum.addAsset(asset);
  return open && sum.gain.length <= MAX_TOASTED ? { id: open.id, gain: sum.gain } : null;
}

/** Gains that follow one another closely become one sum. */
export function showRewardToast({ gain: own }: Pick<ResultSummary, 'gain'>) {
  const { id, gain } = addToOpen(own) ?? { gain: own };
  const close = (closed: { id: string | number }) => {
    if (open?.id === closed.id) open = null;
  };
  const shownId = toast.info(<RewardToast assets={gain} />, {
    id,
    icon: null,
    className: 'reward-toast',
    onAutoClose: close,
    onDismiss: close,
  });
  open = { id: shownId, gain };
  playSound(SoundId.effRewards);
}

export function toastRewards(batch: CmdResultsPb, merge = true) {
  const summary = new ResultSummary(batch, merge);
  if (summary.gain.length) showRewardToast(summary);
}

type Show = (summary: ResultSummary) => unknown;
const ownShows = new Map<CmdSource, Show>();

/** Where a dialog would list the gains, a feature may show them in a way of its own. */
export function registerRewardDisplay(sources: readonly CmdSource[], show: Show) {
  for (const source of sources) ownShows.set(source, show);
}

/** Shows what a broadcast batch has brought, as its sender asked. */
function showResults(batch: CmdResultsPb, mode: CmdsDisplayMode, merge = true) {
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
