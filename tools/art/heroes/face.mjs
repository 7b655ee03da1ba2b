/*
 * Draws a face and its ears as layers from back to front. `face` picks a shape from each table by
 * name, mixes missing colors from the skin and hair, and stacks ears, head, nose, eyes with mouth,
 * and brows. Marks, blush and eye sockets are part of the head layer, so they are clipped to its
 * outline and lie below the features. Eyes and brows are drawn once in local coordinates and
 * doubled by `pair`, while mouths, marks and noses use coordinates of the whole picture.
 */
import { choose } from '../engine/choose.mjs';
import { mix } from '../engine/colors.mjs';

/**
 * Outlines of heads in a 200 × 200 box, with the center at (100, 90) and the chin near y = 133. Heads look slightly to
 * the left, so eyes, nose and mouth are `TURN` units left of the center.
 */
export const FACES = {
  man: 'M62 80C62 54 80 43 100 43S138 54 138 80C138 92 136 104 132 113C128 122 118 131 109 134Q100 137 91 134C82 131 72 122 68 113C64 104 62 92 62 80z',
  woman:
    'M64 82C64 55 81 44 100 44S136 55 136 82C136 104 123 123 107 133Q100 137 93 133C77 123 64 104 64 82z',
  broad:
    'M58 78C58 52 78 42 100 42S142 52 142 78C142 96 141 110 136 119C130 128 117 135 100 135S70 128 64 119C59 110 58 96 58 78z',
  lean: 'M66 78C66 53 82 42 100 42S134 53 134 78C134 98 128 115 117 127Q108 139 100 140Q92 139 83 127C72 115 66 98 66 78z',
  child: 'M61 86C61 58 79 46 100 46S139 58 139 86C139 108 124 130 100 131S61 108 61 86z',
};

/**
 * Used by `pair` only. The nose, the mouths and the eye sockets contain the resulting axis x = 95
 * as fixed numbers, so they must be moved along with any change here.
 */
const TURN = 5;

/** Draws eyes or eyebrows. The left one is narrower, because the head is turned. */
function pair(make) {
  // In local coordinates x = 0 is the axis of the face, and x grows outward on both sides. A point
  // at x = 26 lands at 95 + 26 = 121 on the right and at 95 - 0.9 * 26 = 71.6 on the left.
  return `<g transform="translate(${100 - TURN} 0)"><g transform="scale(-.9 1)">${make(-1)}</g>${make(1)}</g>`;
}

/**
 * A negative slant lifts the outer corner and a positive one lowers it, because y grows downward.
 */
const EYES = {
  // Width, height, slant of the outer corner, thickness of the upper edge.
  calm: [17, 9, -1, 3],
  stern: [16, 6.5, -2.5, 3.4],
  wide: [18, 12.5, -2, 3.2],
  sly: [18, 7.5, -4.5, 3.2],
  kind: [16, 9, 1.5, 2.8],
};

/**
 * The inner corner is 9 units from the axis of the face. With `calm` the eye runs from x = 9 to x
 * = 26.
 */
function eye([width, height, slant, lid], iris, lashes) {
  const x = 9;
  const y = 91;
  const end = x + width;
  const shape = `M${x} ${y + 1}Q${x + width * 0.45} ${y - height} ${end} ${y + slant}Q${x + width * 0.5} ${y + height * 0.62} ${x} ${y + 1}z`;
  // The minimum keeps the iris from getting too small in narrow eyes: `stern` would give 6.5 *
  // 0.55 = 3.6 and gets 4, while `calm` gets 4.95.
  const r = Math.max(4, height * 0.55);
  const cx = x + width * 0.48;
  const cy = y - height * 0.12;
  // The iris, the pupil and the shadow of the lid are clipped to the eye, but the highlight and
  // the lid line are drawn over it. Lashes only make the lid line longer and lift its end. Both
  // eyes use the id `eye`, which works because their local shapes are equal.
  return `<clipPath id="eye"><path d="${shape}"/></clipPath><path d="${shape}" fill="#f7f1e6"/><g clip-path="url(#eye)"><circle cx="${cx}" cy="${cy}" r="${r}" fill="${mix(iris, '#000000', 0.35)}"/><circle cx="${cx}" cy="${cy + r * 0.3}" r="${r * 0.68}" fill="${iris}"/><circle cx="${cx}" cy="${cy}" r="${r * 0.42}" fill="#0d0a12"/><path d="M${x} ${y - height}h${width}v${height * 0.45}h-${width}z" fill="#2a1420" opacity=".28"/></g><circle cx="${cx - r * 0.35}" cy="${cy - r * 0.4}" r="${r * 0.26}" fill="#fff"/><path d="M${x - 0.5} ${y + 1.2}Q${x + width * 0.45} ${y - height - 0.6} ${end + (lashes ? 3 : 0.5)} ${y + slant - (lashes ? 2.5 : 0)}" fill="none" stroke="#1c1018" stroke-width="${lid}" stroke-linecap="round"/>`;
}

/**
 * Has the same corners as `eye`, but no iris or pupil. The white core is the same shape, scaled to
 * 55 percent around the middle of the eye. Moving it to that point and back keeps it in place.
 */
const glowingEye = ([width, height, slant], tone) => {
  const shape = `M9 92Q${9 + width * 0.45} ${91 - height} ${9 + width} ${91 + slant}Q${9 + width * 0.5} ${91 + height * 0.6} 9 92z`;
  return `<path d="${shape}" fill="#120a14" stroke="#120a14" stroke-width="3"/><path d="${shape}" fill="${tone}"/><path transform="translate(${9 + width / 2} 91) scale(.55) translate(${-9 - width / 2} -91)" d="${shape}" fill="#fff"/>`;
};

/**
 * Closed shapes in the local coordinates of `pair`, with the inner end at the small x. `angry`
 * falls from y = 73 at the outer end to about y = 84 at the nose.
 */
const BROWS = {
  straight: 'M7 80Q18 73 28 78L28 81Q18 78 8 84z',
  angry: 'M5 84Q14 77 29 73L30 77Q17 81 7 88z',
  soft: 'M8 80Q18 73 28 79L28 80.5Q18 76.5 9 82.5z',
  thick: 'M4 83Q15 73 31 76L31 82Q17 80 6 89z',
  raised: 'M8 78Q18 68 29 75L29 77.5Q18 73 9 81z',
};

/**
 * Each mouth is centered near x = 96, to match the turned head. `grin`, `scowl` and `tusks` have
 * fixed colors and ignore the lip color.
 */
const MOUTHS = {
  firm: (lip) =>
    `<path d="M${89} 118Q95 116.5 ${107} 117.5" fill="none" stroke="#4d1f22" stroke-width="2.6" stroke-linecap="round"/><path d="M92 122Q96 124 102 122" fill="none" stroke="${lip}" stroke-width="2" stroke-linecap="round"/>`,
  smile: (lip) =>
    `<path d="M86 115Q96 123 108 114" fill="none" stroke="#4d1f22" stroke-width="2.8" stroke-linecap="round"/><path d="M92 122.5Q97 124.5 102 122" fill="none" stroke="${lip}" stroke-width="2" stroke-linecap="round"/>`,
  lips: (lip) =>
    `<path d="M86 117Q91 112.5 95.5 114.5Q100 112.5 105 117Q96 119 86 117z" fill="${lip}"/><path d="M86 117Q96 119 105 117Q96 126 86 117z" fill="${mix(lip, '#ffffff', 0.16)}"/><path d="M86 117Q96 119.5 105 117" fill="none" stroke="#4d1420" stroke-width="1.3"/>`,
  grin: () =>
    `<path d="M82 113Q96 119 111 112Q109 127 96 127Q85 126 82 113z" fill="#4d1420"/><path d="M84 114.5Q96 119.5 109.5 113.5L108 118.5Q96 123 86 119z" fill="#f7f1e6"/>`,
  scowl: () =>
    `<path d="M84 120Q96 113 110 119" fill="none" stroke="#4d1f22" stroke-width="3.2" stroke-linecap="round"/>`,
  tusks: () =>
    `<path d="M80 118Q96 112 112 118" fill="none" stroke="#3d171a" stroke-width="3.4" stroke-linecap="round"/><path d="M82 120L84 106L89 118zM103 118L109 106L111 119z" fill="#f4ead0" stroke="#3d2a1a" stroke-width="1.4" stroke-linejoin="round"/>`,
  fangs: (lip) =>
    `<path d="M84 115Q96 119 108 115Q104 121 96 121Q88 121 84 115z" fill="#3d0f18"/><path d="M88 116.5L90 122.5L92.5 117.5zM100 117.5L102.5 122.5L104.5 116.3z" fill="#fff"/><path d="M84 115Q96 119 108 115" fill="none" stroke="${lip}" stroke-width="1.8"/>`,
};

/** Scars, paint and other marks on the face. */
const MARKS = {
  scar: (tone) =>
    `<path d="M118 66L110 82M121 104L116 118" stroke="${tone}" stroke-width="3" stroke-linecap="round"/>`,
  stripes: (tone) =>
    `<path d="M62 98L82 104M64 107L84 110M110 104L134 98M110 110L132 107" stroke="${tone}" stroke-width="4" stroke-linecap="round"/>`,
  // The band is wider than the head. The clip path in `face` cuts it to the outline.
  band: (tone) => `<path d="M56 82Q100 72 144 82V98Q100 90 56 98z" fill="${tone}" opacity=".75"/>`,
  tears: (tone) => `<path d="M74 99L77 122L80 99zM110 99L113 122L116 99z" fill="${tone}"/>`,
  rune: (tone) =>
    `<path d="M96 48L104 60L96 74L88 60z" fill="${tone}"/><circle cx="80" cy="63" r="2.6" fill="${tone}"/><circle cx="111" cy="63" r="2.6" fill="${tone}"/>`,
  freckles: (tone) =>
    `<g fill="${tone}"><circle cx="72" cy="104" r="1.6"/><circle cx="78" cy="108" r="1.6"/><circle cx="82" cy="103" r="1.6"/><circle cx="112" cy="104" r="1.6"/><circle cx="118" cy="108" r="1.6"/><circle cx="123" cy="103" r="1.6"/></g>`,
  stitches: (tone) =>
    `<path d="M118 52Q112 72 124 92M112 62L122 59M113 72L123 71M116 82L126 80M70 112L84 120M73 118L78 111M79 122L84 114" stroke="${tone}" stroke-width="2.6" fill="none"/>`,
  // Covers everything right of x = 96 down past the chin, and relies on the same clipping. Eyes,
  // nose and mouth are drawn over it later.
  half: (tone) => `<path d="M96 30V140H160V30z" fill="${tone}" opacity=".85"/>`,
  eyes: (tone) =>
    `<g fill="${tone}"><circle cx="82" cy="70" r="3.4"/><circle cx="108" cy="70" r="3.4"/><circle cx="90" cy="62" r="2.6"/><circle cx="100" cy="62" r="2.6"/></g>`,
  scales: (tone) =>
    `<g fill="none" stroke="${tone}" stroke-width="2"><path d="M62 70q5 6 10 0q5 6 10 0M66 78q4 5 8 0M120 70q5 6 10 0q5 6 10 0M126 78q4 5 8 0M64 108q4 6 9 0M124 108q5 6 10 0"/></g>`,
};

/**
 * Has coordinates of the whole picture, because a single eye in the middle doesn't go through
 * `pair`.
 */
const singleEye = (iris) =>
  `<path d="M68 88Q96 60 124 88Q96 112 68 88z" fill="#f7f1e6" stroke="#1c1018" stroke-width="4"/><circle cx="95" cy="87" r="12" fill="${mix(iris, '#000000', 0.35)}"/><circle cx="95" cy="89" r="8.5" fill="${iris}"/><circle cx="95" cy="87" r="5" fill="#0d0a12"/><circle cx="91" cy="82" r="3.4" fill="#fff"/>`;

/**
 * Expects resolved colors, and marks as pairs of a kind and a color. Optional values that are
 * undefined get defaults, and `lashes` depends on `head`, so it must come after it.
 */
export function face(look) {
  const {
    head = 'man',
    skin = '#e3ab82',
    iris = '#5a86c8',
    eyes = 'calm',
    brows = 'straight',
    mouth = 'firm',
    eyeGlow,
    lashes = head === 'woman',
  } = look;
  const paint = (look.marks ?? []).map(([kind, tone]) => choose(MARKS, kind, 'mark')(tone)).join('');
  // Brows are a darker tone of the hair. Without a hair color they start from dark brown.
  const browTone = look.browTone ?? mix(look.hair ?? '#3a2a20', '#000000', 0.3);
  const lip = look.lip ?? mix(skin, '#b03048', 0.45);
  const dark = mix(skin, '#5a1c30', 0.45);
  // Heads that aren't listed keep the normal size.
  const nose = { woman: 0.8, child: 0.68, broad: 1.24 }[head] ?? 1;
  const outline = choose(FACES, head, 'head');
  const drawMouth = choose(MOUTHS, mouth, 'mouth');
  const layers = [];
  // The ears come first, so that the head covers the edge where they are attached.
  if (look.ears !== 'none') layers.push({ form: ears(look.ears, skin), depth: 3, gloss: 0.05 });
  const blush = `<radialGradient id="blush"><stop stop-color="#e0604e" stop-opacity=".3"/><stop offset="1" stop-color="#e0604e" stop-opacity="0"/></radialGradient><g fill="url(#blush)"><ellipse cx="76" cy="107" rx="15" ry="11"/><ellipse cx="118" cy="107" rx="15" ry="11"/></g>`;
  const sockets = `<radialGradient id="socket"><stop stop-color="${dark}" stop-opacity=".65"/><stop offset="1" stop-color="${dark}" stop-opacity="0"/></radialGradient><g fill="url(#socket)"><ellipse cx="77" cy="89" rx="17" ry="11"/><ellipse cx="113" cy="89" rx="17" ry="11"/></g>`;
  layers.push({
    form: `<path d="${outline}" fill="${skin}"/><clipPath id="head"><path d="${outline}"/></clipPath><g clip-path="url(#head)">${sockets}${blush}${paint}</g>`,
    depth: 17,
    flesh: look.eyeGlow ? 0.15 : 0.5,
    gloss: 0.08,
    carve: 0.15,
    grain: 0.06,
  });
  // Scaling around (95, 109) keeps the tip of the nose in place and moves the bridge. With 0.8 the
  // top goes from y = 86 to 109 - 23 * 0.8 = 90.6.
  layers.push({
    form: `<path transform="translate(95 109) scale(${nose}) translate(-95 -109)" d="M93 86Q90 100 87 106Q90 111 95 110.5Q101 111 102 106Q99 100 98.5 86z" fill="${mix(skin, '#ffffff', 0.04)}"/>`,
    depth: 4,
    flesh: 0.4,
    gloss: 0.14,
    carve: 0,
    outline: 0,
    shadow: 0.3,
    shadowBlur: 2,
  });
  // A face with one eye has its own brow and returns early. It gets no pair of brows and no glow,
  // even if `eyeGlow` is set.
  if (eyes === 'one') {
    layers.push({ flat: singleEye(iris) + drawMouth(lip) });
    layers.push({
      form: `<path d="M62 78Q95 46 130 78L126 82Q95 60 66 82z" fill="${browTone}"/>`,
      depth: 4,
      carve: 0,
      outline: 0.3,
    });
    return layers;
  }
  // Women and children get eyes that are 12 percent wider and higher, while slant and lid stay the
  // same. `calm` becomes 19.04 × 10.08. `map` makes a new array, so the table isn't changed.
  const shape = choose(EYES, eyes, 'eyes').map((value, i) =>
    (head === 'woman' || head === 'child') && i < 2 ? value * 1.12 : value,
  );
  layers.push({
    flat: pair(() => (eyeGlow ? glowingEye(shape, eyeGlow) : eye(shape, iris, lashes))) + drawMouth(lip),
  });
  layers.push({
    form: pair(() => `<path d="${choose(BROWS, brows, 'brows')}" fill="${browTone}"/>`),
    depth: 2,
    gloss: 0.1,
    carve: 0,
    outline: 0.3,
    shadow: 0.25,
    shadowBlur: 1.5,
  });
  // The glow comes last and lies over the brows too. Its center at x = 18 is near the middle of
  // the eye.
  if (eyeGlow)
    layers.push({
      add: pair(
        () =>
          `<radialGradient id="glare"><stop stop-color="${eyeGlow}" stop-opacity=".75"/><stop offset="1" stop-color="${eyeGlow}" stop-opacity="0"/></radialGradient><ellipse cx="18" cy="91" rx="17" ry="11" fill="url(#glare)"/>`,
      ),
    });
  return layers;
}

/**
 * Left ears only, in coordinates of the whole picture. Their inner ends reach under the outline of
 * the head, so that no gap shows.
 */
const EARS = {
  human: 'M66 84Q55 80 57 93Q60 105 68 103z',
  elf: 'M66 96Q50 92 33 70Q52 74 66 80z',
  goblin: 'M66 100Q42 100 18 76Q44 72 67 82z',
  fin: 'M66 98Q44 108 24 96L40 88L20 76L42 74L32 56Q56 64 68 80z',
  cat: 'M66 66C54 50 54 30 58 22C72 28 84 40 90 54z',
  beast: 'M66 80Q48 70 44 46Q62 50 76 64z',
};

/**
 * The inner ear is a copy at 62 percent, scaled around (66, 92) near the side of the head. The
 * right ear mirrors the left one at x = 100, the center of the head outline, not at the axis of
 * the eyes: x = 66 becomes x = 134.
 */
function ears(kind = 'human', skin) {
  const shape = choose(EARS, kind, 'ears');
  const inner = mix(skin, '#7a2030', 0.35);
  const one = `<path d="${shape}" fill="${skin}"/><path transform="translate(66 92) scale(.62) translate(-66 -92)" d="${shape}" fill="${inner}"/>`;
  return `${one}<g transform="translate(200 0) scale(-1 1)">${one}</g>`;
}
