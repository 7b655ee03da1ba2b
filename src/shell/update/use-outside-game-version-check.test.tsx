// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest';
import { ROUTES } from '@/core/routes';
import { mount } from '@/kit/testing/mount';
import { updateManager } from './update-manager';
import { useOutsideGameVersionCheck } from './use-outside-game-version-check';

/**
 * The hook uses this same instance, so the spy counts its calls without sending requests.
 */
const fetchData = vi.spyOn(updateManager, 'fetchData').mockResolvedValue();
afterEach(() => void fetchData.mockClear());

function Visit({ path }: { path: string }) {
  useOutsideGameVersionCheck(path);
  return null;
}

// Login lies outside the game. The hook names the callback page as an exception, and the other two
// paths fail `isOutsideGameShell`.
it.each([
  [ROUTES.PAGE_LOGIN, 1],
  [ROUTES.PAGE_AUTH_CALLBACK, 0],
  [ROUTES.ROOT, 0],
  [ROUTES.TABS_SETTINGS, 0],
])('on %s, checks the version %i times', async (path, times) => {
  await mount(<Visit path={path} />);
  expect(fetchData).toHaveBeenCalledTimes(times);
});
