import { Slider as Primitive } from 'radix-ui';
import { type ComponentProps, type PointerEvent, useRef } from 'react';
import { isLegacyDevice } from '@/core/device-class';
import { mergeClassNames } from './class-names';
import { ignoreRestOfTap } from './stray-taps';
import { useUiAnimation } from './use-ui-animation';

type SliderProps = ComponentProps<typeof Primitive.Root>;

/** A finger that has gone this far does not tap: sideways it drags, up and down it scrolls. */
const START_PX = 8;

/** Whoever scrolls may begin on a slider, so a finger sets nothing before it drags or has tapped. */
function useFinger(onValueChange: SliderProps['onValueChange']) {
  const held = useRef<{ x: number; y: number; value?: number[] }>(null);
  return {
    onPointerDown(event: PointerEvent) {
      // The other buttons of a mouse set nothing.
      if (event.button) event.preventDefault();
      const { pointerType, clientX: x, clientY: y } = event;
      held.current = pointerType === 'touch' ? { x, y } : null;
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      if (!held.current) return;
      const { x, y } = held.current;
      if (Math.abs(clientX - x) > Math.max(Math.abs(clientY - y), START_PX)) held.current = null;
    },
    onPointerUp({ clientY }: PointerEvent) {
      const { value, y = 0 } = held.current ?? {};
      held.current = null;
      if (!value || Math.abs(clientY - y) >= START_PX) return;
      onValueChange?.(value);
      // Changing the UI scale can move another control under the finger.
      ignoreRestOfTap();
    },
    onPointerCancel: () => void (held.current = null),
    onValueChange(value: number[]) {
      if (held.current) held.current.value = value;
      else onValueChange?.(value);
    },
  };
}

/** A horizontal slider; `value` is a list of one number. */
export function Slider({
  className,
  'aria-label': label,
  'aria-labelledby': labelledBy,
  onValueChange,
  ...props
}: SliderProps) {
  const forged = useUiAnimation() && !isLegacyDevice;
  const finger = useFinger(onValueChange);
  return (
    <Primitive.Root
      className={mergeClassNames(
        'slider relative flex h-6 w-full items-center select-none data-disabled:opacity-60',
        className,
      )}
      // Up and down a finger scrolls the page; a class would lose to the style of the primitive.
      style={{ touchAction: 'pan-y' }}
      {...props}
      {...finger}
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
