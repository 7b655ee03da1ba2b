/**
 * Builds the star pictures: single stars, rows of stars, filter buttons with a number on a star,
 * and winged stars with small stones. They share one star outline in a box of 100 units, which is
 * shifted or scaled where needed. The single stars form the exported list first, and a loop then
 * adds a row and a filter icon for each count from 1 to 10.
 */
const STAR = 'M50 6L63.5 35.5 95.7 39.2 71.8 61 78.3 92.8 50 77 21.7 92.8 28.2 61 4.3 39.2 36.5 35.5z';
/**
 * `left` moves the body and its highlight together. The highlight reuses corners of STAR, so a
 * change to the outline has to be made there too.
 */
const starLayers = ([from, to], left = 0) => {
  const at = `transform="translate(${left})"`;
  return [
    {
      form: `<linearGradient id="s" y2="1" x2="0"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path ${at} fill="url(#s)" stroke="url(#s)" stroke-width="6" stroke-linejoin="round" d="${STAR}"/>`,
      depth: 9,
      gloss: 0.6,
      carve: 0,
      outline: 2,
    },
    { add: `<path ${at} d="M50 6L50 52 4.3 39.2 36.5 35.5z" fill="#fff" opacity=".22"/>` },
  ];
};
const star = (colors) => ({ width: 100, height: 100, layers: starLayers(colors) });
const STAR_COLORS = {
  1001: ['#fff0a0', '#f5a623'],
  1006: ['#ffb08a', '#e23a2a'],
  1010: ['#ecc6ff', '#9a3fe8'],
};
export const stars = Object.entries(STAR_COLORS).map(([id, colors]) => ({
  name: `star-${id}`,
  cell: [48, 48],
  draw: () => star(colors),
}));
/** Digits as SVG paths in a 12 × 18 box. A font would look different on each computer. */
const STROKES = [
  'M6 0C0 0 0 18 6 18S12 0 6 0z',
  'M2 4L7 0V18',
  'M1 5C1 -2 11 -2 11 5C11 9 4 12 1 18H11',
  'M1 2C6 -2 11 1 10 5Q9 8 5 8Q11 8 11 13C11 19 4 20 1 16',
  'M9 18V0L1 12H12',
  'M10 0H3L2 8C7 5 11 8 11 12C11 18 4 20 1 16',
  'M9 0C3 3 1 8 1 12C1 20 11 20 11 12C11 6 4 6 1 11',
  'M1 0H11L5 18',
  'M6 8C1 8 1 0 6 0S11 8 6 8C0 8 0 18 6 18S12 8 6 8z',
  'M11 7C8 12 1 12 1 6C1 -2 11 -2 11 6C11 10 9 15 3 18',
];

function drawDigits(count) {
  const digits = [...String(count)];
  const strokes = digits
    .map((digit, i) => `<path transform="translate(${i * 17} 0)" d="${STROKES[digit]}"/>`)
    .join('');
  // Digits are 12 wide and start 17 apart, so the last gap of 5 is taken off before centering. One
  // digit is 20.4 wide after scaling and starts at 39.8; two are 49.3 wide and start at 25.35.
  const left = 50 - ((digits.length * 17 - 5) * 1.7) / 2;
  return `<g transform="translate(${left} 37) scale(1.7)" fill="none" stroke-linecap="round" stroke-linejoin="round"><g stroke="#3a1608" stroke-width="8.5">${strokes}</g><g stroke="#fff" stroke-width="3.6">${strokes}</g></g>`;
}

/** A row has space for five stars. Each star covers a quarter of the one before. */
const ROW = { width: 408, height: 100, step: 77 };

for (let count = 1; count <= 10; count++) {
  // Counts 1 to 5 show that many stars of 1001, 6 to 9 show one to four of 1006, and 10 shows one
  // of 1010. So 7 gives two stars of 1006.
  const [kind, shown] = count > 9 ? [1010, 1] : count > 5 ? [1006, count - 5] : [1001, count];
  const colors = STAR_COLORS[kind];
  stars.push({
    name: `star-row-${1000 + count}`,
    cell: [196, 48],
    draw: () => {
      // Centers the row: five stars start at 0 and fill the width exactly, one star starts at 154.
      const first = (ROW.width - 100 - (shown - 1) * ROW.step) / 2;
      const lefts = Array.from({ length: shown }, (_, i) => first + i * ROW.step);
      return {
        width: ROW.width,
        height: ROW.height,
        layers: lefts.flatMap((left) => starLayers(colors, left)),
      };
    },
  });
  stars.push({
    name: `star-filter-${1000 + count}`,
    cell: [48, 48],
    draw: () => {
      // `star` returns a new scene on each call, so the digits pushed here do not end up on other
      // icons.
      const scene = star(colors);
      scene.layers.push({ flat: drawDigits(count) });
      return scene;
    },
  });
}

const WING =
  'M0 0C-14 -20 -38 -26 -62 -20C-56 -16 -52 -13 -49 -9C-54 -9 -58 -8 -61 -6C-54 -2 -48 1 -42 3C-47 4 -50 6 -53 8C-42 13 -20 14 0 10z';
export const wings = [11, 12, 13, 14, 15].map((count) => ({
  name: `star-wing-${1000 + count}`,
  cell: [154, 48],
  draw: () => {
    const stoneCount = count - 10;
    // There is one color for each number of stones, so a count above 15 needs another entry.
    const feather = ['#d9c4ff', '#b9a0ff', '#ff9fd8', '#ffb46a', '#ffe27a'][stoneCount - 1];
    const stones = Array.from({ length: stoneCount }, (_, i) => {
      // The stones are spread around x 77, the middle of the picture. Five of them stand at 51,
      // 64, 77, 90 and 103, and the outer ones sit up to 4 units higher.
      const x = 77 + (i - (stoneCount - 1) / 2) * 13;
      return `<path transform="translate(${x} ${stoneCount > 1 ? 38 - Math.abs(i - (stoneCount - 1) / 2) * 2 : 38}) scale(.11) translate(-50 -50)" fill="#fff3b8" stroke="#fff3b8" stroke-width="8" d="${STAR}"/>`;
    });
    return {
      width: 154,
      height: 48,
      layers: [
        {
          form: `<g fill="${feather}"><path transform="translate(72 26) scale(1.05 1)" d="${WING}"/><path transform="translate(82 26) scale(-1.05 1)" d="${WING}"/></g>`,
          depth: 3,
          gloss: 0.4,
          carve: 0,
          outline: 1,
        },
        {
          form: `<linearGradient id="s" y2="1" x2="0"><stop stop-color="#f6dcff"/><stop offset="1" stop-color="#9a3fe8"/></linearGradient><path transform="translate(77 20) scale(.34) translate(-50 -50)" fill="url(#s)" stroke="url(#s)" stroke-width="6" stroke-linejoin="round" d="${STAR}"/>`,
          depth: 3.4,
          gloss: 0.6,
          carve: 0,
          outline: 0.9,
        },
        { form: stones.join(''), depth: 1, gloss: 0.5, carve: 0, outline: 0.7 },
      ],
    };
  },
}));
