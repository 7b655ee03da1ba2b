/*
 * Describes the icons of items, hero shards, gems and artifacts, each as a name, a cell size and a
 * function that builds the layers on demand. Small factories such as coin, sigil and chest take
 * colors and an icon name and return such a function, so the tables stay short; one-off pictures
 * are written out in place. Nearly everything passes through scene, which wraps the layers in a
 * 100 by 100 canvas. Layers are listed from the back to the front.
 */
import { QUALITY_COLORS, color, mix } from '../engine/colors.mjs';
import { emblemLayers, emblem, emblemScene } from '../engine/emblem.mjs';
import { gem } from '../engine/gem.mjs';

/**
 * Takes single layers and lists of layers mixed. An empty list adds nothing, which is how callers
 * leave out an optional part. Just one level of nesting is flattened.
 */
const scene = (...layers) => ({ width: 100, height: 100, layers: layers.flat() });

/**
 * Returns a function, so the colors are worked out when the icon is drawn and not when the table
 * is built.
 */
export const coin = (metal, icon, tint) => () => {
  const tone = color(metal);
  // The darker disc has the same radius as the face but sits 4 units to the right and 6 down, so
  // it shows as the thick edge of the coin. The inner disc of radius 30 is darkened and casts no
  // shadow, which makes a field for the emblem to stand out from.
  return scene(
    {
      form: `<circle cx="52" cy="54" r="42" fill="${mix(tone, '#2a1206', 0.45)}"/>`,
      depth: 4,
      gloss: 0.3,
      carve: 0,
    },
    {
      form: `<circle cx="48" cy="48" r="42" fill="${tone}"/><circle cx="48" cy="48" r="35" fill="none" stroke="${mix(tone, '#2a1206', 0.3)}" stroke-width="2" stroke-dasharray="2 3"/>`,
      depth: 5,
      gloss: 0.7,
      carve: 0.6,
    },
    {
      form: `<circle cx="48" cy="48" r="30" fill="${mix(tone, '#2a1206', 0.28)}"/>`,
      depth: 3,
      gloss: 0.2,
      carve: 0,
      outline: 0.4,
      shadow: 0,
    },
    { form: emblem(icon, tint, { size: 42, x: 48, y: 48 }), depth: 3, gloss: 0.6, carve: 0, outline: 0.9 },
  );
};

/**
 * Stacks a gold plate, a hexagonal gem and an emblem. The gem's radius of 38 stays inside the
 * plate, whose border remains visible as a setting.
 */
const sigil = (stone, icon, tint) => () =>
  scene(
    {
      form: '<path d="M50 3L86 20L97 56L74 92H26L3 56L14 20z" fill="#e0a840"/>',
      depth: 5,
      gloss: 0.6,
      carve: 0,
    },
    gem('hexagon', stone, { r: 38, y: 50, table: 0.8 }),
    { form: emblem(icon, tint, { size: 46, y: 50 }), depth: 3, gloss: 0.4, carve: 0, outline: 1.1 },
  );

const ingots = (metal) => () => {
  const tone = color(metal);
  // One fill gives three faces: the plain metal, a darker front and a lighter top. The bar is 56
  // wide and spans y 2 to 34 before it is moved.
  const bar = (x, y) =>
    `<g transform="translate(${x} ${y})"><path d="M0 22L10 2H46L56 22L52 34H4z" fill="${tone}"/><path d="M0 22H56L52 34H4z" fill="${mix(tone, '#2a1206', 0.3)}"/><path d="M12 6H44L50 18H6z" fill="${mix(tone, '#ffffff', 0.35)}"/></g>`;
  // The lower bars span x -1 to 55 and 45 to 101, so they overlap by 10. The upper bar ends at y
  // 58, exactly where the lower ones begin, so a change to one offset opens a gap or an overlap in
  // the stack.
  return scene(
    { form: bar(-1, 56), depth: 3, gloss: 0.7, carve: 0.4 },
    { form: bar(45, 56), depth: 3, gloss: 0.7, carve: 0.4 },
    { form: bar(22, 24), depth: 3, gloss: 0.7, carve: 0.4 },
  );
};

/**
 * The options are spread last, so an entry can replace the default gloss.
 */
const emblemOf = (icon, tint, options) => () => emblemScene(icon, tint, { gloss: 0.5, ...options });

/**
 * The stone is optional; without one, the cut is ignored and the chest is drawn bare. The gem's
 * center at (36, 58) is fitted to the chest icon at size 96 and has to move if that size changes.
 */
const chest = (wood, metal, stone, cut) => () =>
  scene(
    emblemLayers('locked-chest', `${wood} ${metal} iron`, { size: 96, gloss: 0.35 }),
    stone ? gem(cut, stone, { x: 36, y: 58, r: 12 }) : [],
  );

const fourLeafClover = () => {
  const leaf = 'M50 50C34 46 26 30 34 20C42 10 50 18 50 24C50 18 58 10 66 20C74 30 66 46 50 50z';
  // The leaf is drawn pointing up from the center and then turned onto a diagonal. The shift of 2
  // applies before the turn, so each leaf moves along its own axis and its tip passes the center,
  // which closes the gap between the four.
  const leaves = [45, 135, 225, 315].map(
    (turn) => `<path transform="rotate(${turn} 50 50) translate(0 2)" d="${leaf}" fill="#4fb43f"/>`,
  );
  // The same angles as for the leaves keep each vein on the axis of its leaf.
  const veins = [45, 135, 225, 315].map(
    (turn) =>
      `<path transform="rotate(${turn} 50 50)" d="M50 46V28" stroke="#a6e068" stroke-width="3" stroke-linecap="round"/>`,
  );
  // The stem comes first so that the leaves cover its upper end. The veins follow the leaves
  // inside one form, or they would be hidden.
  return scene(
    {
      form: '<path d="M50 52Q54 78 70 94" fill="none" stroke="#2f7a34" stroke-width="7" stroke-linecap="round"/>',
      depth: 3,
    },
    { form: leaves.join('') + veins.join(''), depth: 6, gloss: 0.35, carve: 0.4 },
  );
};

/**
 * The key becomes the number in the icon's name. Each value must be a function without parameters:
 * calls such as coin(...) run at load and return one, while the entries written out in place are
 * such functions themselves. Whole-number keys are listed in ascending order, wherever a new entry
 * is inserted.
 */
const ITEMS = {
  10001: emblemOf('medal', 'gold red crimson'),
  10002: () =>
    scene(gem('drop', 'violet', { r: 46, y: 52 }), {
      form: emblem('ghost', 'white>cyan', { size: 44, y: 58 }),
      depth: 3,
      gloss: 0.3,
      carve: 0,
    }),
  10003: emblemOf('sailboat', 'white>cloth wood red', { holeColor: 'sky' }),
  10004: emblemOf('wax-seal', 'red>crimson gold'),
  10005: coin('bronze', 'lion', 'gold amber'),
  10006: () => scene(emblemLayers('crystal-growth', 'lime>teal green', { gloss: 0.8, depth: 3 })),
  10007: emblemOf('ticket', 'red>crimson gold white'),
  10008: coin('silver', 'shamrock', 'white'),
  10009: coin('gold', 'shamrock', 'yellow'),
  10010: sigil('indigo', 'pentacle', 'white>cyan'),
  10011: emblemOf('tied-scroll', 'paper red gold'),
  10012: sigil('orange', 'all-seeing-eye', 'white>yellow'),
  10013: emblemOf('round-potion', 'cyan>blue sky white', { holeColor: 'navy' }),
  10014: emblemOf('crystal-ball', 'violet>indigo gold white'),
  10015: emblemOf('wanted-reward', 'paper red wood'),
  10016: emblemOf('ship-wheel', 'gold>bronze red white'),
  10017: sigil('rose', 'shaking-hands', 'white>yellow'),
  10018: ingots('silver'),
  10019: ingots('gold'),
  10020: emblemOf('infinity', 'amber>orange yellow', { holeColor: 'open' }),
  10021: fourLeafClover,
  10022: emblemOf('spoted-flower', 'rose>magenta yellow white'),
  10023: emblemOf('feather', 'white>sky cyan'),
  10024: emblemOf('ringing-bell', 'gold>bronze red'),
  10025: coin('gold', 'crossed-swords', 'yellow white'),
  10026: sigil('purple', 'magnifying-glass', 'white>yellow'),
  20021: emblemOf('scroll-unfurled', 'paper crimson gold'),
  20022: () =>
    scene(gem('shield', 'orange', { r: 44 }), {
      form: emblem('eye-of-horus', 'white>yellow', { size: 50, y: 46 }),
      depth: 2.4,
      gloss: 0.4,
      carve: 0,
    }),
  20023: emblemOf('calendar', 'violet>purple white gold'),
  20024: emblemOf('calendar', 'gold>orange white red'),
  20025: emblemOf('chest', 'wood gold iron'),
  20026: emblemOf('chest', 'blue gold steel'),
  20027: emblemOf('chest', 'purple gold steel'),
  30001: chest('green', 'gold', 'lime', 'round'),
  30002: chest('purple', 'yellow', 'yellow', 'star'),
  30003: chest('indigo', 'gold', 'violet', 'hexagon'),
  30004: chest('plum', 'silver', 'sky', 'emerald'),
  30005: chest('crimson', 'gold', 'red', 'shield'),
  30006: chest('white', 'gold', 'amber', 'sun'),
  40001: emblemOf('gem-pendant', 'sky>blue ice'),
  40002: emblemOf('gem-pendant', 'violet>purple rose'),
  40003: emblemOf('gem-pendant', 'amber>orange yellow'),
  40004: emblemOf('gem-pendant', 'rose>red amber'),
  40005: emblemOf('gem-necklace', 'amber>orange yellow'),
  40006: emblemOf('gem-necklace', 'rose>red amber'),
  50001: emblemOf('crab-claw', 'orange>red bone'),
  50002: emblemOf('love-letter', 'paper red crimson'),
  50003: emblemOf('horse-head', 'leather wood', { holeColor: 'open' }),
};

const items = Object.entries(ITEMS).map(([id, draw]) => ({ name: `item-${id}`, cell: [100, 100], draw }));

/** The colors of a hero shard's crystal and of the helmet on it, by the hero's number of stars. */
const SHARDS = {
  1: [QUALITY_COLORS[0], 'white>steel'],
  2: [QUALITY_COLORS[1], 'white>lime'],
  3: [QUALITY_COLORS[2], 'white>sky'],
  4: [QUALITY_COLORS[3], 'white>violet'],
  5: [QUALITY_COLORS[4], 'white>yellow'],
  7: ['#6a4ad8', 'yellow>white'],
  8: [QUALITY_COLORS[5], 'white>amber'],
};
/**
 * Up to 5 stars the quality index is the star minus one; 7 has a color of its own and 8 takes
 * index 5. There is no row for 6, so no shard-6 comes out.
 */
const shards = Object.entries(SHARDS).map(([star, [tone, tint]]) => ({
  name: `shard-${star}`,
  cell: [100, 100],
  // The three loose splinters lie behind the crystal in a lighter tone. The tone reaches mix
  // without passing through color(), so a row here has to hold a color value, whereas the rows of
  // GEMS may hold names.
  draw: () =>
    scene(
      {
        form: `<g fill="${mix(tone, '#ffffff', 0.2)}"><path d="M10 30L22 22L24 44L12 50z"/><path d="M80 74L94 66L92 86L82 92z"/><path d="M78 10L88 14L84 26z"/></g>`,
        depth: 2,
        gloss: 0.8,
        carve: 0,
      },
      gem('shield', tone, { r: 46, table: 0.72 }),
      {
        form: emblem('spartan-helmet', tint, { size: 50, y: 47 }),
        depth: 3,
        gloss: 0.5,
        carve: 0,
        outline: 1.2,
      },
    ),
}));

/** Shape and color of the gems, from the worst to the best. */
const GEMS = [
  ['pebble', '#d4dce4'],
  ['hexagon', '#e4eef6'],
  ['drop', 'green'],
  ['emerald', 'lime'],
  ['drop', 'blue'],
  ['round', 'sky'],
  ['navette', 'cyan'],
  ['emerald', 'purple'],
  ['hexagon', 'indigo'],
  ['heart', 'violet'],
  ['drop', 'orange'],
  ['round', 'amber'],
  ['shield', '#ff7a1c'],
  ['diamond', '#f09a3c'],
  ['drop', 'red'],
  ['emerald', '#e8503a'],
  ['shield', '#d82a1c'],
  ['heart', 'crimson'],
  ['star', '#f04a6a'],
  ['sun', '#ff3a1c'],
];
/**
 * The position in GEMS sets both the name, gem-1001 to gem-1020, and the richness of the setting,
 * so a row moved within the table changes its mount as well.
 */
const gems = GEMS.map(([cut, tone], i) => ({
  name: `gem-${1001 + i}`,
  cell: [100, 100],
  // The first 7 gems are bare and larger. From index 7 a silver ring is added, from 10 four gold
  // points, and from 14 the ring turns gold and the points become eight. Four points stand at 45,
  // 135, 225 and 315 degrees; eight start at 22.5 and follow every 45. Their bases lie 34 units
  // from the center, beneath the disc of radius 41, and their tips at 49, so just the ends stick
  // out past the ring.
  draw: () =>
    scene(
      i < 10
        ? []
        : {
            form: Array.from(
              { length: i < 14 ? 4 : 8 },
              (_, k) =>
                `<path transform="rotate(${(k * 360) / (i < 14 ? 4 : 8) + (i < 14 ? 45 : 22.5)} 50 50)" d="M44 16L50 1L56 16z" fill="#eab548"/>`,
            ).join(''),
            depth: 2.4,
            gloss: 0.7,
            carve: 0,
          },
      i < 7
        ? []
        : {
            form: `<circle cx="50" cy="50" r="41" fill="${mix(color(tone), '#0c0414', 0.72)}"/><circle cx="50" cy="50" r="43" fill="none" stroke="${i < 14 ? '#cfd8e6' : '#eab548'}" stroke-width="5"/>`,
            depth: 2.6,
            gloss: 0.7,
            carve: 0,
          },
      gem(cut, tone, { r: i < 7 ? 44 : 37 }),
    ),
}));

/**
 * Icon, its colors, the gem's color and the gem's center. The center is fitted to the icon, so it
 * has to be set anew when the icon changes.
 */
const ARTIFACTS = [
  ['relic-blade', 'gold|silver@36', 'red', [28, 72]],
  ['bird-scepter', 'gold>violet white', 'cyan', [50, 24]],
  ['templar-shield', 'gold>bronze white', 'sky', [50, 42]],
  ['battle-axe', 'plum>violet steel', 'magenta', [56, 42]],
  ['thor-hammer', 'orange>red gold', 'yellow', [62, 34]],
];
const artifacts = ARTIFACTS.map(([icon, tint, stone, [x, y]], i) => ({
  name: `artifact-${1001 + i}`,
  cell: [100, 100],
  // Even indexes get a round gem and odd ones a drop. The gem comes after the icon's layers so
  // that it lies on top.
  draw: () =>
    scene(
      emblemLayers(icon, tint, { gloss: 0.7, size: 96 }),
      gem(i % 2 ? 'drop' : 'round', stone, { x, y, r: 9 }),
    ),
}));

export const item = { name: 'item', icons: [...items, ...shards, ...gems, ...artifacts] };
