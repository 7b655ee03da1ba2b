// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { deferred } from '@/core/deferred';
import { mount, settle } from './testing/mount';
import { useScrollEndLoader } from './use-scroll-end-loader';

test('repeats a failed load only after the player has scrolled up and down again', async () => {
  const request = deferred<void>();
  const load = vi.fn(() => request.promise);
  const List = () => <div id="list" onScroll={useScrollEndLoader(load)} />;
  const list = (await mount(<List />)).find('#list')!;
  /** `left` is the height of the hidden part below. */
  const scrollTo = (scrollTop: number, left: number) =>
    settle(() => {
      const sizes = { scrollTop, clientHeight: 500, scrollHeight: scrollTop + 500 + left };
      for (const [name, value] of Object.entries(sizes))
        Object.defineProperty(list, name, { value, configurable: true });
      list.dispatchEvent(new Event('scroll'));
    });
  await scrollTo(900, 100);
  expect(load).not.toHaveBeenCalled();
  await scrollTo(1000, 0);
  // The player also scrolls to the loading indicator, which then disappears.
  await scrollTo(1040, 0);
  await settle(() => request.reject(new Error('Refused')));
  await scrollTo(1000, 0);
  // A virtual list corrects the heights of its rows.
  await scrollTo(999, 0);
  expect(load).toHaveBeenCalledOnce();
  await scrollTo(900, 100);
  await scrollTo(1000, 0);
  expect(load).toHaveBeenCalledTimes(2);
  // A search, for example, replaces the rows by fewer ones.
  await scrollTo(400, 0);
  expect(load).toHaveBeenCalledTimes(3);
  await scrollTo(0, 0);
  expect(load).toHaveBeenCalledTimes(4);
});
