/*
 * Builds the complete figure of a portrait from a description in words. The parts are made in any
 * convenient order, but the final list fixes what covers what: back pieces, weapons behind the
 * body, back hair, body, head, then weapons in the hand. `bodyOf` and `face` read the copy with
 * resolved colors, while creature heads read the original words.
 */
import { CREATURES } from '../creatures/index.mjs';
import { choose } from '../engine/choose.mjs';
import { color } from '../engine/colors.mjs';
import { bodyOf } from './bodies.mjs';
import { face } from './face.mjs';
import { BACKS, HEADGEAR, weaponLayer } from './gear.mjs';
import { beard, hair } from './hair.mjs';

const COLOR_WORDS = ['skin', 'iris', 'eyeGlow', 'lip', 'main', 'trim', 'under'];

/** Returns the layers of a portrait, from the wings on the back to the objects in front of the chest. */
export function characterLayers(words) {
  const look = { ...words };
  // Missing colors stay undefined, so that the defaults in `bodyOf` and `face` apply.
  for (const word of COLOR_WORDS) if (look[word]) look[word] = color(look[word]);
  const [hairStyle, hairTone] = (words.hair ?? '').split(' ');
  look.hair = hairTone ? color(hairTone) : undefined;
  const hairLayers = hair(hairStyle, look.hair);
  // Accepts one string or a list of strings. A piece with only a name gets gold and red.
  const gear = (words.headgear ? [words.headgear].flat() : []).map((piece) => {
    const [name, main = 'gold', trim = 'red'] = piece.split(' ');
    return choose(HEADGEAR, name, 'headgear')(color(main), color(trim));
  });
  const backs = (words.back ? [words.back].flat() : []).flatMap((piece) => {
    const [name, tone] = piece.split(' ');
    return choose(BACKS, name, 'back')(color(tone));
  });
  const weapons = (words.weapons ?? []).map(([icon, tint, place = 'shoulder']) => ({
    place,
    layer: weaponLayer(icon, tint, place),
  }));
  const inHand = ({ place }) => place === 'hand' || place === 'chest';
  look.marks = words.marks?.map((mark) => {
    const [kind, tone] = mark.split(' ');
    return [kind, color(tone)];
  });
  const tilt = words.tilt ?? 0;
  // A single piece that hides the face removes the face, the beard or the creature, but not the
  // hair. Each headgear can add layers behind the head, below the front hair and above it.
  const head = [
    ...gear.flatMap(({ back = [] }) => back),
    ...(gear.some(({ hidesFace }) => hidesFace)
      ? []
      : words.kind
        ? choose(CREATURES, words.kind, 'kind')(words)
        : [...face(look), ...(words.beard ? beard(words.beard, look.hair ?? color('wood')) : [])]),
    ...gear.flatMap(({ under = [] }) => under),
    ...hairLayers.front,
    ...gear.flatMap(({ front = [] }) => front),
  ];
  return [
    ...backs,
    ...weapons.filter((weapon) => !inHand(weapon)).map(({ layer }) => layer),
    ...rotated(hairLayers.back, tilt),
    ...(look.body === 'none' ? [] : bodyOf(look)),
    ...rotated(head, tilt),
    ...weapons.filter(inHand).map(({ layer }) => layer),
  ];
}

/**
 * Without a tilt the layers are returned unchanged.
 */
function rotated(layers, angle) {
  return angle ? layers.map((layer) => transformLayer(layer, `rotate(${angle} 100 140)`)) : layers;
}

export function transformLayer(layer, transform) {
  // The SVG of a layer is in one of three keys. The transformation wraps that string in a copy and
  // keeps the other values, such as `depth`.
  const key = layer.form ? 'form' : layer.add ? 'add' : 'flat';
  return { ...layer, [key]: `<g transform="${transform}">${layer[key]}</g>` };
}
