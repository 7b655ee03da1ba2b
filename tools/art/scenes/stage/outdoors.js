/*
 * Assembles an outdoor scene in a fixed order: stage, mountains, painted ground, trees, then the
 * objects of `build`. The same `height` function shapes the ground, places the trees and is passed
 * to `build`, so that everything agrees on where the ground is.
 */
import { blend, ground, hills } from '../kit/ground.js';
import { Model, createRandom } from '../kit/model.js';
import { ridges, plantTrees } from '../kit/vista.js';
import { Stage } from './stage.js';
import { timeOfDay } from './time-of-day.js';

const GRASS = { low: '#46603c', dry: '#75733c', cliff: '#54565e', path: '#96826e', snow: '#d8dcec' };

/**
 * A landscape with trees and mountains. `build(m, stage, height)` adds objects. The lower part of the picture is
 * darker, because the game shows lists there.
 */
export function outdoors({
  light = 'dusk',
  tune,
  seed = 1,
  camera,
  focus = { at: [0, 4, -20], radius: 40 },
  area = { x: [-60, 60], z: [-90, 20] },
  cell = 0.9,
  height = () => 0,
  colors = GRASS,
  path = () => 99,
  snow = 999,
  mountains = [{ z: -95, height: 34, dip: 0.6 }],
  rock = '#4c4a62',
  trees = null,
  calm = [0.5, 0.95, 0.45],
  size = [720, 1560],
  build,
}) {
  const set = timeOfDay(light, tune);
  const stage = new Stage({
    width: size[0],
    height: size[1],
    camera,
    focus,
    ...set,
    look: { calm, ...set.look },
  });
  // The mountains and the ground share this generator, so leaving one out can change the random
  // numbers of the other.
  const random = createRandom(seed);
  const land = hills(seed);
  const tones = { ...GRASS, ...colors };
  // The default 999 keeps snow off the ground, but the mountains then use 26 as their snow height.
  if (mountains.length)
    ridges(stage, mountains, { random, seed: seed + 4, color: rock, snow: snow === 999 ? 26 : snow });
  const m = new Model(seed);
  if (area)
    stage.add(
      ground({
        ...area,
        cell,
        random,
        height,
        paint: (x, y, z, steep) =>
          blend(
            tones.low,
            [tones.dry, (land(x * 0.12, z * 0.12) - 0.4) * 2.5],
            [tones.path, 1.4 - path(x, z)],
            [tones.cliff, steep * 1.4],
            [tones.snow, (y - snow) * 0.5 * (1.2 - steep)],
          ),
      }),
    );
  // Trees take their range from `area`, so a scene without ground must not request them.
  if (trees) plantTrees(m, { height, x: area.x, z: area.z, ...trees });
  build(m, stage, height);
  stage.add(...m.meshes());
  return stage;
}
