/*
 * Makes one portrait for each distinct icon name in the hero config. The number in the name
 * carries the hero's id and its stars: the id leads to the look and the faction, while the stars
 * choose the glow, the background and the frame. The look also decides how large the hero is
 * drawn. Number 0 stands apart and yields a fixed picture of a training dummy.
 */
import { HeroConfigService } from '@/hero/tables/hero-config';
import { FACTIONS, FACTION_COLORS, rgbOf } from '../engine/colors.mjs';
import { background, sparks } from '../heroes/background.mjs';
import { characterLayers, transformLayer } from '../heroes/character.mjs';
import { frame } from '../heroes/frame.mjs';
import { BACKS } from '../heroes/gear.mjs';
import { lookOf, sourceOf } from '../heroes/looks.mjs';

/** Parts of a hero that need space above the head. Heroes with one of them are drawn smaller. */
const TALL =
  /wizard|witch|mitre|crown|horns|horned|winged|antlers|feathers|topknot|mohawk|bun|fox|bird|drake/;

/**
 * SVG applies the transforms from right to left: a point of the hero moves to the origin, the
 * drawing is scaled, and the point lands at its new place. The order of the tests matters, as a
 * far look is placed first, whatever its body or headgear.
 */
function placeOf(look) {
  if (look.far) return 'translate(100 112) scale(.84) translate(-100 -96)';
  if (look.body === 'none') return 'translate(100 104) scale(1.05) translate(-100 -96)';
  // A mane counts as horns. flat() lets a field hold a list, and the pattern matches inside words,
  // so a longer value that contains 'horned' counts too.
  const tall = TALL.test(
    [look.headgear, look.hair, look.ears, look.kind, look.mane && 'horns'].flat().join(' '),
  );
  // A point at y 32 ends up at about y 38 with the smaller scale but at about y 25 with the
  // larger, which is the room gained above the head.
  return tall
    ? 'translate(100 108) scale(1.16) translate(-100 -92)'
    : 'translate(100 104) scale(1.32) translate(-100 -92)';
}

const FAINT = { size: 6, strength: 0.5 };
/** The glow around a hero, by the number of stars. It separates the hero from a background in the same color. */
const GLOW = {
  1: FAINT,
  2: FAINT,
  3: FAINT,
  4: FAINT,
  5: FAINT,
  6: { size: 4, strength: 0.8 },
  10: { size: 6, strength: 0.95 },
};

/**
 * Expects ids from 1000 up, whose thousands digit picks the faction: 1107 gives index 0. An id
 * below 1000 finds no faction and fails when its tones are read.
 */
function portrait(id, stars) {
  const look = lookOf(id);
  const faction = FACTIONS[Math.floor(id / 1000) - 1];
  const tones = FACTION_COLORS[faction];
  // A number of stars without a row in GLOW spreads undefined, which adds nothing and leaves just
  // the color.
  const glow = { color: rgbOf(tones.light), ...GLOW[stars] };
  const place = placeOf(look);
  // The list runs from the background to the frame. With 10 stars, the extra back layers go behind
  // the hero and the sparks in front, under the frame. Their opacity is set after the spread so
  // that it replaces a layer's own value.
  return {
    width: 200,
    height: 200,
    light: { rimColor: rgbOf(tones.rim), fillColor: rgbOf(tones.light).map((share) => share * 0.42) },
    clip: '<rect width="200" height="200" rx="13"/>',
    layers: [
      ...background(faction, stars, id),
      ...(stars === 10
        ? BACKS.light(tones.light).map((layer) => ({
            ...transformLayer(layer, 'translate(100 96) scale(1.2) translate(-100 -104)'),
            opacity: 0.55,
          }))
        : []),
      { group: characterLayers(look).map((layer) => transformLayer(layer, place)), glow },
      ...(stars === 10 ? sparks(faction, id) : []),
      ...frame(faction, stars),
    ],
  };
}

/**
 * The body and the post reach y 210, beyond the canvas, so the clip cuts them off at the lower
 * edge and no gap shows beneath.
 */
const trainingDummy = () => ({
  width: 200,
  height: 200,
  clip: '<rect width="200" height="200" rx="13"/>',
  layers: [
    {
      flat: '<radialGradient id="p"><stop stop-color="#7a7486"/><stop offset="1" stop-color="#24212e"/></radialGradient><rect width="200" height="200" fill="url(#p)"/>',
    },
    {
      group: [
        {
          form: '<path d="M20 138H180V156H20z" fill="#7b4f2c"/><path d="M92 120H108V210H92z" fill="#7b4f2c"/>',
          depth: 6,
        },
        {
          form: '<path d="M58 130Q100 116 142 130L150 210H50z" fill="#d8b060"/><path d="M66 140L60 206M82 134L78 206M100 130V206M118 134L122 206M134 140L140 206" stroke="#9a7430" stroke-width="4"/>',
          depth: 14,
          carve: 1.2,
        },
        {
          form: '<path d="M100 28C66 28 56 56 58 80C60 110 80 126 100 126S140 110 142 80C144 56 134 28 100 28z" fill="#e6cc8c"/><path d="M64 56Q100 72 136 56M70 108Q100 120 130 108" fill="none" stroke="#a8854a" stroke-width="4"/>',
          depth: 18,
          carve: 0.8,
          grain: 0.3,
        },
        {
          flat: '<path d="M72 76L88 92M88 76L72 92M112 76L128 92M128 76L112 92M84 106H116M90 100V112M100 100V112M110 100V112" stroke="#3a2418" stroke-width="5" stroke-linecap="round"/>',
        },
        {
          form: '<circle cx="100" cy="166" r="24" fill="#f2ead8"/><circle cx="100" cy="166" r="17" fill="#d8423a"/><circle cx="100" cy="166" r="10" fill="#f2ead8"/><circle cx="100" cy="166" r="4" fill="#d8423a"/>',
          depth: 4,
        },
      ],
    },
  ],
});

/** A hero has the same portrait for several numbers of stars: "hero-110706" shows hero 1107 with 6 to 9 stars. */
const names = new Set(new HeroConfigService().cfgs.map(({ icon }) => icon));

export const hero = {
  name: 'hero',
  perSheet: 9,
  icons: Array.from(names, (name) => {
    // 'hero-110706' gives 110706, which splits into hero 1107 and 6 stars, the last two digits.
    const id = Number(name.slice('hero-'.length));
    const heroId = Math.floor(id / 100);
    const draw = () => (id === 0 ? trainingDummy() : portrait(heroId, id % 100));
    // The source is looked up while the module loads, even when the number is 0, whereas the
    // portrait waits for draw().
    return { name, source: sourceOf(heroId), cell: [200, 200], draw };
  }),
};
