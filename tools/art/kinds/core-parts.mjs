import { color, mix } from '../engine/colors.mjs';
import { glow } from '../engine/emblem.mjs';
import { gem } from '../engine/gem.mjs';

export const scene = (...layers) => ({ width: 100, height: 100, layers: layers.flat() });

/** A round medal with a gold frame. */
export const medal = ({ deep, ground, light }, symbol) =>
  scene(
    { form: '<circle cx="50" cy="50" r="48" fill="#e0ac44"/>', depth: 5, gloss: 0.5, carve: 0, outline: 1.5 },
    {
      flat: `<radialGradient id="m" cy=".35"><stop offset="0" stop-color="${light}"/><stop offset=".45" stop-color="${ground}"/><stop offset="1" stop-color="${deep}"/></radialGradient><circle cx="50" cy="50" r="40" fill="url(#m)"/>`,
    },
    { form: symbol, depth: 4, gloss: 0.4, carve: 0, outline: 1.5 },
  );

/** A shield with a silver frame. */
export const crest = (tone, symbol) => {
  const shape = 'M50 3Q68 12 92 10C97 48 86 80 50 98C14 80 3 48 8 10Q32 12 50 3z';
  return scene(
    { form: `<path d="${shape}" fill="#cbd5e4"/>`, depth: 5, gloss: 0.6, carve: 0, outline: 1.6 },
    {
      form: `<linearGradient id="c" x2="0" y2="1"><stop stop-color="${mix(color(tone), '#ffffff', 0.18)}"/><stop offset="1" stop-color="${mix(color(tone), '#12051c', 0.5)}"/></linearGradient><path transform="translate(50 50) scale(.84) translate(-50 -50)" d="${shape}" fill="url(#c)"/>`,
      depth: 6,
      gloss: 0.2,
      carve: 0,
      outline: 0.8,
    },
    { form: symbol, depth: 4, gloss: 0.5, carve: 0, outline: 1.5 },
  );
};

export const crystals = () =>
  scene(
    { flat: glow('magenta', { strength: 0.35 }) },
    gem('navette', 'magenta', { x: 24, y: 62, r: 30, table: 0.4 }),
    gem('navette', 'violet', { x: 76, y: 62, r: 30, table: 0.4 }),
    gem('navette', '#e05ac8', { x: 50, y: 46, r: 42, table: 0.42 }),
    { form: '<path d="M14 88L28 74L42 84L52 76L64 86L76 74L88 88L70 97H30z" fill="#6a4a86"/>', depth: 4 },
  );

export const summonStone = () =>
  scene(
    {
      form: `<circle cx="50" cy="50" r="42" fill="none" stroke="#eab548" stroke-width="8"/>${Array.from({ length: 8 }, (_, i) => `<path transform="rotate(${i * 45} 50 50)" d="M45 9L50 0L55 9z" fill="#eab548"/>`).join('')}`,
      depth: 4,
      gloss: 0.7,
      carve: 0,
    },
    gem('star', 'orange', { r: 36 }),
  );

export const diamond = () => scene(gem('diamond', '#3fb4ee', { r: 48, y: 48 }));
