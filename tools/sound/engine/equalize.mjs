import { filter } from './shape.mjs';

/**
 * Adapts a track to small speakers. `bass` is the share of low frequencies that remains. `air` is the share of
 * frequencies above 2 kHz that is added.
 */
export function equalize(track, { bass = 1, air = 0 } = {}) {
  return track.each((side) => {
    const clean = filter(side, 'high', 32, 0.25);
    const low = filter(clean, 'low', 160, 0);
    const high = filter(clean, 'high', 2000, 0);
    for (let i = 0; i < side.length; i++) side[i] = clean[i] - low[i] * (1 - bass) + high[i] * air;
  });
}
