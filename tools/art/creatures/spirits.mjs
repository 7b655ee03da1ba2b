/*
 * Builds glowing and ghostly creatures as lists of SVG layers. Solid shapes go into `form` layers,
 * dark openings and faces into `flat` layers, and gradients that fade to transparent into `add`
 * layers. Each function resolves its colors first and uses them again in several layers, so that a
 * glow matches the eyes or body it belongs to. Within one creature, the gradient ids differ from
 * layer to layer. A mirrored gradient is written twice with the same content.
 */
import { choose } from '../engine/choose.mjs';
import { color, mix } from '../engine/colors.mjs';
import { beastEyes, mirrored, dark } from './shared.mjs';

/** A creature of fire, water, wind, lightning or light. */
export function elemental(look) {
  const outer = color(look.skin ?? 'orange');
  const inner = color(look.belly ?? 'yellow');
  const eyes = color(look.eyes ?? 'white');
  // Each outline is used twice, at full size and as a smaller inner copy, and they all share one
  // face and one core. A new outline therefore has to be closed, roughly centered on x = 100, and
  // wide enough around y = 76 to 138 to hold the eyes and mouth.
  const shapes = {
    fire: 'M100 -6C104 14 122 22 124 42C134 36 136 26 134 14C152 34 150 56 156 72C164 68 166 60 166 52C180 84 170 128 142 148Q100 166 58 148C30 128 20 84 34 52C34 60 36 68 44 72C50 56 46 34 60 20C60 34 66 42 74 46C74 26 92 16 100 -6z',
    water:
      'M96 -4C120 14 132 34 140 54C162 62 168 92 158 116C150 142 128 156 100 158S50 142 42 116C32 92 44 70 56 60C70 48 66 32 84 28C96 24 100 10 96 -4z',
    wind: 'M98 4C150 -2 172 40 150 62C176 62 182 96 160 108C168 124 146 150 100 154C54 150 32 124 40 108C18 96 24 62 50 62C36 34 62 8 98 4z',
    storm:
      'M92 2L122 10L112 30L146 26L130 52L168 58L142 78L170 98L140 104L152 134L118 130L100 158L82 130L48 134L60 104L30 98L58 78L32 58L70 52L54 26L88 30z',
    light:
      'M100 -2L112 30L142 16L134 48L168 50L144 74L170 98L138 102L144 134L114 122L100 158L86 122L56 134L62 102L30 98L56 74L32 50L66 48L58 16L88 30z',
  };
  // The fallback to fire applies only here. The gloss test below reads `look.element` directly,
  // which works without a fallback because a missing element and fire both get 0.3.
  const shape = choose(shapes, look.element ?? 'fire', 'element');
  // The inner copy is shrunk around (100, 92), and that point then moves to (100, 100), so the
  // copy sits a little low. For the storm outline, the top goes from y = 2 to 35.2 and the bottom
  // from 158 to about 147.5. The share of `inner` passed to `mix` is 0.3 at the foot of the outer
  // shape and 0.6 in the copy, which leads over to the core in plain `inner`.
  return [
    {
      add: `<radialGradient id="aura"><stop stop-color="${outer}" stop-opacity=".8"/><stop offset="1" stop-color="${outer}" stop-opacity="0"/></radialGradient><circle cx="100" cy="86" r="104" fill="url(#aura)"/>`,
    },
    {
      form: `<linearGradient id="el" x2="0" y2="1"><stop stop-color="${outer}"/><stop offset="1" stop-color="${mix(outer, inner, 0.3)}"/></linearGradient><path d="${shape}" fill="url(#el)"/>`,
      depth: 13,
      gloss: look.element === 'water' ? 1 : 0.3,
      carve: 0,
      outlineColor: [0.12, 0.03, 0.08],
    },
    {
      form: `<path transform="translate(100 100) scale(.72) translate(-100 -92)" d="${shape}" fill="${mix(outer, inner, 0.6)}"/>`,
      depth: 9,
      gloss: 0.4,
      carve: 0,
      outline: 0,
      shadow: 0,
    },
    {
      add: `<radialGradient id="core"><stop stop-color="#ffffff" stop-opacity=".75"/><stop offset=".4" stop-color="${inner}" stop-opacity=".6"/><stop offset="1" stop-color="${inner}" stop-opacity="0"/></radialGradient><circle cx="100" cy="108" r="46" fill="url(#core)"/>`,
    },
    {
      flat:
        mirrored(
          `<path d="M62 76Q80 74 94 92Q76 104 64 92Q58 84 62 76z" fill="#1a0a18"/><path d="M68 81Q80 80 89 91Q77 97 69 89z" fill="${eyes}"/>`,
        ) + `<path d="M74 118Q100 138 126 118Q118 136 100 138T74 118z" fill="#1a0a18"/>`,
    },
    {
      add: mirrored(
        `<radialGradient id="ee"><stop stop-color="${eyes}" stop-opacity=".8"/><stop offset="1" stop-color="${eyes}" stop-opacity="0"/></radialGradient><circle cx="79" cy="88" r="20" fill="url(#ee)"/>`,
      ),
    },
  ];
}

/** A ghost: an empty hood with eyes. */
export function spectre(look) {
  const veil = color(look.skin ?? 'teal');
  // The eyes sit at x = 117 and 83, inside the dark opening that spans x = 62 to 138. The last
  // layer spreads the same eye color over the opening, from x = 60 to 140, so its fallback has to
  // stay equal to the one given to `beastEyes`.
  return [
    {
      form: `<path d="M100 12C52 12 38 56 38 98C38 134 20 150 12 214H188C180 150 162 134 162 98C162 56 148 12 100 12z" fill="${veil}"/><path d="M66 36Q48 90 52 150Q48 186 52 214M134 36Q152 90 148 150Q152 186 148 214M100 150V214M76 150Q70 184 76 214M124 150Q130 184 124 214" fill="none" stroke="${dark(veil)}" stroke-width="4"/>`,
      depth: 18,
      carve: 1.2,
      gloss: 0.1,
    },
    {
      flat: `<radialGradient id="hollow"><stop stop-color="#06040c"/><stop offset=".8" stop-color="#0c0816"/><stop offset="1" stop-color="${dark(veil, 0.7)}"/></radialGradient><path d="M100 46C70 46 60 70 62 98C64 124 82 142 100 146C118 142 136 124 138 98C140 70 130 46 100 46z" fill="url(#hollow)"/>`,
    },
    ...beastEyes(color(look.eyes ?? 'cyan'), { x: 17, y: 92, w: 11, h: 6, slant: 18, slit: false }),
    {
      add: `<radialGradient id="breath"><stop stop-color="${color(look.eyes ?? 'cyan')}" stop-opacity=".4"/><stop offset="1" stop-color="${color(look.eyes ?? 'cyan')}" stop-opacity="0"/></radialGradient><ellipse cx="100" cy="104" rx="40" ry="46" fill="url(#breath)"/>`,
    },
  ];
}

/**
 * Builds a skull with light in its eye sockets. The cranium and jaw are separate `form` layers
 * with their own depth, and the holes and teeth are flat shapes on top.
 */
export function skull(look) {
  const bone = color(look.skin ?? 'bone');
  const glow = color(look.eyes ?? 'lime');
  // The teeth come last in their SVG string, because later shapes cover earlier ones and the dark
  // mouth would hide them. Each tooth is 5 wide in steps of 6, which leaves a gap of 1. The upper
  // row covers x = 79 to 120, and the lower row is shifted by 1. The glow is centered at (79, 87),
  // inside the socket, so moving a socket means moving the glow too.
  return [
    {
      form: `<path d="M100 36C66 36 54 58 56 82C56 96 62 102 70 106L72 122Q84 130 100 130T128 122L130 106C138 102 144 96 144 82C146 58 134 36 100 36z" fill="${bone}"/><path d="M122 42L116 58L124 66L118 78" fill="none" stroke="${dark(bone, 0.5)}" stroke-width="2.4"/>`,
      depth: 17,
      carve: 0.6,
      gloss: 0.2,
    },
    {
      form: `<path d="M76 128Q100 138 124 128L118 150Q100 158 82 150z" fill="${dark(bone, 0.08)}"/>`,
      depth: 7,
      carve: 0,
    },
    {
      flat:
        mirrored('<path d="M66 78Q78 70 92 82Q92 98 80 100Q66 98 66 78z" fill="#150c14"/>') +
        '<path d="M100 98L92 112L100 109L108 112z" fill="#150c14"/><path d="M78 124H122V134Q100 142 78 134z" fill="#150c14"/>' +
        Array.from(
          { length: 7 },
          (_, i) => `<path d="M${79 + i * 6} 119h5v9h-5zM${80 + i * 6} 131h5v8h-5z" fill="${bone}"/>`,
        ).join(''),
    },
    {
      add: mirrored(
        `<radialGradient id="sg"><stop stop-color="#fff"/><stop offset=".25" stop-color="${glow}"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient><circle cx="79" cy="87" r="14" fill="url(#sg)"/>`,
      ),
    },
  ];
}
