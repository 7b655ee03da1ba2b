import { Slider as Primitive } from 'radix-ui';
import { type ComponentProps, type PointerEvent, useRef } from 'react';
import { isLegacyDevice } from '@/core/device-class';
import { acceptTap } from './accidental-taps';
import { mergeClassNames } from './class-names';
import { useUiAnimation } from './use-ui-animation';

type SliderProps = ComponentProps<typeof Primitive.Root>;

/** A finger that moves further is dragging or scrolling, not tapping. */
const MAX_TAP_MOVE_PX = 8;

/** Players can touch a slider to scroll the page, so only a tap or a horizontal drag changes the value. */
function useTouch(onValueChange: SliderProps['onValueChange']) {
  const touch = useRef<{ x: number; y: number; isAccidental: boolean; value?: number[] }>(null);
  return {
    onPointerDown(event: PointerEvent) {
      const isAccidental = event.defaultPrevented;
      // Radix ignores prevented events, so only the main mouse button changes the value.
      if (event.button) event.preventDefault();
      const { pointerType, clientX: x, clientY: y } = event;
      touch.current = pointerType === 'touch' || isAccidental ? { x, y, isAccidental } : null;
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      if (!touch.current) return;
      const { x, y } = touch.current;
      if (Math.abs(clientX - x) > Math.max(Math.abs(clientY - y), MAX_TAP_MOVE_PX)) touch.current = null;
    },
    onPointerUp({ clientY, currentTarget }: PointerEvent) {
      const { value, y = 0, isAccidental } = touch.current ?? {};
      touch.current = null;
      if (!value || isAccidental || Math.abs(clientY - y) >= MAX_TAP_MOVE_PX) return;
      onValueChange?.(value);
      // If this slider sets the UI scale, another control can move under the finger. That control must ignore this tap.
      acceptTap(currentTarget);
    },
    onPointerCancel: () => void (touch.current = null),
    onValueChange(value: number[]) {
      if (touch.current) touch.current.value = value;
      else onValueChange?.(value);
    },
  };
}

/** A horizontal slider. `value` is a list with one number. */
export function Slider({
  className,
  'aria-label': label,
  'aria-labelledby': labelledBy,
  onValueChange,
  ...props
}: SliderProps) {
  const metallic = useUiAnimation() && !isLegacyDevice;
  const touchHandlers = useTouch(onValueChange);
  return (
    <Primitive.Root
      className={mergeClassNames(
        'slider relative flex h-6 w-full items-center select-none data-disabled:opacity-60',
        className,
      )}
      // Vertical drags scroll the page. Radix also sets `touch-action` in `style`, which a class couldn't override.
      style={{ touchAction: 'pan-y' }}
      {...props}
      {...touchHandlers}
    >
      <Primitive.Track className="slider-track">
        <Primitive.Range className="slider-range" />
      </Primitive.Track>
      <Primitive.Thumb
        aria-label={label}
        aria-labelledby={labelledBy}
        className={metallic ? 'slider-thumb slider-thumb-metal' : 'slider-thumb slider-thumb-plain'}
      />
    </Primitive.Root>
  );
}
