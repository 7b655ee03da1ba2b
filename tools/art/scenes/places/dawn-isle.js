/*
 * Models an island seen from above as the ground for a tile map. Tiles and the paths between them
 * determine where land is: the coast lies at a certain distance from the nearest path, and the
 * nearest tile decides the kind of land. From these two measures come the shape of the terrain,
 * its colours and the spots for scattered plants and rocks. Positions are in map units (x, r); toR
 * and toZ convert between r and the z of the scene.
 */
import * as THREE from 'three';
import { flame, lantern } from '../kit/fires.js';
import { blend, hills } from '../kit/ground.js';
import { crates, house, stall, tent } from '../kit/houses.js';
import { landscapeFromAbove, toR, toZ } from '../kit/landscape-from-above.js';
import { banner } from '../kit/monuments.js';
import { bush, crag, crystals, fir, leafTree, rock } from '../kit/nature.js';
import { box, cone, cylinder, tube } from '../kit/shapes.js';
import { ship } from '../kit/vessels.js';

// Size of the map in units. The game draws the map on top of this picture. Its tiles are 4 units apart horizontally and
// 2 units vertically. The center of the first tile is at (1.5, 0.5).
const GRID = [27, 11];
/** Width of the sea beside the map, and above and below, in units. */
const MARGIN = [7, 6];

/**
 * The field land is how far the ground reaches from a path before the sea begins, and tone and dry
 * are the two colours mixed on it. Later code compares these objects by identity, so tiles must
 * refer to them and not to copies.
 */
const VILLAGE = { land: 2.6, tone: '#648049', dry: '#94904f' };
const SHORE = { land: 2.5, tone: '#50505c', dry: '#6a6458' };
const BEACH = { land: 1.9, tone: '#a98a62', dry: '#c9ab78' };
const CAVE = { land: 2.9, tone: '#3f4452', dry: '#565a66' };

/** The tiles as [column, row], grouped by the land around them. */
const PLACES = [
  [VILLAGE, [1, 0], [2, 0], [0, 1], [1, 1], [2, 1], [1, 2]],
  [SHORE, [3, 0], [4, 0], [5, 0], [6, 0], [3, 1], [4, 1], [5, 1], [6, 1]],
  [BEACH, [2, 2], [3, 2], [4, 2], [5, 2], [2, 3], [3, 3], [4, 3], [5, 3], [2, 4], [3, 4], [4, 4], [5, 4]],
  [CAVE, [6, 2], [6, 3]],
].flatMap(([kind, ...tiles]) =>
  tiles.map(([column, row]) => ({ kind, x: column * 4 + 1.5, r: row * 2 + 0.5 })),
);

/** Paths between tiles. "0151" leads from column 0, row 1 to column 5, row 1. */
const WAYS = '0151 1012 2021 3060 3034 4041 5051 6061 2262 2224 4244 5254 2353 2454 6263'
  .split(' ')
  .map(([...digits]) => digits.map(Number))
  .map(([c0, r0, c1, r1]) => [
    [c0 * 4 + 1.5, r0 * 2 + 0.5],
    [c1 * 4 + 1.5, r1 * 2 + 0.5],
  ]);

const noise = hills(9);
const rough = hills(17);

/**
 * Returns the distance to the closest path, treating each one as a line segment. The middle of a
 * path gives 0, and a point beyond an end is measured to that end.
 */
const toWay = (x, r) =>
  Math.min(
    ...WAYS.map(([[x0, r0], [x1, r1]]) => {
      const [dx, dr] = [x1 - x0, r1 - r0];
      // The position along the path, held between its ends. For "0151", which runs from x 1.5 to
      // 21.5 at r 2.5, the point (9.5, 4) gives 160 / 400 = 0.4 and a distance of 1.5. Both ends
      // must differ: a path of length 0 gives 0 / 0, and the NaN would spoil the minimum.
      const t = THREE.MathUtils.clamp(((x - x0) * dx + (r - r0) * dr) / (dx * dx + dr * dr), 0, 1);
      return Math.hypot(x - x0 - t * dx, r - r0 - t * dr);
    }),
  );
/**
 * Finds the tile whose kind of land applies here. On a tie the earlier tile wins. The start value
 * has no place, so points must lie within 99 of some tile, or callers would read from undefined.
 */
const nearest = (x, r) =>
  PLACES.reduce(
    (best, place) => {
      // The noise is shifted by the x of the tile, so tiles in different columns get different
      // offsets and the borders between lands become ragged. The result is therefore no pure
      // distance: even at the center of a tile it can be above 0.
      const far = Math.hypot((x - place.x) * 0.8, r - place.r) + rough(x * 0.5 + place.x, r * 0.5) * 1.6;
      return far < best.far ? { far, place } : best;
    },
    { far: 99 },
  );

/** Returns the distance to the coast. It is negative in the sea. */
function inland(x, r) {
  const { place } = nearest(x, r);
  // The noise moves the coast in and out, so that it does not run parallel to the paths.
  return place.kind.land - toWay(x, r) + (noise(x * 0.28, r * 0.28) - 0.5) * 2.4;
}

/**
 * Gives the surface of both land and sea; the sea is part of the terrain, with small ripples, and
 * levels off at a depth of 0.3. On land a low shelf rises from the coast to 0.35, and hills come
 * on top of it.
 */
function height(x, z) {
  const r = toR(z);
  const land = inland(x, r);
  if (land < 0) return Math.max(-0.3, land * 0.3) + (rough(x * 0.7, z * 1.1) - 0.5) * 0.16;
  const { kind } = nearest(x, r).place;
  // Hills are 0 up to 0.7 units from a path and reach full height at 1.7, so the paths and the
  // tiles on them stay level.
  const away = Math.min(1, Math.max(0, toWay(x, r) - 0.7));
  const hill = kind === SHORE ? 1.3 : kind === CAVE ? 2.4 : kind === VILLAGE ? 0.7 : 0.3;
  return Math.min(0.35, land * 0.4) + away * hill * rough(x * 0.5, z * 0.5) * Math.min(1, land * 1.4);
}

const SEA = { deep: '#1a4c68', shallow: '#3fa3a4', foam: '#e4efe2' };

/**
 * Picks the colour for a point of the terrain. It uses the same coast as the height function, so
 * water colours and the lowered surface match.
 */
function paint(x, y, z, steep) {
  const r = toR(z);
  const land = inland(x, r);
  if (land < 0.02) {
    const swell = (rough(x * 0.35, r * 0.9) - 0.5) * 0.7;
    // Foam is a thin line: its share reaches 0 at 0.16 units from the coast (0.8 - 0.16 * 5). The
    // shallow colour lasts to about 1.9 units, more or less with the swell.
    return blend(SEA.deep, [SEA.shallow, 0.95 + land * 0.5 + swell], [SEA.foam, 0.8 + land * 5]);
  }
  const { kind } = nearest(x, r).place;
  // Tide pools occur only on the beach, away from the paths, and only where the noise exceeds
  // 0.62; otherwise the share is 0 or negative.
  const pool = kind === BEACH && toWay(x, r) > 0.75 ? (rough(x * 0.42 + 3, r * 0.55) - 0.62) * 14 : 0;
  // The path colour comes last so that it lies over the ground, rock and sand. Its share falls to
  // 0 at 0.42 units from the middle of the path.
  return blend(
    kind.tone,
    [kind.dry, (noise(x * 0.5, r * 0.5) - 0.35) * 2],
    [BEACH.dry, kind === SHORE || kind === CAVE ? 0 : 1.1 - land * 2],
    ['#4a4650', steep * (kind === BEACH ? 0.3 : 1.2)],
    ['#3c8c92', pool],
    ['#ecd2a0', (0.42 - toWay(x, r)) * 3],
  );
}

function palm(m, at, size) {
  const { random } = m;
  m.at(at, { size, turn: random() * 6 }, () => {
    m.part(
      tube(
        [
          [0, 0, 0],
          [0.1, 0.7, 0],
          [0.34, 1.5, 0],
        ],
        0.09,
        0.06,
      ),
      '#6b4c38',
    );
    // Seven steps of 0.9 make about one full circle around the top of the trunk, so the origin
    // here must equal the last point of the tube. The inner cone of a leaf lies nearly flat, and
    // the outer one tilts past the horizontal to droop.
    for (let i = 0; i < 7; i++)
      m.at([0.34, 1.5, 0], { turn: i * 0.9 + random.between(-0.2, 0.2) }, () => {
        m.part(cone(0.16, 0.75, 4), '#5d7f3f', [0, 0, 0.05], { tilt: 1.35, size: [1.2, 1, 0.35], fade: 0.4 });
        m.part(cone(0.13, 0.6, 4), '#4c6e3a', [0, -0.12, 0.62], {
          tilt: 2.1,
          size: [1.1, 1, 0.3],
          fade: 0.4,
        });
      });
  });
}

/** The background of the map of Dawn Isle. */
export default (exposures) =>
  landscapeFromAbove({
    seed: 9,
    grid: GRID,
    margin: MARGIN,
    cell: 0.4,
    height,
    paint,
    build(m, on) {
      const { random } = m;

      for (const [x, r, turn, w, roofColor] of [
        [3.6, -0.7, 0.35, 1.15, '#8a4540'],
        [7.6, -0.6, -0.4, 0.9, '#4a6f8e'],
        [-0.3, 1.5, 0.5, 0.85, '#7d6242'],
        [11.5, 1.4, -0.6, 0.8, '#8a4540'],
        [3.1, 3.7, 0.4, 0.85, '#8a6a48'],
        [3.2, 1.5, 0.5, 0.7, '#4a6f8e'],
      ])
        m.at(on(x, r), { size: w, turn }, () => house(m, [0, 0, 0], { roof: roofColor }));
      stall(m, on(7.3, 1.75), { size: 0.7, turn: 0.3 });

      for (const [x, r, s] of [
        [24, 1.4, 0.8],
        [27.2, 1.6, 0.7],
        [27, 3, 0.6],
      ])
        tent(m, on(x, r), { size: s, color: '#7a3a34' });
      flame(m, on(24.2, 2.9), 0.5);
      m.lamp([24.2, 1.4, toZ(2.9)], '#ff7a2a', 16, 7);
      banner(m, on(23.2, 2.2), { height: 1.5, color: '#22202a' });
      crates(m, on(26.8, 3.5), 5);

      for (const [x, r, w, h] of [
        [28.3, 3.6, 1.5, 3],
        [28.4, 5.4, 1.7, 3.4],
        [28.2, 7.4, 1.5, 2.6],
        [26, 8.6, 1.3, 2],
        [23.6, 8.1, 1, 1.6],
        [23.3, 5.5, 0.9, 1.6],
        [27.3, 4.3, 0.9, 2],
      ])
        crag(m, on(x, r), w, h, '#4c5064');
      for (const [x, r, s] of [
        [23.8, 6.9, 0.5],
        [27.3, 6.3, 0.6],
        [26.9, 4.7, 0.4],
        [27.4, 7.6, 0.45],
      ])
        crystals(m, on(x, r), s, '#7ad8ff', 1.8);
      m.lamp([25.5, 1.6, toZ(6)], '#5ac8ff', 20, 7);

      // The pier between the beach and the ships.
      for (let i = 0; i < 13; i++)
        m.part(box(1.5, 0.12, 0.26), i % 3 ? '#7d5a40' : '#6b4a35', [17.5, 0.42, toZ(8.7 + i * 0.21)], {
          turn: random.between(-0.05, 0.05),
        });
      // The platform is 4.2 wide around x 17.5, which puts the posts at 15.5 and 19.5 just inside
      // its edges.
      m.part(box(4.2, 0.14, 1.5), '#75543c', [17.5, 0.42, toZ(10.7)]);
      for (const [x, r] of [
        [15.5, 10.2],
        [19.5, 10.2],
        [15.5, 11.4],
        [19.5, 11.4],
      ])
        m.part(cylinder(0.11, 0.13, 1, 6), '#4b342b', [x, 0, toZ(r)]);
      lantern(m, [15.6, 0.5, toZ(10.3)], { height: 0.9, power: 6 });
      lantern(m, [19.4, 0.5, toZ(10.3)], { height: 0.9, power: 6 });
      ship(m, [21.6, 0.2, toZ(12.4)], { size: 0.95, turn: 0.25 });
      ship(m, [30.8, 0.2, toZ(0.2)], { size: 0.8, turn: -0.5, sail: '#2b2830' });

      // Tries random spots and skips the unsuitable ones, so 900 is the number of attempts and not
      // of objects.
      for (let i = 0; i < 900; i++) {
        const [x, r] = [random.between(-3, 30), random.between(-3, 13)];
        const land = inland(x, r);
        const { far, place } = nearest(x, r);
        // Keeps the waterline, the paths and the middle of the tiles free, since the map is drawn
        // there. Village tiles get a wider clearing than the others.
        if (land < 0.35 || toWay(x, r) < 0.85 || far < (place.kind === VILLAGE ? 2.3 : 1.6)) continue;
        // Leaves out the ground around the pier.
        if (r > 8.3 && x > 14.5 && x < 20.5) continue;
        // A spot that fails its random test falls through the other kinds without a match and
        // stays empty. That way about half of the village spots and 70 percent of the beach spots
        // remain bare.
        if (place.kind === VILLAGE && random() < 0.5)
          (random() < 0.6 ? leafTree : fir)(
            m,
            on(x, r),
            random.between(0.4, 0.75),
            random.pick(['#4f7040', '#61803f', '#3d5f44']),
          );
        else if (place.kind === SHORE && random() < 0.5)
          rock(m, on(x, r), random.between(0.15, 0.5), '#5a5766');
        else if (place.kind === CAVE && random() < 0.5)
          rock(m, on(x, r), random.between(0.2, 0.6), '#474c5e');
        else if (place.kind === BEACH && random() < 0.3) {
          // One draw decides between the three: 35 percent palms, 25 percent bushes and the rest
          // small rocks.
          const kind = random();
          if (kind < 0.35) palm(m, on(x, r), random.between(0.55, 0.85));
          else if (kind < 0.6)
            bush(m, on(x, r), random.between(0.4, 0.8), random.pick(['#7f8a4a', '#5f7a3c']));
          else rock(m, on(x, r), random.between(0.08, 0.24), '#8a7a6a');
        }
      }
      for (let i = 0; i < 90; i++) {
        const [x, r] = [random.between(9, 31), random.between(-3.4, 1)];
        const land = inland(x, r);
        // Only water within 0.9 units of the coast gets these rocks, so they form reefs along the
        // upper shore.
        if (land < 0 && land > -0.9) rock(m, [x, -0.1, toZ(r)], random.between(0.15, 0.5), '#43414f');
      }
    },
  }).paint(exposures);
