/*
 * Turns a look into a list of layers for soft and shelled creatures. Each function first resolves
 * its colors, with a fallback where the look has null or no value, and then returns an array whose
 * entries hold SVG under `form`, `flat` or `add`. Only `form` layers carry numbers such as `depth`
 * and `gloss`. Paired parts are mostly drawn once and passed through `mirrored`, while uneven or
 * centered parts are written out in full. The functions share no state and leave the look
 * unchanged.
 */
import { color } from '../engine/colors.mjs';
import { beastEyes, mirrored, bright, dark } from './shared.mjs';

/** A slime with a mouth. */
export function ooze(look) {
  const skin = color(look.skin ?? 'lime');
  const shape =
    'M100 30C62 28 44 62 42 96C40 118 18 128 10 152C4 176 20 210 40 214H160C180 210 196 176 190 152C182 128 160 118 158 96C156 62 138 28 100 30z';
  // The face is placed by fixed numbers that have to fit each other. The eyes are centered at y =
  // 92 with h = 13, so their dark rim ends near 108, above the mouth, which starts at 122.
  return [
    { form: `<path d="${shape}" fill="${skin}"/>`, depth: 22, gloss: 1, shine: 26, carve: 0 },
    {
      flat: `<g fill="${bright(skin, 0.45)}" opacity=".55"><circle cx="66" cy="72" r="10"/><circle cx="146" cy="132" r="8"/><circle cx="52" cy="142" r="12"/><circle cx="132" cy="66" r="5"/></g><path d="M60 122Q100 150 140 122Q140 164 100 168T60 122z" fill="#1d2a10"/><path d="M66 126L74 142L82 131zM134 126L126 142L118 131zM92 134L100 150L108 134z" fill="#f1f4d8"/>`,
    },
    ...beastEyes(color(look.eyes ?? 'yellow'), { x: 25, y: 92, w: 15, h: 13, slant: 6, slit: false }),
  ];
}

/** A head with four eyes and tentacles. */
export function horror(look) {
  const skin = color(look.skin ?? 'plum');
  // The tentacles are computed for both sides instead of mirrored, so each tip can curl the same
  // way and the two tones can alternate across the whole row.
  const arms = Array.from({ length: 8 }, (_, i) => {
    // The roots run from 58 to 142 in steps of 12, which centers the row on x = 100.
    const x = 58 + i * 12;
    // 3.5 is the middle of the indexes 0 to 7, so the bend goes from -56 to 56 and the outer
    // tentacles spread the most. For i = 0, the root is at x = 58, the lowest part of the sweep is
    // near 18.8 and the tip ends at 12.
    const bend = (i - 3.5) * 16;
    return `<path d="M${x} 110C${x + bend * 0.3} 140 ${x + bend} 150 ${x + bend * 0.7} 190C${x + bend * 0.5} 206 ${x + bend + 12} 208 ${x + bend + 10} 194" fill="none" stroke="${i % 2 ? skin : bright(skin, 0.15)}" stroke-width="13" stroke-linecap="round"/>`;
  });
  // The larger eyes are centered at x = 126 and 74, the smaller ones at 112 and 88. Both calls
  // pass the same tone, so the gradient that `beastEyes` defines under the fixed id `glare` is the
  // same for both pairs.
  return [
    {
      form: mirrored(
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
    ...beastEyes(color(look.eyes ?? 'yellow'), { x: 26, y: 84, w: 15, h: 11, slant: 14 }),
    ...beastEyes(color(look.eyes ?? 'yellow'), { x: 12, y: 58, w: 7, h: 5, slant: 20, slit: false }),
  ];
}

/**
 * Builds a beetle from mirrored legs, a shell, and a head with its own eyes. The shell color also
 * gives the legs, seams and head their darker shades, so a look needs only `skin` and `trim` to
 * recolor the body.
 */
export function beetle(look) {
  const shell = color(look.skin ?? 'teal');
  const trim = color(look.trim ?? 'amber');
  // In the shell layer, only the curved lines and spots go through `mirrored`. The seam lies on x
  // = 100, where a mirrored copy would fall on itself. The eyes at y = 126 belong to the head
  // shape, which spans y = 98 to 154, so the two have to move together.
  return [
    {
      form: mirrored(
        `<path d="M44 70C26 52 10 50 -2 58M40 96C22 92 6 98 -4 112M46 124C32 132 22 146 20 162" fill="none" stroke="${dark(shell, 0.5)}" stroke-width="8" stroke-linecap="round"/>`,
      ),
      depth: 4,
      gloss: 0.6,
    },
    {
      form: `<path d="M100 18C52 18 28 64 34 112C38 146 66 166 100 168S162 146 166 112C172 64 148 18 100 18z" fill="${shell}"/><path d="M100 18V120" stroke="${dark(shell)}" stroke-width="5"/>${mirrored(`<path d="M88 30Q52 56 48 110M88 60Q66 78 64 118" fill="none" stroke="${dark(shell, 0.3)}" stroke-width="4"/><circle cx="60" cy="64" r="8" fill="${trim}"/><circle cx="52" cy="96" r="5" fill="${trim}"/>`)}`,
      depth: 21,
      gloss: 1,
      shine: 26,
      carve: 0.7,
    },
    {
      form: mirrored(
        `<path d="M84 144C66 152 60 172 74 188C78 180 84 178 92 178C84 168 88 158 98 152z" fill="${trim}"/>`,
      ),
      depth: 4,
      gloss: 0.6,
    },
    {
      form: `<path d="M62 124C62 104 80 98 100 98S138 104 138 124S120 154 100 154S62 144 62 124z" fill="${dark(shell, 0.4)}"/>`,
      depth: 12,
      gloss: 0.8,
      carve: 0,
    },
    {
      form: `<path d="M90 116C92 86 88 66 72 44C84 48 92 56 100 66C108 56 116 48 128 44C112 66 108 86 110 116Q100 122 90 116z" fill="${trim}"/>`,
      depth: 6,
      gloss: 0.8,
      carve: 0,
      shadow: 0.7,
    },
    ...beastEyes(color(look.eyes ?? 'orange'), { x: 24, y: 126, w: 9.5, h: 8.5, slant: 12, slit: false }),
  ];
}

/**
 * Builds a crab with eyes on stalks. It draws its own eyes instead of calling `beastEyes`, because
 * they need a white ball and a colored iris rather than a glowing slit.
 */
export function crab(look) {
  const shell = color(look.skin ?? 'orange');
  const trim = color(look.trim ?? 'bone');
  // This is the right eye, and the copy is centered at x = 78. The stalk below ends at (123, 52),
  // inside this circle of radius 14, so its round end stays hidden when the eye is drawn over it.
  const eye = `<circle cx="122" cy="54" r="14" fill="#f8f4ea" stroke="#1c1018" stroke-width="2.4"/><circle cx="120" cy="56" r="7.5" fill="${color(look.eyes ?? 'blue')}"/><circle cx="119" cy="57" r="4" fill="#120a10"/><circle cx="116" cy="52" r="2.8" fill="#fff"/>`;
  // The spikes on the shell are lifted by 0, 6, 9, 6 and 0 to follow its curved top. At x = 60 a
  // spike goes from y = 72 up to 58, and at x = 100 from 63 up to 49. Both lists need the same
  // length, since the index of one reads the other.
  return [
    {
      form: mirrored(
        `<path d="M58 136C40 140 28 152 24 168M68 146C56 154 48 166 48 180" fill="none" stroke="${dark(shell, 0.25)}" stroke-width="9" stroke-linecap="round"/><path d="M54 116C40 116 32 108 30 96" fill="none" stroke="${dark(shell, 0.2)}" stroke-width="14" stroke-linecap="round"/>`,
      ),
      depth: 5,
      gloss: 0.7,
    },
    {
      form: mirrored(
        `<path d="M16 100C-8 86 -8 48 14 30C20 26 25 30 23 38L30 58L46 34C62 52 56 88 40 100C32 106 24 106 16 100z" fill="${shell}"/><path d="M23 38L30 58L46 34" fill="none" stroke="${trim}" stroke-width="4"/><circle cx="20" cy="80" r="3.4" fill="${bright(shell, 0.5)}"/><circle cx="32" cy="88" r="2.6" fill="${bright(shell, 0.5)}"/>`,
      ),
      depth: 9,
      gloss: 1,
      carve: 0.5,
    },
    {
      form: mirrored(
        `<path d="M114 92L123 52" fill="none" stroke="${shell}" stroke-width="12" stroke-linecap="round"/>`,
      ),
      depth: 4,
    },
    {
      form: `<path d="M100 64C58 64 36 88 38 114C42 142 70 154 100 154S158 142 162 114C164 88 142 64 100 64z" fill="${shell}"/><path d="M52 92Q76 76 100 76T148 92" fill="none" stroke="${bright(shell, 0.35)}" stroke-width="5"/><g fill="${trim}">${[60, 80, 100, 120, 140].map((x, i) => `<path d="M${x - 6} ${72 - [0, 6, 9, 6, 0][i]}L${x} ${58 - [0, 6, 9, 6, 0][i]}L${x + 6} ${72 - [0, 6, 9, 6, 0][i]}z"/>`).join('')}</g>`,
      depth: 19,
      gloss: 1,
      shine: 26,
      carve: 0.6,
    },
    {
      flat:
        mirrored(eye) +
        '<path d="M76 118Q100 138 124 118Q120 142 100 144T76 118z" fill="#34101a"/><path d="M82 122L87 132L93 126zM118 122L113 132L107 126z" fill="#f8f1dc"/>',
    },
    {
      form: mirrored('<path d="M104 48Q116 34 136 34L137 40Q120 41 108 53z" fill="#3a1820"/>'),
      depth: 2,
      carve: 0,
      outline: 0.3,
    },
  ];
}
