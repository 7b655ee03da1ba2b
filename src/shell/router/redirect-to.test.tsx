// @vitest-environment jsdom
import { MemoryRouter } from 'react-router-dom';
import { expect, test } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { mount, settle } from '@/kit/testing/mount';
import { RedirectTo } from './redirect-to';

test.each([
  ['/login', ['/game/tabs']],
  ['/game/tabs/guild', []],
])('the sign-in page sends on a user whose browser is at %s: %j', async (browserPath, expected) => {
  history.replaceState(null, '', browserPath);
  const asked: string[] = [];
  const stop = eventBus.on('navigateTo', (target) => asked.push(target));
  await mount(
    <MemoryRouter initialEntries={['/login']}>
      <RedirectTo route="/game/tabs" />
    </MemoryRouter>,
  );
  await settle(() => new Promise(requestAnimationFrame));
  stop();
  expect(asked).toEqual(expected);
});
