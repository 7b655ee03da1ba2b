/*
 * Describes a valley at dusk with a pile of gold in its middle, for outdoors to paint. The ground
 * is 0 along x = 0, which lets things near the middle use fixed heights, while the lanterns and
 * the tree further out ask height for theirs. The pile consists of loose spheres placed in build
 * and is not part of height.
 */
import { dragon, knight } from '../kit/figures.js';
import { lantern } from '../kit/fires.js';
import { hills } from '../kit/ground.js';
import { chest } from '../kit/monuments.js';
import { bareTree, crag, crystals } from '../kit/nature.js';
import { sphere } from '../kit/shapes.js';
import { beam, particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const land = hills(91);
/**
 * Walls rise from 5 units on either side: at x = 8 they add 3 ** 1.3 * 0.5, about 2.1. The noise
 * has no weight at x = 0 and full weight from about 3.3 units. Math.max keeps the base of the
 * power from going negative, which would give NaN.
 */
const height = (x, z) =>
  Math.max(0, Math.abs(x) - 5) ** 1.3 * 0.5 + (land(x * 0.2, z * 0.2) - 0.5) * Math.min(1, Math.abs(x) * 0.3);

/** The background of the treasure hunt: a dragon sleeps above a heap of gold. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: {
        sun: [0.12, 0.16, -1],
        power: 0.6,
        mist: { density: 0.006, depth: 7, low: 0.014, color: '#6a4a5c' },
      },
      light: { power: 2.4 },
    },
    seed: 91,
    camera: { fov: 48, from: [0, 4.6, 15], to: [0, 7.4, -9] },
    focus: { at: [0, 5, -8], radius: 28 },
    area: { x: [-45, 45], z: [-70, 17] },
    cell: 0.75,
    colors: { low: '#4a4a42', dry: '#6b5a40', cliff: '#4d4656', path: '#7b6650' },
    height,
    mountains: [{ z: -90, height: 40, dip: 0.5 }],
    build(m, stage) {
      const { random } = m;
      for (const s of [-1, 1])
        for (const [x, z, w, h] of [
          [8, -3, 3, 8],
          [8.5, -10, 4, 13],
          [9, -19, 5, 18],
        ])
          crag(m, [s * x, -1, z], w, h, '#564a5c');
      crag(m, [0, -1, -14], 5.4, 8.4, '#5a4c5e');
      // Shares x and z with the rock in the line before, and its height depends on the size of
      // that rock.
      dragon(m, [0, 7.3, -14], { size: 1.25, turn: 0.5, color: '#4a3440', wing: '#7a3c3c' });
      for (let i = 0; i < 420; i++) {
        const angle = random() * Math.PI * 2;
        // An exponent of 0.5 would spread the gold evenly over the disc. With 0.7 it gathers
        // towards the middle: half of it lies within about 2.7 of the 4.4 units.
        const far = random() ** 0.7 * 4.4;
        // Forms a cone 1.5 high that reaches the ground about 4.2 units out, squeezed to 0.6 in
        // depth. At far = 2.5 the base height is 0.6, plus up to 0.1 of scatter.
        const at = [
          Math.cos(angle) * far,
          Math.max(0, 1.5 - far * 0.36) + random() * 0.1,
          -6.5 + Math.sin(angle) * far * 0.6,
        ];
        m.part(sphere(random.between(0.1, 0.2), 0), '#e0a53c', at, { glow: random() < 0.12 ? 1.6 : 0.15 });
      }
      // The chests have fixed heights because height knows nothing of the pile. Adjust them when
      // the cone changes.
      chest(m, [-1.5, 1, -5.6], { size: 0.95, turn: 0.4 });
      chest(m, [2, 0.7, -5.2], { size: 0.72, turn: -0.5 });
      crystals(m, [-4.6, 0.2, -5], 1.3, '#ffb85a', 1.2);
      crystals(m, [4.7, 0.2, -7], 1.5, '#ff9a6a', 1.1);
      m.lamp([0, 3.2, -4.5], '#ffae4a', 110, 16);
      for (const s of [-1, 1]) lantern(m, [s * 3.6, height(s * 3.6, 3), 3], { height: 1.3, power: 16 });
      bareTree(m, [-6, height(-6, 1), 1], 2.2, '#3a2c34');
      knight(m, [0.4, 0.05, 2.6], { turn: Math.PI, cape: '#3f5f86' });
      beam(stage, { from: [0, 1, -6.5], to: [0, 30, -8], radius: [1.6, 3.4], color: '#ffc46a', power: 0.13 });
      particles(m, {
        x: [-7, 7],
        y: [0.6, 12],
        z: [-12, 8],
        count: 160,
        color: '#ffd08a',
        size: [0.02, 0.06],
      });
    },
  }).paint(exposures);
