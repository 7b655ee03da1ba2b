/*
 * Draws hair and beards as SVG layers from named outlines and one tone. `hair` returns an object
 * with a `back` and a `front` list, so that the head can go between them, while `beard` returns
 * one list because it lies wholly on the face. Both fill an outline and then draw a fan of light
 * and dark strands clipped to it, so a new style needs just its outline. Snakes have no outline
 * and are computed separately, but come back in the same form as hair.
 */
import { choose } from '../engine/choose.mjs';
import { channels, mix } from '../engine/colors.mjs';

/** Outlines of hairstyles: `back` is behind the shoulders, `front` around the face. */
const STYLES = {
  short: {
    front:
      'M60 90C52 52 76 34 102 35C130 36 147 54 140 90C137 82 134 76 128 70C118 72 104 68 96 60C90 70 76 74 68 76C63 80 61 84 60 90z',
  },
  crop: {
    front: 'M61 84C56 52 78 37 100 37S144 52 139 84C135 72 128 64 118 61Q100 56 82 61C72 64 65 72 61 84z',
  },
  slick: {
    front:
      'M60 92C50 50 78 32 104 34C134 36 148 56 140 94C140 78 132 62 116 56C100 52 84 54 74 64C65 72 62 82 60 92z',
    back: 'M60 80Q56 120 70 136H130Q144 120 140 80z',
  },
  spiky: {
    front:
      'M60 92C54 84 50 74 53 64L42 62L56 52L48 40L64 42L62 26L78 34L84 18L96 30L108 14L114 30L130 20L130 36L146 34L140 48L156 52L144 62C148 74 144 84 140 92C138 80 132 72 124 68L116 76L108 64L98 74L90 64L80 76L74 68C66 74 62 82 60 92z',
  },
  swept: {
    front:
      'M59 94C48 54 70 30 104 32C120 28 142 36 150 54C148 56 144 56 142 56C146 68 144 82 140 92C138 84 132 76 126 72C108 74 86 70 74 58C72 72 64 82 59 94z',
  },
  long: {
    back: 'M100 33C56 33 47 70 47 100C47 132 34 152 40 186Q66 204 82 176H118Q134 204 160 186C166 152 153 132 153 100C153 70 144 33 100 33z',
    front:
      'M61 112C50 92 50 34 100 34S150 92 139 112C141 92 134 70 114 58C108 70 84 72 74 80C66 88 62 98 61 112z',
  },
  parted: {
    back: 'M100 33C54 33 48 70 49 104C50 136 42 156 46 190Q72 198 80 172H120Q128 198 154 190C158 156 150 136 151 104C152 70 146 33 100 33z',
    front: 'M60 122C48 96 50 36 98 34C150 32 152 96 140 122C142 98 130 66 99 52C72 66 58 98 60 122z',
  },
  wavy: {
    back: 'M100 30C52 30 42 66 46 96C48 112 34 120 38 138C42 152 30 160 36 180Q58 204 80 178H120Q142 204 164 180C170 160 158 152 162 138C166 120 152 112 154 96C158 66 148 30 100 30z',
    front:
      'M60 116C50 100 46 34 100 32S150 100 140 116C144 98 136 84 132 74C118 76 104 66 98 56C92 70 78 76 70 80C62 88 58 102 60 116z',
  },
  bob: {
    back: 'M100 33C56 33 48 70 48 96C48 120 48 132 54 142Q70 146 76 132H124Q130 146 146 142C152 132 152 120 152 96C152 70 144 33 100 33z',
    front:
      'M58 128C50 100 50 34 100 34S150 100 142 128C142 104 140 84 134 76Q100 66 66 76C60 84 58 104 58 128z',
  },
  bun: {
    back: 'M100 4C84 4 76 16 80 28Q88 38 100 38T120 28C124 16 116 4 100 4z',
    front: 'M61 100C52 70 62 36 100 34S148 70 139 100C139 84 130 66 106 58C90 58 70 74 61 100z',
  },
  ponytail: {
    back: 'M118 30C150 18 178 44 172 84C168 116 182 130 168 162C156 148 148 130 150 104C152 80 142 62 118 56z',
    front: 'M60 96C52 58 72 34 100 34S148 58 140 96C138 80 130 68 120 64L98 70L84 62C70 72 63 82 60 96z',
  },
  braids: {
    back: 'M100 34C58 34 50 66 52 100Q46 112 54 120Q44 132 53 142Q44 154 54 164Q46 178 60 192Q76 180 70 166Q78 156 70 144Q78 132 70 122L130 122Q122 132 130 144Q122 156 130 166Q124 180 140 192Q154 178 146 164Q156 154 147 142Q156 132 146 120Q154 112 148 100C150 66 142 34 100 34z',
    front: 'M60 108C50 84 54 35 100 34S150 84 140 108C141 88 130 68 101 56C72 68 59 88 60 108z',
  },
  pigtails: {
    back: 'M66 50C40 30 16 50 22 84C24 104 14 116 26 134C40 126 50 112 50 96C50 84 60 76 70 70zM134 50C160 30 184 50 178 84C176 104 186 116 174 134C160 126 150 112 150 96C150 84 140 76 130 70z',
    front:
      'M60 96C52 56 74 35 100 35S148 56 140 96C138 82 132 74 126 70Q112 78 100 66Q88 78 74 70C68 74 62 82 60 96z',
  },
  mohawk: {
    front:
      'M84 62C80 36 84 12 104 6C100 14 112 8 122 14C114 18 120 24 126 28C118 30 120 38 122 46C118 50 116 56 114 62Q100 56 84 62z',
  },
  wild: {
    back: 'M100 22C70 16 56 30 52 44L34 42L44 60L24 70L42 82L22 100L42 106L26 128L46 128L36 152L58 146L62 166L82 150H118L138 166L142 146L164 152L154 128L174 128L158 106L178 100L158 82L176 70L156 60L166 42L148 44C144 30 130 16 100 22z',
    front: 'M60 100C50 80 48 32 100 32S150 80 140 100L132 76L122 84L112 66L100 80L90 64L80 84L70 74z',
  },
  curly: {
    back: 'M100 26C86 14 68 22 66 34C50 32 40 46 46 60C32 66 32 84 42 92C32 104 40 122 54 122C58 136 76 138 82 128H118C124 138 142 136 146 122C160 122 168 104 158 92C168 84 168 66 154 60C160 46 150 32 134 34C132 22 114 14 100 26z',
    front:
      'M60 94C50 86 54 72 60 68C58 54 72 46 80 50C88 38 104 40 108 48C122 42 134 50 134 62C146 68 146 84 140 94C138 84 130 80 124 74Q116 80 108 70Q100 80 90 70Q82 82 74 74Q64 82 60 94z',
  },
  topknot: {
    back: 'M100 2C90 6 88 18 94 30L86 40H114L106 30C112 18 110 6 100 2z',
    front: 'M62 84C58 54 78 38 100 38S142 54 138 84C134 70 124 60 100 58S66 70 62 84z',
  },
};

/**
 * Thirteen snakes around the head, plus a dark cap at the front that covers the roots above the
 * forehead.
 */
function snakes(tone) {
  const bodies = Array.from({ length: 13 }, (_, i) => {
    // Goes from -118 to 117.2 degrees, where 0 is straight up. The gap at the bottom is where the
    // neck is.
    const angle = (-118 + i * 19.6) * (Math.PI / 180);
    // Repeats 62, 71, 80, so that neighboring heads are not on one circle.
    const reach = 62 + (i % 3) * 9;
    // Gives a point at distance `r` from 100 78 as the text "x y". Sine is used for x and negative
    // cosine for y, which makes angle 0 point up. For snake 6, `at(62, 0.2)` is "111.9 17.2".
    const at = (r, turn) =>
      `${(100 + Math.sin(angle + turn) * r).toFixed(1)} ${(78 - Math.cos(angle + turn) * r).toFixed(1)}`;
    const skin = i % 2 ? tone : mix(tone, '#ffffff', 0.2);
    // Both parts are strings. They can go into the markup as they are, but x needs `Number` before
    // 3 is added, or the digit would be appended to the text.
    const [hx, hy] = at(reach, 0.2).split(' ');
    // The control points turn first one way by 0.42 and then the other by 0.35, which bends the
    // body into an S. The head sits on the end point of the curve, so both use a turn of 0.2.
    return `<path d="M${at(30, 0)}C${at(44, 0.42)} ${at(52, -0.35)} ${at(reach, 0.2)}" fill="none" stroke="${skin}" stroke-width="11" stroke-linecap="round"/><ellipse cx="${hx}" cy="${hy}" rx="8.5" ry="8" fill="${skin}"/><circle cx="${Number(hx) - 3}" cy="${hy}" r="1.9" fill="#ffe14a"/><circle cx="${Number(hx) + 3}" cy="${hy}" r="1.9" fill="#ffe14a"/>`;
  });
  // The snakes start 30 from the center, so the topmost begin near y 48, within the height of this
  // cap.
  const brow = `<path d="M60 90C54 52 76 34 100 34S146 52 140 90Q126 62 100 60T60 90z" fill="${mix(tone, '#0a1a08', 0.3)}"/>`;
  return {
    back: [{ form: bodies.join(''), depth: 5, gloss: 0.6, carve: 0.3 }],
    front: [{ form: brow, depth: 6, gloss: 0.5 }],
  };
}

export function hair(style, tone) {
  // Must come before the lookup, as STYLES has no entry with this name.
  if (style === 'snakes') return snakes(tone);
  // Without a style both outlines are undefined, and the result has two empty lists. A bald hero
  // thus needs no special case and no tone.
  const { front, back } = style ? choose(STYLES, style, 'hair') : {};
  // Dark hair has weaker highlights. Otherwise, it looks striped.
  const bright = tone ? channels(tone)[1] / 255 : 0;
  // Goes from 0.08 when the second channel is 0 to 0.26 when it is 255.
  const pale = 0.08 + bright * 0.18;
  // `shape` is the outline and `fall` the y at which the middle strand ends.
  const locks = (shape, fall) => {
    const lines = Array.from({ length: 19 }, (_, i) => {
      // Goes from -0.5 on the left to 0.5 on the right, with 0 for strand 9.
      const share = i / 18 - 0.5;
      const x = 100 + share * 190;
      // The outer strands end 10 higher than the middle one: with a fall of 205 the tips go from
      // 195 to 205 and back.
      const tip = fall - Math.abs(share) * 20;
      // Strands start close together, at x 87 to 113, and spread to x 5 to 195. Shade alternates
      // by twos and width by threes, so the pattern repeats after six strands and looks less
      // regular.
      return `<path d="M${(100 + share * 26).toFixed(1)} 30Q${(100 + share * 150).toFixed(1)} 48 ${x.toFixed(1)} ${tip.toFixed(1)}" stroke="${i % 2 ? mix(tone, '#ffffff', pale) : mix(tone, '#0a0410', 0.38)}" stroke-width="${i % 3 ? 2.2 : 3.2}"/>`;
    });
    // The outline is used twice, as fill and as clip. Without the clip, the strands and the two
    // white highlights would run across the face and the background.
    return `<clipPath id="hair"><path d="${shape}"/></clipPath><path d="${shape}" fill="${tone}"/><g clip-path="url(#hair)" fill="none">${lines.join('')}<path d="M40 74Q60 40 100 44T160 74" stroke="#fff" stroke-width="9" opacity="${(0.06 + bright * 0.14).toFixed(2)}"/><path d="M44 72Q62 44 100 47" stroke="#fff" stroke-width="4" opacity="${(0.08 + bright * 0.16).toFixed(2)}"/></g>`;
  };
  // Styles such as `short` have no back outline and give an empty list there. The back strands
  // fall to 205 to cover long hair, those at the front to 130.
  return {
    back: back ? [{ form: locks(back, 205), depth: 9, gloss: 0.18, carve: 1, light: {} }] : [],
    front: front
      ? [{ form: locks(front, 130), depth: 7, gloss: 0.25, carve: 1.1, shadow: 0.5, shadowBlur: 3 }]
      : [],
  };
}

const BEARDS = {
  full: 'M66 100C68 112 76 114 84 111Q96 104 112 111C122 114 130 112 134 100C140 126 126 158 100 164C74 158 60 126 66 100z',
  long: 'M66 100C68 112 76 114 84 111Q96 104 112 111C122 114 130 112 134 100C142 130 130 166 118 186L108 178L98 196L88 178L78 186C66 166 58 130 66 100z',
  goatee: 'M84 110Q96 105 108 110Q114 130 98 148Q82 130 84 110z',
  stubble: 'M68 104Q76 112 84 111Q96 105 110 111Q124 112 132 104C130 122 116 137 100 137S70 122 68 104z',
  braided:
    'M66 100C68 112 76 114 84 111Q96 104 112 111C122 114 130 112 134 100C140 124 132 146 122 156L118 186L110 160L100 168L90 160L82 186L78 156C68 146 60 124 66 100z',
};

/**
 * Works like `locks` in `hair`, but with its own strands, which are centered on x 98.
 */
export function beard(style, tone) {
  const shape = choose(BEARDS, style, 'beard');
  const lines = Array.from({ length: 15 }, (_, i) => {
    const share = i / 14 - 0.5;
    // The strands bulge outward and come together again: the first goes from x 78 toward 60 and
    // ends at 75, so they follow the jaw.
    return `<path d="M${98 + share * 40} 100Q${98 + share * 76} 130 ${98 + share * 46} 196" stroke="${i % 2 ? mix(tone, '#ffffff', 0.25) : mix(tone, '#0a0410', 0.35)}" stroke-width="2.4"/>`;
  });
  // The fill of the beard would cover a mouth drawn below it, so this one is painted after the
  // strands and outside the clip.
  const mouth = `<path d="M86 118Q97 123 108 117Q104 112 97 113Q90 112 86 118z" fill="#5a2024"/>`;
  const mustache = `<path d="M97 108C90 106 78 110 74 120C84 120 92 118 97 114C102 118 110 120 121 119C116 109 104 105 97 108z" fill="${mix(tone, '#ffffff', 0.12)}"/>`;
  // Stubble is nearly flat, with a depth of 3 instead of 8, and gets neither this mouth nor a
  // mustache.
  const layers = [
    {
      form: `<clipPath id="beard"><path d="${shape}"/></clipPath><path d="${shape}" fill="${tone}"/><g clip-path="url(#beard)" fill="none">${lines.join('')}</g>${style === 'stubble' ? '' : mouth}`,
      depth: style === 'stubble' ? 3 : 8,
      gloss: 0.12,
      carve: 1,
      shadow: 0.4,
    },
  ];
  // A layer of its own, added last so that it lies over the upper edge of the mouth and has its
  // own relief.
  if (style !== 'stubble') layers.push({ form: mustache, depth: 4, gloss: 0.12, carve: 0.6, outline: 0.7 });
  return layers;
}
