/** An enum as an object: names to numbers and, under the numbers, their names. */
type Members<E extends number> = Readonly<Record<string, E | string>>;

/** The numbers of an enum in the order of its declaration. */
export const enumValues = <E extends number>(members: Members<E>): readonly E[] =>
  Object.values(members).filter((value): value is E => typeof value === 'number');

/** Name to number only; names from outside (`constructor`, say) find nothing they should not. */
export const enumByName = <E extends number>(members: Members<E>): Readonly<Record<string, E | undefined>> =>
  Object.assign(
    Object.create(null),
    Object.fromEntries(Object.entries(members).filter(([, value]) => typeof value === 'number')),
  );
