// @vitest-environment jsdom
import { MemoryRouter } from 'react-router-dom';
import { expect, test } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { mount, settle } from '@/kit/testing/mount';
import { RedirectTo } from './redirect-to';

// The router is at /login in both cases and only the browser's address differs, because
// `RedirectTo` compares the two before it navigates.
test.each([
  ['redirects', '/login', ['/game/tabs']],
  ['does not redirect', '/game/tabs/guild', []],
])('%s from /login if the browser shows the address %s', async (_, browserPath, expected) => {
  history.replaceState(null, '', browserPath);
  const targets: string[] = [];
  const stop = eventBus.on('navigateTo', (target) => targets.push(target));
  await mount(
    <MemoryRouter initialEntries={['/login']}>
      <RedirectTo route="/game/tabs" />
    </MemoryRouter>,
  );
  // `RedirectTo` acts in an animation frame requested during mounting, so one frame has to pass
  // before the targets are compared.
  await settle(() => new Promise(requestAnimationFrame));
  stop();
  expect(targets).toEqual(expected);
});
