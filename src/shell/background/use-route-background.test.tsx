// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ROUTES } from '@/core/routes';
import { mount } from '@/kit/testing/mount';
import { useRouteBackground } from './use-route-background';

const asked: Picture[] = [];
class Picture {
  src = '';
  onload?: (() => void) | null;
  onerror?: (() => void) | null;

  constructor() {
    asked.push(this);
  }
}
vi.stubGlobal('Image', Picture);

function Page({ path }: { path: string }) {
  useRouteBackground(path, '');
  return null;
}

const shown = () => /bg-([\w-]+)\.webp/.exec(document.documentElement.style.cssText)?.[1];

test('the picture behind a page stays until the next one has come or is lost', async () => {
  const { show } = await mount(<Page path={ROUTES.TAB_HOME} />);
  await show(<Page path={ROUTES.TAB_BAG} />);
  await show(<Page path={ROUTES.TABS_CAMPAIGN} />);
  expect(asked.map(({ src }) => src)).toEqual([
    '/assets/image/bg-bag.webp',
    '/assets/image/bg-campaign.webp',
  ]);
  asked[0]!.onload?.();
  expect(shown()).toBe('home');
  asked[1]!.onerror?.();
  expect(shown()).toBe('campaign');
  await show(<Page path={ROUTES.TAB_HOME} />);
  expect(shown()).toBe('home');
});
