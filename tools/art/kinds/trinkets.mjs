import { object } from '../engine/emblem.mjs';
import { TRINKETS } from '../names/trinkets.mjs';
import { halo } from './items.mjs';

export const trinket = {
  name: 'trinket',
  icons: Object.entries(TRINKETS).flatMap(([quality, kinds]) =>
    kinds.map(([icon, tint], i) => ({
      name: `trinket-${Number(quality) * 1000 + i + (quality === '1' ? 0 : 1)}`,
      cell: [85, 85],
      draw: () => object(icon, tint, { behind: halo(Number(quality) - 1), gloss: 0.6 }),
    })),
  ),
};
