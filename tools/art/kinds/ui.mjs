/**
 * Draws two interface pictures as stacks of SVG shapes, each layer with its own relief settings.
 * `ui` pairs each drawing with a `cell`, which is doubled for painting: 400 by 80 becomes 800 by
 * 160. The scale comes from the width alone, so a drawing must keep the proportions of its cell.
 */
const ribbon = () => ({
  width: 400,
  height: 80,
  layers: [
    {
      form: '<path d="M4 26H70V74H4L24 50zM396 26H330V74H396L376 50z" fill="#7d1826"/>',
      depth: 5,
      gloss: 0.15,
      carve: 0,
    },
    { form: '<path d="M46 62L70 74V62zM354 62L330 74V62z" fill="#3d0a14"/>', depth: 1, shadow: 0, carve: 0 },
    {
      form: '<linearGradient id="r" x2="0" y2="1"><stop stop-color="#d8384a"/><stop offset="1" stop-color="#9a1c30"/></linearGradient><path d="M46 10Q200 -2 354 10V62Q200 50 46 62z" fill="url(#r)"/>',
      depth: 10,
      gloss: 0.2,
      carve: 0,
    },
    {
      form: '<path d="M46 14Q200 2 354 14V18Q200 6 46 18zM46 54Q200 42 354 54V58Q200 46 46 58z" fill="#efba48"/>',
      depth: 1.5,
      gloss: 0.7,
      carve: 0,
      outline: 0.4,
      shadow: 0.4,
      shadowBlur: 1,
      shadowY: 1,
    },
  ],
});

/**
 * The parts share the middle axis x = 96. The red tip ends at y = 74, but the gold disc begins at
 * 104 - 50 = 54, so they overlap by 20 and leave no gap.
 */
const pointer = () => ({
  width: 192,
  height: 192,
  layers: [
    { form: '<path d="M96 4L122 74H70z" fill="#d8384a"/>', depth: 9, gloss: 0.6, carve: 0, outline: 1.6 },
    {
      form: '<circle cx="96" cy="104" r="50" fill="#e8b040"/>',
      depth: 12,
      gloss: 0.7,
      carve: 0,
      outline: 1.6,
    },
    {
      form: '<radialGradient id="w" cy=".35"><stop stop-color="#ff7a6a"/><stop offset="1" stop-color="#a01c2c"/></radialGradient><circle cx="96" cy="104" r="36" fill="url(#w)"/>',
      depth: 16,
      gloss: 0.9,
      carve: 0,
    },
    {
      form: '<path d="M96 80L103 96 120 98 107 109 111 126 96 117 81 126 85 109 72 98 89 96z" fill="#ffe08a"/>',
      depth: 4,
      gloss: 0.7,
      carve: 0,
    },
  ],
});

export const ui = {
  name: 'ui',
  icons: [
    { name: 'ui-bg-ribbon', cell: [400, 80], draw: ribbon },
    { name: 'ui-wheel-pointer', cell: [192, 192], draw: pointer },
  ],
};
