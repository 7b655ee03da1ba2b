/*
 * Runs `CursorList` against a small in-memory server whose rows are numbered by age, the highest
 * being the newest. The tests load pages, change the server's `count` or `fail` in between, and
 * compare the numbers that the list holds.
 */
import { expect, test, vi } from 'vitest';
import { CursorList, type CursorPage } from './cursor-list';

interface Row {
  id: string;
  createdAt: number;
  note?: string;
}

const row = (n: number): Row => ({ id: `r${n}`, createdAt: n });
const ids = (list: CursorList<Row>) => list.records.map(({ id }) => Number(id.slice(1)));

/** A server with rows 1 to `count` and a page size of 3. */
function server(count: number) {
  const state = { count, fail: false };
  const fetcher = vi.fn(async (_: string, createdAt: number): Promise<CursorPage<Row> | null> => {
    if (state.fail) return null;
    // A `createdAt` of 0 asks for the newest page. After `r3`, `from` is 2, so the page holds rows
    // 2 and 1 and `more` is false.
    const from = createdAt ? createdAt - 1 : state.count;
    const rows = [from, from - 1, from - 2].filter((n) => n > 0).map(row);
    // The records of a page can be unsorted.
    return { records: rows.reverse(), more: from > 3 };
  });
  return { state, fetcher, list: new CursorList<Row>(fetcher) };
}

test('loads page after page until the server has no more', async () => {
  const { list, fetcher } = server(5);
  await list.loadMore();
  expect(fetcher).toHaveBeenLastCalledWith('', 0);
  expect(ids(list)).toEqual([5, 4, 3]);
  await list.loadMore();
  expect(fetcher).toHaveBeenLastCalledWith('r3', 3);
  // The cursor is already the last record and `more` is false, so this call sends no request.
  await list.loadMore();
  expect(ids(list)).toEqual([5, 4, 3, 2, 1]);
  expect(fetcher).toHaveBeenCalledTimes(2);
});

test.each([
  ['no new records', 0],
  ['fewer records than one page', 2],
  ['more records than one page', 7],
])('loads all new records after `evict` was called: %s', async (_, added) => {
  const { list, state } = server(5);
  await list.loadMore();
  await list.loadMore();
  state.count += added;
  list.evict();
  // With 7 added rows, this one call fetches 12 to 10, 9 to 7 and 6 to 4. The last page overlaps
  // the old rows, which closes the gap and puts the cursor back at `r1`.
  await list.loadMore();
  expect(ids(list)).toEqual(Array.from({ length: state.count }, (_row, i) => state.count - i));
  expect(list.cursor?.id).toBe('r1');
});

test('loads the first records after an empty list was evicted', async () => {
  const { list, state } = server(0);
  await list.loadMore();
  state.count = 2;
  // For an empty list, this also sets `more` to true. Otherwise the list would still count as
  // complete and never ask again.
  list.evict();
  await list.loadMore();
  expect(ids(list)).toEqual([2, 1]);
});

test('loads records that were added while an older page was loading', async () => {
  const { list, state } = server(5);
  await list.loadMore();
  const older = list.loadMore();
  state.count += 1;
  // The request for rows 2 and 1 is still running. When it returns, the same load notices the
  // eviction and goes on with 6 to 4.
  list.evict();
  await older;
  expect(ids(list)).toEqual([6, 5, 4, 3, 2, 1]);
});

test.each([
  ['during the request', false],
  ['after a failed request', true],
])('leaves no gap if more records are added %s', async (_, failed) => {
  const { list, state } = server(5);
  await list.loadMore();
  await list.loadMore();
  state.count += 7;
  list.evict();
  const load = list.loadMore();
  await Promise.resolve();
  // The answer with rows 12 to 10 was built when `loadMore` was called, so the failure hits the
  // page after it. Rows 9 to 6 are then missing.
  state.fail = failed;
  if (failed) await load;
  state.count += 1;
  // This must drop rows 5 to 1. If they stayed, the page with 13 to 11 would overlap the list, the
  // cursor would jump to `r1`, and 9 to 6 would never load.
  list.evict();
  state.fail = false;
  await list.loadMore();
  while (list.more) await list.loadMore();
  expect(ids(list)).toEqual([13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
});

test('concurrent calls share one load', async () => {
  const { list, fetcher } = server(5);
  await Promise.all([list.loadMore(), list.loadMore()]);
  expect(fetcher).toHaveBeenCalledOnce();
});

test('keeps the list if a page fails, and retries with the next call', async () => {
  const { list, state } = server(5);
  await list.loadMore();
  state.fail = true;
  await list.loadMore();
  expect([list.more, list.loading, ids(list)]).toEqual([true, false, [5, 4, 3]]);
  state.fail = false;
  await list.loadMore();
  expect(ids(list)).toEqual([5, 4, 3, 2, 1]);
});

test('loads the newest page after records were set without a cursor', async () => {
  const { list, fetcher } = server(5);
  // Without the explicit null, the cursor would be `r4`, and the next page would start at row 3.
  list.setRecords([row(5), row(4)], null);
  await list.loadMore();
  expect(fetcher).toHaveBeenCalledWith('', 0);
  expect(ids(list)).toEqual([5, 4, 3]);
});
