/**
 * Helpers for absent values, list access and grouping.
 */
export const isDefined = <T>(value: T | null | undefined): value is T => value != null;

/**
 * With [3, 4], index 5 gives 4. An empty list gives undefined.
 */
export const itemAtOrLast = <T>(list: readonly T[], index: number) => (list[index] ?? list.at(-1)) as T;

export function grouped<K, V>(pairs: Iterable<readonly [K, V]>) {
  const groups = new Map<K, V[]>();
  for (const [key, value] of pairs) {
    const group = groups.get(key);
    if (group) group.push(value);
    else groups.set(key, [value]);
  }
  return groups;
}
