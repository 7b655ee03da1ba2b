/*
 * Describes icons for items, hero shards, gems and artifacts as names, cell sizes and functions
 * that draw on demand. Items, gems and artifacts hand an icon name and its colours to object, with
 * a glow behind; shards are put together here from their own layers. A quality from 0 to 5 sets
 * the glow of items and gems through halo, while artifacts use fixed colours. Names come from the
 * table keys or from row positions, so the order of the gem and artifact rows matters.
 */
import { QUALITY_COLOURS } from '../engine/colours.mjs';
import { body, glow, object } from '../engine/emblem.mjs';

/** Quality (0 to 5), emblem, colours and options of every item. */
const ITEMS = {
  10001: [3, 'medal', 'gold red crimson'],
  10002: [3, 'soul-vessel', 'violet>purple cyan white'],
  10003: [3, 'sailboat', 'white>cloth wood red'],
  10004: [3, 'wax-seal', 'red>crimson gold'],
  10005: [4, 'lion', 'gold>bronze amber'],
  10006: [4, 'crystal-growth', 'lime>teal green'],
  10007: [3, 'ticket', 'red>crimson gold white'],
  10008: [3, 'clover', 'silver>steel white'],
  10009: [4, 'clover', 'gold>amber yellow'],
  10010: [3, 'pentacle', 'violet>purple cyan'],
  10011: [4, 'tied-scroll', 'paper red gold'],
  10012: [4, 'all-seeing-eye', 'gold>amber sky white'],
  10013: [3, 'round-potion', 'cyan>blue sky white'],
  10014: [3, 'crystal-ball', 'violet>indigo gold white'],
  10015: [4, 'wanted-reward', 'paper red wood'],
  10016: [4, 'ship-wheel', 'gold>bronze red white'],
  10017: [3, 'shaking-hands', 'skin rose white'],
  10018: [3, 'gold-bar', 'silver>steel white'],
  10019: [4, 'gold-bar', 'gold>amber yellow'],
  10020: [4, 'infinity', 'amber>orange yellow'],
  10021: [3, 'shamrock', 'lime>green forest'],
  10022: [3, 'lotus-flower', 'rose>magenta white'],
  10023: [3, 'feather', 'white>sky cyan'],
  10024: [3, 'ringing-bell', 'gold>bronze red'],
  10025: [4, 'crown-coin', 'gold amber yellow'],
  10026: [3, 'magnifying-glass', 'gold sky wood'],
  20021: [3, 'scroll-unfurled', 'paper crimson gold'],
  20022: [4, 'eye-of-horus', 'gold>amber sky'],
  20023: [3, 'calendar', 'violet>purple white gold'],
  20024: [4, 'calendar', 'gold>orange white red'],
  20025: [1, 'chest', 'wood gold iron'],
  20026: [2, 'chest', 'blue gold steel'],
  20027: [3, 'chest', 'purple gold steel'],
  30001: [4, 'locked-chest', 'green gold red'],
  30002: [5, 'locked-chest', 'purple yellow white'],
  30003: [5, 'locked-chest', 'indigo gold white'],
  30004: [5, 'locked-chest', 'plum silver gold'],
  30005: [5, 'locked-chest', 'crimson gold steel'],
  30006: [5, 'locked-chest', 'gold white red'],
  40001: [2, 'gem-pendant', 'sky>blue ice'],
  40002: [3, 'gem-pendant', 'violet>purple rose'],
  40003: [4, 'gem-pendant', 'amber>orange yellow'],
  40004: [5, 'gem-pendant', 'rose>red amber'],
  40005: [4, 'gem-necklace', 'amber>orange yellow'],
  40006: [5, 'gem-necklace', 'rose>red amber'],
  50001: [0, 'crab-claw', 'orange>red bone'],
  50002: [0, 'envelope', 'paper red'],
  50003: [0, 'horse-head', 'leather wood'],
};

/**
 * Qualities 0 and 1 get an empty string and thus no glow. Above that the strength rises with the
 * quality, from 0.26 at 2 to 0.47 at 5.
 */
export const halo = (quality) =>
  quality > 1 ? glow(QUALITY_COLOURS[quality], { r: 50, strength: 0.12 + quality * 0.07 }) : '';

const items = Object.entries(ITEMS).map(([id, [quality, icon, tint, options]]) => ({
  name: `item-${id}`,
  cell: [100, 100],
  // A row may end with an options object, which overrides the gloss and the glow because it is
  // spread last. A row without one spreads undefined, which adds nothing.
  draw: () => object(icon, tint, { behind: halo(quality), gloss: 0.5, ...options }),
}));

/** A star hero's shard: a splinter of crystal that holds a helm, in the colour of its star. */
const SHARDS = {
  1: ['silver', 'steel', 0],
  2: ['lime', 'green', 1],
  3: ['sky', 'blue', 2],
  4: ['violet', 'purple', 3],
  5: ['yellow', 'orange', 4],
  7: ['white', 'indigo', 5],
  8: ['amber', 'red', 5],
};
/**
 * The third value indexes the quality colours and is not the star itself: star 5 uses index 4,
 * while 7 and 8 share index 5 and so differ just in their glow and helm.
 */
const shards = Object.entries(SHARDS).map(([star, [from, to, quality]]) => ({
  name: `shard-${star}`,
  cell: [100, 100],
  draw: () => {
    const crystal = `<linearGradient id="c" x2=".4" y2="1"><stop stop-color="${QUALITY_COLOURS[quality]}"/><stop offset="1" stop-color="${QUALITY_COLOURS[quality]}"/></linearGradient>`;
    // The order carries the effect: the glow lies behind the crystal, the facets shade it, the
    // helm stands on them, and the last highlight passes over the helm as if it were inside. The
    // facets reuse corners of the outline, such as 52 3 and 60 97, so a change to the outline has
    // to be repeated in them.
    return {
      width: 100,
      height: 100,
      layers: [
        { flat: glow(to, { strength: 0.5 }) },
        {
          form: `${crystal}<path fill="url(#c)" d="M52 3L82 26 88 58 60 97 34 90 12 62 18 24z"/>`,
          depth: 8,
          gloss: 0.8,
          carve: 0,
        },
        {
          flat: '<path fill="#fff" opacity=".3" d="M52 3L60 30 18 24z"/><path fill="#fff" opacity=".14" d="M60 30L82 26 88 58 66 66z"/><path fill="#120820" opacity=".3" d="M12 62L34 90 60 97 66 66 40 60z"/>',
        },
        ...body('spartan-helmet', `${from}>${to} white`, { size: 52, x: 50, y: 51, depth: 3 }),
        { add: '<path d="M52 3L60 30 82 26z" fill="#fff" opacity=".5"/>' },
      ],
    };
  },
}));

/** Gems grow from a pebble to a many-pointed jewel through twenty levels. */
const GEM_SHAPES = [
  'stone-sphere',
  'rupee',
  'emerald',
  'saphir',
  'topaz',
  'cut-diamond',
  'gems',
  'amethyst',
  'fire-gem',
  'beveled-star',
];
/**
 * The length of this list sets the number of gems. Two neighbouring levels share a shape, so 20
 * tints need the 10 entries of GEM_SHAPES, and a further tint needs another shape.
 */
const GEM_TINTS = [
  'white>silver white',
  'ice>silver white',
  'lime>green ice',
  'green>forest lime',
  'cyan>blue white',
  'sky>indigo white',
  'ice>teal white',
  'violet>purple rose',
  'purple>plum violet',
  'rose>purple white',
  'yellow>orange white',
  'amber>orange yellow',
  'yellow>red amber',
  'amber>crimson yellow',
  'orange>red yellow',
  'rose>red amber',
  'red>crimson amber',
  'rose>crimson white',
  'rose>magenta white',
  'yellow>crimson white',
];
const gems = GEM_TINTS.map((tint, i) => ({
  name: `gem-${1001 + i}`,
  cell: [100, 100],
  draw: () => {
    // Quality by level, one number per tint. A level beyond the list would get undefined, for
    // which halo returns no glow.
    const quality = [0, 0, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 5, 5][i];
    // For gem-1006, i is 5: the shape is 'emerald' at index 2, the quality is 2 and the size is
    // 81.5. The size grows by 0.7 a level, up to 91.3 for the last gem.
    return object(GEM_SHAPES[Math.floor(i / 2)], tint, {
      behind: halo(quality),
      gloss: 1,
      depth: 7,
      size: 78 + i * 0.7,
    });
  },
}));

const ARTIFACTS = [
  ['two-handed-sword', 'gold|steel@34 red'],
  ['bird-scepter', 'gold>violet cyan white'],
  ['templar-shield', 'gold>bronze sky red'],
  ['battle-axe', 'plum>violet cyan steel'],
  ['thor-hammer', 'orange>red gold wood'],
];
const artifacts = ARTIFACTS.map(([icon, tint], i) => ({
  name: `artifact-${1001 + i}`,
  cell: [100, 100],
  // Artifacts carry no quality, so the glow colour is picked by position. The list has to stay in
  // step with the rows of ARTIFACTS.
  draw: () =>
    object(icon, tint, {
      behind: glow(['amber', 'violet', 'sky', 'purple', 'orange'][i], { strength: 0.6 }),
      gloss: 0.7,
    }),
}));

/**
 * The four groups use different name prefixes, so their names cannot clash although gems and
 * artifacts both count from 1001.
 */
export const item = { name: 'item', icons: [...items, ...shards, ...gems, ...artifacts] };
