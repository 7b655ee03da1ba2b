import type { ReactNode } from 'react';
import { mergeClassNames } from './class-names';

interface TrackMilestoneNodeProps {
  achieved?: boolean;
  prevAchieved?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  label: ReactNode;
}

/** A milestone in a vertical list, with lines to the previous and next one. */
export function TrackMilestoneNode({
  achieved,
  prevAchieved,
  isFirst,
  isLast,
  label,
}: TrackMilestoneNodeProps) {
  const line = (lit?: boolean) =>
    mergeClassNames('w-1 flex-1', lit ? 'bg-gold shadow-[0_0_6px_var(--color-gold)]' : 'bg-muted/60');
  return (
    <div className="flex h-full flex-col items-center">
      <span className={isFirst ? 'flex-1' : line(prevAchieved)} />
      <span className="relative flex size-11 shrink-0 items-center justify-center text-sm font-semibold">
        <span
          className={mergeClassNames(
            'absolute inset-1.5 rotate-45 rounded-sm border-2',
            achieved
              ? 'border-gold bg-gold-deep shadow-[0_0_10px_var(--color-gold)]'
              : 'border-muted bg-night-raised',
          )}
        />
        <span
          className={mergeClassNames(
            'relative text-outline',
            achieved ? 'text-white' : 'text-muted-foreground',
          )}
        >
          {label}
        </span>
      </span>
      <span className={isLast ? 'flex-1' : line(achieved)} />
    </div>
  );
}
