/*
 * Builds an animal's head as an array of layers, each an SVG fragment with settings such as depth,
 * carve and gloss. `beast` takes colors and options from `look`, picks ears and a muzzle by name
 * from two tables, and appends the layers in order, from the optional mane to the brows. The
 * shapes share one coordinate system with the middle of the face at x = 100, so parts drawn for
 * one side go through `mirrored`.
 */
import { choose } from '../engine/choose.mjs';
import { color, mix } from '../engine/colors.mjs';
import { beastEyes, mirrored, bright, dark } from './shared.mjs';

/**
 * Each pair holds the outline of an ear and then its smaller inner area, which `beast` reads by
 * position. The paths stay left of x = 100 because they describe one ear. The tips may rise above
 * y = 0, as the fox's does at -6.
 */
const EARS = {
  wolf: ['M58 74C42 54 34 32 38 8C60 16 80 32 90 50z', 'M58 60C50 46 45 34 47 21C61 29 73 39 79 50z'],
  cat: ['M62 66C48 50 44 30 50 18C68 22 84 36 90 50z', 'M62 56C55 46 53 36 56 28C68 33 76 40 80 48z'],
  fox: ['M56 76C34 52 24 22 32 -6C58 6 82 28 92 48z', 'M56 62C44 44 38 26 41 10C58 20 72 34 80 48z'],
  round: ['M60 62C40 62 32 44 40 32C50 20 70 24 76 42z', 'M60 54C48 54 44 44 49 37C56 31 66 36 68 44z'],
  cow: ['M62 74C40 78 20 68 10 52C32 46 54 50 68 62z', 'M58 70C42 71 30 64 24 57C38 54 50 57 60 64z'],
  deer: ['M64 66C44 64 22 48 14 28C38 30 62 42 74 56z', 'M60 60C46 56 32 46 26 37C42 41 54 48 64 56z'],
};

/**
 * Unlike the ears, these paths contain both halves of the face and aren't passed to `mirrored`, so
 * a change on one side of x = 100 must be repeated on the other.
 */
const MUZZLES = {
  // Paths of the snout, the nose and the mouth.
  canine: [
    'M100 78C86 80 80 92 76 106C72 122 84 140 100 142C116 140 128 122 124 106C120 92 114 80 100 78z',
    'M86 104Q100 94 114 104Q112 116 100 119Q88 116 86 104z',
    'M100 119V127M74 122Q88 134 100 127Q112 134 126 122',
  ],
  feline: [
    'M100 92C84 90 70 102 72 116C74 132 88 138 100 136C112 138 126 132 128 116C130 102 116 90 100 92z',
    'M88 100Q100 94 112 100L100 112z',
    'M100 112V121M80 124Q92 130 100 121Q108 130 120 124',
  ],
  bovine: [
    'M100 88C78 86 66 106 66 124C66 140 82 148 100 148C118 148 134 140 134 124C134 106 122 86 100 88z',
    'M74 118Q80 108 88 114Q90 124 82 126Q74 126 74 118zM126 118Q120 108 112 114Q110 124 118 126Q126 126 126 118z',
    'M78 136Q100 144 122 136',
  ],
  slim: [
    'M100 74C88 78 84 94 82 110C80 128 88 146 100 147C112 146 120 128 118 110C116 94 112 78 100 74z',
    'M88 124Q100 114 112 124Q110 134 100 136Q90 134 88 124z',
    'M88 140Q100 146 112 140',
  ],
};

/** The head of a wolf, a cat, a bear, a bull or a similar animal. */
export function beast(look) {
  const { ears = 'wolf', muzzle = 'canine', fangs, stripes, mane, brow = true } = look;
  const skin = color(look.skin ?? 'ash');
  // A look that sets just `skin` still gets a matching snout, because the belly color is derived
  // from the skin.
  const belly = color(look.belly ?? bright(skin, 0.35));
  const nose = color(look.nose ?? '#2a1c24');
  // Has no default, because its presence also decides whether the ears change color and whether
  // the eyes get a patch.
  const patch = look.patch ? color(look.patch) : undefined;
  const [ear, inner] = choose(EARS, ears, 'ears');
  const [snout, tip, mouth] = choose(MUZZLES, muzzle, 'muzzle');
  const layers = [];
  if (mane) layers.push(...maneOf(color(mane)));
  layers.push({
    form: mirrored(
      `<path d="${ear}" fill="${patch ?? skin}"/><path d="${inner}" fill="${mix(patch ?? skin, '#3a1420', 0.55)}"/>`,
    ),
    depth: 6,
  });
  // Of the muzzles in the table, `slim` is the one that gets the narrow head. A new muzzle gets it
  // too unless it is added here.
  const wide = muzzle === 'canine' || muzzle === 'feline' || muzzle === 'bovine';
  const head = wide
    ? 'M100 36C70 36 54 54 52 78L38 96L54 100L44 118L64 118L62 132Q80 142 100 142T138 132L136 118L156 118L146 100L162 96L148 78C146 54 130 36 100 36z'
    : 'M100 36C74 36 60 54 60 78C60 100 74 126 84 142H116C126 126 140 100 140 78C140 54 126 36 100 36z';
  // Stripes replace the fine fur lines. The extra cheek lines start at x = 50 and would stick out
  // of the narrow head, whose edge is at x = 60, so they need the wide one.
  const marks = stripes
    ? `<g fill="${color(stripes)}"><path d="M94 38L100 62L106 38zM78 42L90 62L86 40zM122 42L110 62L114 40z"/><path d="M42 98L66 94L46 104zM50 116L68 108L56 122zM158 98L134 94L154 104zM150 116L132 108L144 122z"/></g>`
    : `<path d="M100 40Q90 64 92 90M100 40Q110 64 108 90M74 50Q78 66 76 74M126 50Q122 66 124 74${wide ? 'M50 98L66 98M56 116L70 112M150 98L134 98M144 116L130 112' : ''}" fill="none" stroke="${dark(skin, 0.35)}" stroke-width="3" stroke-linecap="round"/>`;
  layers.push({
    form: `<path d="${head}" fill="${skin}"/>${marks}${patch ? mirrored(`<ellipse transform="rotate(-30 126 84)" cx="126" cy="84" rx="20" ry="15" fill="${patch}"/>`) : ''}`,
    depth: 17,
    carve: 0.9,
    grain: 0.2,
    gloss: 0.08,
  });
  layers.push({
    form: `<path d="${snout}" fill="${belly}"/>`,
    depth: 12,
    gloss: 0.1,
    carve: 0,
    grain: 0.14,
    outline: 0.7,
  });
  layers.push({
    flat: `<path d="${mouth}" fill="none" stroke="#2c1018" stroke-width="3.4" stroke-linecap="round"/>`,
  });
  layers.push({ form: `<path d="${tip}" fill="${nose}"/>`, depth: 5, gloss: 0.9, carve: 0, outline: 0.4 });
  if (fangs)
    layers.push({
      form: mirrored('<path d="M78 124L82 142L88 127z" fill="#f6efdc"/>'),
      depth: 3,
      gloss: 0.5,
      carve: 0,
      outline: 0.7,
    });
  // A gentle look tilts the eyes the other way, -4 instead of 16, and below it also drops the
  // brows, even if `brow` is true.
  layers.push(
    ...beastEyes(color(look.eyes ?? 'amber'), {
      x: wide ? 25 : 27,
      y: 80,
      w: 12,
      h: 7.5,
      slant: look.gentle ? -4 : 16,
    }),
  );
  if (brow && !look.gentle)
    layers.push({
      form: mirrored(`<path d="M58 66Q74 62 92 80L88 84Q72 72 56 76z" fill="${dark(skin, 0.3)}"/>`),
      depth: 4,
      carve: 0,
      outline: 0.4,
    });
  return layers;
}

function maneOf(tone) {
  // The locks fan out around (100, 92), the middle of the head. The rotation runs from -114 to
  // 110.4 degrees in steps of 10.2, where 0 points straight up, so the area below the chin stays
  // free.
  const locks = Array.from({ length: 23 }, (_, i) => {
    const angle = -204 + i * 10.2;
    // The remainders vary the locks without randomness, so the same look gives the same mane. The
    // tip's x cycles through 95, 100 and 105, and its y alternates between -8 and 4.
    return `<path transform="rotate(${angle + 90} 100 92)" d="M86 44C82 20 92 4 ${100 + (i % 3) * 5 - 5} ${-8 + (i % 2) * 12}C110 6 116 22 114 44z" fill="${i % 2 ? tone : dark(tone, 0.25)}"/>`;
  });
  // The disc has the same centre as the fan. The locks' bases are 50 units from it, inside the
  // radius of 56, so no gap opens between them and the disc.
  return [
    { form: locks.join(''), depth: 5, carve: 1, gloss: 0.1, grain: 0.15 },
    { form: `<circle cx="100" cy="92" r="56" fill="${dark(tone, 0.35)}"/>`, depth: 8 },
  ];
}
