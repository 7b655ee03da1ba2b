import { object } from '../engine/emblem.mjs';
import { gem } from '../engine/gem.mjs';
import { TRINKETS } from '../names/trinkets.mjs';

/** An emblem, or with "gem:" and a cut a stone of its own. */
const draw = (sign, tint) =>
  sign.startsWith('gem:')
    ? { width: 100, height: 100, layers: gem(sign.slice(4), tint, { r: 45 }) }
    : object(sign, tint, { gloss: 0.6, size: 94 });

export const trinket = {
  name: 'trinket',
  icons: Object.entries(TRINKETS).flatMap(([quality, kinds]) =>
    kinds.map(([sign, tint], i) => ({
      name: `trinket-${Number(quality) * 1000 + i + (quality === '1' ? 0 : 1)}`,
      cell: [85, 85],
      draw: () => draw(sign, tint),
    })),
  ),
};
