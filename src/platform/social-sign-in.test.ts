// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/timing';

vi.stubEnv('VITE_GOOGLE_CLIENT_ID', 'google-client');

test('the page stays open after a canceled sign-in and a reload', async () => {
  const close = vi.spyOn(window, 'close').mockImplementation(() => {});
  // The plugin has stored this for the sign-in window.
  localStorage.setItem('social_login_oauth_pending', '{"provider":"google","nonce":"1"}');
  sessionStorage.setItem('social_login_oauth_popup', '1');
  window.opener = window;
  const { prepareSocialSignIn } = await import('./social-sign-in');
  await prepareSocialSignIn('google');
  await sleep(300);
  expect(close).not.toHaveBeenCalled();
});
