/** Returns a word or phrase in a grammatical form. For the placeholder `{who.dat}`, `form` is "dat" (dative). */
export type Inflected = (form?: string) => string;

/** Returns the word in the first of these grammatical forms that exists, otherwise in its base form. */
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

/** Adds a grammatical form to the phrases in a value: with "dat" (dative), `<enemies>` becomes `<enemies.dat>`. */
export function inForm(value: string, form?: string) {
  if (!form) return value;
  // For example, "{2}" with the form "points" becomes "<points:2>". Players see "20 points" instead of "20".
  const [, position] = /^\{(\d+)\}$/.exec(value) ?? [];
  if (position) return `<${form}:${position}>`;
  if (/^\d+$/.test(value))
    throw new Error(`"${form}" can't count ${value}, which is no argument of the skill`);
  return value.replace(/<(\w+)(?=[:>])/g, `<$1.${form}`);
}

export type Values = Readonly<Record<string, string | Inflected>>;

/** Replaces `{name}` and `{name.dat}` (dative) with values. Placeholders inside the values stay as they are. */
export const fill = (pattern: string, values: Values) =>
  pattern.replace(/\{([a-z]+)(?:\.(\w+))?\}/gi, (slot, name: string, form?: string) => {
    const value = values[name];
    if (typeof value === 'function') return value(form);
    return value === undefined ? slot : inForm(value, form);
  });
