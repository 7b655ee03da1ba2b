/**
 * Values that a template inserts beside its markup. Players write names and letters, so a value may hold
 * "[", ":" or "?", which mean something in markup. Such a value travels beside the text; the text holds its
 * number between two characters that no keyboard types.
 */
const MARK = '\uE000';
const INSERTED = new RegExp(`${MARK}(\\d+)${MARK}`, 'g');
const SPECIAL = new RegExp(`[[\\]:?${MARK}]`);

export function guardValue(value: string, inserted: string[]) {
  return SPECIAL.test(value) ? `${MARK}${inserted.push(value) - 1}${MARK}` : value;
}

export const insertValues = (text: string, inserted: readonly string[] = []) =>
  inserted.length ? text.replace(INSERTED, (_, index: string) => inserted[Number(index)] ?? '') : text;
