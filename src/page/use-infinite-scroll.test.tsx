// @vitest-environment jsdom
import { observer } from 'mobx-react-lite';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { CursorList } from '@/core/cursor-list';
import { sleep } from '@/core/timing';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { useInfiniteScroll } from './use-infinite-scroll';

// A row counts as 60 px. A height of 844 px has room for about 14 rows, so 20 are enough; 1920 px
// has room for 32. The mock adds no rows, so the unchanged count stops the hook after one load.
test.each([
  [844, 0],
  [1920, 1],
])(
  'on a screen with a height of %i px, a list with 20 rows loads another page %i times',
  async (height, loads) => {
    provide(ConnectionManager, { connected: true } as ConnectionManager);
    vi.stubGlobal('innerHeight', height);
    const loadMore = vi.fn(async () => {});
    function List() {
      useInfiniteScroll({ count: 20, more: true, loading: false, loadMore });
      return null;
    }
    await mount(<List />);
    expect(loadMore).toHaveBeenCalledTimes(loads);
  },
);

test('short pages load until the rows fill the screen or a request fails', async () => {
  provide(ConnectionManager, { connected: true } as ConnectionManager);
  // The first request has no cursor and starts from 6, which gives the record 5. The next ones
  // give 4, 3, 2 and 1, and the sixth returns null.
  const fetchPage = vi.fn(async (_: string, createdAt: number) => {
    const next = (createdAt || 6) - 1;
    return next ? { records: [{ id: `${next}`, createdAt: next }], more: true } : null;
  });
  const list = new CursorList(fetchPage);
  const loadMore = () => list.loadMore();
  const List = observer(function List() {
    const { records, more, loading } = list;
    useInfiniteScroll({ count: records.length, more, loading, loadMore });
    return null;
  });
  await mount(<List />);
  // Each page triggers the next load only after a render, so the whole chain needs time to finish.
  await settle(() => sleep(50));
  // Five requests bring one record each; the sixth brings none and isn't repeated.
  expect([list.records.length, fetchPage.mock.calls.length]).toEqual([5, 6]);
});
