import { type Translator, formatPercent, useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { ProgressBar, type ProgressBarProps } from './progress-bar';

interface FractionBarProps extends Pick<ProgressBarProps, 'aria-label' | 'indicatorClass' | 'className'> {
  value: number;
  /** 0 if the maximum is unknown. The bar is then full. */
  max: number;
  format?: (t: Translator, value: number) => string;
  /** Shown instead of the numbers. */
  text?: string;
}

/** A progress bar with a label such as "120/300 (40%)". */
export function FractionBar({ value, max, format = formatNumber, text, ...props }: FractionBarProps) {
  const { t } = useTranslation();
  const fraction = max > 0 ? Math.min(Math.max(value / max, 0), 1) : 1;
  return (
    <ProgressBar
      variant="compact"
      value={fraction}
      maxValue={1}
      label={() => (
        <span dir="ltr">
          {text ?? `${format(t, value)}/${format(t, max)}`} ({formatPercent(t, fraction)})
        </span>
      )}
      {...props}
    />
  );
}
