// @vitest-environment jsdom
import { observer } from 'mobx-react-lite';
import { expect, test } from 'vitest';
import type { CursorPage } from '@/core/cursor-list';
import { deferred } from '@/core/deferred';
import { mount, settle } from '@/kit/testing/mount';
import { TwoWayCursorLoader } from './two-way-cursor-loader';
import { useNewRecords } from './use-new-records';

type Page = CursorPage<{ id: string }> | null;

test('loads again if records were announced during a load, but not after a failure', async () => {
  const requests: ReturnType<typeof deferred<Page>>[] = [];
  // A request stays open until `answer` resolves it, so the length of `requests` counts the loads
  // that reached the server.
  const loader = new TwoWayCursorLoader<{ id: string }>(true, () => {
    const request = deferred<Page>();
    requests.push(request);
    return request.promise;
  });
  // A null page makes `loadNew` reject, which would otherwise surface as an unhandled rejection.
  const load = () => void loader.loadNew(() => []).catch(() => {});
  const List = observer(function List({ open }: { open: boolean }) {
    useNewRecords(loader, open, load);
    return null;
  });
  const announce = () => settle(() => loader.setHasNew(true));
  const answer = (page: Page) => settle(() => requests.at(-1)!.resolve(page));

  const { show } = await mount(<List open={false} />);
  await announce();
  expect(requests).toHaveLength(0);
  await show(<List open />);
  await announce();
  await announce();
  // The two announcements start nothing while the first request runs, but they set `requestDue`
  // again, so the next load begins when that request ends.
  expect(requests).toHaveLength(1);
  await answer({ records: [], more: false });
  expect(requests).toHaveLength(2);
  await answer(null);
  // `requestDue` was cleared before the second request, so `due` stays false after the failure
  // although `hasNew` is still true. It takes a new announcement to try again.
  expect(requests).toHaveLength(2);
  await announce();
  expect(requests).toHaveLength(3);
  await answer({ records: [], more: false });
  expect([requests.length, loader.hasNew]).toEqual([3, false]);
});
