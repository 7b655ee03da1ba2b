/*
 * Draws a cut gem as SVG in three layers: a relief with one facet per edge, a flat top with a
 * gradient, and a highlight of added light. All of them derive from one list of corners around the
 * origin, which is scaled and moved to the place of the gem. The layers are returned from back to
 * front and must be painted in this order, because the top covers the inner ends of the facets.
 */
import { choose } from './choose.mjs';
import { color, mix } from './colors.mjs';

/**
 * The first corner is at the top, because y grows downward and the angle starts at -90°. `turn` is
 * a part of one step: with 0.5, an edge is at the top instead of a corner.
 */
const ring = (count, turn = 0, stretch = 1) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + turn) / count) * Math.PI * 2 - Math.PI / 2;
    return [Math.cos(angle), Math.sin(angle) * stretch];
  });

/** Outlines of gems with a radius of about 1. */
const CUTS = {
  pebble: ring(7, 0.3, 0.86),
  square: [
    [-0.5, -0.86],
    [0.5, -0.86],
    [0.86, -0.5],
    [0.86, 0.5],
    [0.5, 0.86],
    [-0.5, 0.86],
    [-0.86, 0.5],
    [-0.86, -0.5],
  ],
  emerald: [
    [-0.36, -1],
    [0.36, -1],
    [0.7, -0.66],
    [0.7, 0.66],
    [0.36, 1],
    [-0.36, 1],
    [-0.7, 0.66],
    [-0.7, -0.66],
  ],
  round: ring(12, 0.5),
  hexagon: ring(6),
  drop: [
    [0, -1.05],
    [0.34, -0.5],
    [0.66, 0.02],
    [0.7, 0.44],
    [0.46, 0.8],
    [0, 0.96],
    [-0.46, 0.8],
    [-0.7, 0.44],
    [-0.66, 0.02],
    [-0.34, -0.5],
  ],
  navette: [
    [0, -1.08],
    [0.36, -0.6],
    [0.54, 0],
    [0.36, 0.6],
    [0, 1.08],
    [-0.36, 0.6],
    [-0.54, 0],
    [-0.36, -0.6],
  ],
  diamond: [
    [-0.56, -0.72],
    [0, -0.8],
    [0.56, -0.72],
    [1, -0.24],
    [0.56, 0.36],
    [0, 1],
    [-0.56, 0.36],
    [-1, -0.24],
  ],
  shield: [
    [-0.72, -0.82],
    [0, -0.98],
    [0.72, -0.82],
    [0.86, -0.1],
    [0.56, 0.56],
    [0, 1.04],
    [-0.56, 0.56],
    [-0.86, -0.1],
  ],
  heart: [
    [0, -0.56],
    [0.34, -0.9],
    [0.76, -0.84],
    [0.98, -0.44],
    [0.86, 0.08],
    [0.46, 0.56],
    [0, 0.98],
    [-0.46, 0.56],
    [-0.86, 0.08],
    [-0.98, -0.44],
    [-0.76, -0.84],
    [-0.34, -0.9],
  ],
  star: ring(10).map(([x, y], i) => (i % 2 ? [x * 0.62, y * 0.62] : [x * 1.06, y * 1.06])),
  sun: ring(16).map(([x, y], i) => (i % 2 ? [x * 0.74, y * 0.74] : [x * 1.06, y * 1.06])),
};

/**
 * Returns the layers of a gem with the center (`x`, `y`) and the radius `r`. `table` is the size of its flat top,
 * relative to the gem.
 */
export function gem(cut, tone, { x = 50, y = 50, r = 40, table = 0.54, outline = 1.2 } = {}) {
  const base = color(tone);
  const corners = choose(CUTS, cut, 'cut');
  // A `share` below 1 moves a point toward the center. With the defaults, the corner (0, -1) is at
  // y = 10 on the outline and at y = 28.4 on the flat top.
  const at = ([px, py], share = 1) => `${(x + px * r * share).toFixed(1)} ${(y + py * r * share).toFixed(1)}`;
  const shade = (light) =>
    light > 0 ? mix(base, '#ffffff', light * 0.62) : mix(base, mix(base, '#10041c', 0.85), -light * 0.8);
  const facets = corners.map((corner, i) => {
    const next = corners[(i + 1) % corners.length];
    const mx = corner[0] + next[0];
    const my = corner[1] + next[1];
    // Compares the direction from the center to the edge with a light from the upper left. An edge
    // straight at the top gives 0.8. `|| 1` prevents a division by zero if the two corners cancel
    // each other out.
    const facing = (-mx * 0.55 - my * 0.8) / (Math.hypot(mx, my) || 1);
    // The alternating offset keeps neighbors distinct even if they face almost the same way. The
    // top edge with an even index gets 0.8 * 0.72 - 0.14 = 0.436.
    const light = facing * 0.72 + (i % 2 ? 0.14 : -0.14);
    return `<path d="M${at(corner)}L${at(next)}L${at(next, table)}L${at(corner, table)}z" fill="${shade(light)}" stroke="${shade(light)}" stroke-width=".5"/>`;
  });
  const outlinePath = `M${corners.map((corner) => at(corner)).join('L')}z`;
  const tablePath = `M${corners.map((corner) => at(corner, table)).join('L')}z`;
  // Gradient ids must differ between gems in the same SVG document, so they are derived from
  // position and size. The defaults give 350 + 650 + 120, which is `t1120`.
  const id = `t${Math.round(x * 7 + y * 13 + r * 3)}`;
  return [
    {
      form: `<path d="${outlinePath}" fill="${base}"/>${facets.join('')}`,
      depth: r * 0.09,
      gloss: 0.25,
      carve: 0,
      outline,
      grain: 0,
    },
    {
      flat: `<linearGradient id="${id}" x2=".7" y2="1"><stop stop-color="${shade(0.85)}"/><stop offset=".42" stop-color="${shade(0.25)}"/><stop offset=".46" stop-color="${shade(-0.25)}"/><stop offset="1" stop-color="${shade(0.45)}"/></linearGradient><path d="${tablePath}" fill="url(#${id})"/>`,
    },
    {
      add: `<radialGradient id="${id}g"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><g transform="translate(${(x - r * 0.36).toFixed(1)} ${(y - r * 0.44).toFixed(1)}) scale(${(r / 40).toFixed(2)})"><circle r="7" fill="url(#${id}g)" opacity=".7"/><path d="M0 -14L2 -2L14 0L2 2L0 14L-2 2L-14 0L-2 -2z" fill="#fff"/></g>`,
    },
  ];
}
