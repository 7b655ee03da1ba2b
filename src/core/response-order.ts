/*
 * Keeps stores correct when loads and changes overlap. Each response gets a sequence number on arrival, because
 * responses may be applied in another order: the rewards of a fight, for example, wait until its playback ends.
 */
let lastSequence = 0;
const sequences = new WeakMap<object, number>();

export const currentSequence = () => lastSequence;

function assignSequence(...responses: readonly object[]) {
  lastSequence++;
  for (const response of responses) sequences.set(response, lastSequence);
}

/** The sequence number of a response or result. If it has none, it has just arrived and gets the next one. */
export function sequenceOf(response: object) {
  if (!sequences.has(response)) assignSequence(response);
  return sequences.get(response)!;
}

interface Store {
  reload(): void;
}

let confirmedChanges = 0;
/** For each pending change, the stores that have loaded since it was sent. */
const pendingChanges = new Set<Set<Store>>();

/**
 * During a change, a load may return the old or the new state. If a change was confirmed during the load, the load is
 * repeated. If changes are still pending, the store reloads when they end.
 */
export async function loadWithChanges(store: Store, load: () => void | Promise<void>) {
  let before;
  do {
    before = confirmedChanges;
    await load();
  } while (confirmedChanges > before);
  for (const loadedStores of pendingChanges) loadedStores.add(store);
}

/** Tracks a request that changes something on the server. */
export function beginChange() {
  const loadedStores = new Set<Store>();
  pendingChanges.add(loadedStores);
  return {
    /** Call it when the response arrives, with the response and its results. */
    confirm(...responses: readonly object[]) {
      confirmedChanges++;
      assignSequence(...responses);
    },
    /** Call it when the stores have applied the response. */
    end() {
      pendingChanges.delete(loadedStores);
      for (const store of loadedStores) store.reload();
    },
    /** Call it if the request failed. Either nothing has changed, or `Recovery` reloads all stores. */
    cancel() {
      pendingChanges.delete(loadedStores);
      loadedStores.clear();
    },
  };
}
