/*
 * Maps NPC ids to their German display name and the lines they speak, as a plain object checked
 * against the type of the English table.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * The second element is an array of spoken lines, and it stays an empty array for an NPC with
 * nothing to say; 100007, 100014 and 100020 have one line each. Quest texts embed these names
 * through tags such as [npc:100011] with a fixed article in front, so a rename has to keep the
 * gender: "eine [npc:100011]" works because "Glasriesenkrabbe" is feminine.
 */
export const npc: typeof english.npc = {
  100001: ['Aus dem Traum erwacht', []],
  100002: ['Dorfbewohner', []],
  100003: ['Ältester', []],
  100004: ['Fischer', []],
  100005: ['Höhle untersuchen', []],
  100006: ['Pferdehändler', []],
  100007: [
    'Kapitän',
    ['Das Meer ist heute ruhig, und ich traue ihm nicht. Komm an Bord, wenn du so weit bist.'],
  ],
  100008: ['Verirrte kleine Meeresschildkröte', []],
  100009: ['Gezeitenkrabbe', []],
  100010: ['Höhlenkrabbe', []],
  100011: ['Glasriesenkrabbe', []],
  100012: ['Pirat', []],
  100013: ['Piratenanführer', []],
  100014: [
    'Gilly',
    [
      'Hast du eine kleine Schildkröte gesehen? Sie hat einen weißen Fleck auf dem Panzer und mag keine Abschiede.',
    ],
  ],
  100015: ['Steckbrief', []],
  100016: ['Gieriger Hein', []],
  100020: [
    'Kane',
    [
      'Willkommen im Stolz der Morgendämmerung! Oben Betten, auf dem Feuer Eintopf, an jedem Tisch Neuigkeiten.',
    ],
  ],
};
