/**
 * How far the filter in `resample` reaches to each side, in samples of the new rate. A higher value keeps high notes
 * cleaner, but takes longer.
 */
const REACH = 16;

/**
 * Lowers the sample rate of one stereo channel of a loop. Notes that are too high for the new rate are removed.
 * Otherwise, they would turn into wrong, lower notes.
 */
export function resample(side, length) {
  if (length === side.length) return side;
  const step = side.length / length;
  const reach = Math.ceil(REACH * step);
  const out = new Float32Array(length);
  for (let i = 0; i < length; i++) {
    const middle = i * step;
    const first = Math.ceil(middle - reach);
    let sum = 0;
    let whole = 0;
    for (let at = first; at <= middle + reach; at++) {
      const x = (at - middle) / step;
      const wave = x === 0 ? 1 : Math.sin(Math.PI * x) / (Math.PI * x);
      const weight = wave * (0.5 + 0.5 * Math.cos((Math.PI * x) / (REACH + 1)));
      sum += weight * side[(at + side.length) % side.length];
      whole += weight;
    }
    out[i] = sum / whole;
  }
  return out;
}
