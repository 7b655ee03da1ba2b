/** Builders and forms with which locale tables are written compactly. */
import { type Template, createTemplate } from './template';

/** Names by id. Readers take a missing one as the empty text. */
export type Names = Readonly<Record<number, string | undefined>>;

/** Texts that screens also look up by a key from elsewhere: a number, the name of an enum's member. */
export const lookup = <T extends Record<string, string>>(texts: T) =>
  texts as T & Readonly<Record<string, string | undefined>>;

export interface NameDesc<T> {
  name: T;
  desc?: T;
}
export type NameDescs = Readonly<Record<number, NameDesc<string> | undefined>>;
type Rows<N, D> = Record<number, readonly [name: N, desc?: D]>;

/** [name] or [name, description] by id; without a description `desc` stays absent. */
export function toNameDescTable<N, D = N>(rows: Rows<N, D>) {
  const table: Record<number, { name: N; desc?: D }> = {};
  for (const [id, [name, ...rest]] of Object.entries(rows)) {
    table[Number(id)] = rest.length ? { name, desc: rest[0] as D } : { name };
  }
  return table;
}

/** The same for texts that take values. */
export const templateNameDescs = (
  rows: Rows<string, string>,
): Readonly<Record<number, { name: Template; desc: Template } | undefined>> =>
  Object.fromEntries(
    Object.entries(rows).map(([id, [name, desc = '']]) => [
      id,
      { name: createTemplate(name), desc: createTemplate(desc) },
    ]),
  );

/** The texts of a skill, or the id of another skill whose texts it shares. */
export type SkillRow<T> = readonly [name: string, desc: T, buffs?: readonly T[]] | number;

export interface SkillTexts<T = Template> {
  name: string;
  desc: T;
  buffs: readonly T[];
}

export function toNameDescBuffTable<T>(rows: Record<number, SkillRow<T>>) {
  const table: Record<number, SkillTexts<T> | number> = {};
  for (const [id, row] of Object.entries(rows)) {
    table[Number(id)] = typeof row === 'number' ? row : { name: row[0], desc: row[1], buffs: row[2] ?? [] };
  }
  return table;
}

/** A step of a story: narration, or lines with their speakers. */
export type StoryLines = readonly string[] | readonly (readonly [speaker: string, line: string])[];

export interface QuestTexts {
  name: string;
  /** Where to go next. */
  guide?: string;
  givenTexts: StoryLines;
  returnTexts?: StoryLines;
  /** What characters say while the step runs, by character. */
  talks?: Readonly<Record<number, readonly string[]>>;
}
