/*
 * Draws a sprite stretched into a beam. The geometry is computed from the cached card rectangles
 * on the first render and then kept, so the beam doesn't follow cards that move later. After
 * mounting, two timers take over: one calls `finish`, the other calls `dispose`.
 */
import { useState } from 'react';
import { resolve } from '@/core/container';
import type { AnimInstance } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { type Beam, pillarGeometry, rayGeometry } from './geometry';
import { useMountEffect } from './use-mount-effect';
import { VfxSheetView } from './vfx-sheet';
import { type VfxSprite, VfxSpriteConfig } from './vfx-sprites';

/** The battle script continues after this time, even if the beam is still visible. */
const REACHED_MS = 300;

/**
 * A pillar needs only the subject, a ray needs both the actor and the target. If an element is
 * missing, there is no beam, and the component disposes of the effect without starting a timer.
 */
function beamOf({ type, subject, actor, target }: AnimInstance, sprite: VfxSprite): Beam | undefined {
  if (type === 'pillar') return subject?.element && pillarGeometry(sprite, getCachedRect(subject.element));
  return actor?.element && target?.element
    ? rayGeometry(sprite, getCachedRect(actor.element), getCachedRect(target.element))
    : undefined;
}

/** A ray between two cards, or a pillar on a card. */
export function VfxBeam({ animation }: { animation: AnimInstance }) {
  const { speed, finish, dispose, type } = animation;
  const sprite = resolve(VfxSpriteConfig).cfg(animation.animType!);
  const [beam] = useState(() => beamOf(animation, sprite));

  useMountEffect(() => {
    if (!beam) return dispose();
    // The speed is read once, so both timers use the same factor. For a sprite of 750 ms at speed
    // 2, `finish` runs after 150 ms and `dispose` after 375 ms.
    const factor = speed();
    // Don't clear these timers on unmount, because the battle script waits for them.
    setTimeout(finish, Math.min(sprite.duration, REACHED_MS) / factor);
    setTimeout(dispose, sprite.duration / factor);
  });
  if (!beam) return null;

  const { start, length, angle, lengthScale, thicknessScale } = beam;
  return (
    <div className="anim-vfx-beam" style={{ zIndex: type === 'pillar' ? -10 : undefined }}>
      <div
        className={sprite.spriteSheet.className}
        style={{
          width: length,
          transform: `translate(${start.x}px, ${start.y}px) rotate(${angle}deg)`,
          transformOrigin: 'left center',
        }}
      >
        <div
          style={{ transform: `scale(${lengthScale}, ${thicknessScale})`, transformOrigin: 'left center' }}
        >
          <VfxSheetView sprite={sprite} speed={speed} />
        </div>
      </div>
    </div>
  );
}
