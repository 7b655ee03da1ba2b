import { Clock } from 'lucide-react';
import { type ReactNode, useEffect, useRef } from 'react';
import { mergeClassNames } from './class-names';
import { useCountdown } from './use-countdown';

interface CountdownChipProps {
  /** Epoch time in ms. */
  endAt?: number | null;
  label?: ReactNode;
  /** Removes border and background. */
  plain?: boolean;
  onTick?: (remaining: number) => void;
  onFinished?: () => void;
  /** Shown instead of the chip when the time is up. Default: nothing. */
  expiredContent?: ReactNode;
  className?: string;
}

export function CountdownChip({
  endAt,
  label,
  plain = false,
  onTick,
  onFinished,
  expiredContent = null,
  className,
}: CountdownChipProps) {
  const [text, remaining] = useCountdown(endAt, { onFinished });
  const tick = useRef(onTick);
  useEffect(() => {
    tick.current = onTick;
  });
  useEffect(() => {
    tick.current?.(remaining);
  }, [remaining]);

  if (remaining <= 0) return expiredContent;
  return (
    <span
      className={mergeClassNames(
        'inline-flex items-center gap-1 text-xs',
        // If space is short, the label is cut off, but never the time.
        label ? 'min-w-0 overflow-hidden' : 'shrink-0',
        !plain && 'rounded-full border border-panel-border/60 bg-background/50 px-2 py-0.5 backdrop-blur-sm',
        className,
      )}
    >
      <Clock
        aria-hidden
        className={plain ? 'size-3 shrink-0 opacity-90' : 'size-3 shrink-0 text-muted-foreground'}
      />
      {label && (
        <span className="truncate border-e border-muted-foreground/50 pe-1 text-muted-foreground">
          {label}
        </span>
      )}
      <span className="whitespace-nowrap tabular-nums">{text}</span>
    </span>
  );
}
