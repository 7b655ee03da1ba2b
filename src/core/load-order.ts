/*
 * Which is newer: what a store has loaded, or what a change has told? The server tells things in one order, and stores
 * may take them in another: the gains of a fight wait until it has been watched.
 */
let last = 0;
const moments = new WeakMap<object, number>();

export const lastMoment = () => last;

function noteMoment(...told: readonly object[]) {
  last++;
  for (const each of told) moments.set(each, last);
}

/** What nobody has noted has come just now. */
export function momentOf(told: object) {
  if (!moments.has(told)) noteMoment(told);
  return moments.get(told)!;
}

interface Store {
  reload(): void;
}

/** How many changes the server has made. */
let made = 0;
/** The changes under way, each with the stores that have loaded beside it. */
const changes = new Set<Set<Store>>();

/**
 * A load that meets a change may tell of the time before it or after it, and what the change brings may be in it
 * already. So it asks once more when the answer to the change has overtaken it, and else when the change is over.
 */
export async function loadBesideChanges(store: Store, load: () => void | Promise<void>) {
  let before;
  do {
    before = made;
    await load();
  } while (made > before);
  for (const beside of changes) beside.add(store);
}

/** For whoever changes something on the server to tell how far that has come. */
export function beginChange() {
  const beside = new Set<Store>();
  changes.add(beside);
  return {
    /** The server has done it, and told this. */
    done(...told: readonly object[]) {
      made++;
      noteMoment(...told);
    },
    /** The stores have what has become of it. */
    end() {
      changes.delete(beside);
      for (const store of beside) store.reload();
    },
    /** It was refused, or everything will load anew. */
    forget() {
      changes.delete(beside);
      beside.clear();
    },
  };
}
