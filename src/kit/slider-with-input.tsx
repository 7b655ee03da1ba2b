/*
 * Shows one whole number as a slider and a number field that stay in step. Both report changes
 * through `commit`, which clamps them to `min` and `max` before `onValueChange` gets them. If
 * `value` is given, the caller owns the number and has to pass the new one back; otherwise the
 * component stores it.
 */
import { type ChangeEvent, type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { clamp } from './clamp';
import { mergeClassNames } from './class-names';
import { Input } from './input';
import { Slider } from './slider';

interface SliderWithInputProps extends Omit<
  React.ComponentProps<typeof Slider>,
  'value' | 'defaultValue' | 'onValueChange' | 'min' | 'max' | 'className'
> {
  min: number;
  max: number;
  value?: number;
  /** Default: `max`. */
  defaultValue?: number;
  onValueChange: (value: number) => void;
  formatLimit?: (limit: number) => ReactNode;
  limitsLayout?: 'inline' | 'above';
  className?: string;
}

/** Selects a whole number with a slider or an input. */
export function SliderWithInput({
  min,
  max,
  value,
  defaultValue,
  onValueChange,
  disabled,
  formatLimit = (limit) => limit,
  limitsLayout = 'inline',
  className,
  ...sliderProps
}: SliderWithInputProps) {
  const { t } = useTranslation();
  // The spread comes last, so a caller's `aria-label` replaces the default, and the number field
  // reads the same result.
  const props = { 'aria-label': t.ui.word.total, ...sliderProps };
  const [ownValue, setOwnValue] = useState(() => clamp(defaultValue ?? max, min, max));
  // The input can be empty while the player types another number.
  const [isEmpty, setIsEmpty] = useState(false);
  const [lastValue, setLastValue] = useState(value);
  // Runs during render, so a new `value` from outside ends the empty state at once. Without
  // storing it in `lastValue`, this would set state on each render.
  if (value !== lastValue) {
    setLastValue(value);
    setIsEmpty(false);
  }
  const current = value === undefined ? ownValue : clamp(value, min, max);

  function commit(next: number) {
    const clamped = clamp(next, min, max);
    setIsEmpty(false);
    if (value === undefined) setOwnValue(clamped);
    onValueChange(clamped);
  }

  // An emptied field reports nothing, and the last number returns on blur. With limits of 1 and
  // 100, typing 250 commits 100, and 3.7 commits 3.
  function type({ target }: ChangeEvent<HTMLInputElement>) {
    if (target.value === '') setIsEmpty(true);
    else if (Number.isFinite(target.valueAsNumber)) commit(Math.trunc(target.valueAsNumber));
  }

  // Without room between the limits, the slider is disabled and runs from 0 to 1 instead. With
  // limits 5 and 5 its thumb stands at the end, with 0 and 0 at the start.
  const isAdjustable = min < max;
  const slider = (
    <Slider
      {...props}
      min={isAdjustable ? min : 0}
      max={isAdjustable ? max : 1}
      value={[isAdjustable ? current : min === 0 && max === 0 ? 0 : 1]}
      disabled={disabled || !isAdjustable}
      onValueChange={([next]) => commit(next!)}
    />
  );
  const limit = (amount: number) => (
    <span className={limitsLayout === 'above' ? 'truncate' : 'shrink-0 tabular-nums'}>
      {formatLimit(amount)}
    </span>
  );

  return (
    <div className={mergeClassNames('flex items-center gap-4', className)}>
      {limitsLayout === 'above' ? (
        <div className="min-w-0 flex-1">
          <div className="mb-1 flex justify-between gap-2 text-sm text-muted-foreground tabular-nums">
            {limit(min)}
            {limit(max)}
          </div>
          {slider}
        </div>
      ) : (
        <>
          {limit(min)}
          {slider}
          {limit(max)}
        </>
      )}
      <Input
        type="number"
        inputMode="numeric"
        autoComplete="off"
        aria-label={props['aria-label']}
        min={min}
        max={max}
        disabled={disabled}
        value={isEmpty ? '' : current}
        onChange={type}
        onBlur={() => setIsEmpty(false)}
        className="h-8 shrink-0 px-2 text-center tabular-nums"
        style={{ width: `${Math.max(String(max).length, 2) + 3}ch` }}
      />
    </div>
  );
}
