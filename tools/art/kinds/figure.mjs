import { FACTION_COLORS, rgbOf } from '../engine/colors.mjs';
import { background } from '../heroes/background.mjs';
import { characterLayers, transformLayer } from '../heroes/character.mjs';

const PIRATE = {
  head: 'man',
  skin: '#cf9468',
  hair: 'long #4a2c1c',
  beard: 'full',
  eyes: 'sly',
  brows: 'thick',
  body: 'coat',
  main: '#3f5a7a',
  under: '#e0d4bc',
  trim: 'gold',
};

/** People and animals on the adventure map. */
const NPCS = {
  sheep: {
    kind: 'steed',
    skin: '#4a4248',
    belly: '#6a6068',
    mane: '#f4f1e8',
    wool: true,
    ears: 'droop',
    wild: true,
    body: 'none',
  },
  crab1: { kind: 'crab', skin: '#ee6a34', trim: 'bone', eyes: 'white', body: 'none' },
  crab2: { kind: 'crab', skin: '#c8324a', trim: 'amber', eyes: 'yellow', body: 'none' },
  pirate1: { ...PIRATE, headgear: 'bandana red gold', weapons: [['pirate-hook', 'steel gold', 'hand']] },
  pirate2: {
    ...PIRATE,
    hair: 'long #20181c',
    headgear: 'tricorn #2c2430 gold',
    main: '#7a2430',
    marks: ['scar #8a3a30'],
    weapons: [['curvy-knife', 'gold|silver@34', 'hand']],
  },
};

const npcs = Object.entries(NPCS).map(([name, look]) => ({
  name: `npc-${name}`,
  cell: [170, 170],
  draw: () => ({
    width: 200,
    height: 200,
    layers: characterLayers(look).map((layer) =>
      transformLayer(
        layer,
        look.body === 'none'
          ? 'translate(100 104) scale(1.0) translate(-100 -96)'
          : 'translate(100 108) scale(1.06) translate(-100 -92)',
      ),
    ),
  }),
}));

const BOSSES = {
  morzar: [
    'shadow',
    {
      kind: 'horror',
      skin: '#4a5a8a',
      eyes: 'cyan',
      headgear: ['crown #6a6a9a cyan'],
      back: ['legs #3c4470', 'light #7ab0ff'],
      body: 'none',
    },
  ],
  barluk: [
    'demon',
    {
      kind: 'treant',
      skin: '#4a3030',
      belly: '#8a2a24',
      eyes: 'orange',
      headgear: 'antlers #3a2424',
      back: 'flames red',
      body: 'none',
    },
  ],
};
const bosses = Object.entries(BOSSES).map(([name, [faction, look]]) => ({
  name: `boss-${name}`,
  cell: [340, 340],
  draw: () => {
    const tones = FACTION_COLORS[faction];
    return {
      width: 200,
      height: 200,
      light: { rimColor: rgbOf(tones.rim) },
      clip: '<rect width="200" height="200" rx="10"/>',
      layers: [
        ...background(faction, 10, 77),
        {
          group: characterLayers(look).map((layer) =>
            transformLayer(layer, 'translate(100 108) scale(1.02) translate(-100 -96)'),
          ),
          glow: { color: rgbOf(tones.light), size: 10, strength: 1.3 },
        },
      ],
    };
  },
}));

export const figure = { name: 'figure', icons: [...npcs, ...bosses] };
