/**
 * Holds the palette and turns color names into values for drawing. `color` is the gate: it accepts
 * a name or a six-digit hex value and throws for anything else. `mix` and `rgbOf` pass their input
 * through it before `channels` cuts the string apart.
 */
export const COLORS = {
  gold: '#f0b438',
  paleGold: '#f7dc8c',
  bronze: '#b8743a',
  copper: '#d07a48',
  steel: '#b3c0d6',
  silver: '#d9e2ee',
  iron: '#7c8698',
  obsidian: '#4a4560',
  black: '#3a3848',
  white: '#f4f2ea',
  bone: '#e8dcbd',
  paper: '#ecd8a4',
  leather: '#96592f',
  darkLeather: '#5f3a26',
  wood: '#8a5a30',
  cloth: '#b9a687',
  red: '#d93a30',
  crimson: '#a81f2f',
  rose: '#ef7d92',
  orange: '#f2862a',
  amber: '#f7a93b',
  yellow: '#f8d648',
  lime: '#a6d845',
  green: '#48a848',
  forest: '#2f7a44',
  teal: '#2fa79a',
  cyan: '#5fd4e6',
  ice: '#b4e9f8',
  sky: '#6db4f2',
  blue: '#3b78e0',
  navy: '#2d4a96',
  indigo: '#5a55d8',
  purple: '#9a4be0',
  violet: '#c08af2',
  plum: '#6b3590',
  magenta: '#d84bb8',
  skin: '#e8b48c',
  stone: '#97918c',
  ash: '#686470',
};

export const FACTIONS = ['undead', 'arcane', 'demon', 'nature', 'shadow', 'light'];
export const CLASSES = ['warrior', 'mage', 'priest', 'assassin', 'ranger'];
export const QUALITIES = ['common', 'uncommon', 'rare', 'epic', 'legendary', 'artifact'];

/**
 * Has the same order as `QUALITIES`: "rare" is at index 2 in both, so a new quality needs an entry
 * at the same place here.
 */
export const QUALITY_COLORS = ['#b9c0cc', '#3fb84a', '#3b8fe8', '#a44be8', '#f59a2c', '#e2472f'];

/** `deep`, `ground` and `light` are for the background. `rim` is the light on the edge of a figure. */
export const FACTION_COLORS = {
  undead: { deep: '#0b1a18', ground: '#2c5a4c', light: '#7fe0a0', rim: '#a8ffb8', accent: '#57c48a' },
  arcane: { deep: '#0a1232', ground: '#284fae', light: '#7fc4ff', rim: '#a6dcff', accent: '#4f95f5' },
  demon: { deep: '#26070a', ground: '#a02f1c', light: '#ffae52', rim: '#ffb070', accent: '#f0572f' },
  nature: { deep: '#0c220f', ground: '#3f8a34', light: '#d4f27a', rim: '#e2ff9c', accent: '#74c043' },
  shadow: { deep: '#12081f', ground: '#553092', light: '#c88aff', rim: '#dcaaff', accent: '#9a55e6' },
  light: { deep: '#2e1707', ground: '#b0761f', light: '#ffe593', rim: '#fff0b8', accent: '#f3c04a' },
};

/**
 * Hex values are returned as they are. Short forms such as #fff are rejected, because `channels`
 * reads fixed positions. The check for own keys keeps inherited names such as "constructor" from
 * passing.
 */
export function color(name) {
  if (/^#[0-9a-f]{6}$/i.test(name)) return name;
  if (Object.hasOwn(COLORS, name)) return COLORS[name];
  throw new Error(name ? `no color "${name}", see tools/art/engine/colors.mjs` : 'a color is missing');
}

/**
 * A `share` of 0 gives `a` and 1 gives `b`. Black and white at 0.5 give 127.5, rounded to 128, so
 * #808080. Values outside 0 to 1 could leave the two-digit range, because nothing is clamped.
 */
export function mix(a, b, share) {
  const from = channels(color(a));
  const to = channels(color(b));
  return `#${from
    .map((value, i) =>
      Math.round(value + (to[i] - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/**
 * Needs the full form with # and six digits, and returns three numbers from 0 to 255.
 */
export function channels(hex) {
  return [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
}

/** Converts a color to red, green and blue from 0 to 1. */
export const rgbOf = (name) => channels(color(name)).map((value) => value / 255);
