/** Returns a generator of random numbers from 0 to 1. With the same seed, a picture always looks the same. */
export function createRandom(seed) {
  // `>>> 0` keeps the state an unsigned 32-bit number. A state of 0, as with seed 0, is replaced
  // by 1.
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Approximates a Gaussian blur by averaging three times. `deviation` is the standard deviation in pixels. */
export function blur(field, width, height, deviation) {
  // Three averages over 2r + 1 pixels have a variance of ((2r + 1)² - 1) / 4, and solving this for
  // r gives the radius. For a deviation of 2, √17 / 2 - 0.5 is about 1.56, so the radius is 2.
  const radius = Math.max(1, Math.round(Math.sqrt((12 * deviation * deviation) / 3 + 1) / 2 - 0.5));
  if (deviation < 0.3) return Float32Array.from(field);
  let from = field;
  const other = new Float32Array(field.length);
  const result = new Float32Array(field.length);
  for (let pass = 0; pass < 3; pass++) {
    // Rows go to `other` and columns to `result`, so no step reads the array that it is writing,
    // and the caller's field stays unchanged.
    meanRows(from, other, width, height, radius);
    meanColumns(other, result, width, height, radius);
    from = result;
  }
  return result;
}

function meanRows(from, to, width, height, radius) {
  const weight = 1 / (radius * 2 + 1);
  for (let y = 0; y < height; y++) {
    const row = y * width;
    let sum = 0;
    for (let x = -radius; x <= radius; x++) sum += from[row + Math.min(width - 1, Math.max(0, x))];
    for (let x = 0; x < width; x++) {
      to[row + x] = sum * weight;
      // Slide the window: add the pixel that enters on the right and subtract the one that leaves
      // on the left. The cost doesn't depend on the radius. Clamped indexes repeat the border
      // pixels.
      sum += from[row + Math.min(width - 1, x + radius + 1)] - from[row + Math.max(0, x - radius)];
    }
  }
}

function meanColumns(from, to, width, height, radius) {
  const weight = 1 / (radius * 2 + 1);
  // One running sum per column lets the loops go through memory row by row.
  const sum = new Float32Array(width);
  for (let y = -radius; y <= radius; y++) {
    const row = Math.min(height - 1, Math.max(0, y)) * width;
    for (let x = 0; x < width; x++) sum[x] += from[row + x];
  }
  for (let y = 0; y < height; y++) {
    const row = y * width;
    const enter = Math.min(height - 1, y + radius + 1) * width;
    const leave = Math.max(0, y - radius) * width;
    for (let x = 0; x < width; x++) {
      to[row + x] = sum[x] * weight;
      sum[x] += from[enter + x] - from[leave + x];
    }
  }
}

let grain;

/** Returns a texture of short brush strokes. It has 256 × 256 pixels with values around 0.5. */
export function brushGrain() {
  // Callers share this one array, so they must not change it.
  if (grain) return grain;
  const size = 256;
  const next = createRandom(7);
  grain = new Float32Array(size * size).fill(0.5);
  for (let stroke = 0; stroke < 2600; stroke++) {
    const x0 = next() * size;
    const y0 = next() * size;
    const length = 10 + next() * 22;
    const width = 1.5 + next() * 3.5;
    const tone = next();
    const angle = -0.65 + (next() - 0.5) * 0.7;
    for (let t = 0; t < length; t++) {
      for (let w = -width; w <= width; w++) {
        // `& 255` drops the fraction and wraps around, so that a stroke leaving one side continues
        // on the opposite one: 258.7 becomes 2 and -3.2 becomes 253.
        const x = (x0 + Math.cos(angle) * t - Math.sin(angle) * w) & 255;
        const y = (y0 + Math.sin(angle) * t + Math.cos(angle) * w) & 255;
        const fade = 0.35 * (1 - Math.abs(w) / (width + 1)) * (1 - t / length);
        grain[y * size + x] += (tone - grain[y * size + x]) * fade;
      }
    }
  }
  grain = blur(grain, size, size, 0.8);
  return grain;
}
