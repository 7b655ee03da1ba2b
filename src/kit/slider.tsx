import { Slider as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { isLegacyDevice } from '@/core/device-class';
import { mergeClassNames } from './class-names';
import { useUiAnimation } from './use-ui-animation';

type SliderProps = ComponentProps<typeof Primitive.Root>;

/** A horizontal slider; `value` is a list of one number. */
export function Slider({
  className,
  'aria-label': label,
  'aria-labelledby': labelledBy,
  ...props
}: SliderProps) {
  const forged = useUiAnimation() && !isLegacyDevice;
  return (
    <Primitive.Root
      className={mergeClassNames(
        'relative flex h-6 w-full touch-pan-y items-center select-none data-disabled:opacity-60',
        className,
      )}
      {...props}
    >
      <Primitive.Track className="slider-track">
        <Primitive.Range className="slider-range" />
      </Primitive.Track>
      <Primitive.Thumb
        aria-label={label}
        aria-labelledby={labelledBy}
        className={forged ? 'slider-thumb slider-thumb-forged' : 'slider-thumb slider-thumb-plain'}
      />
    </Primitive.Root>
  );
}
