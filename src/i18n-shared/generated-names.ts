/** Names that follow a rule in every language, from the words that the rule needs. */
import type { NameDesc, NameDescs, Names } from './records';

type Join = (first: string, second: string) => string;

const BASIC_GRADES = [1, 2, 11, 12, 21, 22, 31, 32];
const SET_GRADES = [33, 41, 42, 43, 44, 51, 52, 53, 54, 55, 56];

/**
 * What the set pieces of a slot are called (one word, or one for each set), and the names of the eight grades
 * below the sets.
 */
type GearSlot = readonly [noun: string, basic: string];

/** Texts in one line, separated by commas. */
const list = (texts: string) => texts.split(', ');

/** Gear by slot (its thousands) and grade: set pieces carry the word of their set. */
export function gearNames(sets: string, slots: Record<number, GearSlot>, join: Join): Names {
  const names: Record<number, string> = {};
  const setWords = list(sets);
  for (const [slot, [noun, lower]] of Object.entries(slots)) {
    const base = Number(slot) * 1000;
    const basic = list(lower);
    const nouns = list(noun);
    BASIC_GRADES.forEach((grade, i) => (names[base + grade] = basic[i]!));
    SET_GRADES.forEach((grade, i) => (names[base + grade] = join(setWords[i]!, nouns[i] ?? nouns[0]!)));
  }
  return names;
}

/** Guild skills: eight for each class, in the order of the classes. */
export function guildBuffNames(classes: readonly (readonly [name: string, skills: string])[], join: Join) {
  const names: Record<number, string> = {};
  classes.forEach(([name, skills], i) => {
    list(skills).forEach((skill, n) => (names[(i + 1) * 1000 + n + 1] = join(name, skill)));
  });
  return names as Names;
}

/** How many tiles each region has, from the second map on. */
const TILE_COUNTS = [
  85, 33, 50, 26, 27, 19, 63, 30, 5, 40, 8, 9, 8, 39, 24, 43, 73, 27, 41, 32, 16, 21, 34, 19, 23, 28, 25, 62,
  6, 46, 21, 39, 32, 40, 33, 53, 59, 15, 12, 11, 32, 13, 21, 14, 12, 36, 20, 32, 15, 54, 86, 26, 30, 45, 23,
  25, 6,
];
const NAMELESS: NameDesc<string> = { name: '', desc: '' };

/** Every tile has an entry, but only a few have a name. */
export function tileTexts(named: NameDescs): NameDescs {
  const tiles: Record<number, NameDesc<string>> = {};
  TILE_COUNTS.forEach((count, i) => {
    for (let n = 1; n <= count; n++) {
      const id = (i + 2) * 10_000 + n;
      tiles[id] = named[id] ?? NAMELESS;
    }
  });
  return tiles;
}
