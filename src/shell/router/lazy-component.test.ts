/*
 * Checks that simultaneous `load` calls share one loader call, and that a failure is forgotten so
 * the next call can succeed.
 */
import { expect, it, vi } from 'vitest';
import { LazyComponent } from './lazy-component';

it('loads a page only once, and retries after a failure', async () => {
  const Page = () => null;
  const loader = vi
    .fn<() => Promise<typeof Page>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(Page);
  const source = new LazyComponent(loader);
  const first = [source.load(), source.load()];
  await expect(Promise.allSettled(first)).resolves.toMatchObject([
    { status: 'rejected' },
    { status: 'rejected' },
  ]);
  await expect(Promise.all([source.load(), source.load()])).resolves.toEqual([Page, Page]);
  expect(source.Component).toBe(Page);
  // Four `load` calls, two loader calls: one shared failure, then one shared success.
  expect(loader).toHaveBeenCalledTimes(2);
});
