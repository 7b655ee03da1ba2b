import { CLASSES, FACTIONS, FACTION_COLORS, QUALITIES, QUALITY_COLORS } from '../engine/colors.mjs';
import { emblem, emblemScene } from '../engine/emblem.mjs';
import { gem } from '../engine/gem.mjs';
import { crest, crystals, diamond, medal, scene, summonStone } from './core-parts.mjs';
import { FORMS } from './gear-forms.mjs';
import { stars, wings } from './stars.mjs';

/**
 * Creates icons whose names start with `kind`. Each row has the name of an icon in the package
 * `@iconify-json/game-icons`, its colors (see `emblem` in `engine/emblem.mjs`) and options for `emblemScene`. A row can
 * also be a function that returns a scene.
 */
const icons = (kind, cell, rows) =>
  Object.entries(rows).map(([rest, row]) => ({
    name: `${kind}-${rest}`,
    cell,
    draw: typeof row === 'function' ? row : () => emblemScene(row[0], row[1], { size: 94, ...row[2] }),
  }));

const assets = icons('asset', [100, 100], {
  'achievement-point': ['trophy-cup', 'gold amber red'],
  'bounty-point': ['wanted-reward', 'paper wood red'],
  gold: ['two-coins', 'gold paleGold amber', { gloss: 0.7 }],
  diamond,
  gear: () => scene(FORMS.armor({ main: '#b3c0d6', trim: '#f0b438', stone: '#d93a30', quality: 3, tier: 7 })),
  exp: ['star-formation', 'sky>blue white cyan'],
  'expedition-energy': ['power-lightning', 'yellow>orange gold white'],
  'expedition-heal': ['health-potion', 'green>teal lime white'],
  'expedition-revive': ['angel-wings', 'white>sky gold yellow'],
  'guild-exp': ['vertical-banner', 'blue>navy gold white'],
  hero: ['spartan-helmet', 'steel red gold'],
  'hero-exp': ['open-book', 'violet>purple paper gold'],
  item: ['knapsack', 'leather gold wood'],
  'summon-shard': summonStone,
  trinket: ['gem-pendant', 'gold magenta purple', { gloss: 0.6 }],
  'vip-exp': ['crown', 'gold red magenta', { gloss: 0.6 }],
  'solitary-coin': ['crown-coin', 'silver steel iron', { gloss: 0.7 }],
  'solitary-energy': ['candle-flame', 'amber>red yellow bone'],
  'solitary-heal': ['round-potion', 'rose>red crimson white'],
  'solitary-poison': ['poison-bottle', 'lime>green plum white'],
  crystal: crystals,
});

const features = icons('feature', [64, 64], {
  arena: ['crossed-swords', 'steel gold red'],
  artifact: ['relic-blade', 'gold|sky@36 white', { holeColor: 'navy' }],
  'daily-quest': ['scroll-quill', 'paper red gold'],
  event: ['celebration-fire', 'orange>red yellow gold'],
  expedition: ['sailboat', 'white>cloth wood red'],
  treasure: ['open-treasure-chest', 'wood gold yellow'],
  guild: ['medieval-gate', 'bone>stone red gold', { holeColor: '#4a3a44' }],
  'hero-management': ['spartan-helmet', 'steel red gold'],
  'leader-board': ['podium', 'gold>amber red'],
  lineup: ['meeple-group', 'sky>blue'],
  achievement: ['laurels-trophy', 'gold>amber green'],
  'diamond-store': diamond,
  store: ['shop', 'paper red gold', { holeColor: '#6a4028' }],
  'summon-hero': ['magic-gate', 'stone violet magenta', { holeColor: '#35155c' }],
  bounty: ['wanted-reward', 'paper wood red'],
  tower: ['white-tower', 'bone>stone indigo gold'],
  trial: ['tribal-mask', 'amber>red bone gold'],
  travel: ['treasure-map', 'paper red forest', { holeColor: 'crimson' }],
  wheel: ['ship-wheel', 'gold>bronze red white'],
  solitary: ['dungeon-gate', 'stone>ash amber iron', { holeColor: '#1a1424' }],
  'battle-pass': ['ribbon-medal', 'gold red blue'],
  adventure: ['compass', 'gold steel red', { holeColor: 'navy' }],
  campaign: ['tower-flag', 'stone red gold'],
  auction: ['gavel', 'wood gold bronze'],
  'team-arena': ['swords-emblem', 'red>crimson gold silver'],
  'world-boss': ['spiked-dragon-head', 'red>crimson amber bone'],
  community: ['conversation', 'white>sky amber', { holeColor: 'blue' }],
});

const CLASS_SIGNS = [
  ['red', 'broadsword', 'gold|white@36'],
  ['blue', 'crystal-wand', 'white>cyan gold'],
  ['gold', 'sunbeams', 'white>yellow'],
  ['purple', 'plain-dagger', 'white gold'],
  ['green', 'high-shot', 'white>lime'],
];
const classes = CLASSES.map((_, i) => ({
  name: `class-${1000 + i}`,
  cell: [48, 48],
  draw: () => crest(CLASS_SIGNS[i][0], emblem(CLASS_SIGNS[i][1], CLASS_SIGNS[i][2], { size: 62, y: 48 })),
}));

const FACTION_ICONS = {
  1000: ['skull-crossed-bones', 'undead'],
  1001: ['crystal-eye', 'arcane'],
  1002: ['daemon-skull', 'demon'],
  1003: ['three-leaves', 'nature'],
  1004: ['evil-moon', 'shadow'],
  1005: ['sun', 'light'],
};
const factions = Object.entries(FACTION_ICONS).map(([id, [icon, faction]]) => ({
  name: `faction-${id}`,
  cell: [48, 48],
  draw: () =>
    medal(
      FACTION_COLORS[faction],
      emblem(icon, `${FACTION_COLORS[faction].rim}>${FACTION_COLORS[faction].accent}`, { size: 58 }),
    ),
}));
for (const [id, members] of Object.entries({
  1100: [0, 1, 2, 3, 4, 5],
  1101: [0, 1, 2, 3],
  1102: [4, 5],
  1103: [0, 1, 2, 3],
}))
  factions.push({ name: `faction-${id}`, cell: [48, 48], draw: () => wheelOfFactions(members) });

function wheelOfFactions(members) {
  const share = (Math.PI * 2) / members.length;
  const slices = members.map((member, i) => {
    const [a, b] = [i * share - Math.PI / 2, (i + 1) * share - Math.PI / 2];
    const at = (angle) => `${50 + Math.cos(angle) * 39} ${50 + Math.sin(angle) * 39}`;
    return `<path fill="${FACTION_COLORS[FACTIONS[member]].accent}" d="M50 50L${at(a)}A39 39 0 0 1 ${at(b)}z"/>`;
  });
  return {
    width: 100,
    height: 100,
    layers: [
      {
        form: '<circle cx="50" cy="50" r="47" fill="#e0ac44"/>',
        depth: 5,
        gloss: 0.5,
        carve: 0,
        outline: 1.5,
      },
      { form: slices.join(''), depth: 7, gloss: 0.35, carve: 0, outline: 0.6 },
      {
        form: emblem('flat-star', 'white>paleGold', { size: 34 }),
        depth: 3,
        gloss: 0.5,
        carve: 0,
        outline: 1.2,
      },
    ],
  };
}

const qualities = [...QUALITIES.keys(), 100].map((quality) => ({
  name: `quality-${1000 + quality}`,
  cell: [48, 48],
  draw: () =>
    quality === 100 ? rainbowStone() : scene(gem('diamond', QUALITY_COLORS[quality], { r: 47, y: 48 })),
}));

/** The icon for "any quality" has the colors of all qualities. */
function rainbowStone() {
  const slices = QUALITY_COLORS.map((tone, i) => {
    const at = (turn) =>
      `${(50 + Math.sin((turn * Math.PI) / 3) * 46).toFixed(1)} ${(50 - Math.cos((turn * Math.PI) / 3) * 46).toFixed(1)}`;
    return `<path d="M50 50L${at(i)}L${at(i + 1)}z" fill="${tone}"/>`;
  });
  return scene(
    { form: slices.join(''), depth: 6, gloss: 0.5, carve: 0 },
    { add: '<path d="M50 4L90 27L50 50L10 27z" fill="#fff" opacity=".3"/>' },
  );
}

const slots = icons('slot', [64, 64], {
  weapon: ['broadsword', 'iron'],
  ring: ['ring', 'iron'],
  helmet: ['crested-helmet', 'iron'],
  armor: ['breastplate', 'iron'],
  belt: ['belt', 'iron'],
  boots: ['boots', 'iron'],
  cloak: ['cloak', 'iron'],
  bracers: ['bracers', 'iron'],
  gloves: ['gauntlet', 'iron'],
  shield: ['checked-shield', 'iron'],
  trinket: ['gem-pendant', 'iron'],
  mount: ['horse-head', 'iron'],
  gem: ['cut-diamond', 'iron'],
});

const tabs = icons('tab', [64, 64], {
  home: ['medieval-gate', 'bone>stone red gold', { holeColor: '#4a3a44' }],
  hero: ['spartan-helmet', 'steel red gold'],
  bag: ['knapsack', 'leather gold wood'],
  character: ['character', 'sky>blue skin gold'],
  social: ['conversation', 'white>sky amber', { holeColor: 'blue' }],
  adventure: ['compass', 'gold steel red', { holeColor: 'navy' }],
});

const marks = icons('icon', [64, 64], {
  'box-closed': ['locked-chest', 'wood gold iron'],
  'box-opened': ['open-treasure-chest', 'wood gold yellow'],
  checked: ['check-mark', 'lime>green'],
  'equip-all': ['armor-upgrade', 'steel lime green'],
  'friendship-receive': ['heart-plus', 'rose>red white'],
  'friendship-send': ['love-letter', 'white red crimson', { holeColor: 'rose' }],
  plus: () =>
    scene({
      form: '<path d="M36 8H64V36H92V64H64V92H36V64H8V36H36z" fill="#5fc43f" stroke="#5fc43f" stroke-width="8" stroke-linejoin="round"/>',
      depth: 9,
      gloss: 0.5,
      carve: 0,
      outline: 1.8,
    }),
  'red-dot': ['plain-circle', 'red'],
  rewards: ['present', 'red gold yellow'],
  shard: ['crystal-growth', 'cyan>blue ice'],
  'slot-lock': ['plain-padlock', 'gold steel iron'],
  lock: ['padlock', 'gold steel iron'],
  swords: ['crossed-swords', 'steel gold red'],
  'unequip-all': ['armor-downgrade', 'steel red crimson'],
  vip: ['queen-crown', 'gold red magenta'],
  history: ['scroll-unfurled', 'paper red gold'],
  replay: ['clockwise-rotation', 'sky>blue'],
  quit: ['exit-door', 'wood gold steel'],
  settings: ['cog', 'steel iron'],
});

/** The town shows these assets, so they are in the group of icons that the town loads. */
const TOWN_ASSETS = new Set(['asset-diamond', 'asset-gold', 'asset-hero-exp']);
const inTown = ({ name }) => TOWN_ASSETS.has(name);

export const core = { name: 'core', icons: [...assets.filter(inTown), ...features, ...tabs, ...marks] };

export const asset = {
  name: 'asset',
  icons: [
    ...assets.filter((icon) => !inTown(icon)),
    ...classes,
    ...factions,
    ...qualities,
    ...stars,
    ...wings,
    ...slots,
  ],
};
