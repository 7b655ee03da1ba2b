/*
 * Turns the text drawing of the game's world into a landscape seen from above. While the module
 * loads, the drawing is read into PLACES, one rectangle per region with its kind of land and its
 * landmark. The functions height and paint then ask inland how far a point is from the coast and
 * landAt what land it has, so relief and colours agree. Finally build adds landmarks, the walled
 * city, ships and scattered plants and rocks. Positions are given as x in units and r in rows; toR
 * and toZ convert between rows and z.
 */
import { WORLD_DRAWING } from '../../../../src/adventure/map/tables/world-drawing.ts';
import { blend, hills } from '../kit/ground.js';
import { landscapeFromAbove, toR, toZ } from '../kit/landscape-from-above.js';
import { bareTree, fir, leafTree, rock } from '../kit/nature.js';
import { ship } from '../kit/vessels.js';
import * as buildings from '../kit/world-map-buildings.js';
import * as nature from '../kit/world-map-nature.js';

/** Width of the sea beside the map, and above and below, in units. */
const MARGIN = [5, 5];

const GREENS = ['#4f7040', '#61803f'];
/**
 * A kind without trees, like this one, gets rocks instead of plants in build. Without hill, height
 * and paint use 0.15.
 */
const CITY = { tone: '#b5aa98', dry: '#cfc3b0' };
const MEADOW = { tone: '#5f7a45', dry: '#8c8a4c', trees: GREENS };
const FIELDS = {
  tone: '#77853f',
  dry: '#b59a4c',
  trees: GREENS,
  patches: ['#77853f', '#b8a24e', '#97964a', '#5f7a45'],
};
const SNOW = { tone: '#dbe3f0', dry: '#f4f6fb', trees: ['#5f8088', '#8fa9b4'], hill: 0.4 };
const ROCKS = { tone: '#7f7d80', dry: '#9a9186', trees: ['#4b5f4a'], hill: 0.5 };
const OCHRE = { tone: '#b57c44', dry: '#d3a05c', hill: 0.4 };
const FIRE = { tone: '#6d443e', dry: '#965a44', hill: 0.5 };
const DEAD = { tone: '#84745c', dry: '#a08a66', hill: 0.3 };
const DARK = { tone: '#6d6286', dry: '#877994', hill: 0.3 };
const WOOD = { tone: '#3f6a4a', dry: '#55794f', trees: ['#2f5a44', '#3f6f55'] };
const ROSE = { tone: '#7d8a52', dry: '#b58a76', trees: ['#c98a94', '#a9657c', '#61803f'] };
const SAND = { tone: '#b8986c', dry: '#d8ba84', trees: GREENS };

/**
 * Joins several builders into one, because a region has room for a single landmark.
 */
const both =
  (...builds) =>
  (m) =>
    builds.forEach((build) => build(m));

const { cavern, crags, ice, mesas, range, trees } = nature;
const { abbey, castle, moon, temple, village } = buildings;

/** The land and the landmark of each region, by its map number. */
const REGIONS = {
  2: [CITY, castle({ roof: '#3f6ea8' })],
  3: [SAND, nature.serpent],
  4: [FIELDS, buildings.watch],
  5: [FIELDS, village('#8a4540')],
  6: [SNOW, range()],
  7: [SNOW, temple('#8fa8d8', moon)],
  8: [SNOW, ice('#8fdcff')],
  9: [
    MEADOW,
    both(village('#c98a3f', [[-0.3, -0.1, 0.55]]), trees(leafTree, GREENS, { size: 0.42, count: 5 })),
  ],
  10: [CITY],
  11: [WOOD, abbey('#4a6f8a')],
  12: [CITY],
  13: [CITY, village('#6a6f7a')],
  14: [CITY],
  15: [FIELDS, village('#5f7a3c')],
  16: [SAND, buildings.statue],
  17: [SAND, buildings.harbor],
  18: [DARK, castle({ roof: '#3f7a50', wall: '#8f8896', trim: '#6b6672', style: 'hat' })],
  19: [CITY, castle({ roof: '#e0a03a' })],
  20: [ROCKS, range({ color: '#8a95a6', head: '#cfd8e2' })],
  21: [MEADOW, village('#3f6f96')],
  22: [CITY],
  24: [CITY],
  25: [ROCKS, crags('#87818a')],
  26: [ROCKS, crags('#9a8470')],
  27: [DARK, crags('#4a4860')],
  28: [ROCKS, both(cavern('#8a90a8', '#dff0ff'), nature.clouds)],
  29: [OCHRE, mesas('#c27f44', '#e6b26a')],
  30: [OCHRE, nature.crownRock],
  31: [DEAD, nature.bones],
  32: [DARK, buildings.tombs],
  33: [DARK, both(cavern('#5a6490', '#8fb8ff'), moon)],
  34: [ROCKS, mesas('#8a8480', '#8aa660')],
  35: [ROCKS, both(cavern('#7a6c70', '#ff9a4a'), nature.wyrm([0.2, 1.9, -0.3]))],
  36: [
    ROSE,
    both(cavern('#94868c', '#ffb0d8'), trees(leafTree, ['#ee9cbe', '#d97ca4'], { size: 0.45, count: 8 })),
  ],
  37: [MEADOW, castle({ roof: '#4667b0', wall: '#d6cab4' })],
  38: [FIELDS],
  39: [FIELDS, castle({ roof: '#b03a3e', wall: '#dccaa8', wide: 1.5 })],
  40: [FIELDS],
  41: [FIELDS],
  42: [ROCKS, crags('#94887c')],
  43: [WOOD, temple('#3fa8a4')],
  45: [DEAD, nature.ringMountain],
  46: [DEAD, cavern('#8a7468', '#ff9a5a')],
  47: [ROSE, castle({ roof: '#cc5f86', wall: '#f2ded2', style: 'onion' })],
  48: [DARK, crags('#7a5c9c')],
  49: [FIRE, nature.volcanoes],
  50: [FIRE, cavern('#7a4a46', '#ff7a30')],
  51: [FIRE, buildings.underworldGate],
  52: [SNOW, temple('#e8b452', buildings.star)],
  53: [MEADOW, buildings.crucible],
  54: [ROSE, ice('#e0a8ff')],
  55: [DEAD, trees(fir, ['#a08c4a', '#8a7642'])],
  56: [WOOD, trees(fir, ['#2f5a44', '#3f7a5c', '#35684e'])],
  57: [DEAD, trees(bareTree, ['#3c2e33', '#4a3a3a'], { size: 0.62, count: 9 })],
};

/** Width of the land around a region, in units. */
const REACH = 1.9;
/**
 * Overrides REACH for single regions. With -9, region 3 gives -9 even inside its own cells where
 * the wave is 0, so it makes no land there and lies in the sea.
 */
const SHORT_REACH = { 3: -9, 4: 0.2, 9: 0.8, 16: 0.9, 17: 0.9, 20: 0.7, 51: 0.75 };

/**
 * Returns the left edge of a column in units. Even columns are 3 units wide, odd ones 1 unit. In the drawing, a column
 * has two characters.
 */
const offset = (column) => Math.floor(column / 2) * 4 + (column % 2) * 3;
const places = new Map();
WORLD_DRAWING.split('\n')
  .slice(1)
  .forEach((line, row) => {
    for (let column = 0; column * 2 < line.length; column++) {
      // Blank cells become 0 and other text becomes NaN, and both are skipped.
      const number = Number(line.slice(column * 2, column * 2 + 2));
      if (!number) continue;
      // The first cell found fixes top and left, as reading goes down and to the right. A region
      // that extends further left in a lower row would not be covered.
      const place = places.get(number) ?? { top: row, left: offset(column), right: 0 };
      // Right and bottom grow with each cell. A region in columns 2 and 3 of row 4 gets left 4,
      // right 8, top 4 and bottom 5. Every number in the drawing needs an entry in REGIONS, or
      // loading fails here.
      places.set(number, {
        ...place,
        right: Math.max(place.right, offset(column + 1)),
        bottom: row + 1,
        kind: REGIONS[number][0],
        landmark: REGIONS[number][1],
        reach: SHORT_REACH[number] ?? REACH,
      });
    }
  });
const PLACES = [...places.values()];
const GRID = [Math.max(...PLACES.map(({ right }) => right)), Math.max(...PLACES.map(({ bottom }) => bottom))];

/** Small islands: x, row and radius. */
const ISLETS = [
  [19.5, 12.6, 0.9],
  [21.6, 13.5, 0.5],
  [28, 11.4, 0.7],
  [24, 16.4, 1],
  [14.5, 16.4, 0.6],
  [30.5, -0.6, 0.8],
  [28.4, 0.7, 0.45],
  [12, -1.8, 0.7],
  [54.6, 17.2, 0.8],
  [-2.8, 12.8, 0.8],
];
const SHIPS = [
  [25, 12.6, 0.5],
  [33, 15.8, 0.42],
  [18, 18, 0.45],
  [53.6, 10.6, 0.45],
  [29.4, -2.4, 0.4],
  [-2.8, 9.6, 0.4],
];

/** Rivers and straits: half of their width, then the points [x, row] of their course. */
const WATERS = [
  [0.3, [37.6, 3.2], [39.5, 4.2], [39.4, 8], [39.7, 11], [39.3, 13.5], [38, 18]],
  [0.3, [3.4, 5.6], [3.5, 9], [7.3, 10], [7.6, 13], [9, 17]],
  [0.3, [54, 9.5], [47.7, 9.3], [47.4, 10.5], [47.6, 13.5]],
  [0.72, [47.6, 11.85], [54, 11.85]],
];

const noise = hills(23);
const rough = hills(31);

/**
 * Returns the distance to the nearest segment, with t clamped so that the ends count as points.
 * For the last of WATERS, (50, 12.85) gives t = 0.375 and distance 1. Neighbouring points must
 * differ, since a segment without length divides 0 by 0.
 */
function toLine(x, r, points) {
  const parts = points.slice(1).map(([x1, r1], i) => {
    const [x0, r0] = points[i];
    const [dx, dr] = [x1 - x0, r1 - r0];
    const t = Math.min(1, Math.max(0, ((x - x0) * dx + (r - r0) * dr) / (dx * dx + dr * dr)));
    return Math.hypot(x - x0 - t * dx, r - r0 - t * dr);
  });
  return Math.min(...parts);
}
/**
 * Returns the distance to a region's rectangle, 0 inside. The top is raised by 0.8 rows to make
 * room for the landmark above the name.
 */
const toPlace = (x, r, { left, right, top, bottom }) =>
  Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - 0.8 - r, 0, r - bottom));

/**
 * Negative inside an islet. The factor 0.75 stretches islets sideways: a radius of 0.9 reaches 1.2
 * units in x.
 */
const toIslet = (x, r) =>
  Math.min(...ISLETS.map(([x0, r0, reach]) => Math.hypot((x - x0) * 0.75, r - r0) - reach));

/** Returns the kind of land at a point. The borders are irregular. */
function landAt(x, r) {
  if (toIslet(x, r) < 0.8) return MEADOW;
  // Moves the point by noise before the search for the nearest region, which bends the straight
  // borders. The offset of 40 makes the two shifts differ.
  const [dx, dr] = [(rough(x * 0.6, r * 0.6) - 0.5) * 2.2, (rough(x * 0.6 + 40, r * 0.6) - 0.5) * 2.2];
  const far = PLACES.map((place) => toPlace(x + dx, r + dr, place));
  return PLACES[far.indexOf(Math.min(...far))].kind;
}

/** Returns the distance to the coast. It is negative in water. */
function inland(x, r) {
  const wave = (noise(x * 0.2 + 3, r * 0.26) - 0.5) * 6.5;
  const coasts = PLACES.map((place) => {
    const far = toPlace(x, r, place);
    // The second value guarantees land inside the rectangle when the wave cuts deep: with reach
    // 1.9, far 0 and wave -3, the first gives -1.1 and the second 0.5. Scaling the wave by reach
    // keeps the coast of small regions calmer.
    return Math.max(place.reach - far + (wave * place.reach) / REACH, Math.min(0.5, place.reach) - far);
  });
  const bend = (noise(x * 0.7, r * 0.7) - 0.5) * 0.9;
  const waters = WATERS.map(([half, ...points]) => toLine(x + bend, r, points) - half);
  // The maximum joins regions and islets into one land. The minimum comes last so that rivers cut
  // through all of it.
  return Math.min(Math.max(...coasts, wave * 0.14 - toIslet(x, r)), ...waters);
}

function height(x, z) {
  const r = toR(z);
  const land = inland(x, r);
  // The sea is part of the same surface: it sinks to -0.3 at most, plus small waves.
  if (land < 0) return Math.max(-0.3, land * 0.4) + (rough(x * 0.7, z * 1.1) - 0.5) * 0.14;
  const { hill = 0.15 } = landAt(x, r);
  // The shore climbs to 0.3 within 0.6 units, and hills reach full height one unit inland.
  return Math.min(0.3, land * 0.5) + hill * rough(x * 0.7, z * 0.7) * Math.min(1, land);
}

const SEA = { deep: '#1a4c68', shallow: '#3fa3a4', foam: '#e4efe2' };

function paint(x, y, z, steep) {
  const r = toR(z);
  const land = inland(x, r);
  if (land < 0.02) {
    const swell = (rough(x * 0.35, r * 0.9) - 0.5) * 0.7;
    // Foam fades out 0.125 units from the coast, while the shallow colour reaches about 1.6 units
    // out.
    return blend(SEA.deep, [SEA.shallow, 0.95 + land * 0.6 + swell], [SEA.foam, 0.75 + land * 6]);
  }
  const { tone, dry, patches, hill = 0.15 } = landAt(x, r);
  // Numbers slanted fields. At x = 10, r = 4 it is 8 * 5 + 2 * 3 = 46, which picks patch 2 of 4.
  // It can be negative in the margin, hence Math.abs.
  const patch = Math.floor(x * 0.8 + r * 0.2) * 5 + Math.floor(r - x * 0.15) * 3;
  return blend(
    patches ? patches[Math.abs(patch) % patches.length] : tone,
    [dry, (noise(x * 0.6, r * 0.6) - 0.35) * (patches ? 1 : 2.2)],
    [SAND.dry, 0.9 - land * 3.4],
    ['#4a4650', steep * hill],
  );
}

/** The background of the world map. The landmark of a region is above its name. */
export default (exposures) =>
  landscapeFromAbove({
    seed: 23,
    grid: GRID,
    margin: MARGIN,
    light: { detail: 4096, from: [0.5, 0.65, 0.5], sky: 1.5, fill: 1.1 },
    cell: 0.42,
    height,
    paint,
    build(m, on) {
      const { random } = m;
      // Ignore the lamps of the landmarks: they are too bright for the whole map.
      m.lamp = () => {};
      for (const { left, right, top, landmark } of PLACES)
        if (landmark) m.at(on((left + right) / 2, top - 0.25), { size: 1.15 }, () => landmark(m));
      buildings.walledCity(m, [40.1, 3.5], [51.2, 7.35], on);
      for (const [x, r, size] of SHIPS) ship(m, [x, 0, toZ(r)], { size, turn: random.between(-0.6, 0.6) });

      for (let i = 0; i < 2600; i++) {
        const [x, r] = [random.between(-4, GRID[0] + 4), random.between(-4, GRID[1] + 4)];
        // Skips water, the shore and the surroundings of regions, so that landmarks and names stay
        // clear. Fewer than 2600 items may therefore appear.
        if (inland(x, r) < 0.3 || PLACES.some((place) => toPlace(x, r, place) < 0.35)) continue;
        const { trees: leaves, dry } = landAt(x, r);
        if (leaves && random() < 0.75)
          (random() < 0.5 ? leafTree : fir)(m, on(x, r), random.between(0.22, 0.4), random.pick(leaves));
        else rock(m, on(x, r), random.between(0.06, 0.2), dry);
      }
    },
  }).paint(exposures);
