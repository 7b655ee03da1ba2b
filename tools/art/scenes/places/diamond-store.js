/*
 * Builds a cave around a pool, with the open side towards the camera. The terrain, the crystals
 * and the cliffs are all laid out in arcs around (0, -7), each farther out or higher than the
 * pool. Stars, clouds and the disc of the moon are turned off or black, since the scene is inside
 * rock; lamps, a beam from above and glowing crystals bring the light.
 */
import { hills } from '../kit/ground.js';
import { chest } from '../kit/monuments.js';
import { crag, crystals, floatingGem, rock } from '../kit/nature.js';
import { beam, particles } from '../kit/vista.js';
import { water } from '../kit/water.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(51);
/**
 * Behind z -7 the walls rise with the distance from (0, -7); in front of it only x counts, which
 * leaves a straight opening to the viewer about 5.9 units to each side. The floor is at -0.5,
 * below the water at y 0, and steps up to 0.25 for z above 0, where the pool ends.
 */
const height = (x, z) =>
  Math.max(0, Math.hypot(x * 1.1, Math.min(0, z + 7)) - 6.5) * 0.75 * (0.6 + land(x * 0.3, z * 0.3)) -
  0.5 +
  (z > 0 ? 0.75 : 0);

/** The background of the diamond store: a cave with crystals around a pool. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: {
      air: {
        horizon: '#2c4a8c',
        middle: '#1a2c64',
        zenith: '#0a1030',
        stars: 0,
        disc: '#000',
        clouds: { amount: 0 },
        mist: { density: 0.006, depth: 5, low: 0.014, color: '#28407c' },
      },
      light: { from: [0.1, 1, -0.2], power: 1.2 },
      look: { bloom: 0.55, saturation: 1 },
    },
    seed: 51,
    camera: { fov: 54, from: [0, 4.6, 13], to: [0, 5, -9] },
    focus: { at: [0, 5, -8], radius: 24 },
    area: { x: [-26, 26], z: [-34, 15] },
    cell: 0.65,
    colors: { low: '#343a58', dry: '#3c3f60', cliff: '#30344e', path: '#3c4060' },
    height,
    mountains: [],
    build(m, stage) {
      const { random } = m;
      const tones = ['#7ad0ff', '#a9b4ff', '#ff9ae0', '#8ff4ff'];
      for (let i = 0; i < 24; i++) {
        // Angle 0 points at the camera, so leaving out 0.85 on both sides of it keeps crystals
        // from blocking the view.
        const a = random.between(0.85, Math.PI * 2 - 0.85);
        const far = random.between(6.6, 10.5);
        const [x, z] = [Math.sin(a) * far, -7 + Math.cos(a) * far];
        crystals(m, [x, height(x, z) - 0.1, z], random.between(0.8, 2.3), tones[i % 4], 1.15, 6);
        // Every fourth cluster gets a lamp, six in all. The factor 0.86 pulls it towards the
        // middle, out of the wall.
        if (i % 4 === 0) m.lamp([x * 0.86, height(x, z) + 1.6, z], tones[i % 4], 28, 10);
      }
      for (let i = 0; i < 16; i++) {
        // Dividing by 15 makes the 16 cliffs include both ends of the arc, from 45 to 315 degrees.
        // At radius 13 they stand behind the crystals, which end at 10.5.
        const a = (i / 15) * Math.PI * 1.5 + Math.PI * 0.25;
        crag(m, [Math.sin(a) * 13, -1, -7 + Math.cos(a) * 13], 4, random.between(9, 17), '#2f3450');
      }
      // The negative y size turns the cliffs upside down, so they hang from the ceiling and grow
      // downwards.
      for (let i = 0; i < 22; i++)
        m.at(
          [random.between(-10, 10), random.between(15, 18.5), random.between(-17, -3)],
          { size: [1, -1, 1] },
          () => crag(m, [0, 0, 0], random.between(0.8, 1.8), random.between(2.5, 7), '#363b5c'),
        );
      floatingGem(m, [0, 6.4, -8], 1.5, '#b8ecff', 2.2);
      m.lamp([0, 5, -5], '#8fd8ff', 110, 17);
      for (const s of [-1, 1]) chest(m, [s * 3.3, 0.25, 2.2], { size: 0.8, turn: -s * 0.6 });
      // The floor in front is almost level across these x values, so the one height of 0.25 at (0,
      // 3) serves all the rocks.
      for (let i = 0; i < 26; i++)
        rock(
          m,
          [random.between(-6, 6), height(0, 3), random.between(1, 8)],
          random.between(0.1, 0.5),
          '#3a4060',
        );
      stage.add(water({ at: [0, 0, -8], size: [30, 20], color: '#0e1838', clear: 0.45 }));
      beam(stage, {
        from: [0, 22, -9],
        to: [0, 0, -8],
        radius: [1.4, 4],
        color: '#9fd4ff',
        power: 0.4,
        fade: 'both',
      });
      particles(m, {
        x: [-7, 7],
        y: [0.6, 12],
        z: [-14, 3],
        count: 110,
        color: '#bfe8ff',
        size: [0.02, 0.06],
      });
    },
  }).paint(exposures);
