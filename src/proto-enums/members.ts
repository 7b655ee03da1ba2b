/** An enum object maps names to numbers and numbers to names. */
type Members<E extends number> = Readonly<Record<string, E | string>>;

/** The numbers of an enum, in the order of declaration. */
export const enumValues = <E extends number>(members: Members<E>): readonly E[] =>
  Object.values(members).filter((value): value is E => typeof value === 'number');

export const enumByName = <E extends number>(members: Members<E>): Readonly<Record<string, E | undefined>> =>
  Object.assign(
    // Normal objects inherit entries such as "constructor", so create one without a prototype.
    Object.create(null),
    Object.fromEntries(Object.entries(members).filter(([, value]) => typeof value === 'number')),
  );
