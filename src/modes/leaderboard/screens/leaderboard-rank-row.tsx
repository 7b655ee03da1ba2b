/*
 * Draws one row of a leaderboard: a frame with the rank badge, the caller's main content and a
 * right-aligned value above its label. The rank alone picks the colors of the frame and the value.
 * The row reads no store, so the caller supplies the other parts as finished nodes.
 */
import type { ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { RankNumberBadge } from '@/kit/rank-number-badge';

/** Colors for ranks 1, 2, 3 and all others. */
const TONES = [
  ['border-amber-400/70 bg-amber-950/90 shadow-[0_0_12px_rgb(251_191_36/25%)]', 'text-amber-300'],
  ['border-slate-300/60 bg-slate-900/90', 'text-slate-200'],
  ['border-orange-700/70 bg-stone-800/90', 'text-orange-300'],
  ['border-white/15 bg-black/75', 'text-amber-100'],
] as const;

interface LeaderboardRankRowProps {
  rank: number;
  /** Makes the row larger if its rank is 1. */
  featured?: boolean;
  main: ReactNode;
  value: ReactNode;
  valueLabel: ReactNode;
}

export function LeaderboardRankRow({ rank, featured, main, value, valueLabel }: LeaderboardRankRowProps) {
  // Ranks past the table share its last entry, e.g. rank 7 gives min(7, 4) - 1 = 3. Ranks of 0 or
  // less go there too; without the check, rank 0 would read index -1 and destructuring the result
  // would throw.
  const [frame, tint] = TONES[rank > 0 ? Math.min(rank, TONES.length) - 1 : TONES.length - 1]!;
  return (
    <div
      className={mergeClassNames(
        'flex items-center gap-2 rounded-md border px-2 py-1.5',
        frame,
        featured && rank === 1 && 'py-3',
      )}
    >
      <span data-testid="leaderboard-rank-badge" className="flex">
        <RankNumberBadge seqNum={rank} />
      </span>
      {main}
      <span data-testid="leaderboard-value-column" className="flex flex-col items-end">
        <span className={mergeClassNames('text-sm font-semibold tabular-nums', tint)}>{value}</span>
        <span className="text-xs text-muted-foreground">{valueLabel}</span>
      </span>
    </div>
  );
}
