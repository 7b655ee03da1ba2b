interface Store {
  reload(): void;
}

/** The changes under way, each with the stores that have loaded beside it. */
const changes = new Set<Set<Store>>();
/** The loads under way. */
const loads = new Set<{ overtaken: boolean }>();

/**
 * A load that meets a change may tell of the time before it or after it, and what the change brings may be in it
 * already. So the store loads once more as soon as the change is over.
 */
export async function loadBesideChanges(store: Store, load: () => void | Promise<void>) {
  const own = { overtaken: false };
  loads.add(own);
  try {
    await load();
  } finally {
    loads.delete(own);
  }
  if (own.overtaken) store.reload();
  else for (const beside of changes) beside.add(store);
}

/** `run` is told what to call when the answer has come. */
export async function runChange<T>(run: (answered: () => void) => Promise<T>): Promise<T> {
  const beside = new Set<Store>();
  changes.add(beside);
  try {
    return await run(() => {
      for (const load of loads) load.overtaken = true;
    });
  } finally {
    changes.delete(beside);
    for (const store of beside) store.reload();
  }
}
