/*
 * Draws the scenery of a hero portrait as SVG strings in a box of 200 × 200 units. The background
 * is a list of layers from back to front: a sky, a blurred motif of the faction and, for high star
 * counts, rays of light. The sparks are a separate list, so that the caller can put them in front
 * of the hero. Positions come from a random sequence that starts from the seed, so the order of
 * the calls to `next` is part of the picture.
 */
import { FACTION_COLORS } from '../engine/colors.mjs';
import { createRandom } from '../engine/fields.mjs';

/**
 * Keeps one decimal, so 12.34 becomes 12.3. Opacities that pass through here change in steps of
 * 0.1.
 */
const round = (value) => Math.round(value * 10) / 10;

/** The background of a portrait shows a place that fits the faction. It is brighter for heroes with more stars. */
export function background(faction, stars, seed) {
  const { deep, ground: middle, light } = FACTION_COLORS[faction];
  // Only these star counts have a value. Any other count gives undefined, which turns the opacity
  // of the sky into NaN. With 5 stars the center of the sky has an opacity of 0.45 + 0.45 * 0.3 =
  // 0.585.
  const power = { 1: 0, 2: 0, 3: 0.12, 4: 0.25, 5: 0.45, 6: 0.7, 10: 1 }[stars];
  // The motif and the rays share this sequence, and the motif draws from it first. One more call
  // in a motif therefore also moves the rays.
  const next = createRandom(seed);
  const layers = [
    {
      flat: `<radialGradient id="sky" cx=".5" cy=".36" r=".78"><stop stop-color="${light}" stop-opacity="${0.45 + power * 0.3}"/><stop offset=".34" stop-color="${middle}"/><stop offset="1" stop-color="${deep}"/></radialGradient><rect width="200" height="200" fill="${deep}"/><rect width="200" height="200" fill="url(#sky)"/>`,
    },
    {
      flat: `<filter id="far" x="0" y="0" width="1" height="1"><feGaussianBlur stdDeviation="1.3"/></filter><g opacity=".6" filter="url(#far)">${MOTIFS[faction](next, deep, light)}</g>`,
    },
  ];
  // Of the listed star counts, 5, 6 and 10 get rays. With 4 stars the power is 0.25, which is too
  // low.
  if (power > 0.3) {
    // The rays start about 26 degrees apart (360 / 14), and the random part makes the gaps uneven.
    const rays = Array.from({ length: 14 }, (_, i) => {
      const angle = (i / 14) * Math.PI * 2 + next() * 0.25;
      const spread = 0.05 + next() * 0.09;
      // The corners lie 180 units from the center of the light, but the gradient is fully
      // transparent from 130 units on, so the outer edge of a ray can't be seen.
      const at = (turn) => `${round(100 + Math.cos(turn) * 180)} ${round(78 + Math.sin(turn) * 180)}`;
      return `<path d="M100 78L${at(angle - spread)}L${at(angle + spread)}z"/>`;
    });
    layers.push({
      add: `<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="100" cy="78" r="130"><stop stop-color="${light}" stop-opacity="${power * 0.5}"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient><filter id="haze" x="-.2" y="-.2" width="1.4" height="1.4"><feGaussianBlur stdDeviation="3"/></filter><g fill="url(#ray)" filter="url(#haze)">${rays.join('')}</g>`,
    });
  }
  return layers;
}

/** Sparks in front of heroes with 10 stars. */
export function sparks(faction, seed) {
  const { light, rim } = FACTION_COLORS[faction];
  // Another seed than in `background`, so that the sparks don't follow the same sequence as the
  // scenery. Seed 5 becomes 16.
  const next = createRandom(seed * 3 + 1);
  const particles = Array.from({ length: 26 }, (_, i) => {
    // Sparks alternate between left and right and start 44 units from the middle, which leaves the
    // face free. A random value of 0.5 gives x = 32 or x = 168.
    const side = i % 2 ? 1 : -1;
    const x = round(100 + side * (44 + next() * 48));
    const y = round(20 + next() * 165);
    const r = round(1 + next() * 2.6);
    return `<circle cx="${x}" cy="${y}" r="${r * 3}" fill="${light}" opacity=".2"/><circle cx="${x}" cy="${y}" r="${r}" fill="${rim}"/>`;
  });
  return [{ add: particles.join('') }];
}

/**
 * One motif for each faction, under the same key as in `FACTION_COLORS`. Dark shapes use `deep`
 * and glowing ones use `light`. The table is read only when `background` runs, so it can stand
 * below it.
 */
const MOTIFS = {
  /** Gravestones in moonlight. */
  undead: (next, deep, light) =>
    `<circle cx="${round(40 + next() * 120)}" cy="38" r="20" fill="${light}" opacity=".5"/>` +
    Array.from({ length: 6 }, (_, i) => {
      // The first stone may begin left of the picture, at x = -10. Each stone is tilted around its
      // left foot on the ground line y = 200.
      const x = i * 38 - 10 + next() * 16;
      const h = 40 + next() * 40;
      return `<path transform="rotate(${round(next() * 16 - 8)} ${round(x)} 200)" d="M${round(x)} 200v-${round(h)}q13 -20 26 0v${round(h)}z" fill="${deep}"/>`;
    }).join(''),
  /** Crystals and a magic circle. */
  arcane: (next, deep, light) =>
    `<g fill="none" stroke="${light}" opacity=".6"><circle cx="100" cy="78" r="74" stroke-width="2"/><circle cx="100" cy="78" r="66" stroke-width="5" stroke-dasharray="3 9"/></g>` +
    Array.from({ length: 7 }, (_, i) => {
      // The tip is 14 units above the two shoulders: a height of 60 puts the shoulders at y = 140
      // and the tip at y = 126.
      const x = i * 32 - 8 + next() * 14;
      const h = 50 + next() * 60;
      const w = 9 + next() * 7;
      return `<path d="M${round(x)} 200L${round(x - w)} ${round(200 - h)}L${round(x)} ${round(186 - h)}L${round(x + w)} ${round(200 - h)}z" fill="${deep}"/>`;
    }).join(''),
  /** Fire and black rocks. */
  demon: (next, deep, light) =>
    Array.from({ length: 9 }, (_, i) => {
      // Flames overlap, because they are 28 units wide at the foot but only about 25 apart. The
      // rocks come after them and cover their feet.
      const x = i * 25 + next() * 12;
      const h = 60 + next() * 70;
      return `<path d="M${round(x - 14)} 200Q${round(x - 20)} ${round(200 - h * 0.5)} ${round(x + next() * 12 - 6)} ${round(200 - h)}Q${round(x + 4)} ${round(200 - h * 0.55)} ${round(x + 14)} 200z" fill="${light}" opacity="${round(0.25 + next() * 0.35)}"/>`;
    }).join('') +
    Array.from(
      { length: 6 },
      (_, i) =>
        `<path d="M${i * 40 - 20} 200L${round(i * 40 + next() * 10)} ${round(150 + next() * 26)}L${i * 40 + 30} 200z" fill="${deep}"/>`,
    ).join(''),
  /** Tree trunks and leaves. */
  nature: (next, deep, light) =>
    Array.from({ length: 5 }, (_, i) => {
      // A trunk is 2 * w wide on the ground and w wide at the top edge, with a narrower waist
      // between.
      const x = i * 48 - 4 + next() * 20;
      const w = 6 + next() * 8;
      return `<path d="M${round(x - w)} 200Q${round(x)} 100 ${round(x - w * 0.4)} 0h${round(w)}Q${round(x + w * 0.5)} 100 ${round(x + w)} 200z" fill="${deep}"/>`;
    }).join('') +
    Array.from(
      { length: 22 },
      () =>
        `<path transform="translate(${round(next() * 200)} ${round(next() * 90)}) rotate(${round(next() * 360)}) scale(${round(0.6 + next())})" d="M0 0Q7 -7 14 0Q7 7 0 0z" fill="${light}" opacity="${round(0.25 + next() * 0.4)}"/>`,
    ).join(''),
  /** A crescent moon and splinters. */
  shadow: (next, deep, light) =>
    `<path d="M132 18A42 42 0 1 0 158 88A52 52 0 0 1 132 18z" fill="${light}" opacity=".55"/>` +
    Array.from(
      { length: 16 },
      () =>
        `<path transform="translate(${round(next() * 200)} ${round(next() * 200)}) rotate(${round(next() * 360)}) scale(${round(0.5 + next() * 1.6)})" d="M0 -14L4 2L0 12L-5 0z" fill="${next() > 0.5 ? light : deep}" opacity="${round(0.25 + next() * 0.45)}"/>`,
    ).join(''),
  /** Sunny windows. */
  light: (next, deep, light) =>
    [18, 76, 134]
      .map(
        (x) =>
          `<path d="M${x} 170V60Q${x + 24} 8 ${x + 48} 60V170z" fill="${light}" opacity=".42"/><path d="M${x + 24} 34V170M${x} 84h48" stroke="${deep}" stroke-width="3" opacity=".6"/>`,
      )
      .join('') +
    Array.from(
      { length: 14 },
      () =>
        `<circle cx="${round(next() * 200)}" cy="${round(next() * 200)}" r="${round(0.8 + next() * 2)}" fill="${light}" opacity=".8"/>`,
    ).join(''),
};
