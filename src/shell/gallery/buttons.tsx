/*
 * Shows the button components in their variants, sizes and states on one page for comparison.
 * Constant lists produce the regular rows, and the special cases are written out. Buttons with an
 * action share one that only waits, so tapping them changes nothing else.
 */
import { ArrowLeft, Heart, Settings, X } from 'lucide-react';
import { sleep } from '@/core/timing';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { Button, type ButtonProps } from '@/kit/button';
import { AsyncCircleButton, CircleButton } from '@/kit/circle-button';

/**
 * The type rejects an unknown name, but it doesn't demand completeness: a new variant appears here
 * only after it is added to this list.
 */
const VARIANTS: NonNullable<ButtonProps['variant']>[] = [
  'default',
  'bounce',
  'destructive',
  'warning',
  'outline',
  'secondary',
  'ghost',
  'link',
];
/**
 * `as const` keeps the literal types, so each entry fits the `size` prop. The icon size is shown
 * separately, because it needs an icon and an `aria-label` instead of text.
 */
const SIZES = ['lg', 'default', 'sm', 'xs'] as const;
/**
 * One element serves many buttons. It is positioned absolutely, so a button must be its positioned
 * ancestor to hold it at the corner.
 */
const dot = <span className="absolute -end-1 -top-1 size-2.5 rounded-full bg-red-500 ring-1 ring-black" />;
/**
 * Returns a promise that takes a second, long enough to see the busy state of the async buttons.
 */
const second = () => sleep(1000);

export const Buttons = () => (
  <div className="flex flex-col gap-6">
    {[false, true].map((disabled) => (
      <div key={String(disabled)} className="flex flex-wrap gap-4">
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} disabled={disabled}>
            {variant}
            {dot}
          </Button>
        ))}
      </div>
    ))}
    <div className="flex flex-wrap items-center gap-4">
      {SIZES.map((size) => (
        <Button key={size} size={size}>
          <Heart className="size-4" /> {size}
        </Button>
      ))}
      <Button size="icon" variant="outline" aria-label="Settings">
        <Settings className="size-5" />
      </Button>
    </div>
    <div className="flex flex-wrap items-center gap-4">
      <AsyncButton onClick={second}>Takes a second{dot}</AsyncButton>
      <AsyncButton loading>Always busy</AsyncButton>
      <PrimaryButton onClick={second}>Primary</PrimaryButton>
      <PrimaryButton size="lg">Primary large</PrimaryButton>
      <PrimaryButton disabled>Primary</PrimaryButton>
    </div>
    <div className="flex flex-wrap items-center gap-4">
      <CircleButton size="lg" vectorIcon={X} aria-label="Close" />
      <CircleButton vectorIcon={ArrowLeft} aria-label="Back" />
      <CircleButton size="sm" vectorIcon={ArrowLeft} aria-label="Back" />
      <CircleButton vectorIcon={Heart} aria-label="Disabled" disabled />
      <AsyncCircleButton packedIcon="icon-rewards" label="Rewards" onClick={second}>
        {dot}
      </AsyncCircleButton>
      <CircleButton size="lg" packedIcon="asset-gold" label="A long label">
        {dot}
      </CircleButton>
    </div>
  </div>
);
