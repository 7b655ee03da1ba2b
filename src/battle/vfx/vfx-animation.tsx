/*
 * Chooses the component that draws an animation by its type: moving sprites, beams, sprites on a
 * card, or popups.
 */
import type { AnimInstance } from '../model/anim-layer';
import { VfxBeam } from './vfx-beam';
import { VfxFlight } from './vfx-flight';
import { VfxPopup } from './vfx-popup';
import { VfxPrefab } from './vfx-prefab';

export function VfxAnimation({ animation }: { animation: AnimInstance }) {
  switch (animation.type) {
    case 'fall':
    case 'travel':
      return <VfxFlight animation={animation} />;
    case 'ray':
    case 'pillar':
      return <VfxBeam animation={animation} />;
    case 'prefab':
      return <VfxPrefab animation={animation} />;
    default:
      // Any type without a case above is drawn as a popup, including a newly added one.
      return <VfxPopup animation={animation} />;
  }
}
