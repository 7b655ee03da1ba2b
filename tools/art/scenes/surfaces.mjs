// Textures of buttons and panels. They are semi-transparent, so that they fit any color behind them.
import sharp from 'sharp';
import { cloud, createRandom, smooth } from '../effects/engine/noise.mjs';

/** A stone surface of lighter and darker triangles. */
function facets(width, height, cell, seed) {
  const random = createRandom(seed);
  // The two extra cells let the grid start one cell outside the picture and end beyond it, so that
  // shifted border points leave no gaps. For 320 x 96 with cells of 26, this gives 15 columns and
  // 6 rows.
  const [columns, rows] = [Math.ceil(width / cell) + 2, Math.ceil(height / cell) + 2];
  const points = Array.from({ length: (columns + 1) * (rows + 1) }, (_, n) => [
    ((n % (columns + 1)) - 1 + random.between(-0.35, 0.35)) * cell,
    (Math.floor(n / (columns + 1)) - 1 + random.between(-0.35, 0.35)) * cell,
  ]);
  const shapes = [];
  for (let j = 0; j < rows; j++)
    for (let i = 0; i < columns; i++) {
      const [a, b, c, d] = [0, 1, columns + 1, columns + 2].map(
        (step) => points[j * (columns + 1) + i + step],
      );
      // Alternating the diagonal like a checkerboard avoids parallel lines across the whole
      // surface.
      for (const corners of (i + j) % 2
        ? [
            [a, b, c],
            [b, d, c],
          ]
        : [
            [a, b, d],
            [a, d, c],
          ]) {
        // The sign selects white or black and the amount sets the opacity, up to 0.2: a shade of
        // -0.5 is black at 0.100.
        const shade = random.between(-1, 1);
        shapes.push(
          `<path d="M${corners.map((p) => p.map((v) => v.toFixed(1)).join(' ')).join('L')}Z" fill="${shade > 0 ? '#fff' : '#000'}" fill-opacity="${(Math.abs(shade) * 0.2).toFixed(3)}"/>`,
        );
      }
    }
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${shapes.join('')}</svg>`,
  );
}

export const button = () =>
  sharp(facets(320, 96, 26, 5))
    .png({ palette: true, effort: 9 })
    .toBuffer();

/** Returns the texture of old leather, with light from above, stains and a fine grain. */
export function panel() {
  const [width, height] = [480, 720];
  const bytes = Buffer.alloc(width * height * 4);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const stain = smooth(0.46, 0.8, cloud(x * 0.009, y * 0.009, 3)) * 0.15;
      const grain = (cloud(x * 0.12, y * 0.12, 8) - 0.5) * 0.045;
      const rim = smooth(0.72, 1, Math.abs(x / width - 0.5) * 2) * 0.12;
      // Positive values lighten and negative ones darken. The light from above adds at most 0.035,
      // at the top edge, while stains and the rim at the left and right subtract.
      const tone = 0.035 * (1 - smooth(0, 0.6, y / height)) - stain - rim + grain;
      const o = (y * width + x) * 4;
      bytes.set(tone > 0 ? [255, 244, 224] : [38, 22, 12], o);
      // The strength of the tone becomes the opacity: -0.2 gives the dark brown an alpha of 51.
      bytes[o + 3] = Math.round(Math.min(1, Math.abs(tone)) * 255);
    }
  return sharp(bytes, { raw: { width, height, channels: 4 } })
    .webp({ quality: 60, alphaQuality: 60, effort: 6 })
    .toBuffer();
}
