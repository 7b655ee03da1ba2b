import { colour } from '../engine/colours.mjs';
import { body } from '../engine/emblem.mjs';
import { FORMS } from './gear-forms.mjs';

/** The slots' icon numbers, each with the emblems of its nineteen tiers or the name of its own drawing. */
const SLOTS = {
  1000: [
    'broadsword',
    'croc-sword',
    'two-handed-sword',
    'wood-stick',
    'lunar-wand',
    'skull-staff',
    'crystal-wand',
    'orb-wand',
    'rune-sword',
    'relic-blade',
    'shard-sword',
    'thor-hammer',
    'warhammer',
    'battle-axe',
    'sharp-axe',
    'energy-sword',
    'winged-sword',
    'shining-sword',
    'dripping-sword',
  ],
  2000: 'ring',
  3000: 'helmet',
  4000: 'armor',
  11000: 'belt',
  12000: 'boots',
  13000: 'cloak',
  14000: 'bracers',
  15000: [
    'gloves',
    'winter-gloves',
    'gloves',
    'gauntlet',
    'mailed-fist',
    'gloves',
    'gauntlet',
    'mailed-fist',
    'metal-hand',
    'gauntlet',
    'mailed-fist',
    'metal-hand',
    'gauntlet',
    'metal-hand',
    'mailed-fist',
    'gauntlet',
    'mailed-fist',
    'metal-hand',
    'gauntlet',
  ],
  16000: [
    'viking-shield',
    'round-shield',
    'bordered-shield',
    'checked-shield',
    'roman-shield',
    'slashed-shield',
    'edged-shield',
    'spiked-shield',
    'rosa-shield',
    'templar-shield',
    'black-hand-shield',
    'ice-shield',
    'heart-shield',
    'dragon-shield',
    'winged-shield',
    'attached-shield',
    'griffin-shield',
    'crenulated-shield',
    'fire-shield',
  ],
};

/** Matter, fittings and stones of the nineteen tiers. */
const TIERS = [
  ['leather', 'cloth', 'iron'],
  ['#8a8f9c', 'leather', 'copper'],
  ['#a9b4bc', 'green', 'lime'],
  ['iron', 'wood', 'green'],
  ['bronze', 'steel', 'sky'],
  ['silver', 'blue', 'sky'],
  ['gold', 'green', 'lime'],
  ['#7c6fd0', 'gold', 'magenta'],
  ['#2f7a88', 'paleGold', 'cyan'],
  ['#c88a3c', 'silver', 'amber'],
  ['#4a4560', 'orange', 'red'],
  ['#4f6ad0', 'amber', 'violet'],
  ['#e8e2c8', 'green', 'lime'],
  ['#54306e', 'magenta', 'rose'],
  ['#f0ead8', 'gold', 'sky'],
  ['#58b8d8', 'white', 'red'],
  ['#d8342c', 'gold', 'yellow'],
  ['#a052e0', 'white', 'magenta'],
  ['#38242e', 'red', 'amber'],
];
const TIER_QUALITY = [0, 0, 1, 1, 2, 2, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 5, 5];

/** Swords in one piece: their hilts change matter a third of the way up. */
const HILTED = /^(broadsword|croc-sword|two-handed-sword|relic-blade|shard-sword)$/;

function draw(shape, tier) {
  const quality = TIER_QUALITY[tier];
  const [main, trim, stone] = TIERS[tier].map(colour);
  if (shape in FORMS)
    return { width: 100, height: 100, layers: FORMS[shape]({ main, trim, stone, quality, tier }) };
  const matter = HILTED.test(shape)
    ? `${trim}|${tier ? main : colour('steel')}@${shape === 'two-handed-sword' ? 26 : 36}`
    : main;
  const layers = body(shape, `${matter} ${trim} ${stone}`, { gloss: 0.25 + quality * 0.09, size: 94 });
  return { width: 100, height: 100, layers };
}

export const gear = {
  name: 'gear',
  icons: Object.entries(SLOTS).flatMap(([base, shapes]) =>
    TIERS.map((_, tier) => ({
      name: `gear-${Number(base) + tier + 1}`,
      cell: [100, 100],
      draw: () => draw(typeof shapes === 'string' ? shapes : shapes[tier], tier),
    })),
  ),
};
