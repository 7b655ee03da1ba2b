/** Returns the entry `name` of a table. If it's missing, the error message lists the existing names. */
export function choose(table, name, kind) {
  if (Object.hasOwn(table, name)) return table[name];
  throw new Error(`no ${kind} "${name}" (${Object.keys(table).join(', ')})`);
}
