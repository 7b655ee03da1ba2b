import { glow } from '../engine/emblem.mjs';
import { createRandom } from '../engine/fields.mjs';
import { gem } from '../engine/gem.mjs';

const [WIDTH, HEIGHT] = [132, 100];
const GROUND = 96;
const TONES = ['#3fb4ee', '#34a2e2', '#54c2f4'];

/**
 * For each diamond pack: the size of the diamonds, their number in each row from the bottom up, and, for large packs,
 * the size of the chest.
 */
const DIAMOND_PACKS = [
  [27, [1]],
  [24, [2, 1]],
  [21, [3, 2]],
  [19, [4, 3, 1]],
  [16, [5, 4, 2]],
  [14, [6, 5, 3, 1]],
  [13, [4, 3, 1], 0.94],
  [13, [5, 4, 2], 1.12],
  [13, [6, 5, 4, 2], 1.3],
];

/** Returns the diamonds of a pack in painting order: the lowest row is last, because it is in front of the others. */
function stones(rows, r, ground, next) {
  const diamonds = rows.map((count, row) =>
    Array.from({ length: count }, (_, i) =>
      gem('diamond', TONES[Math.floor(next() * TONES.length)], {
        x: WIDTH / 2 + (i - (count - 1) / 2) * r * 1.42 + (next() - 0.5) * r * 0.3,
        y: ground - r - row * r * 0.92 + (next() - 0.5) * r * 0.24,
        r: r * (0.9 + next() * 0.2),
      }),
    ),
  );
  return diamonds.toReversed().flat(2);
}

const WOOD = '#8f5a34';
const GOLD = '#eab548';
const form = (body, depth) => ({ form: body, depth, gloss: 0.35, carve: 0, outline: 1.3 });

/** Returns the parts of an open chest: `lid` is behind the diamonds, `box` in front of them. */
function chest(size) {
  const [w, h] = [43 * size, 33 * size];
  const [left, right, top] = [WIDTH / 2 - w, WIDTH / 2 + w, GROUND - h];
  const lid = top - 26 * size;
  const band = (x) =>
    `<rect x="${x - 4 * size}" y="${top}" width="${8 * size}" height="${h}" fill="${GOLD}"/>`;
  return {
    lid: form(
      `<path d="M${left} ${top + 4}V${lid + 12}Q${left} ${lid} ${left + 14} ${lid}H${right - 14}Q${right} ${lid} ${right} ${lid + 12}V${top + 4}z" fill="${GOLD}"/><path d="M${left + 6} ${top + 4}V${lid + 13}Q${left + 6} ${lid + 6} ${left + 16} ${lid + 6}H${right - 16}Q${right - 6} ${lid + 6} ${right - 6} ${lid + 13}V${top + 4}z" fill="#5c3620"/>`,
      5,
    ),
    box: form(
      `<rect x="${left}" y="${top}" width="${2 * w}" height="${h}" rx="4" fill="${WOOD}"/><rect x="${left - 2}" y="${top - 2}" width="${2 * w + 4}" height="${7 * size}" rx="3" fill="${GOLD}"/>${[left + 12 * size, right - 12 * size].map(band).join('')}<rect x="${WIDTH / 2 - 7 * size}" y="${top - 2}" width="${14 * size}" height="${15 * size}" rx="3" fill="${GOLD}"/><circle cx="${WIDTH / 2}" cy="${top + 6 * size}" r="${2.6 * size}" fill="#4a2c1a"/>`,
      6,
    ),
    brim: GROUND - h * 0.62,
  };
}

function diamondPack([r, rows, chestSize], rank) {
  const next = createRandom(rank * 31 + 7);
  const shine = { x: WIDTH / 2, y: HEIGHT * 0.55, r: 42 + rank * 3, strength: 0.3 + rank * 0.04 };
  const around = chestSize && chest(chestSize);
  const content = stones(rows, r, around?.brim ?? GROUND, next);
  return {
    width: WIDTH,
    height: HEIGHT,
    layers: [{ flat: glow('sky', shine) }, ...(around ? [around.lid, ...content, around.box] : content)],
  };
}

/** Icons of the diamond packs that players can buy, from the smallest to the largest. */
export const pile = {
  name: 'pile',
  icons: DIAMOND_PACKS.map((row, i) => ({
    name: `pile-${i + 1}`,
    cell: [WIDTH, HEIGHT],
    draw: () => diamondPack(row, i),
  })),
};
