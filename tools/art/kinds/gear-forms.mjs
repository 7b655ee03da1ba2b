import { color, mix } from '../engine/colors.mjs';
import { gem } from '../engine/gem.mjs';
import { transformLayer } from '../heroes/character.mjs';
import { HEADGEAR } from '../heroes/gear.mjs';

const dark = (tone, share = 0.45) => mix(tone, '#0d0612', share);
const light = (tone, share = 0.25) => mix(tone, '#ffffff', share);
const mirrored = (svg) => `${svg}<g transform="translate(100 0) scale(-1 1)">${svg}</g>`;
const CUTS = ['round', 'square', 'emerald', 'hexagon', 'drop', 'heart', 'shield', 'star'];
const shine = (quality) => 0.2 + quality * 0.12;

const WING =
  'M0 0C-8 -12 -22 -16 -34 -14C-30 -10 -28 -8 -26 -6C-30 -6 -32 -5 -34 -3C-28 0 -24 1 -21 2C-24 3 -26 5 -27 7C-18 9 -8 8 0 6z';

/**
 * For each slot, a function that draws a piece of gear in a 100 × 100 box. `main`, `trim` and `stone` are colors. A
 * higher `quality` (0 to 5) adds plates, gems and wings.
 */
export const FORMS = {
  ring({ main, trim, stone, quality, tier }) {
    const y = quality > 1 ? 62 : 52;
    const band = [
      {
        form: `<ellipse cx="50" cy="${y}" rx="29" ry="29" fill="none" stroke="${main}" stroke-width="${quality > 1 ? 10 : 13}"/>${quality > 0 ? `<ellipse cx="50" cy="${y}" rx="29" ry="29" fill="none" stroke="${trim}" stroke-width="2.4" stroke-dasharray="3 5"/>` : ''}`,
        depth: 5,
        gloss: 0.6,
        carve: 0.5,
      },
    ];
    if (quality < 2) return band;
    const flare =
      quality > 4
        ? [
            {
              form: `<g fill="${trim}"><path transform="translate(42 32) scale(.9)" d="${WING}"/><path transform="translate(58 32) scale(-.9 .9)" d="${WING}"/></g>`,
              depth: 2.5,
              gloss: 0.6,
            },
          ]
        : [];
    const sides =
      quality > 3
        ? [...gem('round', trim, { x: 27, y: 42, r: 5.5 }), ...gem('round', trim, { x: 73, y: 42, r: 5.5 })]
        : [];
    return [
      ...flare,
      ...band,
      { form: `<path d="M34 36L40 20H60L66 36L58 44H42z" fill="${trim}"/>`, depth: 4, gloss: 0.6, carve: 0 },
      ...sides,
      ...gem(CUTS[tier % CUTS.length], stone, { x: 50, y: 25, r: 11 + quality * 1.9 }),
    ];
  },

  belt({ main, trim, stone, quality, tier }) {
    const strap = 'M3 40Q50 60 97 40L95 64Q50 86 5 64z';
    const holes = Array.from(
      { length: 7 },
      (_, i) =>
        `<circle cx="${12 + i * 12.6}" cy="${(54 + Math.sin((i / 6) * Math.PI) * 17).toFixed(1)}" r="2.2"/>`,
    );
    const plate = [
      '<path fill-rule="evenodd" d="M34 42H66V88H34zM42 51V79H58V51z"/>',
      '<path fill-rule="evenodd" d="M30 44H70V86H30zM39 53V77H61V53z"/>',
      '<circle cx="50" cy="65" r="23"/>',
      '<path d="M50 36L76 50V78L50 94L24 78V50z"/>',
      '<path d="M50 34Q66 44 80 42Q82 78 50 96Q18 78 20 42Q34 44 50 34z"/>',
      '<path d="M50 28L62 42L84 40L76 62L82 84L60 84L50 98L40 84L18 84L24 62L16 40L38 42z"/>',
    ][quality];
    return [
      {
        form: `<path d="${strap}" fill="${main}"/><path d="M5 45Q50 65 95 45M7 60Q50 81 93 60" fill="none" stroke="${trim}" stroke-width="2.6" stroke-dasharray="${quality < 2 ? '4 3' : '0'}"/><g fill="${quality > 2 ? trim : dark(main)}">${holes.join('')}</g>`,
        depth: 7,
        gloss: shine(quality) * 0.6,
      },
      { form: `<g fill="${quality ? trim : color('iron')}">${plate}</g>`, depth: 5, gloss: 0.6, carve: 0 },
      ...(quality < 2
        ? [{ form: `<path d="M46 62H74V68H46z" fill="${color('steel')}"/>`, depth: 2, gloss: 0.6, carve: 0 }]
        : gem(CUTS[(tier + 2) % CUTS.length], stone, { x: 50, y: 65, r: 9 + quality * 1.4 })),
    ];
  },

  cloak({ main, trim, stone, quality, tier }) {
    const hem =
      quality < 1
        ? 'Q70 92 50 96Q30 92 12 94'
        : quality < 4
          ? 'Q76 100 66 94Q58 100 50 94Q42 100 34 94Q24 100 12 94'
          : 'L80 88L72 98L62 88L50 99L38 88L28 98L20 88L10 96';
    const shape = `M50 12C64 12 72 20 78 36C86 56 90 74 88 94${hem}C10 74 14 56 22 36C28 20 36 12 50 12z`;
    const folds = 'M38 30Q28 60 28 92M50 34V94M62 30Q72 60 72 92M30 34Q20 60 20 90M70 34Q80 60 80 90';
    const layers = [
      {
        form: `<path d="${shape}" fill="${main}"/><path d="${folds}" fill="none" stroke="${dark(main, 0.4)}" stroke-width="3"/>${quality > 1 ? `<path d="M14 86Q50 96 86 86" fill="none" stroke="${trim}" stroke-width="4"/>` : ''}${quality > 3 ? `<path d="M50 46L57 58L50 72L43 58z" fill="${trim}"/>` : ''}`,
        depth: 9,
        gloss: 0.08 + quality * 0.03,
        carve: 1,
      },
    ];
    if (tier % 3 === 1 || quality === 4)
      layers.push({
        form: `<path d="M50 2C30 2 24 18 26 34C30 44 40 46 50 46S70 44 74 34C76 18 70 2 50 2z" fill="${light(main, 0.1)}"/><path d="M50 12C38 12 35 22 36 30C40 37 45 38 50 38S60 37 64 30C65 22 62 12 50 12z" fill="${dark(main, 0.75)}"/>`,
        depth: 7,
        gloss: 0.1,
      });
    else if (quality === 3 || quality === 5)
      layers.push({
        form: `<path d="M18 34C18 16 34 6 50 6S82 16 82 34C76 42 66 36 60 42C54 46 46 46 40 42C34 36 24 42 18 34z" fill="${quality === 5 ? trim : color('bone')}"/><path d="M26 24L24 32M36 18L36 28M50 16V30M64 18L64 28M74 24L76 32" stroke="${dark(quality === 5 ? trim : color('bone'), 0.3)}" stroke-width="2.6"/>`,
        depth: 6,
        gloss: 0.1,
        grain: 0.3,
      });
    else
      layers.push({
        form: `<path d="M28 28Q50 46 72 28L70 18Q50 32 30 18z" fill="${trim}"/>`,
        depth: 4,
        gloss: 0.2,
      });
    return quality
      ? [...layers, ...gem(CUTS[tier % CUTS.length], stone, { x: 50, y: 42, r: 5 + quality * 1.1 })]
      : layers;
  },

  bracers({ main, trim, stone, quality, tier }) {
    const guard = 'M22 10Q50 2 78 10L70 88Q50 96 30 88z';
    const one = (scale, dx, dy, turn, full) => {
      const place = `translate(${dx} ${dy}) rotate(${turn}) scale(${scale}) translate(-50 -50)`;
      const plates =
        quality > 2
          ? `<path d="M24 26Q50 18 76 26L74 44Q50 36 26 44zM28 52Q50 45 72 52L71 68Q50 62 29 68z" fill="${light(main, 0.2)}"/>`
          : '';
      const straps =
        quality < 3
          ? `<path d="M25 28Q50 38 75 28M28 52Q50 62 72 52M31 74Q50 84 69 74" fill="none" stroke="${trim}" stroke-width="6"/>`
          : '';
      const fins =
        quality > 3
          ? `<path d="M24 14L4 2L20 34zM27 40L10 34L28 58z" fill="${trim}"/><path d="M76 14L96 2L80 34zM73 40L90 34L72 58z" fill="${trim}"/>`
          : '';
      return [
        ...(fins ? [{ form: `<g transform="${place}">${fins}</g>`, depth: 3, gloss: 0.5 }] : []),
        {
          form: `<g transform="${place}"><path d="${guard}" fill="${main}"/>${plates}${straps}<path d="M22 12Q50 4 78 12M30 86Q50 94 70 86" fill="none" stroke="${trim}" stroke-width="6"/></g>`,
          depth: 9,
          gloss: shine(quality),
        },
        ...(full && quality > 0
          ? gem(CUTS[(tier + 1) % CUTS.length], stone, { x: dx, y: dy - 4, r: 6 + quality * 1.4 })
          : []),
      ];
    };
    return [...one(0.74, 66, 42, 14, false), ...one(0.84, 40, 54, -10, true)];
  },

  armor({ main, trim, stone, quality, tier }) {
    const chest = 'M30 12Q50 30 70 12L86 20L83 42Q76 54 77 68L84 92Q50 104 16 92L23 68Q24 54 17 42L14 20z';
    const detail = [
      `<path d="M50 26V92" stroke="${dark(main)}" stroke-width="3"/><path d="M44 36L56 42M56 36L44 42M44 50L56 56M56 50L44 56M44 64L56 70M56 64L44 70" stroke="${trim}" stroke-width="2.6"/>`,
      `<path d="M22 44Q50 56 78 44M22 60Q50 72 78 60M24 76Q50 88 76 76" fill="none" stroke="${trim}" stroke-width="4"/>`,
      Array.from({ length: 5 }, (_, row) =>
        Array.from(
          { length: 7 },
          (_x, i) =>
            `<path d="M${18 + i * 10 - (row % 2) * 5} ${34 + row * 12}q5 12 10 0z" fill="${(i + row) % 2 ? main : light(main)}" stroke="${dark(main)}" stroke-width="1.2"/>`,
        ).join(''),
      )
        .reverse()
        .join(''),
      `<path d="M22 52Q36 62 50 50Q64 62 78 52" fill="none" stroke="${dark(main)}" stroke-width="4"/><path d="M50 50V92M34 70H66M36 82H64" stroke="${dark(main)}" stroke-width="3"/>`,
      `<path d="M22 50Q36 64 50 50Q64 64 78 50L74 66L50 78L26 66z" fill="${light(main)}"/><path d="M26 68L50 80L74 68" fill="none" stroke="${trim}" stroke-width="4"/>`,
      `<path d="M24 36L50 60L76 36L72 60L50 84L28 60z" fill="${light(main)}"/><path d="M22 34L50 60L78 34M28 62L50 86L72 62" fill="none" stroke="${trim}" stroke-width="4"/>`,
    ][quality];
    const pad = [
      '',
      '',
      '<path d="M16 36C4 32 4 16 18 12C30 10 36 18 32 30z"/>',
      '<path d="M18 40C0 36 0 14 18 10C32 8 38 18 34 32z"/>',
      '<path d="M18 42C-2 40 -4 16 12 8L8 -4L24 6C36 8 40 20 36 32z"/>',
      '<path d="M18 44C-4 42 -4 20 6 14L-4 0L16 8L16 -8L30 8C40 12 42 22 38 32z"/>',
    ][quality];
    return [
      {
        form: `<clipPath id="ch"><path d="${chest}"/></clipPath><path d="${chest}" fill="${main}"/><g clip-path="url(#ch)">${detail}</g><path d="M30 16Q50 32 70 16" fill="none" stroke="${trim}" stroke-width="5"/>`,
        depth: 11,
        gloss: shine(quality),
      },
      ...(pad
        ? [
            {
              form: mirrored(`<g fill="${quality > 3 ? trim : main}">${pad}</g>`),
              depth: 6,
              gloss: 0.5,
              carve: 0,
            },
          ]
        : []),
      ...(quality > 2 ? gem(CUTS[(tier + 3) % CUTS.length], stone, { x: 50, y: 48, r: 5 + quality }) : []),
    ];
  },

  boots({ main, trim, stone, quality, tier }) {
    const boot = 'M22 8H54L52 50C54 60 66 64 78 68C90 72 92 80 92 88H20C22 70 26 40 22 8z';
    const one = (dx, dy, scale, gemmed) => {
      const place = `translate(${dx} ${dy}) scale(${scale})`;
      const plates =
        quality > 2
          ? `<path d="M25 30H53L52 42H26zM26 48H52L56 58H26zM48 64Q72 66 86 78L70 80Q58 70 44 72z" fill="${light(main)}"/>`
          : quality > 0
            ? `<path d="M25 34H53M26 50H53" stroke="${trim}" stroke-width="5"/>`
            : `<path d="M40 20L50 26M40 30L50 36M40 40L50 46" stroke="${trim}" stroke-width="3"/>`;
      const wing =
        quality > 4 ? `<path transform="translate(26 46) scale(.95)" d="${WING}" fill="${trim}"/>` : '';
      return [
        ...(wing ? [{ form: `<g transform="${place}">${wing}</g>`, depth: 2.4, gloss: 0.5 }] : []),
        {
          form: `<g transform="${place}"><path d="${boot}" fill="${main}"/>${plates}<path d="M18 92V84H93V92z" fill="${dark(quality > 2 ? trim : main, 0.35)}"/><path d="M18 6H58V20Q38 26 20 20z" fill="${trim}"/></g>`,
          depth: 7,
          gloss: shine(quality),
        },
        ...(gemmed && quality > 1
          ? gem(CUTS[tier % CUTS.length], stone, { x: dx + 38 * scale, y: dy + 14 * scale, r: 4 + quality })
          : []),
      ];
    };
    return [...one(30, 2, 0.72, false), ...one(0, 14, 0.84, true)];
  },

  helmet({ main, trim, stone, quality, tier }) {
    const [kind, metal, edge] = [
      ['helm', main, dark(main, 0.2)],
      ['helm', main, trim],
      ['visor', main, trim],
      ['horned', main, trim],
      tier % 2 ? ['winged', main, trim] : ['visor', main, trim],
      tier % 2 ? ['horned', main, trim] : ['winged', main, trim],
    ][quality];
    const gear = HEADGEAR[kind](metal, edge);
    const hollow = {
      form: `<path d="M62 60C62 50 138 50 138 60L136 130Q100 142 64 130z" fill="#15101c"/>`,
      depth: 6,
      shadow: 0,
    };
    const scale = kind === 'horned' || kind === 'winged' ? 0.6 : 0.78;
    const place = `translate(50 ${kind === 'horned' || kind === 'winged' ? 55 : 50}) scale(${scale}) translate(-100 -86)`;
    return [
      ...[...(gear.back ?? []), ...(kind === 'visor' ? [] : [hollow]), ...gear.front].map((layer) => ({
        ...transformLayer(layer, place),
        depth: (layer.depth ?? 8) * scale,
      })),
      ...(quality > 2
        ? gem(CUTS[(tier + 1) % CUTS.length], stone, {
            x: 50,
            y: kind === 'visor' ? 24 : 34,
            r: 4.5 + quality * 0.7,
          })
        : []),
    ];
  },
};
