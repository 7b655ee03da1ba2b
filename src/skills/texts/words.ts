/** Something that a slot may ask for a form: `{who.dat}`. */
export type Inflected = (form?: string) => string;

/** The first of the forms that the words have, else the plain word. */
export function wordOf(
  words: Readonly<Record<string, string>>,
  name: string,
  ...forms: (string | undefined)[]
) {
  for (const form of forms) {
    const found = form && words[`${name}.${form}`];
    if (found) return found;
  }
  return words[name]!;
}

/** Phrases take the form themselves; a bare number is told by the phrase that the form names: `<points:3>`. */
export function inForm(text: string, form?: string) {
  if (!form) return text;
  const [, position] = /^\{(\d+)\}$/.exec(text) ?? [];
  if (position) return `<${form}:${position}>`;
  if (/^\d+$/.test(text)) throw new Error(`"${form}" can't count ${text}, which is no argument of the skill`);
  return text.replace(/<(\w+)(?=[:>])/g, `<$1.${form}`);
}

export type Values = Readonly<Record<string, string | Inflected>>;

/** Values in place of `{name}` and `{name.form}`; what stands in the values stays as it is. */
export const fill = (pattern: string, values: Values) =>
  pattern.replace(/\{([a-z]+)(?:\.(\w+))?\}/gi, (slot, name: string, form?: string) => {
    const value = values[name];
    if (typeof value === 'function') return value(form);
    return value === undefined ? slot : inForm(value, form);
  });
