/*
 * Builds a golem and a tree with a face, using seeded random numbers for cracks and leaves. Both
 * functions make their random details first, as SVG strings, and then place them in a fixed list
 * of layers. The numbers are drawn one after another from a single generator, so adding, removing
 * or reordering a draw changes the details that follow. Faces and outlines use fixed coordinates
 * and do not depend on the random values.
 */
import { color, mix } from '../engine/colors.mjs';
import { createRandom } from '../engine/fields.mjs';
import { beastEyes, mirrored, bright, dark } from './shared.mjs';

/** The head of a stone golem. With `metal`, the head of a machine. */
export function golem(look) {
  const stone = color(look.skin ?? 'stone');
  const glow = color(look.eyes ?? 'orange');
  // The look can bring its own seed, so golems with the same colors can still have different
  // cracks.
  const next = createRandom(look.seed ?? 5);
  // Each crack uses six draws: two for its start and two for each of its two segments. With 0.5
  // for each draw, the result is `M100.0 86.0l0.0 10.0l0.0 9.0`. The sideways steps can go either
  // way, but the downward steps start from 6 and 5, so a crack runs down the face.
  const cracks = Array.from({ length: 7 }, () => {
    const x = 62 + next() * 76;
    const y = 46 + next() * 80;
    return `M${x.toFixed(1)} ${y.toFixed(1)}l${(next() * 16 - 8).toFixed(1)} ${(6 + next() * 8).toFixed(1)}l${(next() * 16 - 8).toFixed(1)} ${(5 + next() * 8).toFixed(1)}`;
  });
  const metal = look.metal;
  // The metal outline is symmetrical around x = 100, and the stone one is uneven. The light and
  // dark facets below reuse corners of the stone outline, such as (74, 34) and (112, 30), so a
  // changed corner has to be changed there too.
  const head = metal
    ? 'M66 40H134L148 66V110L128 142H72L52 110V66z'
    : 'M74 34L112 30L140 46L150 80L142 116L120 142L84 144L58 122L50 84L58 50z';
  // `metal` switches the shapes and also the surface values, with more gloss and less grain on the
  // head. The cracks and facets belong to stone only, and so does `look.lava`, which gives the
  // cracks and the mouth line the eye color. `look.trim` is read only for metal, for the bolts and
  // the side discs.
  const layers = [
    {
      form: metal
        ? mirrored(
            `<circle cx="48" cy="86" r="15" fill="${dark(stone, 0.25)}"/><circle cx="44" cy="86" r="7" fill="${color(look.trim ?? 'gold')}"/>`,
          )
        : mirrored(`<path d="M62 100L40 92L34 112L44 130L62 126z" fill="${dark(stone, 0.2)}"/>`),
      depth: 6,
      gloss: metal ? 0.6 : 0.1,
    },
    {
      form: `<path d="${head}" fill="${stone}"/>${metal ? `<path d="M66 62H134M70 124H130M100 40V62" stroke="${dark(stone)}" stroke-width="3"/><g fill="${color(look.trim ?? 'gold')}"><circle cx="64" cy="54" r="3"/><circle cx="136" cy="54" r="3"/><circle cx="64" cy="114" r="3"/><circle cx="136" cy="114" r="3"/></g>` : `<path d="M74 34L112 30L104 60L64 66z" fill="${bright(stone, 0.16)}"/><path d="M112 30L140 46L146 68L104 60z" fill="${dark(stone, 0.1)}"/><path d="M50 84L62 92L70 118L58 122z" fill="${bright(stone, 0.1)}"/><path d="M150 84L138 92L130 118L142 116z" fill="${dark(stone, 0.24)}"/><path d="${cracks.join('')}" fill="none" stroke="${look.lava ? glow : dark(stone)}" stroke-width="3.2"/>`}`,
      depth: 12,
      carve: 0.8,
      gloss: metal ? 0.6 : 0.08,
      grain: metal ? 0.08 : 0.3,
    },
    {
      form: `<path d="M56 70L94 78H106L144 70L140 84L108 90H92L60 84z" fill="${dark(stone, 0.18)}"/>`,
      depth: 5,
      gloss: metal ? 0.5 : 0.05,
      grain: 0.2,
    },
    {
      flat: mirrored(
        `<path d="M64 88L92 93L88 102L68 99z" fill="#120a0c"/><path d="M68 91L89 95L86 99L71 97z" fill="${glow}"/><path d="M74 93L85 95L83 97z" fill="#fff"/>`,
      ),
    },
    {
      form: metal
        ? `<path d="M76 114H124V130H76z" fill="${dark(stone, 0.5)}"/><path d="M84 114V130M92 114V130M100 114V130M108 114V130M116 114V130" stroke="${glow}" stroke-width="3"/>`
        : `<path d="M70 116L92 110H108L130 116L122 136H78z" fill="${dark(stone, 0.12)}"/><path d="M76 122H124" stroke="${look.lava ? glow : dark(stone, 0.6)}" stroke-width="4"/>`,
      depth: 5,
      grain: 0.2,
      gloss: metal ? 0.4 : 0.05,
    },
    {
      add: mirrored(
        `<radialGradient id="gg"><stop stop-color="${glow}" stop-opacity=".8"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient><circle cx="79" cy="95" r="22" fill="url(#gg)"/>`,
      ),
    },
  ];
  // The middle spike stands on x = 100 and is drawn once. Only the side spike is mirrored, from
  // its tip at x = 66 to 134.
  if (look.crest)
    layers.push({
      form: `<path d="M92 42L100 8L108 42z" fill="${color(look.crest)}"/>${mirrored(`<path d="M72 44L66 18L84 40z" fill="${color(look.crest)}"/>`)}`,
      depth: 4,
      gloss: 0.7,
    });
  return layers;
}

/** A face in a tree trunk. */
export function treant(look) {
  const bark = color(look.skin ?? 'wood');
  const leaf = color(look.belly ?? 'green');
  // The seed is fixed, so a look changes the colors of the leaves but not their places.
  const next = createRandom(11);
  // Each leaf takes five draws: angle, distance, rotation, light or dark, and strength of the
  // shade.
  const leaves = Array.from({ length: 60 }, () => {
    // The angle runs from 0.9π to 2.1π. As y points down, this is the upper half of a circle plus
    // a small part below it on both sides, which forms a crown. With 0.5 for both draws, the angle
    // is 1.5π and r is 54, so the leaf is centered at (100, 16), straight above the face.
    const a = Math.PI * (0.9 + next() * 1.2);
    // x is stretched by 1.25 below, so the crown is wider than it is high. Even at the largest r
    // of 74, the centers stay between x = 7.5 and 192.5.
    const r = 34 + next() * 40;
    return `<path transform="translate(${(100 + Math.cos(a) * r * 1.25).toFixed(1)} ${(70 + Math.sin(a) * r).toFixed(1)}) rotate(${(next() * 360).toFixed(0)})" d="M-14 0Q0 -13 15 0Q0 13 -14 0z" fill="${mix(leaf, next() > 0.5 ? '#ffffff' : '#10300a', next() * 0.35)}"/>`;
  });
  // The first 36 leaves come before the face and the other 24 after the eyes, so the face sits
  // between two layers of leaves. Both `slice` calls have to use the same index, or leaves would
  // be repeated or lost. The nose, mouth and eyes have fixed places on the trunk shape and have to
  // move with it.
  return [
    {
      form: `<path d="M100 120C64 124 34 146 22 214H178C166 146 136 124 100 120z" fill="${dark(bark, 0.2)}"/><path d="M60 150Q50 180 52 214M84 160Q78 190 82 214M116 160Q122 190 118 214M140 150Q150 180 148 214" fill="none" stroke="${dark(bark, 0.6)}" stroke-width="4"/>`,
      depth: 14,
      carve: 1.2,
      grain: 0.3,
    },
    {
      form: mirrored(
        `<path d="M74 50C54 36 40 16 40 -10L48 8L60 2L58 20C66 30 80 36 92 40z" fill="${bark}"/>`,
      ),
      depth: 5,
      carve: 0.5,
    },
    { form: leaves.slice(0, 36).join(''), depth: 4, gloss: 0.15, shadow: 0.6 },
    {
      form: `<path d="M100 34C70 34 56 56 58 86C60 112 48 126 56 150L68 140L76 158L86 146L100 164L114 146L124 158L132 140L144 150C152 126 140 112 142 86C144 56 130 34 100 34z" fill="${bark}"/><path d="M78 42Q70 70 74 96M122 42Q130 70 126 96M100 40V74M66 110Q72 128 68 138M134 110Q128 128 132 138M92 40Q88 56 92 70" fill="none" stroke="${dark(bark)}" stroke-width="3.4"/>`,
      depth: 15,
      carve: 1.3,
      grain: 0.3,
    },
    {
      form: `<path d="M92 84L100 80L108 84L112 112Q100 120 88 112z" fill="${bright(bark, 0.1)}"/>`,
      depth: 6,
      carve: 0,
      grain: 0.25,
      outline: 0.4,
    },
    { flat: `<path d="M74 124Q100 134 126 124Q120 142 100 144T74 124z" fill="#1a0f0a"/>` },
    ...beastEyes(color(look.eyes ?? 'lime'), { x: 24, y: 88, w: 12, h: 7.5, slant: 14, slit: false }),
    {
      form: leaves
        .slice(36)
        .map((leafPath) => leafPath)
        .join(''),
      depth: 4,
      gloss: 0.15,
    },
  ];
}
