import { filtered } from './shape.mjs';

/**
 * Fits a mix to small speakers: no rumble, `bass` the share of the low end that stays, `air` how much
 * of the range above 2 kHz is added.
 */
export function balanced(track, { bass = 1, air = 0 } = {}) {
  return track.each((side) => {
    const clean = filtered(side, 'high', 32, 0.25);
    const low = filtered(clean, 'low', 160, 0);
    const high = filtered(clean, 'high', 2000, 0);
    for (let i = 0; i < side.length; i++) side[i] = clean[i] - low[i] * (1 - bass) + high[i] * air;
  });
}
