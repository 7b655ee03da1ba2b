/** Creates tables of names whose ids follow a pattern, so that locale files only need to list the names. */
import { ClassType } from '@/proto-enums';
import { type NameDesc, type NameDescRows, type NameDescs, type Names, toNameDescTable } from './text-tables';

const splitNames = (texts: string) => texts.split(', ');

const BASIC_TIER_SUFFIXES = [1, 2, 11, 12, 21, 22, 31, 32];
const SET_TIER_SUFFIXES = [33, 41, 42, 43, 44, 51, 52, 53, 54, 55, 56];
const GEAR_TIER_SUFFIXES = [...BASIC_TIER_SUFFIXES, ...SET_TIER_SUFFIXES];

type GearSlot = 1 | 2 | 3 | 4 | 11 | 12 | 13 | 14 | 15 | 16;

/**
 * Returns the name of each gear id. For each slot, `basic` contains the names of the eight basic pieces, and `ofSets`
 * contains one name for each gear set. The names are separated by commas.
 */
export function gearNames(slots: Record<GearSlot, readonly [basic: string, ofSets: string]>): Names {
  const names: Record<number, string> = {};
  for (const [slot, rows] of Object.entries(slots)) {
    rows
      .flatMap(splitNames)
      .forEach((name, i) => (names[Number(slot) * 1000 + GEAR_TIER_SUFFIXES[i]!] = name));
  }
  return names;
}

/**
 * Returns the name of each guild buff id. For each class, `classes` contains the names of its eight buffs, separated by
 * commas.
 */
export function guildBuffNames(classes: Record<keyof typeof ClassType, string>): Names {
  const names: Record<number, string> = {};
  for (const [name, skills] of Object.entries(classes)) {
    const first = (ClassType[name as keyof typeof ClassType] + 1) * 1000 + 1;
    splitNames(skills).forEach((skill, n) => (names[first + n] = skill));
  }
  return names;
}

interface SkillNames {
  /** Skill names by hero id, separated by "|". The active skill is the first. */
  heroes: Readonly<Record<number, string>>;
  /** Skill names, in the order of the artifact ids. */
  artifacts: readonly string[];
  /** Names by skill id. All other basic attacks reuse the texts of 20001 or 20009, so they need no names here. */
  basicAttacks: Readonly<Record<20001 | 20009, string>>;
}

/** Returns the name of a skill, which is the same at all levels. Each level has its own id. */
export function skillNameOf({ heroes, artifacts, basicAttacks }: SkillNames, id: number) {
  if (id < 20_000) return artifacts[(Math.floor(id / 100) % 100) - 1]!;
  if (id < 100_000) return basicAttacks[id as keyof typeof basicAttacks];
  return heroes[Math.floor(id / 100)]!.split('|')[Math.floor((id % 100) / 10) - 1]!;
}

/** Number of tiles on each map, starting with map 2. */
export const TILE_COUNTS = [
  85, 33, 50, 26, 27, 19, 63, 30, 5, 40, 8, 9, 8, 39, 24, 43, 73, 27, 41, 32, 16, 21, 34, 19, 23, 28, 25, 62,
  6, 46, 21, 39, 32, 40, 33, 53, 59, 15, 12, 11, 32, 13, 21, 14, 12, 36, 20, 32, 15, 54, 86, 26, 30, 45, 23,
  25, 6,
];
const NAMELESS: NameDesc<string> = { name: '', desc: '' };

/** Creates an entry for every tile, although only a few have names. */
export function tileTexts<Id extends number>(rows: NameDescRows<Id>): NameDescs<Id> {
  const named: NameDescs = toNameDescTable(rows);
  const tiles: Record<number, NameDesc<string>> = {};
  TILE_COUNTS.forEach((count, i) => {
    for (let n = 1; n <= count; n++) {
      const id = (i + 2) * 10_000 + n;
      tiles[id] = named[id] ?? NAMELESS;
    }
  });
  return tiles;
}
