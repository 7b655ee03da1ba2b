// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { mount } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { useInfiniteScroll } from './use-infinite-scroll';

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
