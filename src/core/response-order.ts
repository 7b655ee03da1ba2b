/*
 * Keeps old data from overwriting newer data in stores. Each response gets a sequence number on arrival, because
 * responses can be applied in another order: the rewards of a fight, for example, wait until its playback ends.
 */
let lastSequence = 0;
const sequences = new WeakMap<object, number>();

export const currentSequence = () => lastSequence;

function assignSequence(...responses: readonly object[]) {
  lastSequence++;
  for (const response of responses) sequences.set(response, lastSequence);
}

export function getOrAssignSequence(response: object) {
  if (!sequences.has(response)) assignSequence(response);
  return sequences.get(response)!;
}

interface Store {
  reloadAfterChange(): void;
}

let confirmedChanges = 0;

/** A running request that changes something on the server. */
interface PendingChange {
  /** The stores that have loaded during the request. Their data can be from before the change. */
  loadedStores: Set<Store>;
}
const pendingChanges = new Set<PendingChange>();

/**
 * Calls `load` to update the data of `store`. If a request changes something on the server at the same time, `load` may
 * receive the old or the new data. The store therefore loads again when that request has succeeded.
 */
export async function loadWithChanges(store: Store, load: () => void | Promise<void>) {
  let before = confirmedChanges;
  await load();
  if (confirmedChanges > before) {
    before = confirmedChanges;
    await load();
    if (confirmedChanges > before) store.reloadAfterChange();
  }
  for (const change of pendingChanges) change.loadedStores.add(store);
}

/**
 * Call it before a request that changes something on the server. Stores that load during the request might receive old
 * data, so they reload after it.
 */
export function beginChange() {
  const change: PendingChange = { loadedStores: new Set() };
  pendingChanges.add(change);
  return {
    /**
     * Call it when the response arrives. Pass the response and each result in it, because stores compare the age of
     * each of them (`hasReloadedSince`).
     */
    confirm(...responses: readonly object[]) {
      confirmedChanges++;
      assignSequence(...responses);
    },
    /** Call it when the stores have applied the response. */
    end() {
      pendingChanges.delete(change);
      for (const store of change.loadedStores) store.reloadAfterChange();
    },
    /** Call it if the request failed or its response was lost. */
    cancel() {
      pendingChanges.delete(change);
      change.loadedStores.clear();
    },
  };
}
