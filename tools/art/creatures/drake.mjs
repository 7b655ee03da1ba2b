import { colour, mix } from '../engine/colours.mjs';
import { beastEyes, both, dark } from './strokes.mjs';

/** Drakes, dragons, wyrms and serpents from the front. */
export function drake(words) {
  const skin = colour(words.skin ?? 'red');
  const belly = colour(words.belly ?? 'amber');
  const horn = colour(words.horn ?? 'bone');
  const layers = [];
  const frill = words.frill ?? 'spikes';
  if (frill === 'spikes')
    layers.push({
      form: both(`<path d="M62 96L22 92L54 80L20 66L58 62L30 38L66 48z" fill="${dark(skin, 0.2)}"/>`),
      depth: 4,
      carve: 0.5,
    });
  if (frill === 'hood')
    layers.push({
      form: `<path d="M100 20C46 20 22 60 34 104C42 138 66 156 100 164C134 156 158 138 166 104C178 60 154 20 100 20z" fill="${dark(skin, 0.15)}"/><path d="M100 30V150M64 38Q52 90 74 140M136 38Q148 90 126 140" fill="none" stroke="${belly}" stroke-width="5"/>`,
      depth: 10,
      carve: 0.8,
    });
  if (frill === 'fins')
    layers.push({
      form: both(
        `<path d="M66 92C40 104 14 96 -2 74C12 74 18 66 18 54C32 58 38 50 38 36C54 42 68 56 74 72z" fill="${belly}"/><path d="M68 90Q30 88 2 74M68 84Q40 74 20 56M70 78Q54 60 40 40" fill="none" stroke="${dark(skin)}" stroke-width="3.4"/>`,
      ),
      depth: 4,
      carve: 0.8,
    });
  if (words.horns !== 'none')
    layers.push({
      form: both(
        `<path d="M82 52C62 42 44 22 44 -8C62 4 66 18 96 40z" fill="${horn}"/><path d="M52 18Q60 16 62 10M62 32Q70 30 72 22" fill="none" stroke="${dark(horn)}" stroke-width="3"/>`,
      ),
      depth: 6,
      gloss: 0.4,
    });
  layers.push({
    form: `<path d="M100 34C78 34 62 48 58 70C56 84 64 92 70 104C74 114 68 124 74 136C80 146 92 148 100 148S120 146 126 136C132 124 126 114 130 104C136 92 144 84 142 70C138 48 122 34 100 34z" fill="${skin}"/><path d="M88 46L100 62L112 46M84 62L100 80L116 62M86 82L100 96L114 82" fill="none" stroke="${dark(skin)}" stroke-width="3"/><path d="M68 108Q74 114 80 110M132 108Q126 114 120 110" fill="none" stroke="${dark(skin)}" stroke-width="3"/>`,
    depth: 17,
    carve: 1,
    gloss: 0.35,
  });
  layers.push({
    form: `<path d="M72 126Q76 108 100 106T128 126Q128 146 100 148T72 126z" fill="${mix(skin, belly, 0.35)}"/><path d="M76 134Q100 142 124 134" fill="none" stroke="#2a0c12" stroke-width="3.4"/>`,
    depth: 9,
    carve: 0.5,
    gloss: 0.35,
    outline: 0.6,
  });
  layers.push({ flat: both('<path d="M82 118Q90 112 92 120Q88 126 82 118z" fill="#1c080c"/>') });
  layers.push({
    form: both('<path d="M80 136L83 147L88 138z" fill="#f6efdc"/>'),
    depth: 2,
    carve: 0,
    outline: 0.6,
  });
  layers.push(...beastEyes(colour(words.eyes ?? 'yellow'), { x: 24, y: 78, w: 12, h: 7.5, slant: 22 }));
  layers.push({
    form: both(`<path d="M56 62Q74 58 94 84L88 88Q72 70 54 74z" fill="${dark(skin, 0.15)}"/>`),
    depth: 5,
    gloss: 0.35,
    carve: 0,
    outline: 0.5,
  });
  return layers;
}
