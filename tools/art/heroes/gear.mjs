/*
 * Turns colors into SVG layers for what a hero wears or carries. A HEADGEAR entry takes a main and
 * a trim color and returns an object with lists of layers by position, where a missing key means
 * nothing is drawn there. A BACKS entry takes one tone and returns a plain list, while
 * `weaponLayer` returns a single layer. Shapes share one coordinate system with the face near x
 * 100, so pieces fit together without being moved. Markup is built when an entry is called, which
 * lets entries reuse each other through HEADGEAR.
 */
import { mirrored } from '../creatures/shared.mjs';
import { choose } from '../engine/choose.mjs';
import { mix } from '../engine/colors.mjs';
import { emblem } from '../engine/emblem.mjs';

/** `back` has the layers behind the head, `under` those on the face, `front` those over the hair. */
export const HEADGEAR = {
  // Needs two parts: the darkened shape at the back is the inside of the hood, seen around the
  // head, and the front shape leaves an opening for the face. The opening is part of the outline,
  // which runs up one side of the face and down the other.
  hood: (main, trim) => ({
    back: [
      {
        form: `<path d="M100 14C54 16 38 60 42 104C44 136 56 156 72 162H128C144 156 156 136 158 104C162 60 146 16 100 14z" fill="${mix(main, '#000000', 0.55)}"/>`,
        depth: 8,
        gloss: 0,
      },
    ],
    front: [
      {
        form: `<path fill-rule="evenodd" d="M102 10C50 12 34 62 39 106C42 138 54 158 74 166L82 150C66 138 60 120 60 98C60 66 76 52 100 50S140 66 140 98C140 120 134 138 118 150L126 166C146 158 158 138 161 106C166 62 150 12 102 10z" fill="${main}"/><path d="M60 98C60 66 76 52 100 50S140 66 140 98" fill="none" stroke="${trim}" stroke-width="4"/><path d="M102 12Q76 26 62 60M102 12Q130 28 140 60M48 110Q52 134 70 154M152 110Q148 134 130 154" fill="none" stroke="${mix(main, '#000000', 0.35)}" stroke-width="3"/>`,
        depth: 11,
        gloss: 0.06,
        carve: 0.9,
        shadow: 0.75,
        shadowY: 7,
        shadowX: 0,
        shadowBlur: 7,
      },
    ],
  }),
  // Cone, brim and band are separate layers so that each gets its own depth. The band spans about
  // y 54 to 80 and hides the join of cone and brim, so it has to stay last.
  wizard: (main, trim) => ({
    front: [
      {
        form: `<path d="M66 58C78 26 92 2 124 -8C116 2 118 10 128 18C122 24 130 44 138 60Q100 76 66 58z" fill="${main}"/><path d="M92 26Q104 34 124 20M80 42Q98 52 128 36" fill="none" stroke="${mix(main, '#000000', 0.4)}" stroke-width="3"/>`,
        depth: 10,
        gloss: 0.1,
      },
      {
        form: `<path d="M28 72C46 46 154 42 174 68C164 88 136 78 100 78S40 92 28 72z" fill="${main}"/>`,
        depth: 7,
        gloss: 0.1,
        shadow: 0.7,
        shadowY: 6,
      },
      {
        form: `<path d="M68 54Q100 70 136 54L139 64Q100 80 64 64z" fill="${trim}"/><path d="M100 58L107 66L100 76L93 66z" fill="${mix(trim, '#ffffff', 0.6)}"/>`,
        depth: 3,
        gloss: 0.6,
      },
    ],
  }),
  // The points and the base are one outline. The darker line and the trim-colored jewels are in
  // the same form, so they share its depth and gloss.
  crown: (main, trim) => ({
    front: [
      {
        form: `<path d="M60 66L54 28L74 46L84 18L100 42L116 18L126 46L146 28L140 66Q100 80 60 66z" fill="${main}"/><path d="M60 62Q100 76 140 62" fill="none" stroke="${mix(main, '#5a2a00', 0.4)}" stroke-width="2.5"/><g fill="${trim}"><circle cx="100" cy="58" r="6"/><circle cx="76" cy="55" r="4"/><circle cx="124" cy="55" r="4"/></g>`,
        depth: 5,
        gloss: 0.8,
        carve: 0.4,
      },
    ],
  }),
  // The lower edge dips at the center, where the jewel hangs from y 60 to 88.
  circlet: (main, trim) => ({
    front: [
      {
        form: `<path d="M60 72Q100 52 140 72L140 79Q112 64 100 76Q88 64 60 79z" fill="${main}"/><path d="M100 60L108 72L100 88L92 72z" fill="${trim}"/>`,
        depth: 3,
        gloss: 0.9,
      },
    ],
  }),
  tiara: (main, trim) => ({
    front: [
      {
        form: `<path d="M64 66Q70 52 80 54Q84 38 94 42Q98 22 102 22T110 42Q120 38 124 54Q134 52 138 66Q100 50 64 66z" fill="${main}"/><path d="M102 34L107 44L102 54L97 44z" fill="${trim}"/>`,
        depth: 3,
        gloss: 0.9,
      },
    ],
  }),
  // The outline goes around the eyes and leaves a nose guard between about x 91 and 104 that ends
  // at y 106. `winged` and `horned` take over this front list, so a change here alters them as
  // well.
  helm: (main, trim) => ({
    front: [
      {
        form: `<path d="M56 100C50 50 70 28 100 28S150 50 144 100L143 132L126 142L130 104L132 80L104 76L103 106H92L91 76L68 80L70 104L74 142L57 132z" fill="${main}"/><path d="M100 28V94" stroke="${trim}" stroke-width="7"/><path d="M58 74Q100 58 142 74" fill="none" stroke="${trim}" stroke-width="5"/>`,
        depth: 11,
        gloss: 0.6,
        shadow: 0.65,
      },
    ],
  }),
  // The dome is the deeper layer, and the face plate with slits and breathing holes lies on it.
  // The slits are painted in a fixed dark color instead of being cut out, so nothing behind them
  // shows. `hidesFace` is set by no other headgear here and tells the caller that the face is
  // covered.
  visor: (main, trim) => ({
    front: [
      {
        form: `<path d="M55 104C48 50 70 26 100 26S152 50 145 104C144 124 132 142 100 148C68 142 56 124 55 104z" fill="${main}"/><path d="M100 26V60" stroke="${trim}" stroke-width="7"/>`,
        depth: 17,
        gloss: 0.65,
      },
      {
        form: `<path d="M58 76Q100 62 142 76L144 104Q132 136 100 146Q68 136 56 104z" fill="${mix(main, '#ffffff', 0.1)}"/><path d="M66 88L94 92V97L68 96zM134 88L106 92V97L132 96z" fill="#0c0810"/><g stroke="#0c0810" stroke-width="2.6" stroke-linecap="round"><path d="M84 110v14M92 110v18M108 110v18M116 110v14"/></g><path d="M58 77Q100 63 142 77" fill="none" stroke="${trim}" stroke-width="4.5"/><path d="M100 70V144" stroke="${trim}" stroke-width="3.5"/>`,
        depth: 8,
        gloss: 0.7,
      },
    ],
    hidesFace: true,
  }),
  // Puts wings behind the head and reuses the front of `helm` unchanged, so the wings and the bars
  // of the helmet both have the trim color.
  winged: (main, trim) => {
    // Drawn for the left side alone, from x 24 to 70; `mirrored` is applied when the layer is
    // built.
    const wing = `<path d="M60 72C40 64 26 40 24 10C34 18 42 22 48 30C46 20 48 10 52 4C58 24 66 44 70 66z" fill="${trim}"/><path d="M32 24Q44 48 62 66M50 18Q56 40 66 62" fill="none" stroke="${mix(trim, '#000000', 0.35)}" stroke-width="2.4"/>`;
    const helm = HEADGEAR.helm(main, trim);
    return { back: [{ form: mirrored(wing), depth: 5, gloss: 0.4 }], front: helm.front };
  },
  // The trim color goes to the horns. The helmet therefore gets a lightened main color as its
  // trim, which keeps its bars visible against the main color without matching the horns.
  horned: (main, trim) => {
    const horn = `<path d="M62 66C34 66 18 44 22 14C34 34 50 44 72 46z" fill="${trim}"/><path d="M30 38Q38 34 42 26M42 54Q52 48 54 38" fill="none" stroke="${mix(trim, '#402010', 0.5)}" stroke-width="3"/>`;
    return {
      back: [{ form: mirrored(horn), depth: 7, gloss: 0.3 }],
      front: HEADGEAR.helm(main, mix(main, '#ffffff', 0.25)).front,
    };
  },
  // Uses the main color for the horns and takes no trim. The horns are behind the head, so hair
  // can cover their roots.
  horns: (main) => ({
    back: [
      {
        form: mirrored(
          `<path d="M72 58C44 56 30 34 42 6C48 26 62 34 84 40z" fill="${main}"/><path d="M42 28Q50 26 52 20M54 44Q62 40 64 32" fill="none" stroke="${mix(main, '#000000', 0.45)}" stroke-width="3"/>`,
        ),
        depth: 7,
        gloss: 0.35,
      },
    ],
  }),
  // Unlike `horns`, these are in front, because they curl down beside the face to y 110 and would
  // otherwise disappear behind the hair.
  ram: (main) => ({
    front: [
      {
        form: mirrored(
          `<path d="M74 54C50 34 24 50 24 78C24 100 44 110 54 98C62 88 54 76 46 80C40 70 52 60 64 72z" fill="${main}"/><path d="M52 46L54 58M36 54L44 64M28 74L40 76M34 94L42 86" stroke="${mix(main, '#000000', 0.45)}" stroke-width="3"/>`,
        ),
        depth: 8,
        gloss: 0.3,
      },
    ],
  }),
  // Made of thick strokes without a fill: one beam and two branches per side, with round caps as
  // the tips.
  antlers: (main) => ({
    back: [
      {
        form: mirrored(
          `<path d="M82 50C70 40 58 28 54 4M64 26C52 26 40 20 34 6M72 36C58 44 40 42 28 30" fill="none" stroke="${main}" stroke-width="8" stroke-linecap="round"/>`,
        ),
        depth: 4,
        gloss: 0.25,
      },
    ],
  }),
  // Another name for the same hat. Changes to `wizard` apply here too.
  witch: (main, trim) => HEADGEAR.wizard(main, trim),
  bandana: (main) => ({
    front: [
      {
        form: `<path d="M59 82C56 50 78 34 100 34S144 50 141 82Q100 60 59 82z" fill="${main}"/><path d="M140 74L168 66L156 80L172 92L140 84z" fill="${mix(main, '#000000', 0.2)}"/><path d="M62 74Q100 52 138 74" fill="none" stroke="${mix(main, '#000000', 0.35)}" stroke-width="2.5"/>`,
        depth: 8,
        gloss: 0.1,
      },
    ],
  }),
  // Covers the face from y 98 down to 142 and leaves the eyes free. The dark lines are folds of
  // the cloth.
  mask: (main, trim) => ({
    front: [
      {
        form: `<path d="M62 98Q80 104 97 102Q116 104 138 98C138 120 124 140 100 142S62 120 62 98z" fill="${main}"/><path d="M62 100Q80 106 97 104Q116 106 138 100" fill="none" stroke="${trim}" stroke-width="3"/><path d="M76 112Q98 120 122 112M82 124Q98 130 116 124" fill="none" stroke="${mix(main, '#000000', 0.35)}" stroke-width="2"/>`,
        depth: 9,
        gloss: 0.1,
      },
    ],
  }),
  // The one entry that uses `under`, so hair falls over the mask. The even-odd rule turns the two
  // inner outlines into eye holes, whichever direction they are drawn in.
  domino: (main) => ({
    under: [
      {
        form: `<path fill-rule="evenodd" d="M60 82Q80 72 96 82Q114 72 138 82Q136 104 116 104Q104 104 96 96Q88 104 76 104Q62 102 60 82zM68 90Q76 82 90 91Q78 99 68 90zM103 91Q116 82 128 90Q116 99 103 91z" fill="${main}"/>`,
        depth: 3,
        gloss: 0.3,
      },
    ],
  }),
  wreath: (main, trim) => ({
    front: [
      {
        form:
          Array.from({ length: 11 }, (_, i) => {
            // Runs from 1.08 to 1.92 times pi, or 194.4 to 345.6 degrees. As y grows downward in
            // SVG, this is the arc over the top of the head.
            const a = Math.PI * (1.08 + (i / 10) * 0.84);
            // Places the leaf on an ellipse around 100 88. Leaf 0 is at 59.3 79.0, leaf 5 at 100
            // 52 and leaf 10 at 140.7 79.0. The extra 50 or 130 degrees make neighboring leaves
            // point to opposite sides of the arc, and the two shades alternate with them.
            return `<path transform="translate(${(100 + Math.cos(a) * 42).toFixed(1)} ${(88 + Math.sin(a) * 36).toFixed(1)}) rotate(${((a * 180) / Math.PI + (i % 2 ? 50 : 130)).toFixed(0)})" d="M-10 0Q0 -8 12 0Q0 8 -10 0z" fill="${i % 2 ? main : mix(main, '#ffffff', 0.2)}"/>`;
          }).join('') +
          `<g fill="${trim}"><circle cx="72" cy="60" r="6"/><circle cx="100" cy="50" r="7"/><circle cx="128" cy="60" r="6"/></g>`,
        depth: 4,
        gloss: 0.2,
      },
    ],
  }),
  // A fan behind the head and a band across the forehead. The band covers the line where the fan
  // meets the head.
  feathers: (main, trim) => ({
    back: [
      {
        form: Array.from({ length: 9 }, (_, i) => {
          // Nine feathers from -64 to 64 degrees in steps of 16, so feather 4 stands upright.
          // Changing the count or the step means changing the start as well, or the fan leans to
          // one side.
          const a = -64 + i * 16;
          // Even feathers have the trim color, so it appears five times and the main color four
          // times, with trim at both ends and in the middle.
          return `<path transform="rotate(${a} 100 84)" d="M93 50C86 20 92 2 100 -10C108 2 114 20 107 50z" fill="${i % 2 ? main : trim}"/>`;
        }).join(''),
        depth: 4,
        gloss: 0.15,
      },
    ],
    front: [
      { form: `<path d="M60 76Q100 52 140 76L139 86Q100 64 61 86z" fill="${trim}"/>`, depth: 3, gloss: 0.3 },
    ],
  }),
  // Takes just the back list of `feathers`. Without its front list there is no band over the hair.
  plumes: (main, trim) => ({ back: HEADGEAR.feathers(main, trim).back }),
  // The smaller diamond repeats the main color inside the trim diamond, which makes the trim look
  // like a frame.
  mitre: (main, trim) => ({
    front: [
      {
        form: `<path d="M60 72L66 26L100 -8L134 26L140 72Q100 58 60 72z" fill="${main}"/><path d="M100 0L116 30L100 60L84 30z" fill="${trim}"/><path d="M100 14L108 30L100 46L92 30z" fill="${main}"/><path d="M61 70Q100 56 139 70" fill="none" stroke="${trim}" stroke-width="7"/>`,
        depth: 8,
        gloss: 0.3,
      },
    ],
  }),
  // The lenses are at y 64, pushed up on the forehead above the eyes. The strap has a fixed brown
  // and ignores both colors.
  goggles: (main, trim) => ({
    front: [
      {
        form: `<path d="M58 70Q100 52 142 70L142 78Q100 60 58 78z" fill="#5a3a26"/><g stroke="${main}" stroke-width="5" fill="${trim}"><circle cx="80" cy="64" r="13"/><circle cx="116" cy="64" r="13"/></g>`,
        depth: 5,
        gloss: 0.9,
      },
    ],
  }),
  // The jewel and its feather are a second, glossier layer over the cloth. The feather is a fixed
  // pale color, so it stands out whatever colors are passed.
  turban: (main, trim) => ({
    front: [
      {
        form: `<path d="M56 76C44 40 74 18 102 18S156 40 144 76Q100 56 56 76z" fill="${main}"/><path d="M58 70Q92 58 140 26M62 50Q90 46 118 22M92 58Q120 62 144 66" fill="none" stroke="${mix(main, '#000000', 0.3)}" stroke-width="3"/>`,
        depth: 11,
        gloss: 0.1,
      },
      {
        form: `<path d="M100 40L108 52L100 66L92 52z" fill="${trim}"/><path d="M100 42Q92 20 108 2Q112 24 104 42z" fill="#f2ecdc"/>`,
        depth: 4,
        gloss: 0.7,
      },
    ],
  }),
  /** A mask: the upper half of a skull, with holes for the eyes. */
  skull: (main) => ({
    front: [
      {
        form: `<path fill-rule="evenodd" d="M54 88C48 50 70 28 99 28S150 50 144 88C143 104 138 112 130 116L124 106Q112 112 106 106L97 120L89 106Q80 112 72 108L68 116C60 112 55 104 54 88zM64 90Q72 76 88 86Q90 100 78 103Q66 102 64 90zM102 86Q118 76 126 90Q124 102 112 103Q100 100 102 86z" fill="${main}"/><path d="M118 40L112 54L120 64" fill="none" stroke="${mix(main, '#000000', 0.5)}" stroke-width="2.4"/>`,
        depth: 9,
        gloss: 0.2,
        carve: 0.5,
      },
    ],
  }),
  // The back piece has a gap between x 74 and 126 below y 120, which leaves the neck free between
  // the two hanging panels. The front piece continues the stripes over the forehead.
  nemes: (main, trim) => ({
    back: [
      {
        form: `<path d="M100 22C58 22 46 54 42 90L26 168Q54 180 74 164V120H126V164Q146 180 174 168L158 90C154 54 142 22 100 22z" fill="${main}"/><path d="M52 70L36 168M62 50L52 172M148 70L164 168M138 50L148 172" stroke="${trim}" stroke-width="7"/>`,
        depth: 9,
        gloss: 0.4,
      },
    ],
    front: [
      {
        form: `<path d="M58 86C54 46 74 26 100 26S146 46 142 86Q100 54 58 86z" fill="${main}"/><path d="M60 80Q100 48 140 80" fill="none" stroke="${trim}" stroke-width="6"/><path d="M78 34L82 58M122 34L118 58" stroke="${trim}" stroke-width="6"/><path d="M94 60C90 44 92 34 100 28C108 34 110 44 106 60z" fill="${mix(trim, '#ffffff', 0.3)}"/>`,
        depth: 7,
        gloss: 0.7,
      },
    ],
  }),
  // The top of the hat comes first, then the brim with a shadow that falls straight down on the
  // face. The band is last because it crosses the edge where the two meet.
  brim: (main, trim) => ({
    front: [
      {
        form: `<path d="M62 62C60 26 78 14 88 22Q100 30 112 22C122 14 140 26 138 62Q100 72 62 62z" fill="${main}"/>`,
        depth: 9,
        gloss: 0.1,
      },
      {
        form: `<path d="M16 66Q54 40 100 46T184 66Q170 90 100 78T16 66z" fill="${main}"/>`,
        depth: 6,
        gloss: 0.1,
        shadow: 0.8,
        shadowY: 8,
        shadowX: 0,
      },
      { form: `<path d="M62 50Q100 64 138 50V62Q100 74 62 62z" fill="${trim}"/>`, depth: 3, gloss: 0.3 },
    ],
  }),
  // The emblem is a layer of its own with `carve` 0. Its colors are fixed, so it stays pale even
  // if main and trim are dark.
  tricorn: (main, trim) => ({
    front: [
      {
        form: `<path d="M18 70C24 36 50 14 100 12S176 36 182 70C160 60 140 76 100 76S40 60 18 70z" fill="${main}"/><path d="M20 68C28 38 52 18 100 16S172 38 180 68" fill="none" stroke="${trim}" stroke-width="5"/>`,
        depth: 10,
        gloss: 0.12,
        shadow: 0.8,
        shadowX: 0,
        shadowY: 7,
      },
      {
        form: '<path d="M100 28C88 28 84 36 86 44C87 49 91 50 92 54H108C109 50 113 49 114 44C116 36 112 28 100 28zM80 56L120 66M120 56L80 66" fill="#f0e8d4" stroke="#f0e8d4" stroke-width="4" stroke-linecap="round"/><circle cx="95" cy="42" r="3.4" fill="#241a1c"/><circle cx="105" cy="42" r="3.4" fill="#241a1c"/>',
        depth: 3,
        gloss: 0.2,
        carve: 0,
        outline: 0.6,
      },
    ],
  }),
  // The dark disc has a radius of 9.5 inside a rim of 14. The glow, given as `add` rather than
  // `form`, has a radius of 9 and fades to nothing, so it stays within the disc and does not spill
  // onto the rim.
  beak: (main, trim) => ({
    front: [
      {
        form: `<path d="M62 74Q100 62 138 74Q142 100 122 112L100 172L78 112Q58 100 62 74z" fill="${main}"/><path d="M100 108V166M84 116L90 130M116 116L110 130" stroke="${mix(main, '#000000', 0.45)}" stroke-width="3"/>`,
        depth: 11,
        gloss: 0.25,
        shadow: 0.7,
      },
      {
        form: mirrored(
          `<circle cx="121" cy="90" r="14" fill="${trim}"/><circle cx="121" cy="90" r="9.5" fill="#180c14"/>`,
        ),
        depth: 4,
        gloss: 0.9,
        carve: 0,
      },
      {
        add: mirrored(
          `<radialGradient id="lens"><stop stop-color="${trim}"/><stop offset="1" stop-color="${trim}" stop-opacity="0"/></radialGradient><circle cx="121" cy="90" r="9" fill="url(#lens)"/>`,
        ),
      },
    ],
  }),
  // The feather has the trim color and its tip reaches y -2, just past the top of the portrait.
  cap: (main, trim) => ({
    front: [
      {
        form: `<path d="M58 74C54 44 76 30 104 30S150 44 142 74Q100 60 58 74z" fill="${main}"/><path d="M132 52C150 30 158 14 160 -2C170 16 166 44 142 62z" fill="${trim}"/><path d="M52 76Q100 56 150 72L158 80Q100 68 50 84z" fill="${mix(main, '#000000', 0.25)}"/>`,
        depth: 7,
        gloss: 0.1,
      },
    ],
  }),
};

/** Wings, capes and light behind the shoulders. */
export const BACKS = {
  // One wing of seven feathers that all start at 58 138.
  feathers: (tone) => {
    const quills = Array.from({ length: 7 }, (_, i) => {
      // With the further 40 degrees taken off below, the turn goes from -102 to 0. The feather is
      // drawn toward negative x, so the first one points almost straight down and the last
      // straight to the left.
      const angle = -62 + i * 17;
      // Falls from 104 for the lowest feather to 68 for the last one.
      const length = 104 - i * 6;
      return `<path transform="translate(58 138) rotate(${angle - 40})" d="M0 -7C${-length * 0.4} -17 ${-length * 0.8} -14 ${-length} 0C${-length * 0.8} 9 ${-length * 0.4} 10 0 7z" fill="${i % 2 ? tone : mix(tone, '#ffffff', 0.25)}"/>`;
    });
    // Later SVG elements cover earlier ones. Reversing the list paints the long first feather
    // last, so it lies on top of the others.
    return [{ form: mirrored(quills.reverse().join('')), depth: 5, gloss: 0.2, carve: 0.8 }];
  },
  // Skin and finger bones are in one form. The lighter strokes follow the edges of the skin, so
  // they must be moved together with it.
  bat: (tone) => [
    {
      form: mirrored(
        `<path d="M70 146C60 100 34 60 -6 46C2 66 0 78 -8 94C8 92 16 100 18 116C30 110 40 118 44 136C54 132 62 140 70 160z" fill="${tone}"/><path d="M70 150C56 108 34 70 -4 48M70 150C50 118 30 100 -6 94M70 150C54 132 40 122 18 116" fill="none" stroke="${mix(tone, '#ffffff', 0.3)}" stroke-width="4"/>`,
      ),
      depth: 6,
      gloss: 0.15,
      carve: 1,
    },
  ],
  fairy: (tone) => [
    {
      form: mirrored(
        `<g fill="${tone}" opacity=".85"><path d="M76 132C40 120 8 80 10 34C44 36 76 80 84 124z"/><path d="M76 140C46 140 20 160 16 190C44 194 72 172 82 148z"/></g><path d="M78 130Q44 96 20 46M78 142Q48 154 26 182" fill="none" stroke="#fff" stroke-width="2.5"/>`,
      ),
      depth: 4,
      gloss: 0.6,
      carve: 0.5,
    },
  ],
  // The glow is strongest at 0.8 of its radius of 78, which is 62.4, close to the solid ring at
  // 64. If one radius changes, the other has to follow. The twelve rays are 30 degrees apart and
  // complete the circle.
  halo: (tone) => [
    {
      add: `<radialGradient id="halo"><stop offset=".55" stop-color="${tone}" stop-opacity="0"/><stop offset=".8" stop-color="${tone}" stop-opacity=".85"/><stop offset="1" stop-color="${tone}" stop-opacity="0"/></radialGradient><circle cx="100" cy="78" r="78" fill="url(#halo)"/>`,
    },
    {
      form: `<circle cx="100" cy="78" r="64" fill="none" stroke="${tone}" stroke-width="6"/>${Array.from({ length: 12 }, (_, i) => `<path transform="rotate(${i * 30} 100 78)" d="M95 10L100 -6L105 10z" fill="${tone}"/>`).join('')}`,
      depth: 3,
      gloss: 0.8,
    },
  ],
  flames: (tone) => {
    const tongue = 'M-11 0C-18 -30 -7 -44 -10 -66C-2 -56 3 -60 5 -90C16 -66 20 -34 10 0z';
    const tongues = Array.from({ length: 11 }, (_, i) => {
      // Eleven tongues from -95 to 95 degrees, so tongue 5 points straight up.
      const angle = -95 + i * 19;
      // Large and small tongues alternate. `toFixed` returns a string, but the minus sign below
      // turns it back into a number.
      const size = (i % 2 ? 1.05 : 0.78).toFixed(2);
      // The transforms apply from right to left: the tongue is scaled, moved 34 outward, turned
      // and then put at 100 108. Every third tongue has a negative x scale, which flips it and
      // hides that all share one outline.
      return `<path transform="translate(100 108) rotate(${angle}) translate(0 -34) scale(${i % 3 ? size : -size} ${size})" d="${tongue}"/>`;
    });
    // With `userSpaceOnUse` the gradient follows the transform of each tongue. Its center is
    // therefore the root of that tongue, and the radius of 88 nearly reaches the tip at 90, so the
    // color runs from hot to dark along the flame.
    const heat = `<radialGradient id="fl" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="88"><stop stop-color="${mix(tone, '#ffd24a', 0.6)}"/><stop offset=".5" stop-color="${tone}"/><stop offset="1" stop-color="${mix(tone, '#7a0f10', 0.75)}"/></radialGradient>`;
    return [{ form: `${heat}<g fill="url(#fl)">${tongues.join('')}</g>`, depth: 5, gloss: 0.1, carve: 0 }];
  },
  // Splitting at M gives an empty first item, which `slice` drops. Each of the four remaining
  // curves gets its M back and becomes its own path.
  legs: (tone) => [
    {
      form: mirrored(
        'M72 140C50 110 30 84 4 86M70 146C44 130 24 124 -2 138M74 136C62 96 52 62 30 40M70 156C46 156 28 166 12 190'
          .split('M')
          .slice(1)
          .map(
            (line) =>
              `<path d="M${line}" fill="none" stroke="${tone}" stroke-width="8" stroke-linecap="round"/>`,
          )
          .join(''),
      ),
      depth: 4,
      gloss: 0.6,
    },
  ],
  // Seven beams that start at 70 136 and turn from -70 to 32 degrees, from steeply down to up and
  // outward. They are given as `add`, without depth or gloss, as light has no relief.
  light: (tone) => [
    {
      add: mirrored(
        Array.from(
          { length: 7 },
          (_, i) =>
            `<path transform="translate(70 136) rotate(${-70 + i * 17})" d="M0 -5C-46 -14 -84 -10 -112 0C-84 6 -46 8 0 5z" fill="${tone}" opacity=".75"/>`,
        ).join(''),
      ),
    },
  ],
  // Reaches past both sides and below y 200, so its lower edge is not visible in the portrait.
  cape: (tone) => [
    {
      form: `<path d="M60 120C34 130 8 160 -4 210H204C192 160 166 130 140 120z" fill="${tone}"/>`,
      depth: 12,
      gloss: 0.05,
    },
  ],
  bones: (tone) => [
    {
      form: mirrored(
        `<path d="M74 146C50 110 30 80 2 70M20 78C14 96 6 106 -4 114M36 94C32 114 22 130 10 140M52 116C50 134 42 150 32 160" fill="none" stroke="${tone}" stroke-width="7" stroke-linecap="round"/>`,
      ),
      depth: 4,
      gloss: 0.2,
    },
  ],
};

/** Center, size and rotation of weapons, and whether they are flipped. */
const PLACES = {
  shoulder: [132, 72, 112, 0, false],
  otherShoulder: [68, 72, 112, 0, true],
  hand: [160, 150, 74, 0, false],
  chest: [100, 186, 58, 0, false],
};

/** Returns a weapon or tool on the back, in a hand or in front of the chest. `icon` is its name in the icon package. */
export function weaponLayer(icon, tint, place) {
  // A place gives the center first, then size, turn and flip. The two shoulder places mirror each
  // other around x 100, at 132 and 68, and the second one is flipped.
  const [x, y, size, turn, flip] = choose(PLACES, place, 'place for weapons');
  // A sword on the back points down, so that its hilt is visible.
  const sheathed =
    (place === 'shoulder' || place === 'otherShoulder') && /sword|katana|blade|sabre/.test(icon);
  // Returns one layer, not a list. An icon whose name contains "sword" is turned by 180 degrees on
  // a shoulder but keeps the turn of 0 from PLACES in a hand.
  return {
    form: emblem(icon, tint, { size, x, y, turn: sheathed ? 180 : turn, flip }),
    depth: 4,
    gloss: 0.5,
    carve: 0,
  };
}
