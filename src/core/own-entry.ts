/** Reads an untrusted key of a plain object. Inherited properties such as `constructor` return undefined. */
export const ownEntry = <T extends object>(
  entries: T,
  key: PropertyKey | null | undefined,
): T[keyof T] | undefined =>
  key != null && Object.hasOwn(entries, key) ? entries[key as keyof T] : undefined;
