// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/timing';

vi.stubEnv('VITE_APPLE_CLIENT_ID', 'apple-client');
vi.stubEnv('VITE_GOOGLE_CLIENT_ID', 'google-client');

test('both providers can be prepared at once, even after a canceled sign-in and a reload', async () => {
  const close = vi.spyOn(window, 'close').mockImplementation(() => {});
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  // The plugin has stored this for the sign-in window.
  localStorage.setItem('social_login_oauth_pending', '{"provider":"google","nonce":"1"}');
  sessionStorage.setItem('social_login_oauth_popup', '1');
  window.opener = window;
  const { prepareSocialSignIn, requestIdToken } = await import('./social-sign-in');
  // Never resolves, because the script of Apple doesn't load in tests.
  void prepareSocialSignIn('apple');
  await prepareSocialSignIn('google');
  await sleep(300);
  expect(close).not.toHaveBeenCalled();
  await expect(requestIdToken('google')).rejects.toThrow('Failed to open popup');
  expect(open.mock.calls[0]![0]).toContain('google-client');
  await expect(requestIdToken('apple')).rejects.toThrow('script not loaded');
});
