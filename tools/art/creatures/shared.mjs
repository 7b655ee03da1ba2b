/*
 * Gives the creature modules shades of a tone, mirrored SVG and ready-made eye layers. Mirroring
 * maps x to 200 - x, so callers draw one side only.
 */
import { mix } from '../engine/colors.mjs';

/** Adds the mirror image of a shape in a 200 × 200 box. */
export const mirrored = (svg) => `${svg}<g transform="translate(200 0) scale(-1 1)">${svg}</g>`;

export const dark = (tone, share = 0.45) => mix(tone, '#0a0410', share);
export const bright = (tone, share = 0.3) => mix(tone, '#ffffff', share);

/** A pair of glowing eyes. `slit` gives them narrow pupils. */
export function beastEyes(tone, { x = 24, y = 84, w = 13, h = 8, slant = 14, slit = true } = {}) {
  // The eye sits right of the middle: x = 24 puts it at 124, and the mirrored copy lands at 76.
  const one = `<g transform="translate(${100 + x} ${y}) rotate(${-slant})"><ellipse rx="${w + 3}" ry="${h + 3}" fill="#140a10"/><ellipse rx="${w}" ry="${h}" fill="${tone}"/><ellipse rx="${w * 0.62}" ry="${h * 0.72}" fill="${bright(tone, 0.55)}"/>${slit ? `<ellipse rx="${w * 0.16}" ry="${h * 0.9}" fill="#160810"/>` : ''}<circle cx="${-w * 0.35}" cy="${-h * 0.4}" r="${h * 0.24}" fill="#fff"/></g>`;
  const glare = `<radialGradient id="glare"><stop stop-color="${tone}" stop-opacity=".55"/><stop offset="1" stop-color="${tone}" stop-opacity="0"/></radialGradient><ellipse cx="${100 + x}" cy="${y}" rx="${w * 2}" ry="${h * 2.4}" fill="url(#glare)"/>`;
  // Callers spread these two layers into their own list.
  return [{ flat: mirrored(one) }, { add: mirrored(glare) }];
}
