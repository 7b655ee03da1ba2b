/*
 * Paints a moonlit room around a glowing ball. The stand, ball, rings, gems and beam share the
 * axis x = 0, z = -9, and the ball and its rings also share the height 6.6, so moving the ball
 * means changing all of these positions. The lamp adds the light that the ball seems to give.
 */
import { crystals, floatingGem } from '../kit/nature.js';
import { sphere, cylinder, ring } from '../kit/shapes.js';
import { halo } from '../kit/towers.js';
import { beam, particles } from '../kit/vista.js';
import { indoors } from '../stage/indoors.js';

/** The background of the artifacts: a glowing ball within rings of gold. */
export default (exposures) =>
  indoors({
    light: 'moon',
    tune: {
      air: { sun: [0.5, 0.6, -1], horizon: '#1f5f74', middle: '#17406c', zenith: '#081430' },
      light: { power: 1.6 },
    },
    seed: 35,
    camera: { from: [0, 4.6, 10], to: [0, 6.2, -10] },
    focus: { at: [0, 6, -12], radius: 24 },
    room: { half: 6.6, z: [-30, 8], bay: 6.4, height: 9, rise: 5, tones: ['#3f5468', '#36485c'] },
    build(m, stage) {
      // The three cylinders start at the same height, and each is narrower and taller than the one
      // before. They look like steps, with the glowing one 0.05 above the second.
      m.part(cylinder(3.6, 4, 0.5, 20), '#51607a', [0, 0, -9]);
      m.part(cylinder(2.7, 2.9, 0.9, 20), '#44506c', [0, 0, -9]);
      m.part(cylinder(1.9, 1.9, 0.95, 20), '#6fe8ff', [0, 0, -9], { glow: 1.5 });
      m.part(sphere(1.05, 2), '#9ff4ff', [0, 6.6, -9], { glow: 1.8 });
      for (const [r, tilt, turn] of [
        [1.8, 0.4, 0.2],
        [2.25, 1.2, 0.9],
        [2.7, 1.9, -0.5],
      ]) {
        m.part(ring(r, 0.13, 36), '#d8a24a', [0, 6.6, -9], { tilt, turn });
        m.part(ring(r * 1.02, 0.035, 36), '#8ff0ff', [0, 6.6, -9], { tilt, turn, glow: 2 });
      }
      halo(m, [0, 3.4, -9], 2.2, '#6fe8ff', 1.5, 0.04);
      // 1.257 is a fifth of a full turn. The gems follow an oval and alternate between the heights
      // 5.4 and 7.2.
      for (let i = 0; i < 5; i++)
        floatingGem(
          m,
          [Math.sin(i * 1.257) * 4.4, 5.4 + (i % 2) * 1.8, -9 + Math.cos(i * 1.257) * 3.4],
          0.34,
          i % 2 ? '#c79bff' : '#8ff0ff',
          2,
        );
      for (const s of [-1, 1])
        for (const z of [-22, -13, -3]) crystals(m, [s * 5.2, 0, z], 1.2, '#58c8ff', 1.2);
      // In front of the ball, so the light reaches the sides that face the camera.
      m.lamp([0, 6.6, -5.5], '#6fdcff', 130, 20);
      beam(stage, { from: [0, 0.9, -9], to: [0, 30, -9], radius: [1.8, 3], color: '#6fe0ff', power: 0.45 });
      particles(m, {
        x: [-5, 5],
        y: [1, 12],
        z: [-16, 2],
        count: 110,
        color: '#9ff0ff',
        size: [0.02, 0.055],
      });
    },
  }).paint(exposures);
