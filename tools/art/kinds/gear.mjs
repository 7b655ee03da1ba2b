/*
 * Turns the rows of the gear config into 100 by 100 icons whose drawing is put off until draw() is
 * called. A row's type leads either to a list of icon names by tier or to a form drawn in code,
 * its tier picks three colors, and its quality raises the gloss. Both routes return a size and a
 * list of layers, so a caller need not know which one ran.
 */
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { GearType } from '@/proto-enums';
import { color } from '../engine/colors.mjs';
import { emblemLayers } from '../engine/emblem.mjs';
import { FORMS } from './gear-forms.mjs';

/**
 * Gear that is drawn with icons from the icon package: for each slot, one icon name per tier. `FORMS` draws the gear of
 * the other slots.
 */
const EMBLEMS = {
  weapon: [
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
  gloves: [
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
  shield: [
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

/** Colors of the material, the trim and the gems, by tier. */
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

/** Swords whose icon is a single shape, in which the hilt and the blade get different colors. */
const HILTED = /^(broadsword|croc-sword|two-handed-sword|relic-blade|shard-sword)$/;

function draw({ type, tier, quality }) {
  // The lookup has to give the slot's name, such as 'weapon', because that string is the key into
  // EMBLEMS and, for the other slots, into FORMS.
  const slot = GearType[type];
  // Tiers count from 0 to 18. A slot without a list in EMBLEMS uses its own name as the shape,
  // whatever the tier.
  const shape = EMBLEMS[slot] ? EMBLEMS[slot][tier] : slot;
  // A new tier needs a row in TIERS and a name in each list of EMBLEMS, or its gear stops here
  // instead of failing later on undefined.
  if (!TIERS[tier] || !shape) throw new Error(`no ${slot} for tier ${tier}`);
  const [main, trim, stone] = TIERS[tier].map(color);
  if (shape in FORMS)
    return { width: 100, height: 100, layers: FORMS[shape]({ main, trim, stone, quality, tier }) };
  // A croc-sword of tier 1 gets its trim (leather), then its main color (#8a8f9c), with the split
  // at 36. Tier 0 has leather as its main color, so a broadsword takes steel there instead. The
  // result holds no spaces, since spaces separate the colors in the string passed below.
  const matter = HILTED.test(shape)
    ? `${trim}|${tier ? main : color('steel')}@${shape === 'two-handed-sword' ? 26 : 36}`
    : main;
  // Quality 0 gives a gloss of 0.25 and quality 3 gives 0.52.
  const layers = emblemLayers(shape, `${matter} ${trim} ${stone}`, {
    gloss: 0.25 + quality * 0.09,
    size: 94,
  });
  return { width: 100, height: 100, layers };
}

/**
 * The config is read while the module loads, but a row with a bad tier throws only when its icon
 * is drawn.
 */
export const gear = {
  name: 'gear',
  icons: new GearConfig().cfgs.map((cfg) => ({ name: cfg.icon, cell: [100, 100], draw: () => draw(cfg) })),
};
