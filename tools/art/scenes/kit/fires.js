/*
 * Builds fires and lanterns from glowing parts. Glow belongs to a part itself, while `m.lamp` adds
 * a separate light. `flame` adds no lamp, so its caller has to, as `brazier` does.
 */
import { box, cone, cylinder, lathe } from './shapes.js';
import { STONE } from './towers.js';

const IRON = '#3b3a46';

/** A bowl with a fire. If `power` is 0, it doesn't light up its surroundings. */
export function brazier(m, at, { size = 1, color = '#ff7a20', power = 14, reach = 9 } = {}) {
  m.at(at, { size }, () => {
    m.part(cylinder(0.08, 0.16, 0.7, 6), IRON);
    m.part(
      lathe(
        [
          [0.12, 0],
          [0.34, 0.22],
          [0.36, 0.3],
        ],
        8,
      ),
      IRON,
      [0, 0.66, 0],
    );
    flame(m, [0, 0.86, 0], 0.62, color);
    if (power) m.lamp([0, 1.5, 0.3], color, power, reach);
  });
}

export function flame(m, at, size = 1, color = '#ff7a20') {
  m.at(at, { size, turn: m.random() * 6 }, () => {
    for (let i = 0; i < 5; i++) {
      // 1.257 is about a fifth of a full circle, so the five tongues stand evenly around the paler
      // core.
      const a = i * 1.257;
      m.part(cone(0.2, m.random.between(0.7, 1.15), 5), color, [Math.cos(a) * 0.2, 0, Math.sin(a) * 0.2], {
        glow: 2.2,
        roll: Math.cos(a) * 0.18,
        vary: 0,
      });
    }
    m.part(cone(0.17, 0.6, 6), '#ffc060', [0, 0, 0], { glow: 2.6 });
  });
}

/**
 * The lantern opens no group, so it adds `at` to each position itself. By default, it glows but
 * has no lamp.
 */
export function lantern(m, at, { height = 1.1, color = STONE.light, power = 0 } = {}) {
  m.part(cylinder(0.03, 0.045, height, 5), IRON, at);
  m.part(box(0.14, 0.18, 0.14), color, [at[0], at[1] + height, at[2]], { glow: 3.2 });
  m.part(cone(0.15, 0.12, 4), IRON, [at[0], at[1] + height + 0.18, at[2]], { turn: Math.PI / 4 });
  if (power) m.lamp([at[0], at[1] + height + 0.3, at[2] + 0.2], color, power, 6);
}
