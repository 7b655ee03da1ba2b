import { color, mix } from './colors.mjs';
import { iconParts } from './icon-shapes.mjs';

/**
 * The icon package draws these weapons with the tip at the lower right. They are rotated, so that they point to the
 * upper right like all others.
 */
const POINTS_DOWN =
  /^(croc-sword|two-handed-sword|piercing-sword|fragmented-sword|zeus-sword|bloody-sword|plain-dagger|broad-dagger|bone-knife|sacrificial-dagger|curvy-knife|spear-hook|barbed-spear|stone-spear|trident|harpoon-trident)$/;

/**
 * Returns an icon of the icon package as SVG in a 100 × 100 box. `tint` has one color each for the large, medium and
 * small parts of the icon, such as "red gold white". Two colors can be combined in the same part:
 * - "red>gold" is a gradient from top to bottom.
 * - "gold|white@40" is gold in the lower left 40 % and white in the rest, like a sword with a gold hilt.
 *
 * With `holeColor`, returns only a background that fills the holes of the icon with this color. Put it behind the icon.
 */
export function emblem(
  icon,
  tint = '',
  { size = 92, x = 50, y = 50, turn = 0, flip = false, holeColor } = {},
) {
  const parts = iconParts(icon);
  const words = tint.split(' ');
  const boxes = parts.map(({ box }) => box);
  const left = Math.min(...boxes.map((box) => box[0]));
  const top = Math.min(...boxes.map((box) => box[1]));
  const right = Math.max(...boxes.map((box) => box[2]));
  const bottom = Math.max(...boxes.map((box) => box[3]));
  const scale = size / Math.max(right - left, bottom - top);
  const place = `translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) rotate(${POINTS_DOWN.test(icon) ? -90 : 0}) translate(${-(left + right) / 2} ${-(top + bottom) / 2})`;
  const id = `e${hash(`${icon}${tint}${size}${x}${y}${turn}`)}`;
  const defs = words.map((word, i) =>
    paintOf(word, `${id}${i}`, [left, top, right, bottom], POINTS_DOWN.test(icon)),
  );
  if (holeColor)
    return `<g fill="${color(holeColor)}" transform="${place}">${parts.map(({ rim }) => `<path d="${rim}"/>`).join('')}</g>`;
  const bodies = parts.map(({ d, area }) => {
    const share = area / parts[0].area;
    const rank = share > 0.3 ? 0 : share > 0.06 ? 1 : 2;
    return `<path fill="${defs[Math.min(rank, defs.length - 1)].fill}" d="${d}"/>`;
  });
  return `${defs.map(({ def }) => def).join('')}<g transform="${place}">${bodies.join('')}</g>`;
}

function paintOf(word, id, [left, top, right, bottom], pointsDown) {
  const split = /^(\w+|#\w+)\|(\w+|#\w+)@(\d+)$/.exec(word);
  if (split) {
    const [, from, to, at] = split;
    const edge = Number(at);
    return gradient(id, pointsDown ? [left, top, right, bottom] : [left, bottom, right, top], [
      [0, from],
      [edge - 1, from],
      [edge + 1, to],
      [100, to],
    ]);
  }
  const [from, to] = word.split('>');
  if (to)
    return gradient(
      id,
      [left, top, left, bottom],
      [
        [0, from],
        [100, to],
      ],
    );
  return { fill: color(word), def: '' };
}

function gradient(id, [x1, y1, x2, y2], stops) {
  const steps = stops.map(([at, name]) => `<stop offset="${at}%" stop-color="${color(name)}"/>`).join('');
  return {
    fill: `url(#${id})`,
    def: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${steps}</linearGradient>`,
  };
}

function hash(text) {
  let value = 7;
  for (const letter of text) value = (Math.imul(value, 31) + letter.charCodeAt(0)) >>> 0;
  return value.toString(36);
}

/** Returns a soft circle of light as SVG. */
export function glow(colorName, { x = 50, y = 50, r = 50, strength = 1 } = {}) {
  const tone = color(colorName);
  const id = `g${hash(`${tone}${x}${y}${r}${strength}`)}`;
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${tone}" stop-opacity="${strength}"/><stop offset=".45" stop-color="${tone}" stop-opacity="${strength * 0.45}"/><stop offset="1" stop-color="${tone}" stop-opacity="0"/></radialGradient><circle cx="${x}" cy="${y}" r="${r}" fill="url(#${id})"/>`;
}

function darkShade(tint) {
  const [from, to, share] = tint.split(' ')[0].split(/[>|@]/);
  return mix(to && !share ? to : from, '#180f20', 0.5);
}

/**
 * Returns the layers of an icon in relief. A darker shape behind the icon fills its holes. `holeColor` is the color of
 * that shape, or 'open' for transparent holes.
 */
export function emblemLayers(
  icon,
  tint = '',
  { gloss = 0.35, depth = 5, holeColor = darkShade(tint), outline = 1.3, shadow = 0.4, ...place } = {},
) {
  const layers = [];
  if (holeColor !== 'open')
    layers.push({
      form: emblem(icon, tint, { ...place, holeColor }),
      depth,
      gloss: gloss * 0.4,
      carve: 0,
      outline,
      shadow,
    });
  layers.push({ form: emblem(icon, tint, place), depth, gloss, carve: 0, outline: outline * 0.9, shadow });
  return layers;
}

/** Returns a scene with an icon on a transparent background. `behind` is SVG, `front` is a list of layers. */
export function emblemScene(icon, tint, { behind = '', front = [], ...options } = {}) {
  return {
    width: 100,
    height: 100,
    layers: [...(behind ? [{ flat: behind }] : []), ...emblemLayers(icon, tint, options), ...front],
  };
}
