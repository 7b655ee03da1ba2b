/*
 * Makes one square icon for each distinct icon name in the skill display table, with streaks of
 * light behind an emblem and a frame around it. A name leads either to a hero and slot, whose
 * emblem is looked up elsewhere, or to the fixed list of skills without a hero; both give a string
 * with a color key and an icon name. Whether the skill costs energy decides how bright the picture
 * is and which color the frame has.
 */
import { SkillDisplayTable } from '@/skills/tables/skill-display-table';
import { choose } from '../engine/choose.mjs';
import { color, mix } from '../engine/colors.mjs';
import { emblemLayers } from '../engine/emblem.mjs';
import { createRandom } from '../engine/fields.mjs';
import { skillEmblemOf, sourceOf } from '../heroes/looks.mjs';

/**
 * Colors of the background, the light and the icon for each kind of skill. An icon has a gradient (`top>bottom`) and
 * another color for its smaller parts.
 */
const SKILL_COLORS = {
  arcane: ['indigo', 'sky', 'white>cyan sky'],
  axe: ['crimson', 'orange', 'silver>steel amber'],
  bat: ['plum', 'magenta', 'violet>plum red'],
  beast: ['leather', 'amber', 'amber>copper bone'],
  blade: ['navy', 'sky', 'white>steel sky'],
  blood: ['#5a0c18', 'red', 'rose>crimson red'],
  bone: ['#3c4a3a', 'bone', 'white>bone lime'],
  bow: ['forest', 'lime', 'white>lime amber'],
  crow: ['#2c2844', 'violet', 'violet>indigo white'],
  dagger: ['#2b2340', 'magenta', 'silver>violet red'],
  dragon: ['#7a1f10', 'amber', 'amber>red yellow'],
  fire: ['#7a1408', 'orange', 'yellow>red orange'],
  hammer: ['#5a3a14', 'amber', 'silver>steel gold'],
  heal: ['#1c6a4a', 'lime', 'white>lime rose'],
  holy: ['#8a5a10', 'yellow', 'white>gold amber'],
  ice: ['#123a78', 'ice', 'white>sky cyan'],
  insect: ['#2f4a1a', 'lime', 'lime>forest amber'],
  machine: ['#3a4450', 'orange', 'silver>iron amber'],
  music: ['#6a2a6a', 'rose', 'white>rose gold'],
  nature: ['#1f5a1c', 'lime', 'lime>green yellow'],
  poison: ['#2a4a12', 'lime', 'lime>forest violet'],
  sand: ['#7a5214', 'yellow', 'paleGold>amber teal'],
  shadow: ['#24103c', 'violet', 'violet>plum magenta'],
  shield: ['#24467a', 'sky', 'white>steel gold'],
  snake: ['#244a24', 'yellow', 'lime>green yellow'],
  soul: ['#114a4a', 'cyan', 'white>teal cyan'],
  star: ['#20246a', 'yellow', 'white>yellow cyan'],
  stone: ['#4a4038', 'amber', 'bone>stone amber'],
  thunder: ['#1f2a7a', 'yellow', 'white>yellow sky'],
  water: ['#0f3f7a', 'cyan', 'white>cyan blue'],
  wind: ['#1c5a5a', 'white', 'white>teal lime'],
};

/** Skills without a hero. Each value contains a key of `SKILL_COLORS` and the name of an icon. */
const OTHERS = {
  'skill-1001': 'blade two-handed-sword',
  'skill-1002': 'arcane bird-scepter',
  'skill-1003': 'shield templar-shield',
  'skill-1004': 'shadow battle-axe',
  'skill-1005': 'fire thor-hammer',
  'skill-11001': 'hammer punch',
  'skill-11002': 'shield target-dummy',
  'skill-11003': 'heal muscle-up',
  'skill-11004': 'blade swords-emblem',
  'skill-basic': 'blade crossed-swords',
};

/**
 * Active skills get 11 streaks instead of 6, a lighter center, a stronger glow and a golden frame
 * instead of a gray one.
 */
function draw(name, emblem, active) {
  const [colors, icon] = emblem.split(' ');
  // `light` can be a color name or a hex value. The glow below cuts three pairs of hex digits out
  // of `color(light)`, so that call has to give the form #rrggbb.
  const [ground, light, tint] = choose(SKILL_COLORS, colors, 'skill colors');
  // The digits of the name are the seed, so an icon keeps its streaks when others are added.
  // `skill-basic` has no digits, which gives 0 and therefore the seed 1.
  const next = createRandom(Number(name.replace(/\D/g, '')) || 1);
  const turn = next() * 360;
  const deep = mix(ground, '#050308', 0.55);
  const streaks = Array.from({ length: active ? 11 : 6 }, (_, i) => {
    const angle = turn + i * (360 / (active ? 11 : 6)) + next() * 14;
    // The streaks run from the center to y -24, which is 74 units away and so beyond the corners
    // at about 70.7. At any angle their ends stay outside the picture.
    return `<path transform="rotate(${angle.toFixed(0)} 50 50)" d="M50 50Q${(62 + next() * 10).toFixed(0)} ${(20 + next() * 10).toFixed(0)} ${(44 + next() * 30).toFixed(0)} -24L${(58 + next() * 30).toFixed(0)} -24Q${(72 + next() * 8).toFixed(0)} 20 50 50z" fill="${color(light)}" opacity="${(0.12 + next() * 0.2).toFixed(2)}"/>`;
  });
  return {
    width: 100,
    height: 100,
    clip: '<rect width="100" height="100" rx="11"/>',
    light: { rimColor: [0.9, 0.85, 0.8] },
    layers: [
      {
        flat: `<radialGradient id="s" cx=".5" cy=".45" r=".75"><stop stop-color="${mix(ground, light, active ? 0.55 : 0.3)}"/><stop offset=".5" stop-color="${color(ground)}"/><stop offset="1" stop-color="${deep}"/></radialGradient><rect width="100" height="100" fill="url(#s)"/>`,
      },
      { flat: streaks.join('') },
      {
        group: emblemLayers(icon, tint, { size: 76, depth: 5, gloss: 0.4, outline: 1.7 }),
        glow: {
          color: [1, 1, 1].map((_, c) => Number.parseInt(color(light).slice(1 + c * 2, 3 + c * 2), 16) / 255),
          size: active ? 5 : 3,
          strength: active ? 0.8 : 0.4,
        },
      },
      {
        form: `<path fill-rule="evenodd" d="M0 0H100V100H0zM5 12V88Q5 95 12 95H88Q95 95 95 88V12Q95 5 88 5H12Q5 5 5 12z" fill="${active ? '#e2ac44' : '#6f7688'}"/>`,
        depth: 2.4,
        gloss: 0.5,
        carve: 0,
        outline: 0.6,
      },
    ],
  };
}

/**
 * If several skills share an icon, the energy of the last one decides.
 */
const isActiveByIcon = new Map(new SkillDisplayTable().cfgs.map(({ icon, energy }) => [icon, energy > 0]));

export const skill = {
  name: 'skill',
  grids: { 'skill-0': 16, 'skill-1': 16 },
  icons: Array.from(isActiveByIcon, ([name, active]) => {
    // OTHERS has to be checked first: `skill-11001` also fits the pattern and would be read as
    // hero 1100, slot 1. A name such as `skill-10012` gives hero 1001 and slot 2, both as strings.
    const [, hero, slot] = (!OTHERS[name] && /^skill-(\d{4})(\d)$/.exec(name)) || [];
    const emblemOf = () => (hero ? skillEmblemOf(hero, slot) : choose(OTHERS, name, 'emblem'));
    return {
      name,
      source: hero && sourceOf(hero),
      cell: [64, 64],
      // The emblem is looked up only when the icon is drawn, while `source` is already set when
      // the module loads.
      draw: () => draw(name, emblemOf(), active),
    };
  }),
};
