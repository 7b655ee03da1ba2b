/*
 * Moves a sprite in a straight line between two points computed from card rectangles. `VfxFlight`
 * looks for these points and tries again on the next frames while a card is detached or has no
 * size. Once they are known, it mounts `Flying`, which runs the movement and disposes of the
 * effect at its end.
 */
import { useRef, useState } from 'react';
import { resolve } from '@/core/container';
import type { AnimInstance } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { type Flight, fallGeometry, travelGeometry } from './geometry';
import { useMountEffect } from './use-mount-effect';
import { VfxSheetView } from './vfx-sheet';
import { type VfxSprite, VfxSpriteConfig } from './vfx-sprites';

const FALL_MS = 300;
const TRAVEL_MS = 400;
/**
 * Lets the animation's own end come first when the page is visible.
 */
const GRACE_MS = 50;
/** How long to wait for cards that are about to appear. */
const MAX_WAIT_FRAMES = 30;

const isOnScreen = (element: Element | undefined): element is Element => {
  if (!element?.isConnected) return false;
  const { width, height } = getCachedRect(element);
  return width > 0 && height > 0;
};

function flightOf(animation: AnimInstance, sprite: VfxSprite): Flight | undefined {
  const { type, subject, actor, target } = animation;
  if (type === 'fall')
    return isOnScreen(subject?.element) ? fallGeometry(sprite, getCachedRect(subject.element)) : undefined;
  const [from, to] = [actor?.element, target?.element];
  return isOnScreen(from) && isOnScreen(to)
    ? travelGeometry(sprite, getCachedRect(from), getCachedRect(to))
    : undefined;
}

/** A sprite that falls on a card or flies from one card to another. */
export function VfxFlight({ animation }: { animation: AnimInstance }) {
  const sprite = resolve(VfxSpriteConfig).cfg(animation.animType!);
  const [flight, setFlight] = useState(() => flightOf(animation, sprite));

  useMountEffect(() => {
    if (flight) return;
    // The 30th failed check brings this to 0 and disposes of the effect, after about half a second
    // at 60 frames per second.
    let framesLeft = MAX_WAIT_FRAMES;
    let frame = requestAnimationFrame(function check() {
      const found = flightOf(animation, sprite);
      if (found) setFlight(found);
      else if (--framesLeft) frame = requestAnimationFrame(check);
      else animation.dispose();
    });
    // `frame` holds the latest request, because each check that asks for another one overwrites
    // it.
    return () => cancelAnimationFrame(frame);
  });
  // `Flying` starts its animation when it mounts, so it must not be rendered before the flight is
  // known.
  return flight && <Flying animation={animation} sprite={sprite} flight={flight} />;
}

interface FlyingProps {
  animation: AnimInstance;
  sprite: VfxSprite;
  flight: Flight;
}

function Flying({ animation, sprite, flight }: FlyingProps) {
  const { speed, dispose, type } = animation;
  const { from, to, angle, scale } = flight;
  const box = useRef<HTMLDivElement>(null);

  useMountEffect(() => {
    // At speed 2, a travelling sprite takes 200 ms, and the timer below would fire after 250 ms.
    const duration = (type === 'fall' ? FALL_MS : TRAVEL_MS) / speed();
    // The translation comes before the rotation, so the sprite moves along the axes of the page,
    // whatever its angle is.
    const at = ({ x, y }: Flight['from']) => `translate(${x}px, ${y}px) rotate(${angle}deg)`;
    const moving = box.current!.animate([{ transform: at(from) }, { transform: at(to) }], {
      duration,
      fill: 'forwards',
    });
    // Cancelling the animation on unmount rejects `finished`. The empty handler keeps that from
    // being reported as an unhandled rejection.
    moving.finished.then(dispose, () => {});
    // On a hidden page, browsers don't report the end of an animation, so this timer ends the effect.
    const timer = setTimeout(dispose, duration + GRACE_MS);
    return () => {
      clearTimeout(timer);
      moving.cancel();
    };
  });

  return (
    <div className="anim-vfx-moving">
      <div ref={box} className={sprite.spriteSheet.className}>
        <div style={{ transform: `scale(${scale})` }}>
          <VfxSheetView sprite={sprite} speed={speed} repeats />
        </div>
      </div>
    </div>
  );
}
