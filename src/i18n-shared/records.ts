/** Builders and forms with which locale tables are written compactly. */
import { type Template, createTemplate } from './template';

/**
 * Rows by id. Readers may ask for any number; the ids that English has are there in every language, and the
 * compiler names one that a language lacks.
 */
type ById<Id extends number, T> = Readonly<Record<Id, T>> & Readonly<Record<number, T | undefined>>;

/** Names by id. Readers take a missing one as the empty text. */
export type Names<Id extends number = never> = ById<Id, string>;
export const namesById = <Id extends number>(names: Record<Id, string>): Names<Id> => names;

/** Texts that screens also look up by a key from elsewhere: a number, the name of an enum's member. */
export const lookup = <T extends Record<string, string>>(texts: T) =>
  texts as T & Readonly<Record<string, string | undefined>>;

export interface NameDesc<T> {
  name: T;
  desc?: T;
}
export type NameDescs<Id extends number = never> = ById<Id, NameDesc<string>>;
export type NameDescRows<Id extends number> = Record<Id, readonly [name: string, desc?: string]>;

const rebuild = <Id extends number, T>(rows: NameDescRows<Id>, make: (name: string, desc?: string) => T) =>
  Object.fromEntries(
    Object.entries<NameDescRows<Id>[Id]>(rows).map(([id, [name, desc]]) => [id, make(name, desc)]),
  ) as ById<Id, T>;

/** [name] or [name, description] by id; without a description `desc` stays absent. */
export const toNameDescTable = <Id extends number>(rows: NameDescRows<Id>): NameDescs<Id> =>
  rebuild(rows, (name, desc) => (desc === undefined ? { name } : { name, desc }));

/** The same for texts that take values. */
export const templateNameDescs = <Id extends number>(rows: NameDescRows<Id>) =>
  rebuild(rows, (name, desc = '') => ({ name: createTemplate(name), desc: createTemplate(desc) }));

export interface SkillTexts<T = Template> {
  name: string;
  desc: T;
  buffs: readonly T[];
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
