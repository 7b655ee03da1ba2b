/*
 * Builds the head of a dragon or a snake as an array of SVG layers. The frill chosen by name
 * supplies the first layers, and `drake` appends optional horns, then the jaw, skull, snout,
 * teeth, eyes and brows. Skin, belly and horn colors come from `look` or a default, and shades for
 * lines and shadows are derived from them.
 */
import { choose } from '../engine/choose.mjs';
import { color, mix } from '../engine/colors.mjs';
import { beastEyes, mirrored, bright, dark } from './shared.mjs';

/**
 * The entries are functions because their shapes need the colors of the look. `spikes` uses shades
 * of the skin alone, while the other two also take the belly color.
 */
const FRILLS = {
  spikes: (skin) => [
    {
      form: mirrored(
        `<path d="M70 104L30 116L54 96L14 92L48 80L18 60L56 64L40 36L76 56z" fill="${dark(skin, 0.2)}"/><path d="M70 98L38 110M66 88L24 90M66 78L28 66M70 68L48 44" stroke="${dark(skin)}" stroke-width="2.6"/>`,
      ),
      depth: 4,
      carve: 0.7,
      gloss: 0.3,
    },
  ],
  // The outline already spans both sides, from x = 18 to 182, so just the stripes inside it are
  // mirrored.
  hood: (skin, belly) => [
    {
      form: `<path d="M100 14C44 14 18 58 32 106C42 140 66 158 100 166C134 158 158 140 168 106C182 58 156 14 100 14z" fill="${dark(skin, 0.15)}"/>${mirrored(`<path d="M66 34Q44 84 70 144M50 52Q34 92 52 122" fill="none" stroke="${belly}" stroke-width="6"/>`)}`,
      depth: 10,
      carve: 0.8,
      gloss: 0.3,
    },
  ],
  fins: (skin, belly) => [
    {
      form: mirrored(
        `<path d="M68 98C40 112 12 104 -4 80C12 80 18 70 16 56C32 62 38 52 36 36C54 42 70 58 76 76z" fill="${belly}"/><path d="M68 96Q30 94 0 80M68 88Q40 76 18 58M72 80Q54 60 38 38" fill="none" stroke="${dark(skin)}" stroke-width="3.4"/>`,
      ),
      depth: 4,
      carve: 0.8,
      gloss: 0.5,
    },
  ],
};

const SKULL =
  'M100 38C80 38 64 48 58 64L46 74L58 84C62 96 74 102 77 114L80 132C83 145 92 149 100 149S117 145 120 132L123 114C126 102 138 96 142 84L154 74L142 64C136 48 120 38 100 38z';

/** The head of a dragon or a snake. */
export function drake(look) {
  const skin = color(look.skin ?? 'red');
  const belly = color(look.belly ?? 'amber');
  const horn = color(look.hornColor ?? 'bone');
  // The chosen function creates a new array on each call, and the layers below are pushed into
  // that array. A frill stored as a constant array would collect the layers of earlier heads.
  const layers = choose(FRILLS, look.frill ?? 'spikes', 'frill')(skin, belly);
  // `hornless` removes just this pair. The small spike on the snout has the same color and is
  // drawn either way.
  if (!look.hornless)
    layers.push({
      form: mirrored(
        `<path d="M84 54C60 46 38 26 36 -8C52 4 66 14 96 42z" fill="${horn}"/><path d="M42 14Q52 14 56 6M52 30Q62 28 66 19M66 42Q74 40 78 32" fill="none" stroke="${dark(horn)}" stroke-width="3"/>`,
      ),
      depth: 6,
      gloss: 0.4,
    });
  // Three rows of 3, 2 and 1 scales form a triangle that points down the forehead.
  const scales = [46, 56, 66].map((y, row) =>
    Array.from({ length: 3 - row }, (_, i) => {
      // Centres each row on x = 100 with 13 units between scales: 87, 100 and 113 in the first
      // row, 93.5 and 106.5 in the second, and 100 in the last.
      const x = 100 + (i - (2 - row) / 2) * 13;
      return `<path d="M${x - 6} ${y}L${x} ${y - 7}L${x + 6} ${y}L${x} ${y + 9}z" fill="${belly}" stroke="${dark(skin)}" stroke-width="1.6"/>`;
    }).join(''),
  );
  // The jaw reaches down to y = 164, 15 units below the skull's lower edge at 149, so it shows
  // beneath the skull.
  layers.push(
    { form: `<path d="M80 132Q84 162 100 164T120 132z" fill="${dark(skin, 0.3)}"/>`, depth: 6, gloss: 0.2 },
    {
      form: `<path d="${SKULL}" fill="${skin}"/>${scales.join('')}${mirrored(`<path d="M60 88Q70 96 76 108" fill="none" stroke="${dark(skin)}" stroke-width="3"/>`)}`,
      depth: 15,
      carve: 0.9,
      gloss: 0.35,
    },
    {
      form: `<path d="M93 76H107L114 112C120 124 114 138 100 139S80 124 86 112z" fill="${mix(skin, belly, 0.28)}"/><path d="M90 92H110M88 102H112M87 112H113" stroke="${dark(skin, 0.35)}" stroke-width="2.2"/>`,
      depth: 9,
      carve: 0.7,
      gloss: 0.4,
      outline: 0.7,
    },
    {
      form: `<path d="M94 112L100 92L106 112z" fill="${horn}"/>`,
      depth: 3,
      gloss: 0.5,
      carve: 0,
      outline: 0.6,
    },
    {
      flat: mirrored(
        '<path d="M107 121Q115 117 114 126Q109 129 107 121z" fill="#1c080c"/><path d="M102 142Q112 142 119 134" fill="none" stroke="#2a0c12" stroke-width="2.6"/>',
      ),
    },
    {
      form: mirrored('<path d="M108 139L111 151L115 136zM117 132L121 143L122 128z" fill="#f6efdc"/>'),
      depth: 2,
      carve: 0,
      outline: 0.6,
    },
    ...beastEyes(color(look.eyes ?? 'yellow'), { x: 25, y: 78, w: 12, h: 6.5, slant: 24 }),
    {
      form: mirrored(
        `<path d="M148 60Q126 58 105 82L110 88Q128 70 150 72z" fill="${bright(dark(skin, 0.2), 0.08)}"/>`,
      ),
      depth: 5,
      gloss: 0.4,
      carve: 0,
      outline: 0.6,
    },
  );
  return layers;
}
