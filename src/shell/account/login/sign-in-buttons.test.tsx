// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { resolve } from '@/core/container';
import { mount, settle } from '@/kit/testing/mount';
import { GoogleSignInButton } from './sign-in-buttons';
import { GoogleSignIn } from './social-auth';

// Hoisted above the imports, so the client ID is set before the imported modules are evaluated.
vi.hoisted(() => vi.stubEnv('VITE_GOOGLE_CLIENT_ID', 'google-client'));

test('loads everything before the tap, because Safari would block a sign-in window that opens later', async () => {
  // Records the call without opening a window.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const { find } = await mount(<GoogleSignInButton />);
  // The button itself starts the preparation after mounting. The click must come after it, or the
  // loading would fall between tap and window.
  await vi.waitFor(() => expect(resolve(GoogleSignIn).initialized).toBe(true), 10_000);
  await settle(async () => {
    find('button')!.click();
    // Only callbacks of resolved promises run here. Nothing can load.
    for (let i = 0; i < 100; i++) await Promise.resolve();
    expect(open).toHaveBeenCalled();
  });
});
