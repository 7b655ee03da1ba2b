// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { resolve } from '@/core/container';
import { mount } from '@/kit/testing/mount';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { WheelPb } from '../messages';
import { WheelConfig } from '../tables/wheel-config';
import { WheelModel } from '../wheel-model';
import { WheelSpinner } from './wheel-spinner';

/**
 * jsdom has no Web Animations, so this replaces the few members that the swing uses. As in a
 * browser, `cancel` leads to `idle`, not to `paused`.
 */
class FakeAnimation {
  playState = 'running';
  play = () => void (this.playState = 'running');
  pause = () => void (this.playState = 'paused');
  cancel = () => void (this.playState = 'idle');
}

test('swings only while the page is visible', async () => {
  const swing = new FakeAnimation();
  // Must be set before `mount`, because the spinner starts to swing in an effect.
  HTMLElement.prototype.animate = () => swing as unknown as Animation;
  const wheel = new WheelModel(resolve(WheelConfig).cfgs[0]!, WheelPb.create({}));
  const page = (visible: boolean) => (
    <PageViewContext value={{ ...NO_PAGE, visible }}>
      <WheelSpinner ref={null} wheel={wheel} />
    </PageViewContext>
  );
  const { show } = await mount(page(true), { animation: { ui: true } });
  expect(swing.playState).toBe('running');
  await show(page(false));
  expect(swing.playState).toBe('paused');
  await show(page(true));
  expect(swing.playState).toBe('running');
  // A spin or `stop` cancels the swing in the same way. Hiding and showing the page must not start
  // it again, so the state stays `idle`.
  swing.cancel();
  await show(page(false));
  await show(page(true));
  expect(swing.playState).toBe('idle');
});
