/** Returns a word or phrase in a grammatical form. For the placeholder `{who.dat}`, `form` is "dat" (dative). */
export type Inflected = (form?: string) => string;

/** Tries the grammatical `forms` of a word in order. If none of them exists, returns the base form. */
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

/** Puts the value of a placeholder into the form that the placeholder requires, such as the dative in `{who.dat}`. */
export function inForm(value: string, form?: string) {
  if (!form) return value;
  // `{2}` stands for the second argument of the skill, a number. Its `form` is the noun that follows the number. For
  // example, `{2}` with the form "points" becomes `<points:2>`, which players see as "20 points" if the second argument
  // is 20.
  const [, position] = /^\{(\d+)\}$/.exec(value) ?? [];
  if (position) return `<${form}:${position}>`;
  if (/^\d+$/.test(value))
    throw new Error(`"${form}" can't count ${value}, which is no argument of the skill`);
  // For phrases, the form is grammatical, such as the dative: `<enemies>` becomes `<enemies.dat>`.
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
