/*
 * Feeds a stereo track through eight circular delay lines and adds their output to a copy of it.
 * The result is as long as the input, so the caller must append silence for the echo to fade in.
 */
import { SAMPLE_RATE, Track } from './track.mjs';

const DELAYS = [1423, 1637, 1811, 1997, 2239, 2473, 2719, 3001];

/** Adds the echo of a hall. Eight delays pass the sound to each other, and it becomes duller each time. */
export function addEcho(track, { time = 2.4, bright = 0.55, wet = 0.25, size = 1 } = {}) {
  const lines = DELAYS.map((d) => new Float32Array(Math.round(d * size)));
  // The gain per pass takes 60 dB off the sound in `time` seconds. With 1423 samples and 2.4
  // seconds it is about 0.91.
  const keep = lines.map((l) => 10 ** ((-3 * l.length) / (time * SAMPLE_RATE)));
  const at = new Int32Array(8);
  const dull = new Float64Array(8);
  const heard = new Float64Array(8);
  const out = new Track(0);
  out.length = track.length;
  out.left = track.left.slice();
  out.right = track.right.slice();
  for (let i = 0; i < track.length; i++) {
    let all = 0;
    for (let k = 0; k < 8; k++) {
      dull[k] += (lines[k][at[k]] - dull[k]) * bright;
      heard[k] = dull[k] * keep[k];
      all += heard[k];
    }
    // The factor is 2 / 8 for eight lines. With it, subtracting `all` spreads the sound between
    // the lines without adding energy, so the echo dies away. Another number of lines needs
    // another factor.
    all *= 0.25;
    const [l, r] = [track.left[i], track.right[i]];
    for (let k = 0; k < 8; k++) {
      lines[k][at[k]] = heard[k] - all + (k % 2 ? r : l) * 0.5;
      if (++at[k] === lines[k].length) at[k] = 0;
    }
    out.left[i] += wet * (heard[0] + heard[2] + heard[4] + heard[6]);
    out.right[i] += wet * (heard[1] + heard[3] + heard[5] + heard[7]);
  }
  return out;
}
