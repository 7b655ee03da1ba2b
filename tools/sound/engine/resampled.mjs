/** How many zero crossings of the filter reach to either side; more keep the highest notes purer. */
const REACH = 16;

/** A loop with fewer samples in the same time. Notes above half of its new rate are left out, not folded down. */
export function resampled(side, length) {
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
