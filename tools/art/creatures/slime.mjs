import { colour } from '../engine/colours.mjs';
import { beastEyes, both, bright, dark } from './strokes.mjs';

/** A heap of jelly with a mouth. */
export function ooze(words) {
  const skin = colour(words.skin ?? 'lime');
  const shape =
    'M100 30C62 28 44 62 42 96C40 118 18 128 10 152C4 176 20 210 40 214H160C180 210 196 176 190 152C182 128 160 118 158 96C156 62 138 28 100 30z';
  return [
    { form: `<path d="${shape}" fill="${skin}"/>`, depth: 22, gloss: 1, shine: 26, carve: 0 },
    {
      flat: `<g fill="${bright(skin, 0.45)}" opacity=".55"><circle cx="66" cy="72" r="10"/><circle cx="146" cy="132" r="8"/><circle cx="52" cy="142" r="12"/><circle cx="132" cy="66" r="5"/></g><path d="M60 122Q100 150 140 122Q140 164 100 168T60 122z" fill="#1d2a10"/><path d="M66 126L74 142L82 131zM134 126L126 142L118 131zM92 134L100 150L108 134z" fill="#f1f4d8"/>`,
    },
    ...beastEyes(colour(words.eyes ?? 'yellow'), { x: 25, y: 92, w: 15, h: 13, slant: 6, slit: false }),
  ];
}

/** Many eyes over a beard of tentacles. */
export function horror(words) {
  const skin = colour(words.skin ?? 'plum');
  const arms = Array.from({ length: 8 }, (_, i) => {
    const x = 58 + i * 12;
    const bend = (i - 3.5) * 16;
    return `<path d="M${x} 110C${x + bend * 0.3} 140 ${x + bend} 150 ${x + bend * 0.7} 190C${x + bend * 0.5} 206 ${x + bend + 12} 208 ${x + bend + 10} 194" fill="none" stroke="${i % 2 ? skin : bright(skin, 0.15)}" stroke-width="13" stroke-linecap="round"/>`;
  });
  return [
    {
      form: both(
        `<path d="M60 100C20 110 -4 80 8 44C14 26 36 30 32 46C26 64 40 76 62 74z" fill="${dark(skin, 0.15)}"/>`,
      ),
      depth: 7,
      gloss: 0.6,
    },
    {
      form: `<path d="M100 22C58 20 42 56 46 88C50 112 66 124 100 126S150 112 154 88C158 56 142 20 100 22z" fill="${skin}"/><g fill="${dark(skin, 0.35)}"><circle cx="74" cy="40" r="6"/><circle cx="122" cy="36" r="8"/><circle cx="98" cy="32" r="4"/></g>`,
      depth: 20,
      gloss: 0.7,
      carve: 0.8,
    },
    { form: arms.join(''), depth: 6, gloss: 0.7, carve: 0.3 },
    ...beastEyes(colour(words.eyes ?? 'yellow'), { x: 26, y: 84, w: 15, h: 11, slant: 14 }),
    ...beastEyes(colour(words.eyes ?? 'yellow'), { x: 12, y: 58, w: 7, h: 5, slant: 20, slit: false }),
  ];
}

/** Shelled things: a beetle with mandibles or a crab with claws. */
export function shelled(words) {
  const shell = colour(words.skin ?? 'teal');
  const trim = colour(words.trim ?? 'amber');
  const limbs = words.claws
    ? `<path d="M50 150C20 150 6 120 8 92C-6 70 6 38 36 30C28 48 34 56 44 60C50 50 52 42 50 32C70 46 70 82 50 96C40 110 50 130 66 138z" fill="${shell}"/>`
    : `<path d="M82 132C60 142 50 162 62 184C68 176 72 172 80 170C74 158 80 148 92 144z" fill="${trim}"/><path d="M72 50C60 30 40 22 22 26M68 58C50 46 34 48 20 60" fill="none" stroke="${trim}" stroke-width="6" stroke-linecap="round"/>`;
  return [
    { form: both(limbs), depth: 8, gloss: 0.7 },
    {
      form: `<path d="M100 30C54 30 30 66 34 104C38 140 66 158 100 158S162 140 166 104C170 66 146 30 100 30z" fill="${shell}"/><path d="M100 30V92M46 66Q100 96 154 66M62 44Q72 66 66 84M138 44Q128 66 134 84" fill="none" stroke="${dark(shell)}" stroke-width="4"/><g fill="${bright(shell, 0.4)}"><circle cx="76" cy="56" r="6"/><circle cx="124" cy="56" r="6"/><circle cx="54" cy="84" r="4"/><circle cx="146" cy="84" r="4"/></g>`,
      depth: 20,
      gloss: 0.9,
      carve: 0.8,
    },
    {
      form: `<path d="M60 104Q100 82 140 104Q138 146 100 150T60 104z" fill="${dark(shell, 0.35)}"/><path d="M82 136Q100 128 118 136" fill="none" stroke="${trim}" stroke-width="4"/>`,
      depth: 9,
      gloss: 0.4,
    },
    ...beastEyes(colour(words.eyes ?? 'orange'), { x: 20, y: 112, w: 11, h: 10, slant: 10, slit: false }),
  ];
}
