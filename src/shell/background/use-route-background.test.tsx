// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ROUTES } from '@/core/routes';
import { mount } from '@/kit/testing/mount';
import type { PageMove } from '@/page/page-history';
import { useRouteBackground } from './use-route-background';

/**
 * Records the created images in order. They load nothing, so the test decides when an image
 * finishes by calling its handlers.
 */
const images: Picture[] = [];
class Picture {
  src = '';
  onload?: (() => void) | null;
  onerror?: (() => void) | null;

  constructor() {
    images.push(this);
  }
}
vi.stubGlobal('Image', Picture);

function Page({ path, move }: { path: string; move?: PageMove }) {
  useRouteBackground(path, '', move);
  return null;
}

/**
 * Reads the name of the picture from the inline style, by default that of the root element.
 */
const shown = ({ style } = document.documentElement) => /bg-([\w-]+)\.webp/.exec(style.cssText)?.[1];

test('keeps the previous background until the next image has loaded or failed to load', async () => {
  const { show } = await mount(<Page path={ROUTES.TAB_HOME} />);
  await show(<Page path={ROUTES.TAB_BAG} />);
  await show(<Page path={ROUTES.TABS_CAMPAIGN} />);
  expect(images.map(({ src }) => src)).toEqual([
    '/assets/image/bg-bag.webp',
    '/assets/image/bg-campaign.webp',
  ]);
  // Moving on to the campaign page has cancelled this handler, so a late image can't replace the
  // background.
  images[0]!.onload?.();
  expect(shown()).toBe('home');
  images[1]!.onerror?.();
  expect(shown()).toBe('campaign');
  // The home picture already counts as loaded, so it appears at once, without a new `Image`.
  await show(<Page path={ROUTES.TAB_HOME} />);
  expect(shown()).toBe('home');
});

test('fades out the previous background only if the page change is animated', async () => {
  const animation: Partial<Animation> = {};
  // Returns the same object for each call, so that the test can later end the fade through
  // `onfinish`.
  HTMLElement.prototype.animate = () => animation as Animation;
  const fading = () => document.querySelector<HTMLElement>('.app-bg-leaving');
  const { show } = await mount(<Page path={ROUTES.TAB_HOME} />, { animation: { page: 'auto' } });
  await show(<Page path={ROUTES.TABS_CAMPAIGN} move="none" />);
  // The first test has already loaded this picture, so this call matters just when the test runs
  // alone.
  images.at(-1)!.onload?.();
  expect(fading()).toBeNull();
  await show(<Page path={ROUTES.TAB_HOME} move="none" />);
  await show(<Page path={ROUTES.TABS_CAMPAIGN} move="forward" />);
  const { style } = fading()!;
  // The fading element keeps the values of the home page, including its dimmed brightness, while
  // the root already shows the campaign.
  expect([shown(), shown(fading()!), style.getPropertyValue('--app-bg-brightness')]).toEqual([
    'campaign',
    'home',
    '0.9',
  ]);
  animation.onfinish!.call(animation as Animation, new Event('finish') as AnimationPlaybackEvent);
  expect(fading()).toBeNull();
});
