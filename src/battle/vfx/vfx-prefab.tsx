import { useState } from 'react';
import { resolve } from '@/core/container';
import type { AnimInstance } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { prefabPlacement } from './geometry';
import { useMountEffect } from './use-mount-effect';
import { VfxSheetView } from './vfx-sheet';
import { VfxSpriteConfig } from './vfx-sprites';

/** A sprite on a card. Its parent element moves it together with the card. */
export function VfxPrefab({ animation }: { animation: AnimInstance }) {
  const { speed, dispose, subject, flip = false } = animation;
  const sprite = resolve(VfxSpriteConfig).cfg(animation.animType!);
  const [{ x, y, angle, scale }] = useState(() => {
    const card = subject?.element && getCachedRect(subject.element);
    return prefabPlacement(sprite, card, { top: subject?.top ?? false, flip });
  });

  useMountEffect(() => {
    // Sprites that loop forever have a negative duration. Here they end at once, because the battle script waits for
    // their end.
    if (sprite.duration <= 0) return dispose();
    setTimeout(dispose, sprite.duration / speed());
  });

  return (
    <div
      className={`anim-vfx-prefab ${sprite.bottom ? 'anim-vfx-prefab-bottom' : ''}`}
      style={{
        transform: `translate(${x}px, ${y}px) rotate(${angle}deg) scaleX(${flip ? -1 : 1})`,
      }}
    >
      <div className={sprite.spriteSheet.className} style={{ transform: `scale(${scale})` }}>
        <VfxSheetView sprite={sprite} speed={speed} />
      </div>
    </div>
  );
}
