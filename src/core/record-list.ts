/** Defines how server records (`Pb`) are merged into a store's entities. */
export interface RecordAdapter<Entity, Pb, Id> {
  getEntityId(entity: Entity): Id;
  getPbId(pb: Pb): Id;
  update(entity: Entity, pb: Pb): void;
  /** Returns null for a record that this version of the client doesn't support; it is skipped. */
  fromPb(pb: Pb): Entity | null;
}

interface Merged<T> {
  changed: boolean;
  records: T[];
}

export function mergeRecordsById<Entity, Pb, Id>(
  current: Entity[],
  incoming: readonly (Pb | null | undefined)[] | null | undefined,
  adapter: RecordAdapter<Entity, Pb, Id>,
): Merged<Entity> {
  if (!incoming?.length) return { changed: false, records: current };
  const byId = new Map(current.map((entity) => [adapter.getEntityId(entity), entity]));
  const added: Entity[] = [];
  let updated = false;
  for (const pb of incoming) {
    if (pb == null) continue;
    const id = adapter.getPbId(pb);
    const known = byId.get(id);
    if (known) {
      adapter.update(known, pb);
      updated = true;
      continue;
    }
    const entity = adapter.fromPb(pb);
    if (!entity) continue;
    added.push(entity);
    byId.set(id, entity);
  }
  const changed = updated || added.length > 0;
  return { changed, records: changed ? [...current, ...added] : current };
}

/** Replaces a list with a newly loaded one. Existing entities are updated in place, so references stay valid. */
export function replaceRecords<Entity, Pb, Id>(
  current: Entity[],
  incoming: readonly Pb[],
  adapter: RecordAdapter<Entity, Pb, Id>,
): Entity[] {
  const places = new Map(incoming.map((pb, place) => [adapter.getPbId(pb), place]));
  const placeOf = (entity: Entity) => places.get(adapter.getEntityId(entity));
  return mergeRecordsById(current, incoming, adapter)
    .records.filter((entity) => placeOf(entity) !== undefined)
    .sort((a, b) => placeOf(a)! - placeOf(b)!);
}

export function removeRecords<T, Id>(
  records: T[],
  ids: readonly Id[] | null | undefined,
  keyOf: (record: T) => Id,
): Merged<T> {
  const removed = new Set(ids);
  const left = removed.size ? records.filter((record) => !removed.has(keyOf(record))) : records;
  return left.length === records.length ? { changed: false, records } : { changed: true, records: left };
}

interface StreamAccessor<Item, Added, Id> {
  isAdd(item: Item): boolean;
  getAdd(item: Item): Added;
  isRemove(item: Item): boolean;
  getRemoveId(item: Item): Id;
}

/** Delivers additions and removals in order. Several additions in a row share one call, and so do several removals. */
export function applyAddRemoveStream<Item, Added, Id>(
  items: readonly Item[],
  accessor: StreamAccessor<Item, Added, Id>,
  deliver: (added: Added[], removedIds: Id[]) => void,
) {
  let added: Added[] = [];
  let removed: Id[] = [];
  const flush = () => {
    if (added.length || removed.length) deliver(added, removed);
    added = [];
    removed = [];
  };
  for (const item of items) {
    if (accessor.isAdd(item)) {
      if (removed.length) flush();
      added.push(accessor.getAdd(item));
    } else if (accessor.isRemove(item)) {
      if (added.length) flush();
      removed.push(accessor.getRemoveId(item));
    }
  }
  flush();
}
