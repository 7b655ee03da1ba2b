/*
 * Exercises the loader against a small in-memory list and a scripted server, so that a test
 * decides which pages arrive and when. A test queues its responses in `createState`, calls
 * `loadOld`, `loadNew` or `refresh`, and compares the ids in the list and the loader's flags.
 * Where timing matters, a deferred promise holds a response back while the test changes the loader
 * or the list.
 */
import { expect, test, vi } from 'vitest';
import type { CursorPage } from '@/core/cursor-list';
import { deferred } from '@/core/deferred';
import { TwoWayCursorLoader } from './two-way-cursor-loader';

interface Note {
  id: string;
}
/**
 * Numeric ids double as ages in these tests: a higher number is a newer record.
 */
const notes = (...ids: (string | number)[]) => ids.map((id) => ({ id: String(id) }));
const page = (more: boolean, ...ids: number[]): CursorPage<Note> => ({ more, records: notes(...ids) });

/** A list that uses the loader. Its requests receive `responses` in this order. */
function createState(
  descending: boolean,
  held: Note[],
  ...responses: (CursorPage<Note> | null | Promise<never>)[]
) {
  // An empty queue gives undefined, which becomes null, the loader's sign of a failed request. An
  // unexpected extra request therefore makes the load throw.
  const sendRequest = vi.fn(async (_cursor: Note | null, _old: boolean) => responses.shift() ?? null);
  // Passes on two of the three arguments, because `toHaveBeenCalledWith` below compares the whole
  // argument list and would fail on an extra `isStale`.
  const loader = new TwoWayCursorLoader<Note>(descending, (cursor, old) => sendRequest(cursor, old));
  const state = { list: held as readonly Note[], loader, sendRequest };
  // Reads `state.list` at each call instead of capturing the array, so a waiting load sees a list
  // that was changed in the meantime.
  const getList = () => state.list;
  return Object.assign(state, {
    ids: () => state.list.map(({ id }) => id).join(' '),
    loadOld: async () => (state.list = await loader.loadOld(getList)),
    loadNew: async () => (state.list = await loader.loadNew(getList)),
  });
}

test.each([
  ['adds older records at the end of a descending list', true, [4, 3], 'old', page(true, 3, 2, 1), '4 3 2 1'],
  ['adds older records before an ascending list', false, [3, 4], 'old', page(false, 1, 2, 3), '1 2 3 4'],
  ['adds newer records before a descending list', true, [4, 3], 'new', page(false, 6, 5, 4), '6 5 4 3'],
  ['adds newer records at the end of an ascending list', false, [3, 4], 'new', page(false, 5), '3 4 5'],
  ['replaces the list if more records follow the new page', true, [4, 3], 'new', page(true, 9, 8), '9 8'],
] as const)('%s', async (_, descending, held, direction, response, expected) => {
  const state = createState(descending, notes(...held), response);
  // The constructor turns on just one flag, depending on the order of the list. A load whose flag
  // is false returns without a request.
  state.loader.hasOld = state.loader.hasNew = true;
  await (direction === 'old' ? state.loadOld() : state.loadNew());
  expect(state.ids()).toBe(expected);
  // The cursor is the held record next to the requested page. For old records that is 3 in both `4
  // 3` and `3 4`, and for new ones it is 4.
  const cursor = (direction === 'old') === descending ? held.at(-1) : held[0];
  expect(state.sendRequest).toHaveBeenCalledWith({ id: String(cursor) }, direction === 'old');
  expect(state.loader.loading).toBe(false);
});

test('requests no pages after the end of the list, but retries after a failure', async () => {
  // The three responses serve four `loadOld` calls: a page, a failure, and a last page with `more`
  // false, after which the fourth call sends nothing.
  const state = createState(true, [], page(true, 9, 8), null, page(false, 7));
  const { loader } = state;
  await state.loadNew();
  expect(state.sendRequest).not.toHaveBeenCalled();
  await state.loadOld();
  await expect(state.loadOld()).rejects.toThrow();
  expect([state.ids(), loader.hasOld, loader.loading]).toEqual(['9 8', true, false]);
  await state.loadOld();
  await state.loadOld();
  expect([state.ids(), loader.hasOld, state.sendRequest.mock.calls.length]).toEqual(['9 8 7', false, 3]);
});

test.each([
  ['keeps the records after the loaded page', page(true, 5, 3), '5 3 2'],
  ['removes the records after the last page', page(false, 5, 3), '5 3'],
  ['removes all records that are missing on the loaded page', page(true, 5, 1), '5 1'],
])('a refresh %s', async (_, response, expected) => {
  // With the page `5 3`, the last id 3 is found in `4 3 2`, so the 2 after it is kept and 4
  // disappears. With `5 1`, 1 isn't in the list, so nothing shows where the two join and the page
  // replaces everything.
  const state = createState(true, notes(4, 3, 2), response);
  state.list = await state.loader.refresh(() => state.list);
  expect([state.ids(), state.loader.hasOld]).toEqual([expected, response.more]);
});

test('can load older records again after a new page has replaced the list', async () => {
  // The empty last page sets `hasOld` to false. The page `9 8` then drops 2 and 1, so the flag
  // must become true again or they could never be reloaded.
  const state = createState(true, notes(2, 1), page(false), page(true, 9, 8));
  await state.loadOld();
  state.loader.setHasNew(true);
  await state.loadNew();
  expect([state.ids(), state.loader.hasOld]).toEqual(['9 8', true]);
});

test('concurrent loads in the same direction share a request, and no records get lost', async () => {
  const older = deferred<CursorPage<Note>>();
  const newer = deferred<CursorPage<Note>>();
  const state = createState(true, notes(5), older.promise as never, newer.promise as never);
  state.loader.setHasNew(true);
  // The four calls have the same cursor, 5, but two directions, so two requests go out. `loadOld`
  // comes first and takes the first response.
  const all = [state.loadOld(), state.loadOld(), state.loadNew(), state.loadNew()];
  expect(state.loader.loading).toBe(true);
  // The newer page arrives first and turns the list into `6 5`. Its oldest record is still 5, so
  // the older page is accepted afterwards.
  newer.resolve(page(false, 6));
  await all[3];
  older.resolve(page(false, 4));
  await Promise.all(all);
  expect([state.ids(), state.sendRequest.mock.calls.length, state.loader.loading]).toEqual([
    '6 5 4',
    2,
    false,
  ]);
});

test('loads again if new records were announced during a request', async () => {
  const first = deferred<CursorPage<Note>>();
  const state = createState(true, notes(1), first.promise as never, page(false, 3));
  state.loader.setHasNew(true);
  const load = state.loadNew();
  // Raises the notice count after the load has remembered it, so the page with 2 can't clear
  // `hasNew`.
  state.loader.setHasNew(true);
  first.resolve(page(false, 2));
  await load;
  expect(state.loader.hasNew).toBe(true);
  await state.loadNew();
  expect([state.ids(), state.loader.hasNew]).toEqual(['3 2 1', false]);
});

test('ignores a page that arrives after sign-out', async () => {
  const late = deferred<CursorPage<Note>>();
  const state = createState(true, notes(1), late.promise as never);
  const load = state.loadOld();
  state.loader.dispose();
  // Must happen before the response arrives, because the ignored load returns whatever `getList`
  // gives at that time.
  state.list = [];
  late.resolve(page(false, 9));
  await load;
  expect([state.ids(), state.loader.hasOld, state.loader.loading]).toEqual(['', true, false]);
});
