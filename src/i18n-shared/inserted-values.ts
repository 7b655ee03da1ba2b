/**
 * Names and messages of players can contain "[", ":" or "?", which have a meaning in markup. Such values are kept in a
 * list, and the text contains their position in the list, between two private-use characters.
 */
const MARK = '\uE000';
const INSERTED = new RegExp(`${MARK}(\\d+)${MARK}`, 'g');
const SPECIAL = new RegExp(`[[\\]:?${MARK}]`);

export function escapeValue(value: string, inserted: string[]) {
  return SPECIAL.test(value) ? `${MARK}${inserted.push(value) - 1}${MARK}` : value;
}

export const insertValues = (text: string, inserted: readonly string[] = []) =>
  inserted.length ? text.replace(INSERTED, (_, index: string) => inserted[Number(index)] ?? '') : text;
