import { mergeClassNames } from './class-names';

const TOP_CLASSES = ['rank-gold', 'rank-silver', 'rank-bronze'];
const TEXT_SIZES = ['text-sm', 'text-xs', 'text-2xs', 'text-2xs tracking-tighter'];

interface RankNumberBadgeProps {
  seqNum: number;
  /** Shows the first three ranks in gold, silver and bronze. */
  topSpecial?: boolean;
  className?: string;
}

export const RankNumberBadge = ({ seqNum, topSpecial = true, className }: RankNumberBadgeProps) => (
  <span
    className={mergeClassNames(
      'rank-badge inline-flex size-7 shrink-0 items-center justify-center rounded-full font-bold tabular-nums',
      TEXT_SIZES[Math.min(String(seqNum).length, TEXT_SIZES.length) - 1],
      topSpecial && TOP_CLASSES[seqNum - 1],
      className,
    )}
  >
    {seqNum}
  </span>
);
