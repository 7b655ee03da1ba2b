import { randomElement } from '@/core/seeded-random';
import { displayWidth } from '@/core/texts';
import type { Translator } from '@/i18n-shared';

const MAX_DIGITS = 3;

const randomOf = (list: readonly string[]) => randomElement(list) ?? '';

/** `maxWidth` is in display columns: a wide character uses two. */
export function randomPlayerName({ cfg }: Pick<Translator, 'cfg'>, maxWidth: number) {
  const joined = randomOf(cfg.name.prefixes) + randomOf(cfg.name.names);
  let name = '';
  for (const character of joined) {
    if (displayWidth(name + character) > maxWidth) return name;
    name += character;
  }
  for (let digits = 0; digits < MAX_DIGITS && displayWidth(name) < maxWidth; digits++) {
    name += Math.floor(Math.random() * 10);
  }
  return name;
}
