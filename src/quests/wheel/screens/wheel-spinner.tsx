/*
 * Draws the prizes in a ring that swings until a spin turns the chosen prize to the pointer. One
 * ref holds the current animation, first the swing and then the spin, so `stop`, the cleanup and a
 * new spin all cancel whatever is running. The final angle is an inline style, which shows as soon
 * as no animation overrides it.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { usePageVisible } from '@/page';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import type { WheelHandle } from '../spin-controller';
import type { WheelModel } from '../wheel-model';
import './wheel.css';

/**
 * Eight prizes of 45 degrees fill the circle.
 */
const PRIZE_ANGLE = 45;
/** The angle between the pointer at the top and the first prize, in degrees. */
const FIRST_ANGLE = 135;
const SPIN_ANGLE = 6 * 360;

const prizeAngle = (index: number) => PRIZE_ANGLE * index + FIRST_ANGLE;

const SWING = [0, 40, -30, 35, -25, 0].map((angle) => ({ rotate: `${angle}deg` }));

/** Until the first spin, the wheel swings slowly. */
export function WheelSpinner({ wheel, ref }: { wheel: WheelModel; ref: Ref<WheelHandle> }) {
  const ring = useRef<HTMLDivElement>(null);
  const animation = useRef<Animation>(undefined);
  const animated = useUiAnimation();
  const visible = usePageVisible();

  useEffect(() => {
    const element = ring.current!;
    if (animated)
      animation.current = element.animate(SWING, {
        duration: 20_000,
        easing: 'ease-in-out',
        iterations: Infinity,
        direction: 'alternate',
      });
    // Reads the ref at cleanup time, so unmounting also cancels a running spin and its promise
    // resolves.
    return () => animation.current?.cancel();
  }, [animated]);
  // Saves battery: the browser would prepare each frame even if another page covers the wheel.
  useEffect(() => {
    const swing = animation.current;
    if (visible || swing?.playState !== 'running') return;
    swing.pause();
    // Resumes only a swing that is still paused. If it was canceled in the meantime, `play` would
    // start it again.
    return () => {
      if (swing.playState === 'paused') swing.play();
    };
  }, [visible, animated]);

  // Without a dependency list the handle is renewed on each render, so `spin` uses the current
  // `animated`.
  useImperativeHandle(ref, () => ({
    async spin(index) {
      const element = ring.current;
      if (!element) return;
      // Read before the cancel, which would drop the animated angle and make the wheel jump at the
      // start.
      const from = getComputedStyle(element).rotate;
      animation.current?.cancel();
      // Turns the ring back by the angle of the prize. For index 2 this is -225 degrees, and the
      // animation ends at 2160 - 225 = 1935, the same position after six more turns.
      const endAngle = -prizeAngle(index);
      const spin = element.animate(
        [{ rotate: from === 'none' ? '0deg' : from }, { rotate: `${SPIN_ANGLE + endAngle}deg` }],
        { duration: animated ? 5000 : 0, easing: 'cubic-bezier(0.5, 0.1, 0.15, 1)' },
      );
      animation.current = spin;
      element.style.rotate = `${endAngle}deg`;
      // `finished` rejects if the spin is canceled. The wheel then shows the result immediately.
      await spin.finished.catch(() => {});
    },
    stop: () => animation.current?.cancel(),
  }));

  return (
    <div className="wheel-frame">
      <div ref={ring} className="wheel-ring">
        {wheel.prizes.map(({ id, gain, isExhausted }, index) => (
          <div key={id} className="wheel-place" style={{ rotate: `${prizeAngle(index)}deg` }}>
            <AssetCell
              asset={new AssetList(gain).gain[0]}
              name={false}
              className={mergeClassNames(
                'mx-auto w-1/5 max-w-none md:max-w-none',
                isExhausted && 'grayscale',
              )}
            />
          </div>
        ))}
      </div>
      <div className="wheel-pointer">
        <Icon icon="ui-wheel-pointer" />
      </div>
    </div>
  );
}
