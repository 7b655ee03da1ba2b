/** Helpers for the tables that contain the texts of a language. */
import { type Template, createTemplate } from './template';

/** Texts by id. `Id` contains the ids that every language must translate. Other ids can lack a text. */
type ById<Id extends number, T> = Readonly<Record<Id, T>> & Readonly<Record<number, T | undefined>>;

export type Names<Id extends number = never> = ById<Id, string>;
export const namesById = <Id extends number>(names: Record<Id, string>): Names<Id> => names;

/** Allows looking up keys that the type doesn't contain, such as numbers. Their text can be undefined. */
export const allowAnyKey = <T extends Record<string, string>>(texts: T) =>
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

export const toNameDescTable = <Id extends number>(rows: NameDescRows<Id>): NameDescs<Id> =>
  rebuild(rows, (name, desc) => (desc === undefined ? { name } : { name, desc }));

/** Like `toNameDescTable`, for texts with placeholders. */
export const templateNameDescs = <Id extends number>(rows: NameDescRows<Id>) =>
  rebuild(rows, (name, desc = '') => ({ name: createTemplate(name), desc: createTemplate(desc) }));

export interface SkillTexts<T = Template> {
  name: string;
  desc: T;
  buffs: readonly T[];
}

/** Text of a story step: narration, or lines with their speakers. */
export type StoryLines = readonly string[] | readonly (readonly [speaker: string, line: string])[];

export interface QuestTexts {
  name: string;
  /** Tells the player where to go next. */
  guide?: string;
  givenTexts: StoryLines;
  returnTexts?: StoryLines;
  /** What NPCs say while the quest is active, by NPC id. */
  talks?: Readonly<Record<number, readonly string[]>>;
}
