/**
 * Returns an own entry of a table, or throws an error that lists the valid names.
 */
export function choose(table, name, kind) {
  if (Object.hasOwn(table, name)) return table[name];
  throw new Error(`no ${kind} "${name}" (${Object.keys(table).join(', ')})`);
}
