/*
 * Renders the animations of a layer and, through `observer`, renders again when observable data
 * that it read changes.
 */
import { observer } from 'mobx-react-lite';
import '../battle.css';
import { type AnimLayer, globalAnimLayer } from '../model/anim-layer';
import { VfxAnimation } from './vfx-animation';

export const VfxLayer = observer(function VfxLayer({ layer }: { layer: AnimLayer }) {
  // The stable key keeps a running effect mounted while others come and go.
  return layer.animations.map((animation) => <VfxAnimation key={animation.id} animation={animation} />);
});

/** Effects that extend beyond a single card. */
export const VfxOverlayRoot = () => (
  <div aria-hidden className="anim-vfx-root force-ltr">
    <VfxLayer layer={globalAnimLayer} />
  </div>
);
