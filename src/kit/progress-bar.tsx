import { cva } from 'class-variance-authority';
import { Progress as Primitive } from 'radix-ui';
import type { CSSProperties, ComponentProps, ReactNode } from 'react';
import { type Translator, useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { mergeClassNames } from './class-names';

type LabelPosition = 'start-outside' | 'start' | 'center' | 'end' | 'follow' | 'end-outside';

export interface ProgressBarProps extends Omit<ComponentProps<typeof Primitive.Root>, 'value' | 'max'> {
  /** The maximum of `value` is 1 for `bar`, 100 for `default`, and `maxValue` for `compact`. */
  variant?: 'bar' | 'default' | 'compact';
  value?: number;
  maxValue?: number;
  /** The text of the bar. `true` shows a percentage such as "40%" and needs the variant `default`. */
  label?: ((filled: number) => ReactNode) | boolean;
  position?: LabelPosition;
  /** Formats one number, such as the 3 or the 10 in "3/10". Only used by the variant `compact`. */
  format?: (t: Translator, value: number) => string;
  animated?: boolean;
  /** The height. Only used by the variant `compact`. */
  size?: 'sm' | 'md' | 'lg';
  indicatorClass?: string;
  valueClass?: string;
}

const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), max);

export function filledFraction(variant: ProgressBarProps['variant'], value = 0, maxValue = 0) {
  if (variant === 'compact') return maxValue > 0 ? clamp(value, maxValue) / maxValue : 0;
  return clamp(variant === 'default' ? value / 100 : value, 1);
}

const track = cva('progress-bar', {
  variants: {
    variant: { bar: 'h-2', default: 'h-2', compact: 'progress-bar-compact' },
    size: { sm: '', md: '', lg: '' },
  },
  compoundVariants: [
    { variant: 'compact', size: 'sm', className: 'h-4 text-box-xs' },
    { variant: 'compact', size: 'md', className: 'h-5 text-box-xs' },
    { variant: 'compact', size: 'lg', className: 'h-6 text-box-sm' },
  ],
});

export function ProgressBar({
  variant = 'bar',
  value = 0,
  maxValue = 0,
  label,
  position: wantedPosition = 'end',
  format = formatNumber,
  animated = true,
  size = 'md',
  className,
  indicatorClass,
  valueClass,
  ...props
}: ProgressBarProps) {
  const { t } = useTranslation();
  const compact = variant === 'compact';
  const position = compact ? 'center' : wantedPosition;
  const fraction = filledFraction(variant, value, maxValue);
  const max = compact ? maxValue || 1 : 100;
  const tone = fraction === 1 ? 'green' : 'amber';

  const counts = compact && [clamp(value, maxValue), maxValue].map((count) => format(t, count));
  let text: ReactNode = null;
  if (typeof label === 'function') text = label(compact ? fraction : value);
  else if (counts) {
    text = (
      <span dir="ltr">
        {counts[0]}
        <span className="opacity-60">/</span>
        {counts[1]}
      </span>
    );
  } else if (label) text = `${value}%`;

  const written = text != null && (
    <span className={mergeClassNames('progress-bar-label', `progress-bar-label-${position}`, valueClass)}>
      {text}
    </span>
  );
  const outside = position === 'start-outside' || position === 'end-outside';
  const bar = (
    <Primitive.Root
      // At the maximum, screen readers would announce a finished task, so stay just below it.
      value={Math.min(fraction * max, max - 0.001)}
      max={max}
      aria-label={t.ui.campaign.progress}
      getValueLabel={counts ? () => counts.join('/') : undefined}
      className={mergeClassNames(track({ variant, size }), className)}
      {...props}
    >
      <Primitive.Indicator
        data-progress-tone={compact ? tone : undefined}
        className={mergeClassNames(
          'progress-bar-filling',
          animated && 'transition-[width] duration-500 ease-out',
          indicatorClass,
        )}
        style={{ '--filled': fraction } as CSSProperties}
      >
        {position === 'follow' && written}
      </Primitive.Indicator>
      {!outside && position !== 'follow' && written}
    </Primitive.Root>
  );
  if (!outside) return bar;
  return (
    <div className="flex items-center gap-2">
      {position === 'start-outside' && written}
      {bar}
      {position === 'end-outside' && written}
    </div>
  );
}
