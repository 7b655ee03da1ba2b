/*
 * Builds a bird's head as an array of SVG layers, starting with a fan of crest plumes and a skull
 * covered with rows of feathers. Then the paths split: an owl gets tufts, round face discs, large
 * flat eyes and a small beak and returns early, while other birds get cheeks, slanted eyes, a long
 * beak and brows. Missing colors have defaults, and the crest falls back to the skin color.
 */
import { color } from '../engine/colors.mjs';
import { beastEyes, mirrored, bright, dark } from './shared.mjs';

/** The head of an owl, an eagle, a raven or a phoenix. */
export function bird(look) {
  const skin = color(look.skin ?? 'leather');
  const face = color(look.belly ?? 'bone');
  const beak = color(look.beak ?? 'amber');
  const crest = color(look.crest ?? look.skin ?? 'leather');
  // Nine plumes turn around (100, 80) from -56 to 56 degrees, so the fifth stands upright. Its tip
  // is at y = 10, or at -18 if the look is `tall`.
  const plumes = Array.from({ length: 9 }, (_, i) => {
    const angle = -56 + i * 14;
    const rise = look.tall ? 54 : 26;
    return `<path transform="rotate(${angle} 100 80)" d="M90 44Q88 ${20 - rise * 0.4} 100 ${36 - rise}Q112 ${20 - rise * 0.4} 110 44z" fill="${i % 2 ? crest : bright(crest, 0.22)}"/>`;
  });
  // Odd rows shift left by 6, half the width of a feather, so the feathers are staggered like
  // bricks: row 0 starts at x = 40 and row 1 at 34.
  const rows = Array.from({ length: 5 }, (_, row) =>
    Array.from(
      { length: 11 },
      (_x, i) =>
        `<path d="M${40 + i * 12 - (row % 2) * 6} ${56 + row * 18}q6 20 12 0z" fill="${(i + row) % 2 ? skin : bright(skin, 0.14)}" stroke="${dark(skin, 0.4)}" stroke-width="1.5"/>`,
    ).join(''),
  );
  const head =
    'M100 36C64 36 48 62 51 92C53 112 66 122 62 138L70 134L76 150L86 142L100 156L114 142L124 150L130 134L138 138C134 122 147 112 149 92C152 62 136 36 100 36z';
  // The feather rows reach from x = 34 to 172, beyond both sides of the head, so the clip path
  // cuts them off at its outline.
  const layers = [
    { form: plumes.join(''), depth: 4, carve: 0.4 },
    {
      form: `<clipPath id="bird"><path d="${head}"/></clipPath><path d="${head}" fill="${skin}"/><g clip-path="url(#bird)">${rows.reverse().join('')}</g>`,
      depth: 16,
      carve: 0.8,
    },
  ];
  if (look.owl) {
    layers.push({
      form: mirrored(
        `<path d="M66 56L38 22L88 46z" fill="${skin}"/><circle cx="76" cy="84" r="25" fill="${face}"/>`,
      ),
      depth: 6,
      carve: 0.4,
    });
    // The pupil is centred at x = 79 in an eye centred at 77, so both eyes look slightly inwards.
    layers.push({
      flat: mirrored(
        `<circle cx="77" cy="84" r="15.5" fill="#1c1014"/><circle cx="77" cy="84" r="13" fill="${color(look.eyes ?? 'yellow')}"/><circle cx="79" cy="84" r="7" fill="#120a10"/><circle cx="74" cy="79" r="3" fill="#fff"/>`,
      ),
    });
    layers.push({
      form: `<path d="M88 90Q100 80 112 90L100 122z" fill="${beak}"/>`,
      depth: 6,
      gloss: 0.6,
      carve: 0,
    });
    return layers;
  }
  layers.push({
    form: mirrored(`<path d="M96 60Q70 56 58 74Q62 98 92 102z" fill="${face}"/>`),
    depth: 6,
    carve: 0,
  });
  layers.push(
    ...beastEyes(color(look.eyes ?? 'yellow'), { x: 24, y: 80, w: 11, h: 7.5, slant: 18, slit: false }),
  );
  layers.push({
    form: `<path d="M80 86Q100 70 120 86C124 104 112 128 100 142C88 128 76 104 80 86z" fill="${beak}"/><path d="M82 102Q100 112 118 102" fill="none" stroke="${dark(beak)}" stroke-width="3"/>`,
    depth: 9,
    gloss: 0.6,
    carve: 0.6,
  });
  layers.push({
    form: mirrored(`<path d="M54 66Q76 58 92 80L86 84Q72 72 54 76z" fill="${dark(skin, 0.35)}"/>`),
    depth: 4,
    carve: 0,
    outline: 0.5,
  });
  return layers;
}
