/*
 * Checks that merging and removing keep object and list identity where nothing has to be replaced,
 * and that a mixed stream is delivered in runs. A small adapter with plain objects stands between
 * the records and the entities.
 */
import { expect, it } from 'vitest';
import { applyAddRemoveStream, mergeRecordsById, removeRecords } from './record-list';

interface Entity {
  id: number;
  name?: string;
}
const adapter = {
  getEntityId: (entity: Entity) => entity.id,
  getPbId: (pb: Entity) => pb.id,
  update: (entity: Entity, pb: Entity) => void (entity.name = pb.name),
  // A negative id plays the part of an unsupported record.
  fromPb: (pb: Entity) => (pb.id < 0 ? null : { ...pb }),
};

it('merges records by id: updates existing ones, appends new ones, skips unsupported ones', () => {
  const known = { id: 1, name: 'old' };
  const current = [known];
  // With nothing to merge, the very same array comes back, so callers can compare references.
  expect(mergeRecordsById(current, [], adapter).records).toBe(current);
  const incoming = [
    { id: 2, name: 'first' },
    null,
    { id: -1 },
    { id: 1, name: 'new' },
    { id: 2, name: 'second' },
  ];
  // The first record with id 2 is appended and the second one updates that new entity, so a
  // repeated id gives one entry.
  const merged = mergeRecordsById(current, incoming, adapter);
  expect(merged).toEqual({
    changed: true,
    records: [
      { id: 1, name: 'new' },
      { id: 2, name: 'second' },
    ],
  });
  expect(merged.records[0]).toBe(known);
  expect(removeRecords(merged.records, [2, 9], (entity) => entity.id).records).toEqual([known]);
  // `current` still holds just `known`, because the merge returned a new array.
  expect(removeRecords(current, [9], (entity) => entity.id)).toEqual({ changed: false, records: current });
});

it('groups consecutive additions and removals and keeps their order', () => {
  const runs: unknown[] = [];
  applyAddRemoveStream(
    ['+a', '+b', '?', '-1', '+c'],
    {
      isAdd: (item) => item.startsWith('+'),
      getAdd: (item) => item.slice(1),
      isRemove: (item) => item.startsWith('-'),
      getRemoveId: (item) => Number(item.slice(1)),
    },
    (added, removed) => runs.push([added, removed]),
  );
  expect(runs).toEqual([
    [['a', 'b'], []],
    [[], [1]],
    [['c'], []],
  ]);
});
