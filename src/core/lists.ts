export const isDefined = <T>(value: T | null | undefined): value is T => value != null;

/** For tables whose last step holds for every higher one. */
export const itemAtOrLast = <T>(list: readonly T[], index: number) => (list[index] || list.at(-1)) as T;
