/*
 * Turns the words that describe a hero into an ordered list of portrait layers. Color words are
 * resolved first, then hair, headgear, back pieces and arms are built separately, and at the end
 * everything is stacked from back to front. The head and the hair behind it turn together, while
 * the body stays upright.
 */
import { CREATURES } from '../creatures/index.mjs';
import { colour } from '../engine/colours.mjs';
import { bodyOf } from './bodies.mjs';
import { face } from './face.mjs';
import { BACKS, HEADGEAR, held } from './gear.mjs';
import { beard, hair } from './hair.mjs';

const COLOUR_WORDS = ['skin', 'iris', 'glowing', 'lip', 'main', 'trim', 'under'];

/** Returns the layers of a portrait, from the wings on the back to the objects in front of the chest. */
export function bust(words) {
  // Works on a copy, so the caller's object keeps its color words. Creatures get the original
  // `words`.
  const look = { ...words };
  for (const word of COLOUR_WORDS) if (look[word]) look[word] = colour(look[word]);
  const [hairStyle, hairTone] = (words.hair ?? '').split(' ');
  look.hair = hairTone ? colour(hairTone) : undefined;
  const locks = hair(hairStyle, look.hair);
  const gear = (words.wears ? [words.wears].flat() : []).map((piece) => {
    const [name, main = 'gold', trim = 'red'] = piece.split(' ');
    // Stops with the name of the piece, instead of failing later on a call of undefined.
    if (!HEADGEAR[name]) throw new Error(`No headgear "${name}"`);
    return HEADGEAR[name](colour(main), colour(trim));
  });
  const backs = (words.back ? [words.back].flat() : []).flatMap((piece) => {
    const [name, tone] = piece.split(' ');
    return BACKS[name](colour(tone));
  });
  const arms = (words.arms ?? []).map(([icon, tint, place = 'shoulder']) => ({
    place,
    layer: held(icon, tint, place),
  }));
  // Arms in the hand or at the chest go in front of the body, and those in other places go behind
  // it.
  const inHand = ({ place }) => place === 'hand' || place === 'chest';
  look.marks = words.marks?.map((mark) => {
    const [kind, tone] = mark.split(' ');
    return [kind, colour(tone)];
  });
  const tilt = words.tilt ?? 0;
  const head = [
    ...gear.flatMap(({ back = [] }) => back),
    ...(gear.some(({ hidesFace }) => hidesFace)
      ? []
      : words.kind
        ? CREATURES[words.kind](words)
        : [...face(look), ...(words.beard ? beard(words.beard, look.hair ?? colour('wood')) : [])]),
    ...gear.flatMap(({ under = [] }) => under),
    ...locks.front,
    ...gear.flatMap(({ front = [] }) => front),
  ];
  return [
    ...backs,
    ...arms.filter((arm) => !inHand(arm)).map(({ layer }) => layer),
    ...turned(locks.back, tilt),
    ...(look.body === 'none' ? [] : bodyOf(look)),
    ...turned(head, tilt),
    ...arms.filter(inHand).map(({ layer }) => layer),
  ];
}

/**
 * The pivot (100, 140) is at the neck, just below the chin, so a tilted head stays on the body.
 */
function turned(layers, angle) {
  return angle ? layers.map((layer) => wrap(layer, `rotate(${angle} 100 140)`)) : layers;
}

/** Applies an SVG transformation to a layer. */
export function wrap(layer, transform) {
  const key = layer.form ? 'form' : layer.add ? 'add' : 'flat';
  return { ...layer, [key]: `<g transform="${transform}">${layer[key]}</g>` };
}
