/*
 * Paints an arena at dusk from inside its ring. The loop builds equal bays of wall, seats,
 * spectators and pillars around the center, and the gate is then set in front of the ring at the
 * far end. Chance decides which seats are taken and what the spectators wear.
 */
import { brazier } from '../kit/fires.js';
import { arch, banner } from '../kit/monuments.js';
import { box, cone, cylinder } from '../kit/shapes.js';
import { tower } from '../kit/towers.js';
import { particles } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

const BAYS = 40;

/** The background of the arena. */
export default (exposures) =>
  outdoors({
    light: 'dusk',
    tune: {
      air: { sun: [0.05, 0.2, -1], haze: 0.2, mist: { density: 0.004, depth: 6, low: 0.008 } },
      light: { from: [-0.5, 0.8, 0.5], power: 3 },
    },
    seed: 23,
    camera: { fov: 54, from: [0, 5.2, 14.5], to: [0, 6, -12] },
    focus: { at: [0, 6, -4], radius: 26 },
    area: { x: [-22, 22], z: [-22, 22] },
    cell: 0.8,
    // Nearly flat, with ripples of at most 0.11, because walls and fires stand at y = 0.
    height: (x, z) => Math.sin(x * 0.9) * 0.06 + Math.cos(z * 0.8) * 0.05,
    colors: { low: '#7d6c5c', dry: '#8c7a68', path: '#938270' },
    mountains: [],
    build(m) {
      const { random } = m;
      for (let i = 0; i < BAYS; i++) {
        const a = ((i + 0.5) / BAYS) * Math.PI * 2;
        // Leaves the ring open toward the camera, about 53 degrees to each side. The bays 0 to 5
        // and 34 to 39 are dropped, along with their fires.
        if (Math.cos(a) > 0.6) continue;
        // The turn makes the bay's own z axis point away from the center, so a larger z below
        // means farther out.
        m.at([Math.sin(a) * 12.5, 0, Math.cos(a) * 12.5], { turn: a }, () => {
          m.part(box(2.15, 2.6, 0.8), '#8f7a70', [0, 0, 0.5], { fade: 0.4 });
          m.part(box(2.2, 0.28, 1.1), '#6d6066', [0, 2.6, 0.4]);
          for (let tier = 0; tier < 5; tier++) {
            // Each row is 0.95 higher and 1 farther out. The width of 2.9 still closes the last
            // row, where bays are 2 * PI * 17.8 / 40 = 2.8 apart.
            m.part(box(2.9, 1, 1.1), tier % 2 ? '#8b7870' : '#7c6b68', [0, 2.4 + tier * 0.95, 1.3 + tier]);
            for (let k = 0; k < 4; k++)
              if (random() < 0.8) {
                // Four seats per bay, 0.6 apart around its middle, with a small shift so that the
                // rows look less regular.
                const x = (k - 1.5) * 0.6 + random.between(-0.12, 0.12);
                m.part(
                  cone(0.24, 0.62, 5),
                  random.pick(['#7a4444', '#4a5c84', '#8a744a', '#5f5474', '#4f6a56']),
                  [x, 3.4 + tier * 0.95, 1.1 + tier],
                );
                m.part(cylinder(0.1, 0.1, 0.2, 5), '#b08a70', [x, 3.95 + tier * 0.95, 1.1 + tier]);
              }
          }
          // Applies to bays 15 and 26 of those that are built. Their pillar is half as high and
          // carries no beam.
          const ruined = i % 11 === 4;
          m.part(box(0.62, ruined ? 1.8 : 3.6, 0.7), '#9c867a', [-1.45, 7, 6.4], { fade: 0.3 });
          if (!ruined) m.part(box(3.3, 0.7, 0.9), '#8b786e', [0, 10.4, 6.4]);
          if (i % 4 === 0)
            banner(m, [-0.4, 6.4, 5.7], { height: 3.6, width: 0.9, color: i % 8 ? '#9c2f34' : '#2f4f8c' });
        });
        if (i % 5 === 2)
          brazier(m, [Math.sin(a) * 11.2, 0, Math.cos(a) * 11.2], { size: 1.2, power: 20, reach: 12 });
      }
      // The gate between two towers.
      m.part(box(4.4, 6, 1.2), '#85726c', [0, 0, -12.8], { fade: 0.3 });
      // The wall's front is at -12.8 + 0.6 = -12.2. The glow lies just before it and behind the
      // bars at -12, which show up dark against it.
      m.part(box(2.3, 3.3, 0.1), '#ff9a4a', [0, 0, -12.15], { glow: 0.7 });
      for (let x = -1; x <= 1; x += 0.4) m.part(box(0.09, 3.6, 0.09), '#2c2833', [x, 0, -12]);
      arch(m, [0, 0, -12], { width: 2.4, height: 3.9, thick: 0.6 });
      for (const s of [-1, 1]) {
        tower(m, [s * 3, 0, -12.6], { r: 1.1, h: 7, style: 'crown' });
        banner(m, [s * 1.7 - 0.45, 3.6, -11.9], { height: 2.8, width: 0.9, color: '#9c2f34' });
      }
      m.lamp([0, 2, -10], '#ff9a4a', 16, 10);
      particles(m, { x: [-10, 10], y: [1, 12], z: [-10, 6], count: 70, color: '#ffa45a' });
    },
  }).paint(exposures);
