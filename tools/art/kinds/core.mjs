import { CLASSES, FACTIONS, FACTION_COLOURS, QUALITIES, QUALITY_COLOURS } from '../engine/colours.mjs';
import { emblem, glow, object } from '../engine/emblem.mjs';

const icons = (kind, cell, rows) =>
  Object.entries(rows).map(([rest, [icon, tint, options]]) => ({
    name: `${kind}-${rest}`,
    cell,
    draw: () => object(icon, tint, options),
  }));

const assets = icons('asset', [100, 100], {
  'achievement-point': ['trophy-cup', 'gold amber red'],
  'bounty-point': ['wanted-reward', 'paper wood red'],
  gold: ['two-coins', 'gold paleGold amber', { gloss: 0.7 }],
  diamond: ['cut-diamond', 'cyan>blue ice sky', { gloss: 0.9 }],
  gear: ['breastplate', 'steel gold red'],
  exp: ['star-formation', 'sky>blue white cyan'],
  'expedition-energy': ['power-lightning', 'yellow>orange gold white'],
  'expedition-heal': ['health-potion', 'green>teal lime white'],
  'expedition-revive': ['angel-wings', 'white>sky gold yellow'],
  'guild-exp': ['vertical-banner', 'blue>navy gold white'],
  hero: ['spartan-helmet', 'steel red gold'],
  'hero-exp': ['open-book', 'violet>purple paper gold'],
  item: ['knapsack', 'leather gold wood'],
  'summon-shard': ['crystal-shine', 'amber>orange yellow white', { gloss: 0.8 }],
  trinket: ['gem-pendant', 'gold magenta purple', { gloss: 0.6 }],
  'vip-exp': ['crown', 'gold red magenta', { gloss: 0.6 }],
  'solitary-coin': ['crown-coin', 'silver steel iron', { gloss: 0.7 }],
  'solitary-energy': ['candle-flame', 'amber>red yellow bone'],
  'solitary-heal': ['round-potion', 'rose>red crimson white'],
  'solitary-poison': ['poison-bottle', 'lime>green plum white'],
  crystal: ['crystal-cluster', 'magenta>purple violet rose', { gloss: 0.9 }],
});

const features = icons('feature', [64, 64], {
  arena: ['crossed-swords', 'steel gold red'],
  artifact: ['sword-altar', 'silver>steel gold stone'],
  'daily-quest': ['scroll-quill', 'paper red gold'],
  event: ['celebration-fire', 'orange>red yellow gold'],
  expedition: ['sailboat', 'white>cloth wood red'],
  treasure: ['open-treasure-chest', 'wood gold yellow'],
  guild: ['castle', 'stone>ash red gold'],
  'hero-management': ['barbute', 'steel gold red'],
  'leader-board': ['podium-winner', 'gold steel bronze'],
  lineup: ['dark-squad', 'sky>blue gold white'],
  achievement: ['trophy', 'gold amber red'],
  'diamond-store': ['gems', 'cyan>blue magenta gold'],
  store: ['shop', 'red>crimson paper wood'],
  'summon-hero': ['magic-portal', 'violet>purple cyan white'],
  bounty: ['wanted-reward', 'paper wood red'],
  tower: ['white-tower', 'stone>ash indigo gold'],
  trial: ['tribal-mask', 'amber>red bone gold'],
  travel: ['treasure-map', 'paper red forest'],
  wheel: ['ship-wheel', 'gold>bronze red white'],
  solitary: ['dungeon-gate', 'stone>ash iron amber'],
  'battle-pass': ['ribbon-medal', 'gold red blue'],
  adventure: ['compass', 'gold steel red'],
  campaign: ['flying-flag', 'red>crimson wood gold'],
  auction: ['banging-gavel', 'wood gold bronze'],
  'team-arena': ['swords-emblem', 'gold steel red'],
  'world-boss': ['spiked-dragon-head', 'red>crimson amber bone'],
  community: ['conversation', 'sky>blue white gold'],
});

const CLASS_ICONS = ['broadsword', 'wizard-staff', 'holy-symbol', 'plain-dagger', 'bow-arrow'];
const CLASS_TINTS = [
  'gold|steel@38',
  'wood violet cyan',
  'gold white yellow',
  'leather|silver@38',
  'wood steel red',
];
const classes = CLASSES.map((_, i) => ({
  name: `class-${1000 + i}`,
  cell: [48, 48],
  draw: () => object(CLASS_ICONS[i], CLASS_TINTS[i]),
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
    medallion(
      FACTION_COLOURS[faction],
      emblem(icon, `${FACTION_COLOURS[faction].rim}>${FACTION_COLOURS[faction].accent}`, { size: 58 }),
    ),
}));
for (const [id, members] of Object.entries({
  1100: [0, 1, 2, 3, 4, 5],
  1101: [0, 1, 2, 3],
  1102: [4, 5],
  1103: [0, 1, 2, 3],
}))
  factions.push({ name: `faction-${id}`, cell: [48, 48], draw: () => wheelOfFactions(members) });

function medallion({ deep, ground, light }, sign) {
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
      {
        flat: `<radialGradient id="m" cy=".35"><stop offset="0" stop-color="${light}"/><stop offset=".45" stop-color="${ground}"/><stop offset="1" stop-color="${deep}"/></radialGradient><circle cx="50" cy="50" r="39" fill="url(#m)"/>`,
      },
      { form: sign, depth: 4, gloss: 0.4, carve: 0, outline: 1.4 },
    ],
  };
}

function wheelOfFactions(members) {
  const share = (Math.PI * 2) / members.length;
  const slices = members.map((member, i) => {
    const [a, b] = [i * share - Math.PI / 2, (i + 1) * share - Math.PI / 2];
    const at = (angle) => `${50 + Math.cos(angle) * 39} ${50 + Math.sin(angle) * 39}`;
    return `<path fill="${FACTION_COLOURS[FACTIONS[member]].accent}" d="M50 50L${at(a)}A39 39 0 0 1 ${at(b)}z"/>`;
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
  draw: () => {
    const fills = quality === 100 ? QUALITY_COLOURS : [QUALITY_COLOURS[quality]];
    const stops = fills.map(
      (fill, i) => `<stop offset="${i / Math.max(1, fills.length - 1)}" stop-color="${fill}"/>`,
    );
    const gem = `<linearGradient id="q" x2="1" y2="1">${stops.join('')}</linearGradient><path fill="url(#q)" d="M50 8L86 36 50 94 14 36z"/>`;
    return {
      width: 100,
      height: 100,
      layers: [
        { flat: glow(fills[0], { r: 50, strength: 0.5 }) },
        { form: gem, depth: 10, gloss: 0.9, carve: 0 },
        {
          add: '<path d="M50 12L70 36H30z" fill="#fff" opacity=".45"/><path d="M30 36L50 88 14 36z" fill="#fff" opacity=".16"/>',
        },
      ],
    };
  },
}));

const STAR = 'M50 6L63.5 35.5 95.7 39.2 71.8 61 78.3 92.8 50 77 21.7 92.8 28.2 61 4.3 39.2 36.5 35.5z';
const star = (from, to) => ({
  width: 100,
  height: 100,
  layers: [
    {
      form: `<linearGradient id="s" y2="1" x2="0"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#s)" stroke="url(#s)" stroke-width="6" stroke-linejoin="round" d="${STAR}"/>`,
      depth: 9,
      gloss: 0.6,
      carve: 0,
      outline: 2,
    },
    { add: `<path d="M50 6L50 52 4.3 39.2 36.5 35.5z" fill="#fff" opacity=".22"/>` },
  ],
});
const STAR_COLOURS = {
  1001: ['#fff0a0', '#f5a623'],
  1006: ['#ffb08a', '#e23a2a'],
  1010: ['#ecc6ff', '#9a3fe8'],
};
const stars = Object.entries(STAR_COLOURS).map(([id, [from, to]]) => ({
  name: `star-${id}`,
  cell: [48, 48],
  draw: () => star(from, to),
}));
for (let count = 1; count <= 10; count++) {
  const [from, to] = STAR_COLOURS[count > 9 ? 1010 : count > 5 ? 1006 : 1001];
  stars.push({
    name: `star-filter-${1000 + count}`,
    cell: [48, 48],
    draw: () => {
      const scene = star(from, to);
      const text = `<text x="50" y="66" font-family="DejaVu Sans" font-weight="bold" font-size="40" text-anchor="middle" fill="#fff" stroke="#3a1608" stroke-width="9" paint-order="stroke" stroke-linejoin="round">${count}</text>`;
      scene.layers.push({ flat: text });
      return scene;
    },
  });
}

const WING =
  'M0 0C-14 -20 -38 -26 -62 -20C-56 -16 -52 -13 -49 -9C-54 -9 -58 -8 -61 -6C-54 -2 -48 1 -42 3C-47 4 -50 6 -53 8C-42 13 -20 14 0 10z';
const wings = [11, 12, 13, 14, 15].map((count) => ({
  name: `star-wing-${1000 + count}`,
  cell: [154, 48],
  draw: () => {
    const crown = count - 10;
    const feather = ['#d9c4ff', '#b9a0ff', '#ff9fd8', '#ffb46a', '#ffe27a'][crown - 1];
    const stones = Array.from({ length: crown }, (_, i) => {
      const x = 77 + (i - (crown - 1) / 2) * 13;
      return `<path transform="translate(${x} ${crown > 1 ? 38 - Math.abs(i - (crown - 1) / 2) * 2 : 38}) scale(.11) translate(-50 -50)" fill="#fff3b8" stroke="#fff3b8" stroke-width="8" d="${STAR}"/>`;
    });
    return {
      width: 154,
      height: 48,
      layers: [
        { flat: glow(feather, { x: 77, y: 22, r: 40, strength: 0.45 }) },
        {
          form: `<g fill="${feather}"><path transform="translate(72 26) scale(1.05 1)" d="${WING}"/><path transform="translate(82 26) scale(-1.05 1)" d="${WING}"/></g>`,
          depth: 3,
          gloss: 0.4,
          carve: 0,
          outline: 1,
        },
        {
          form: `<linearGradient id="s" y2="1" x2="0"><stop stop-color="#f6dcff"/><stop offset="1" stop-color="#9a3fe8"/></linearGradient><path transform="translate(77 20) scale(.34) translate(-50 -50)" fill="url(#s)" stroke="url(#s)" stroke-width="6" stroke-linejoin="round" d="${STAR}"/>`,
          depth: 3.4,
          gloss: 0.6,
          carve: 0,
          outline: 0.9,
        },
        { form: stones.join(''), depth: 1, gloss: 0.5, carve: 0, outline: 0.7 },
      ],
    };
  },
}));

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
  home: ['castle', 'stone red gold'],
  hero: ['spartan-helmet', 'steel red gold'],
  bag: ['knapsack', 'leather gold wood'],
  character: ['character', 'sky>blue skin gold'],
  social: ['conversation', 'sky white gold'],
  adventure: ['compass', 'gold steel red'],
});

const marks = icons('icon', [64, 64], {
  'box-closed': ['locked-chest', 'wood gold iron'],
  'box-opened': ['open-treasure-chest', 'wood gold yellow'],
  checked: ['check-mark', 'lime>green'],
  'equip-all': ['armor-upgrade', 'steel lime green'],
  'friendship-receive': ['heart-plus', 'rose>red white'],
  'friendship-send': ['heart-wings', 'rose>red white gold'],
  plus: ['health-increase', 'lime>green'],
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

export const core = {
  name: 'core',
  icons: [
    ...assets,
    ...features,
    ...classes,
    ...factions,
    ...qualities,
    ...stars,
    ...wings,
    ...slots,
    ...tabs,
    ...marks,
  ],
};
