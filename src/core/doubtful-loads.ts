interface Store {
  reload(): void;
}

/** The loads under way. */
const loads = new Set<{ overtaken: boolean }>();
/** The changes under way, each with the stores that have loaded beside it. */
const changes = new Set<Set<Store>>();

/**
 * A load that meets a change may tell of the time before it or after it, and what the change brings may be in it
 * already. So it asks once more when the answer to the change has overtaken it, and else when the change is over.
 */
export async function loadBesideChanges(store: Store, load: () => void | Promise<void>) {
  const own = { overtaken: false };
  loads.add(own);
  try {
    do {
      own.overtaken = false;
      await load();
    } while (own.overtaken);
  } finally {
    loads.delete(own);
  }
  for (const beside of changes) beside.add(store);
}

/** For whoever changes something on the server to tell how far that has come. */
export function beginChange() {
  const beside = new Set<Store>();
  changes.add(beside);
  return {
    /** The server has done it. */
    done() {
      for (const load of loads) load.overtaken = true;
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
