/**
 * The entry that a plain object holds under a key from outside. `constructor`, `__proto__` and the like, which every
 * object answers to, name none.
 */
export const ownEntry = <T extends object>(
  entries: T,
  key: PropertyKey | null | undefined,
): T[keyof T] | undefined =>
  key != null && Object.hasOwn(entries, key) ? entries[key as keyof T] : undefined;
