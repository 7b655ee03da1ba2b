import { SAMPLE_RATE } from './track.mjs';

/** Returns a filtered copy of a sound. */
function biquad(sound, [b0, b1, b2, a1, a2]) {
  const out = new Float64Array(sound.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    const y = b0 * sound[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, sound[i], y1, y];
    out[i] = y;
  }
  return out;
}

// These filters imitate human hearing (ITU-R BS.1770, at 44.1 kHz): they raise the treble and lower the bass.
const HEAD = [
  1.5308412300503478, -2.650979995154729, 1.169079079921587, -1.6636551132560202, 0.7125954280732254,
];
const EAR = [
  0.9995600645425144, -1.999120129085029, 0.9995600645425144, -1.9891696736297957, 0.9891990357870394,
];

/**
 * Returns the loudness of the loudest 0.4 seconds, in LUFS. If `wholeTrack` is true, returns the loudness of the whole
 * track without its quiet parts.
 */
export function loudness(track, wholeTrack = false) {
  const heard = [track.left, track.right].map((side) => biquad(biquad(side, HEAD), EAR));
  const block = Math.min(Math.round(0.4 * SAMPLE_RATE), track.length);
  const powers = [];
  for (let i = 0; i + block <= track.length; i += block >> 2) {
    let sum = 0;
    for (const side of heard) for (let k = i; k < i + block; k++) sum += side[k] ** 2;
    powers.push(sum / block);
  }
  const level = (power) => -0.691 + 10 * Math.log10(power + 1e-12);
  if (!wholeTrack) return level(Math.max(...powers));
  const mean = (list) => list.reduce((a, b) => a + b, 0) / list.length;
  const loud = powers.filter((p) => level(p) > -70);
  return level(mean(loud.filter((p) => level(p) > level(mean(loud)) - 10)));
}

/** Gives a track the loudness `target`. Peaks that would be too loud are lowered smoothly. */
export function normalizeLoudness(track, target, wholeTrack = false) {
  for (let round = 0; round < 4; round++) {
    const gain = 10 ** ((target - loudness(track, wholeTrack)) / 20);
    track.each((side) => side.forEach((v, i) => (side[i] = v * gain)));
    limit(track, 0.84);
  }
  return track;
}

function limit(track, ceiling) {
  const ahead = 128;
  let gain = 1;
  const { left, right, length } = track;
  const peaks = new Float32Array(length);
  for (let i = 0; i < length; i++) peaks[i] = Math.max(Math.abs(left[i]), Math.abs(right[i]));
  for (let i = length - 2; i >= 0; i--) peaks[i] = Math.max(peaks[i], peaks[i + 1] * (1 - 1 / ahead));
  for (let i = 0; i < length; i++) {
    const wanted = peaks[i] > ceiling ? ceiling / peaks[i] : 1;
    gain = wanted < gain ? wanted : gain + (wanted - gain) * 0.0004;
    left[i] *= gain;
    right[i] *= gain;
  }
}
