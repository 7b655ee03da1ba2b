// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle, type } from '@/kit/testing/mount';
import { UserChangePasswordByEmailRequest } from '@/net/messages';
import { RsocketClient } from '@/net/rsocket-client';
import { openChangePasswordDrawer } from './change-password-dialog';

// Keeps the real audio module except for the sound that buttons would play.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

test('keeps the new password if the user then confirms it with an e-mail code, but not the errors', async () => {
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  // Records every request and answers with an empty object, so that the submitted data can be
  // checked at the end.
  const request = vi.fn(async (_record: object) => ({}));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  // All test ids of the dialog share this prefix, so the helper finds buttons and tabs as well as
  // inputs.
  const field = (name: string) => find<HTMLInputElement>(`[data-testid=change-password-${name}]`)!;
  await settle(() => openChangePasswordDrawer('ann@quarnveil.test'));
  await type(field('new'), 'open sesame');
  await type(field('confirm'), 'open sesame');
  // The current password was left empty, so this submit fails validation and produces the alerts.
  await settle(() => field('submit-current').click());
  expect(find('[role=alert]')).toBeDefined();
  // The tab reacts to pressing the mouse button, and the event has to bubble to reach React's
  // listener.
  await settle(() => field('tab-email').dispatchEvent(new MouseEvent('mousedown', { bubbles: true })));
  // An incomplete code would show an error at once if the form still counted as submitted.
  await type(field('code'), '123');
  expect(find('[role=alert]')).toBeUndefined();
  await type(field('code'), '123456');
  await settle(() => field('submit-email').click());
  // The password was typed only once, on the other tab, so finding it here proves that the value
  // survived the switch.
  expect(request.mock.lastCall?.[0]).toEqual(
    UserChangePasswordByEmailRequest.create({ code: '123456', password: 'open sesame' }),
  );
});
