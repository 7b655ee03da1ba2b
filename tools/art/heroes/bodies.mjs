/*
 * Draws the neck and clothes of a portrait as a list of layers from back to front. `bodyOf` fills
 * in missing colors, then calls one function of the clothes table with them and puts the neck
 * before its result. The functions return plain layer objects: SVG in `form`, plus numbers such as
 * `depth` and `gloss` that describe the surface. Most outfits start from the same torso outline,
 * so their collars and shoulders are placed to fit it.
 */
import { mirrored } from '../creatures/shared.mjs';
import { choose } from '../engine/choose.mjs';
import { mix } from '../engine/colors.mjs';

/**
 * The outline goes down to y = 220, past the 200 units that the background fills, so its lower
 * edge stays out of sight. Changing it affects every outfit that uses it, including the clip path
 * of `scales`.
 */
const TORSO =
  'M100 143C80 143 64 147 50 155C34 164 27 184 25 220H175C173 184 166 164 150 155C136 147 120 143 100 143z';

/**
 * The neck begins at y = 118, above the chin near y = 133, so the head covers its upper end. The
 * clothes come later and cover the lower end. A little dark red sets it off from the face.
 */
const neck = (skin) => ({
  form: `<path d="M80 118V146Q100 164 120 146V118z" fill="${mix(skin, '#7a2a28', 0.14)}"/>`,
  flesh: 0.5,
  depth: 9,
  gloss: 0.05,
  carve: 0,
});

/** `main` is the color of the cloth or armor, `trim` that of the edges, `under` that of the layer below. */
const CLOTHES = {
  // The order matters: the collar lies on the breastplate, and the shoulder plates come last to
  // overlap both the torso and the edge of the breastplate.
  plate: ({ main, trim, under }) => [
    { form: `<path d="${TORSO}" fill="${under}"/>`, depth: 14 },
    {
      form: `<path d="M62 156Q100 176 138 156L146 220H54z" fill="${main}"/><path d="M100 168V220" stroke="${mix(main, '#000000', 0.4)}" stroke-width="2.5"/><path d="M62 158Q100 178 138 158" fill="none" stroke="${trim}" stroke-width="5"/>`,
      depth: 12,
      gloss: 0.55,
    },
    {
      form: `<path d="M76 136Q100 152 124 136L131 154Q100 172 69 154z" fill="${main}"/><path d="M77 138Q100 154 123 138" fill="none" stroke="${trim}" stroke-width="4"/>`,
      depth: 6,
      gloss: 0.5,
    },
    {
      form: mirrored(
        `<path d="M14 202C6 170 22 146 50 145C70 145 78 156 77 168C62 172 44 182 40 206z" fill="${main}"/><path d="M16 198C10 172 26 150 50 149C66 149 73 157 73 165" fill="none" stroke="${trim}" stroke-width="5"/><circle cx="48" cy="166" r="5.5" fill="${trim}"/>`,
      ),
      depth: 11,
      gloss: 0.55,
    },
  ],
  // The spikes come before the plate layers, so that the shoulder plates hide their feet. This
  // function needs the whole `look` to pass it on to `plate`.
  spiked: (look) => [
    {
      form: mirrored(`<path d="M26 158L14 122L42 148zM48 146L46 112L66 144z" fill="${look.trim}"/>`),
      depth: 4,
      gloss: 0.5,
    },
    ...CLOTHES.plate(look),
  ],
  // The dark fold lines go with a high `carve`. The insert in the `under` color comes before the
  // collar, which frames it on both sides.
  robe: ({ main, trim, under }) => [
    {
      form: `<path d="${TORSO}" fill="${main}"/><path d="M52 160Q44 190 46 220M148 160Q156 190 154 220M70 166Q66 196 70 220M130 166Q134 196 130 220" fill="none" stroke="${mix(main, '#000000', 0.4)}" stroke-width="3"/>`,
      depth: 15,
      gloss: 0.08,
      carve: 0.9,
    },
    { form: `<path d="M82 146L100 192L118 146z" fill="${under}"/>`, depth: 5 },
    {
      form: mirrored(
        `<path d="M70 128C60 146 74 176 100 206L100 190C86 170 78 150 80 134z" fill="${trim}"/><path d="M69 130C56 138 52 150 56 164L84 186C72 168 66 148 69 130z" fill="${main}"/>`,
      ),
      depth: 5,
      gloss: 0.3,
    },
  ],
  // The strap runs over one shoulder only, so it isn't mirrored. It comes before the shoulder
  // pieces, which cover its upper end. The buckle is turned by 30 degrees to follow the slope of
  // the strap, which falls 54 units over 90.
  leather: ({ main, trim, under }) => [
    { form: `<path d="${TORSO}" fill="${under}"/>`, depth: 14 },
    {
      form: `<path d="M64 150L84 164L100 168L116 164L136 150L150 220H50z" fill="${main}"/><path d="M84 166L92 220M116 166L108 220" stroke="${mix(main, '#000000', 0.45)}" stroke-width="2.4"/>`,
      depth: 9,
      gloss: 0.2,
    },
    {
      form: `<path d="M48 152L62 146L152 200L146 214z" fill="${trim}"/><rect x="92" y="168" width="17" height="17" rx="3" transform="rotate(30 100 176)" fill="#e0b048"/>`,
      depth: 4,
      gloss: 0.35,
    },
    {
      form: mirrored(
        `<path d="M22 190C18 166 32 150 54 150C64 152 68 160 66 170C52 172 42 180 38 196z" fill="${main}"/><path d="M26 180Q36 162 64 162" fill="none" stroke="${trim}" stroke-width="3.4"/>`,
      ),
      depth: 8,
      gloss: 0.25,
    },
  ],
  fur: ({ main, trim, under }) => {
    // Makes the zigzag line of the fur: two points for each of 15 tufts along an arc that is
    // highest in the middle. For i = 7 the share is 0.5, so x = 100 and y = 150, and the points
    // are (97, 177) and (105, 155). Odd tufts hang 7 units lower, which keeps the edge uneven.
    const tufts = Array.from({ length: 15 }, (_, i) => {
      const share = i / 14;
      const x = 18 + share * 164;
      const y = 176 - Math.sin(share * Math.PI) * 26;
      return `L${(x - 3).toFixed(1)} ${(y + 20 + (i % 2) * 7).toFixed(1)}L${(x + 5).toFixed(1)} ${(y + 5).toFixed(1)}`;
    });
    // The fur collar is wider than the torso and lies over it, so its outline is separate from
    // `TORSO`.
    const shape = `M14 196C12 158 40 134 74 132Q100 152 126 132C160 134 188 158 186 196z`;
    return [
      {
        form: `<path d="${TORSO}" fill="${main}"/><path d="M100 160V220" stroke="${trim}" stroke-width="8"/>`,
        depth: 14,
      },
      {
        form: `<path d="${shape}" fill="${under}"/><path d="M14 190${tufts.join('')}L186 190" fill="none" stroke="${mix(under, '#000000', 0.4)}" stroke-width="3"/><path d="M40 160L34 172M58 150L54 164M76 148L76 162M124 148L124 162M142 150L146 164M160 160L166 172M24 176L20 188M176 176L180 188" stroke="${mix(under, '#ffffff', 0.35)}" stroke-width="3.5" stroke-linecap="round"/>`,
        depth: 10,
        gloss: 0.05,
        carve: 1.4,
        grain: 0.25,
      },
      {
        form: `<circle cx="100" cy="160" r="9" fill="${trim}"/><circle cx="100" cy="160" r="4.5" fill="#d8423a"/>`,
        depth: 4,
        gloss: 0.7,
      },
    ];
  },
  bare: ({ trim, skin }) => [
    {
      form: `<path d="${TORSO}" fill="${mix(skin, '#c06a50', 0.26)}"/><path d="M100 166V220M58 186Q78 204 99 190Q122 204 142 186" fill="none" stroke="${mix(skin, '#4a1420', 0.5)}" stroke-width="3.5"/>`,
      depth: 17,
      gloss: 0.15,
      carve: 1,
    },
    {
      form: `<path d="M68 148Q100 196 132 148" fill="none" stroke="${trim}" stroke-width="4" stroke-dasharray="1 6" stroke-linecap="round"/><path d="M93 172L107 172L100 192z" fill="#efe3c4"/>`,
      depth: 3,
      gloss: 0.4,
    },
  ],
  // The torso is painted in the same skin tone as in `bare`, because the shoulders and the chest
  // stay visible above the bodice. The necklace comes last, and its gem has a fixed color.
  dress: ({ main, trim, skin }) => [
    { form: `<path d="${TORSO}" fill="${mix(skin, '#c06a50', 0.26)}"/>`, flesh: 0.5, depth: 15, gloss: 0.1 },
    {
      form: `<path d="M50 176Q76 158 100 176Q124 158 150 176L158 220H42z" fill="${main}"/><path d="M50 177Q76 159 100 177Q124 159 150 177" fill="none" stroke="${trim}" stroke-width="4"/>`,
      depth: 10,
      gloss: 0.25,
    },
    {
      form: mirrored(
        `<path d="M22 196C14 172 30 156 48 158C58 162 56 176 48 186C42 196 32 204 22 196z" fill="${main}"/>`,
      ),
      depth: 8,
      gloss: 0.2,
    },
    {
      form: `<path d="M78 150Q100 176 122 150" fill="none" stroke="${trim}" stroke-width="3"/><path d="M100 160L106 169L100 180L94 169z" fill="#7fd8ff"/>`,
      depth: 3,
      gloss: 0.9,
    },
  ],
  // The front edge of the coat ends at x = 92 at the bottom, short of the middle at x = 100. The
  // layer in the `under` color shows through the opening.
  coat: ({ main, trim, under }) => [
    { form: `<path d="${TORSO}" fill="${under}"/>`, depth: 14 },
    {
      form: mirrored(
        `<path d="M26 220C28 176 44 152 76 142L92 220z" fill="${main}"/><path d="M76 130C62 138 58 154 66 168L90 196L84 150z" fill="${mix(main, '#ffffff', 0.12)}"/><path d="M76 130C64 138 60 154 67 167L90 195" fill="none" stroke="${trim}" stroke-width="3"/>`,
      ),
      depth: 8,
      gloss: 0.15,
    },
  ],
  // One wide shape replaces the torso, so there is no layer in the `under` color. The clasp lies
  // on top at the neckline.
  cloak: ({ main, trim }) => [
    {
      form: `<path d="M100 136C68 138 40 150 26 176C18 192 16 206 16 220H184C184 206 182 192 174 176C160 150 132 138 100 136z" fill="${main}"/><path d="M70 150Q50 180 50 220M130 150Q150 180 150 220M86 156Q78 190 82 220M114 156Q122 190 118 220" fill="none" stroke="${mix(main, '#000000', 0.45)}" stroke-width="3.4"/>`,
      depth: 16,
      gloss: 0.06,
      carve: 1.1,
    },
    { form: `<circle cx="100" cy="158" r="9" fill="${trim}"/>`, depth: 5, gloss: 0.7 },
  ],
  // Odd rows move 6 units to the left, about half a scale, so that the scales are staggered. Their
  // tones alternate like a chessboard.
  scales: ({ main, trim, skin }) => {
    const rows = Array.from({ length: 5 }, (_, row) =>
      Array.from(
        { length: 13 },
        (_x, i) =>
          `<path d="M${24 + i * 13 - (row % 2) * 6} ${152 + row * 13}q6.5 16 13 0z" fill="${(i + row) % 2 ? main : mix(main, '#ffffff', 0.14)}" stroke="${mix(main, '#000000', 0.45)}" stroke-width="1.6"/>`,
      ).join(''),
    );
    // The rows reach up to x = 193 while the torso ends at x = 175, so the clip path has to cut
    // them off. `reverse` changes `rows` in place, which is fine because the array is new on each
    // call.
    return [
      {
        form: `<clipPath id="torso"><path d="${TORSO}"/></clipPath><path d="${TORSO}" fill="${skin ?? main}"/><g clip-path="url(#torso)">${rows.reverse().join('')}</g>`,
        depth: 14,
        gloss: 0.4,
        carve: 0.8,
      },
      {
        form: `<path d="M72 146Q100 172 128 146" fill="none" stroke="${trim}" stroke-width="6"/>`,
        depth: 3,
        gloss: 0.5,
      },
    ];
  },
};

/**
 * Expects colors that are already resolved, not color words. The defaults replace only undefined
 * values. `under` must stay after `main`, because its default is a darker mix of it. The caller
 * has to handle the body `none` before this call.
 */
export function bodyOf(look) {
  const {
    body = 'robe',
    skin = '#e3ab82',
    main = '#4a5a8a',
    trim = '#e0b048',
    under = mix(main, '#100818', 0.45),
  } = look;
  return [neck(skin), ...choose(CLOTHES, body, 'body')({ main, trim, under, skin })];
}
