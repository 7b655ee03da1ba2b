/*
 * Builds the border of a 200 by 200 portrait as a list of layers, each holding SVG markup and,
 * except for the flat tint, numbers for its relief. A tint and a metal ring come first, then
 * corner claws from 5 stars and gems from 6, so the order of the list is the order of decoration.
 */
import { FACTION_COLORS } from '../engine/colors.mjs';

/** Width, light color and dark color of the frame, by the number of the hero's stars. */
const FRAMES = {
  1: [4, '#8a6a4a', '#4a3422'],
  2: [4, '#9a9aa4', '#4c4c58'],
  3: [5, '#c88a58', '#6a3c22'],
  4: [6, '#d6deea', '#6a7488'],
  5: [7, '#ffd468', '#a06a18'],
  6: [8, '#ff9c6c', '#a02a22'],
  10: [9, '#f0ccff', '#7a34c0'],
};

/**
 * Takes a drawing made for the top left corner and repeats it at quarter turns around the center,
 * 100 100.
 */
const corners = (svg) =>
  [0, 90, 180, 270].map((turn) => `<g transform="rotate(${turn} 100 100)">${svg}</g>`).join('');

/** Returns the frame of a portrait, which is richer for heroes with more stars. */
export function frame(faction, stars) {
  // `stars` must be a key of FRAMES: for 7, 8 or 9 there is no entry and the destructuring throws.
  const [width, metal, shade] = FRAMES[stars];
  const { accent, deep } = FACTION_COLORS[faction];
  const gradient = `<linearGradient id="f" x2="1" y2="1"><stop stop-color="${metal}"/><stop offset="1" stop-color="${shade}"/></linearGradient>`;
  // The even-odd rule cuts the inner rounded rectangle out of the full square. With width 4 the
  // hole runs from 4 to 196 and its corners have a radius of 9.
  const ring = `<path fill-rule="evenodd" fill="url(#f)" d="M0 0H200V200H0zM${width} ${width + 9}V${191 - width}Q${width} ${200 - width} ${width + 9} ${200 - width}H${191 - width}Q${200 - width} ${200 - width} ${200 - width} ${191 - width}V${width + 9}Q${200 - width} ${width} ${191 - width} ${width}H${width + 9}Q${width} ${width} ${width} ${width + 9}z"/>`;
  const layers = [
    {
      flat: `<linearGradient id="v" x2="0" y2="1"><stop offset=".66" stop-color="${deep}" stop-opacity="0"/><stop offset="1" stop-color="${deep}" stop-opacity=".55"/></linearGradient><rect width="200" height="200" fill="url(#v)"/>`,
    },
    {
      form: gradient + ring,
      depth: width * 0.6,
      gloss: 0.5,
      carve: 0,
      outline: 0.8,
      shadow: 0.7,
      shadowX: 0,
      shadowY: 2,
    },
  ];
  const claw =
    stars >= 10
      ? '<path d="M2 2H54Q40 12 32 14Q36 20 30 26Q26 30 20 32Q14 34 12 42Q10 50 2 58z" fill="url(#f)"/>'
      : stars >= 6
        ? '<path d="M2 2H40Q30 12 22 14Q22 20 14 22Q12 32 2 42z" fill="url(#f)"/>'
        : stars >= 5
          ? '<path d="M2 2H26Q22 14 14 14Q14 22 2 28z" fill="url(#f)"/>'
          : '';
  // Below 5 stars `claw` is an empty string, so no layer is added.
  if (claw)
    layers.push({ form: gradient + corners(claw), depth: 4, gloss: 0.6, carve: 0, outline: 1, shadow: 0.6 });
  if (stars >= 6)
    layers.push({
      form: corners(
        `<path transform="translate(${stars === 10 ? 17 : 13} ${stars === 10 ? 17 : 13}) scale(${stars === 10 ? 1.25 : 0.95})" d="M0 -8L8 0L0 8L-8 0z" fill="${accent}"/>`,
      ),
      depth: 4,
      gloss: 1,
      carve: 0,
      outline: 0.9,
    });
  return layers;
}
