import { type Template, createTemplate } from './template';
import type { Names } from './text-tables';

type Members = Readonly<Record<string, string | number>>;
type Member<M> = keyof M & string;

/** A newer server can send values that this client doesn't know. Their text is undefined. */
type EnumTexts<E extends number, V> = Readonly<Record<E, V>> & {
  readonly [number: number]: V | undefined;
};

/** Locale files use the names of enum members as keys. The returned table uses their numbers. */
function build<M extends Members, T, V>(members: M, rows: Record<Member<M>, T>, make: (row: T) => V) {
  // Without a prototype, so that keys such as "constructor" return undefined.
  const table = Object.create(null) as Record<string | number, V>;
  for (const [name, row] of Object.entries<T>(rows)) table[members[name]!] = make(row);
  return table as EnumTexts<M[keyof M] & number, V>;
}

export const enumTexts = <M extends Members>(members: M, texts: Record<Member<M>, string>) =>
  build(members, texts, (text) => text);

export const enumTemplates = <M extends Members>(members: M, texts: Record<Member<M>, string>) =>
  build(members, texts, (text): Template => createTemplate(text));

export const enumNames = <M extends Members>(
  members: M,
  rows: Record<Member<M>, readonly [name: string, desc?: string]>,
) => build(members, rows, ([name, desc = '']) => ({ name, desc }));

/** For example "404: Not Found". */
export const httpStatusTexts = <Code extends number>(phrases: Record<Code, string>) =>
  Object.fromEntries(
    Object.entries(phrases).map(([code, phrase]) => [code, `${code}: ${phrase}`]),
  ) as Names<Code>;

export const enumBuffTexts = <M extends Members>(
  members: M,
  rows: Record<Member<M>, readonly [name: string, desc?: string]>,
) => build(members, rows, ([name, desc = '']) => ({ name, desc: createTemplate(desc) }));
