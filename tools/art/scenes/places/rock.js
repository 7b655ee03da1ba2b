import { Vector3 } from 'three';
import { blend, ground, hills } from '../kit/ground.js';
import { createRandom } from '../kit/model.js';
import { Stage } from '../stage/stage.js';
import { timeOfDay } from '../stage/time-of-day.js';

const land = hills(81);
const random = createRandom(81);
// The wall consists of slabs. Each point belongs to the slab with the nearest center.
const slabs = Array.from({ length: 90 }, () => ({
  at: [random.between(-9, 9), random.between(-17, 17)],
  lift: random.between(0, 0.5),
  lean: new Vector3(random.between(-0.14, 0.14), 0, random.between(-0.14, 0.14)),
}));

/** Returns the height of the wall at a point. There are deep gaps between the slabs. */
function relief(x, z) {
  let [first, second, slab] = [99, 99, slabs[0]];
  const [wx, wz] = [x + (land(x * 0.6, z * 0.6) - 0.5) * 1.3, z + (land(x * 0.6 + 30, z * 0.6) - 0.5) * 1.3];
  for (const s of slabs) {
    const far = Math.hypot(wx - s.at[0], (wz - s.at[1]) * 0.85);
    if (far < first) [second, first, slab] = [first, far, s];
    else if (far < second) second = far;
  }
  const joint = Math.min(1, (second - first) * 2.4);
  return (
    slab.lift +
    slab.lean.x * (x - slab.at[0]) +
    slab.lean.z * (z - slab.at[1]) -
    (1 - joint) ** 2 * 0.7 +
    (land(x * 1.8, z * 1.8) - 0.5) * 0.24
  );
}

/** A dark stone wall with small differences in brightness, so that any text on it is readable. */
export default (exposures) => {
  const set = timeOfDay('moon', {
    air: { stars: 0, disc: '#000', clouds: { amount: 0 }, mist: { density: 0, low: 0 } },
    light: { from: [-0.7, 0.42, -0.6], power: 5, sky: 1.6, size: 0.08 },
  });
  const stage = new Stage({
    width: 720,
    height: 1592,
    ...set,
    camera: { fov: 30, from: [0, 58, 0.01], to: [0, 0, 0] },
    focus: { at: [0, 0, 0], radius: 20 },
    look: { exposure: 0.85, bloom: 0, vignette: 0.6, saturation: 0.45, contrast: 0.35 },
  });
  stage.add(
    ground({
      x: [-8.5, 8.5],
      z: [-17.5, 17.5],
      cell: 0.2,
      height: relief,
      random,
      paint: (x, y, z, steep) =>
        blend('#3c4152', ['#2a2d3c', steep], ['#4d4a52', land(x * 0.3, z * 0.3) - 0.4]),
    }),
  );
  return stage.paint(exposures);
};
