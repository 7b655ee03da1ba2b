import type { Translator } from '@/i18n-shared';
import { displayWidth } from '../texts';

const MAX_DIGITS = 3;

const pick = (words: readonly string[]) => words[Math.floor(Math.random() * words.length)] ?? '';

/** A name of two words, with some digits where there is room, since many names are taken. */
export function randomPlayerName({ cfg }: Pick<Translator, 'cfg'>, maxWidth: number) {
  const { prefixes, names } = cfg.name;
  const drawn = pick(prefixes) + pick(names);
  let name = '';
  for (const character of drawn) {
    if (displayWidth(name + character) > maxWidth) return name;
    name += character;
  }
  for (let digits = 0; digits < MAX_DIGITS && displayWidth(name) < maxWidth; digits++)
    name += Math.floor(Math.random() * 10);
  return name;
}
