/*
 * The order in which the server has told things. Stores may take them in another one: the gains of a fight wait
 * until it has been watched.
 */
let last = 0;
const moments = new WeakMap<object, number>();

export const lastMoment = () => last;

export function noteMoment(...told: readonly object[]) {
  last++;
  for (const each of told) moments.set(each, last);
}

/** What nobody has noted has come just now. */
export function momentOf(told: object) {
  if (!moments.has(told)) noteMoment(told);
  return moments.get(told)!;
}
