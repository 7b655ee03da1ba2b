/*
 * Builds the heads of hoofed animals from one set of shapes, with options for wool, ears, horns,
 * armor and glowing eyes. The list starts with the neck and mane and grows by pushes, so the order
 * of the statements is the order of the layers. Horns other than the unicorn's go in before the
 * ears and head, while the unicorn's horn is added at the very end. The horn table holds functions
 * that turn a tone into SVG, and the caller wraps the result in a layer.
 */
import { choose } from '../engine/choose.mjs';
import { color } from '../engine/colors.mjs';
import { mirrored, bright, dark } from './shared.mjs';

/**
 * The keys are the values that `look.hornShape` can take. A new key is treated like antlers and
 * placed behind the head, since only `unicorn` has a case of its own.
 */
const HORNS = {
  // This horn stands on the middle line, so unlike the others it is not mirrored.
  unicorn: (tone) =>
    `<path d="M92 46L100 -22L108 46Q100 52 92 46z" fill="${tone}"/><path d="M95 22L106 16M94 34L107 28M97 8L104 4" stroke="${dark(tone, 0.4)}" stroke-width="2.6"/>`,
  antlers: (tone) =>
    mirrored(
      `<path d="M84 40C74 24 60 14 58 -12M66 12C54 12 42 4 38 -12M74 26C60 32 44 28 34 14" fill="none" stroke="${tone}" stroke-width="8" stroke-linecap="round"/>`,
    ),
  goat: (tone) =>
    mirrored(
      `<path d="M92 44C88 18 72 -4 44 -12C52 8 66 24 72 46z" fill="${tone}"/><path d="M56 0L62 -6M66 14L74 6M72 30L84 22" stroke="${dark(tone)}" stroke-width="3"/>`,
    ),
  ram: (tone) =>
    mirrored(
      `<path d="M88 40C58 12 22 30 24 66C26 92 52 100 62 84C68 72 58 62 50 68C46 54 62 46 76 58z" fill="${tone}"/><path d="M62 26L64 44M42 32L52 48M28 50L44 58M28 74L44 72M42 90L50 78" stroke="${dark(tone)}" stroke-width="3.4"/>`,
    ),
};

/** The head of a horse, a deer, a goat, a sheep or a unicorn. */
export function steed(look) {
  // The skin is the one color without a fallback, so each look has to provide it.
  const skin = color(look.skin);
  const mane = color(look.mane ?? 'darkLeather');
  // The fallback is a finished shade rather than a color name, so `color` has to accept the output
  // of `mix` as well.
  const nose = color(look.belly ?? bright(skin, 0.3));
  const trim = color(look.trim ?? 'red');
  const drooping = look.ears === 'droop';
  // The first path is the whole ear, the second its darker inside. They are drawn in this order so
  // that the inside stays visible.
  const ear = drooping
    ? ['M74 52C54 46 34 54 22 72C42 78 62 74 76 66z', 'M70 56C54 54 42 60 34 69C48 71 62 68 72 62z']
    : ['M78 44C64 30 62 8 68 -8C84 2 94 20 94 38z', 'M80 36C73 26 71 12 73 4C83 12 88 24 88 34z'];
  // The wool is a grid of 22 circles, six to a row, with every second row shifted by 10. Circle 0
  // is at (42, 144), and circle 21 is in the fourth row at (121, 201). The rows are 19 apart and
  // the circles 30 wide, so they overlap without gaps between rows.
  const layers = [
    {
      form: `<path d="M74 112C66 150 44 176 34 216H166C156 176 134 150 126 112z" fill="${skin}"/>${look.wool ? Array.from({ length: 22 }, (_, i) => `<circle cx="${42 + (i % 6) * 23 + (Math.floor(i / 6) % 2) * 10}" cy="${144 + Math.floor(i / 6) * 19}" r="15" fill="${i % 2 ? mane : bright(mane, 0.2)}"/>`).join('') : ''}`,
      depth: 14,
      carve: 0.6,
      gloss: 0.1,
    },
    {
      form: mirrored(
        Array.from({ length: 7 }, (_, i) => {
          // A lock reaches 30 down and the next one starts 20 lower, so they overlap. x moves out
          // from 74 to 53 because the neck widens downwards.
          const y = 40 + i * 20;
          const x = 74 - i * 3.5;
          return `<path d="M${x + 12} ${y}C${x} ${y - 4} ${x - 14} ${y + 8} ${x - 20} ${y + 30}C${x - 8} ${y + 26} ${x + 4} ${y + 24} ${x + 14} ${y + 16}z" fill="${i % 2 ? mane : bright(mane, 0.16)}"/>`;
        }).join(''),
      ),
      depth: 4,
      carve: 0.6,
      gloss: 0.2,
    },
  ];
  // This removes the mane, which is the last layer at this point. It has to run before anything
  // else is pushed, or it would remove the wrong layer.
  if (look.wool || look.ears === 'droop') layers.pop();
  if (look.hornShape && look.hornShape !== 'unicorn')
    layers.push({
      form: choose(HORNS, look.hornShape, 'horn')(color(look.hornColor ?? 'bone')),
      depth: 5,
      gloss: 0.3,
    });
  layers.push({
    form: mirrored(`<path d="${ear[0]}" fill="${skin}"/><path d="${ear[1]}" fill="${dark(skin, 0.5)}"/>`),
    depth: 5,
  });
  layers.push({
    form: `<path d="M100 28C76 28 64 44 65 66C66 86 78 98 79 116C77 134 84 153 100 154C116 153 123 134 121 116C122 98 134 86 135 66C136 44 124 28 100 28z" fill="${skin}"/><path d="M94 40Q100 34 106 40L108 100Q100 112 92 100z" fill="${look.blaze ? color(look.blaze) : bright(skin, 0.1)}"/>`,
    depth: 17,
    gloss: 0.14,
    carve: 0.2,
    grain: 0.12,
  });
  layers.push({
    form: `<path d="M79 118Q100 104 121 118C123 136 116 152 100 154S77 136 79 118z" fill="${nose}"/>`,
    depth: 9,
    gloss: 0.1,
    carve: 0,
    outline: 0.4,
  });
  // Without `look.eyes` the value stays undefined. The eye is then dark with an off-center
  // highlight, and the light layer further down is left out.
  const glow = look.eyes ? color(look.eyes) : undefined;
  layers.push({
    flat:
      mirrored(
        `<path d="M106 132Q114 126 115 136Q110 140 106 132z" fill="#1c0c10"/><ellipse transform="rotate(-12 124 74)" cx="124" cy="74" rx="7.5" ry="9.5" fill="${glow ?? '#1a0e12'}" stroke="#1a0e12" stroke-width="2.4"/>${glow ? '<circle cx="124" cy="74" r="3.4" fill="#fff"/>' : '<circle cx="122" cy="70" r="2.8" fill="#fff"/>'}`,
      ) + '<path d="M90 145Q100 150 110 145" fill="none" stroke="#2a1216" stroke-width="2.4"/>',
  });
  if (glow)
    layers.push({
      add: mirrored(
        `<radialGradient id="sg"><stop stop-color="${glow}" stop-opacity=".7"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient><circle cx="124" cy="74" r="19" fill="url(#sg)"/>`,
      ),
    });
  // The forelock and the woolly curls exclude each other. For the curls, `i % 3` is 0 for the
  // first and last, which puts them at y = 36, while the two in the middle sit higher at 28.
  if (!look.wool)
    layers.push({
      form: `<path d="M84 30C82 44 90 56 92 70L100 58L107 68C110 54 118 44 116 30Q100 18 84 30z" fill="${mane}"/><path d="M94 32L96 56M106 32L104 54" stroke="${dark(mane)}" stroke-width="2.4"/>`,
      depth: 5,
      carve: 0.8,
      gloss: 0.2,
    });
  else
    layers.push({
      form: [80, 92, 106, 119]
        .map(
          (x, i) =>
            `<circle cx="${x}" cy="${i % 3 ? 28 : 36}" r="14" fill="${i % 2 ? mane : bright(mane, 0.2)}"/>`,
        )
        .join(''),
      depth: 6,
      gloss: 0.1,
    });
  // A plate takes the place of the bridle, so `look.wild` matters only without one. `trim` colors
  // whichever of the two is drawn.
  if (look.plate) {
    const plate = color(look.plate);
    layers.push({
      form: `<path d="M72 42Q100 28 128 42L118 66L112 116Q100 126 88 116L82 66z" fill="${plate}"/><path d="M100 36V118M84 66H116" stroke="${trim}" stroke-width="4"/><path d="M100 52L109 66L100 82L91 66z" fill="${trim}"/>`,
      depth: 7,
      gloss: 0.7,
    });
  } else if (!look.wild)
    layers.push({
      form: `<path d="M68 88L80 112Q100 100 120 112L132 88" fill="none" stroke="${trim}" stroke-width="5"/><path d="M66 58Q100 44 134 58" fill="none" stroke="${trim}" stroke-width="5"/><g fill="#eab548"><circle cx="80" cy="110" r="5"/><circle cx="120" cy="110" r="5"/><circle cx="100" cy="51" r="5.5"/></g>`,
      depth: 2.4,
      gloss: 0.5,
      shadow: 0.5,
      shadowBlur: 2,
    });
  // Added last so that the horn comes after the forelock and plate at its base. The earlier horn
  // branch skips `unicorn`, so it is not added twice.
  if (look.hornShape === 'unicorn')
    layers.push({ form: HORNS.unicorn(color(look.hornColor ?? 'gold')), depth: 5, gloss: 0.8 });
  return layers;
}
