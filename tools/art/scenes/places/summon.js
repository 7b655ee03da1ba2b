/*
 * Describes a night scene around an altar at (0, -6) for outdoors to paint. That point is the
 * shared centre: the ground, the path, the arc of stones, the light beam and the rocks are all
 * measured from it, so moving the altar means changing each of them. The function height serves
 * the terrain as well as the crystals and rocks.
 */
import { hills } from '../kit/ground.js';
import { summoningAltar } from '../kit/landmarks-wild.js';
import { crag, crystals } from '../kit/nature.js';
import { beam, particles, scatterRocks } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(14);
/**
 * Level within 6 units of the altar. The noise then fades in and has full weight from about 9.3
 * units, while the rim rises 0.16 per unit from 8 units on: 18 units away it adds 1.6.
 */
const height = (x, z) =>
  Math.max(0, Math.hypot(x, z + 6) - 8) * 0.16 +
  (land(x * 0.2, z * 0.2) - 0.5) * 1.4 * Math.min(1, Math.max(0, Math.hypot(x, z + 6) - 6) * 0.3);

/** The background of summoning: violet light rises from a circle of stones. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        horizon: '#5a3f8e',
        middle: '#34246a',
        zenith: '#0e0a2c',
        glow: '#b48aff',
        disc: '#000',
        stars: 3,
        mist: { density: 0.004, depth: 4, low: 0.02, color: '#4a2f86' },
      },
      light: { color: '#b9a4ff', power: 1.7, above: '#6a50c0' },
      look: { bloom: 0.5, saturation: 0.9 },
    },
    seed: 14,
    camera: { fov: 50, from: [0, 8.4, 16], to: [0, 4.4, -6] },
    focus: { at: [0, 4, -8], radius: 28 },
    area: { x: [-40, 40], z: [-60, 18] },
    cell: 0.7,
    colors: { low: '#3a3a55', dry: '#4c4566', cliff: '#454058', path: '#6a6080' },
    path: (x, z) => Math.hypot(x, z + 6) * 0.2,
    height,
    mountains: [{ z: -62, height: 26, dip: 0.5 }],
    build(m, stage) {
      m.at([0, 0.1, -6], { size: 1.9 }, () => summoningAltar(m));
      for (let i = 0; i < 12; i++) {
        // Dividing by 11 lets the twelve stones span the whole arc, from 0.95 to about 5.19.
        // Math.abs below folds the front part of the arc to the back, so no stone stands between
        // the camera and the altar.
        const a = (i / 11) * Math.PI * 1.35 + 0.95;
        const far = 12 + (i % 3) * 2.4;
        const [x, z] = [Math.cos(a) * far, -6 - Math.abs(Math.sin(a)) * far];
        crag(m, [x, -1, z], 2.4, m.random.between(6, 12), '#433c5c');
        // Scaling the position by 0.8 brings the crystals in front of their stone: a stone at z =
        // -15.8 gets them at about -13.6. The height must be read at this same point.
        crystals(
          m,
          [x * 0.8, height(x * 0.8, z * 0.8 - 1) - 0.1, z * 0.8 - 1],
          m.random.between(0.7, 1.3),
          i % 2 ? '#b48aff' : '#7fa0ff',
          1.5,
        );
      }
      beam(stage, { from: [0, 1, -6], to: [0, 46, -6], radius: [2, 3.4], color: '#a678ff', power: 0.7 });
      scatterRocks(m, {
        x: [-14, 14],
        z: [-20, 12],
        count: 70,
        height,
        size: [0.08, 0.4],
        color: '#4c4664',
        free: (x, z) => Math.hypot(x, z + 6) > 6,
      });
      particles(m, {
        x: [-5, 5],
        y: [0.5, 16],
        z: [-11, -1],
        count: 110,
        size: [0.03, 0.08],
        color: '#c9a4ff',
        glow: 3.5,
      });
    },
  }).paint(exposures);
