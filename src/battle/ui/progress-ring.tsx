import type { CSSProperties, ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';

interface ProgressRingProps {
  value?: number;
  min?: number;
  max?: number;
  /** The content of the ring. Default: the percentage. */
  children?: ReactNode;
  className?: string;
  trackClass?: string;
  indicatorClass?: string;
  style?: CSSProperties;
}

/** A ring that fills clockwise from the top. */
export function ProgressRing({
  value = 0,
  min = 0,
  max = 100,
  children,
  className,
  trackClass,
  indicatorClass,
  style,
}: ProgressRingProps) {
  const percent = Math.round(((value - min) / (max - min)) * 100);
  const circle = { cx: 50, cy: 50, r: 45, pathLength: 100 };
  return (
    <div className={mergeClassNames('progress-ring', className)} style={style}>
      <svg viewBox="0 0 100 100" aria-hidden>
        {percent >= 0 && percent <= 100 && (
          <circle {...circle} className={mergeClassNames('progress-ring-track', trackClass)} />
        )}
        <circle
          {...circle}
          className={mergeClassNames('progress-ring-indicator', indicatorClass)}
          strokeDasharray={`${percent} 200`}
          // The round line cap would show as a dot at 0 %.
          strokeOpacity={percent > 0 ? 1 : 0}
        />
      </svg>
      <div className="progress-ring-content" data-current-value={percent}>
        {children ?? percent}
      </div>
    </div>
  );
}
