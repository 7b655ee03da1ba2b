// The colors of light, from the faintest to the hottest. Light can be brighter than white, so values can exceed 1.
export const PALETTES = {
  fire: [
    [0.42, 0.02, 0.004],
    [1.35, 0.22, 0.012],
    [2.2, 0.95, 0.12],
    [2.6, 2, 0.9],
  ],
  gold: [
    [0.3, 0.08, 0.004],
    [1.2, 0.46, 0.03],
    [2.1, 1.3, 0.25],
    [2.6, 2.3, 1.3],
  ],
  green: [
    [0.008, 0.2, 0.04],
    [0.12, 1.05, 0.16],
    [0.7, 2, 0.36],
    [1.9, 2.6, 1.2],
  ],
  ice: [
    [0.012, 0.1, 0.42],
    [0.06, 0.55, 1.5],
    [0.5, 1.5, 2.3],
    [1.8, 2.5, 2.7],
  ],
  purple: [
    [0.13, 0.01, 0.36],
    [0.6, 0.09, 1.35],
    [1.3, 0.5, 2.3],
    [2.3, 1.7, 2.7],
  ],
  red: [
    [0.3, 0.002, 0.012],
    [1.25, 0.025, 0.05],
    [2.2, 0.35, 0.22],
    [2.6, 1.4, 1],
  ],
  thunder: [
    [0.03, 0.07, 0.48],
    [0.2, 0.42, 1.6],
    [0.9, 1.4, 2.4],
    [2.3, 2.5, 2.7],
  ],
  shadow: [
    [0.07, 0.012, 0.16],
    [0.28, 0.05, 0.55],
    [0.7, 0.3, 1.2],
    [1.4, 0.9, 1.9],
  ],
};

const STEPS = [0.16, 0.42, 0.74, 1];

/** Writes a color of the palette into the array `into`. A `heat` of 0 is black, 1 is the brightest color. */
export function writeHeatColor(palette, heat, into) {
  const h = heat < 0 ? 0 : heat > 1 ? 1 : heat;
  let step = 0;
  while (h > STEPS[step]) step++;
  const from = step ? STEPS[step - 1] : 0;
  const t = (h - from) / (STEPS[step] - from);
  for (let i = 0; i < 3; i++) {
    const low = step ? palette[step - 1][i] : 0;
    into[i] = low + (palette[step][i] - low) * t;
  }
}
