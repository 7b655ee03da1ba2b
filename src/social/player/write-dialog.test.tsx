// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle, type } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { RsocketClient } from '@/net/rsocket-client';
import { openSendMailDialog } from '../mail/send-mail-dialog';

// The deferred response keeps the request open until the test resolves it, so the state during
// sending can be checked.
test('the text cannot be changed while it is being sent', async () => {
  const response = deferred<null>();
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  await settle(() => openSendMailDialog('7'));
  // A function, so that each check looks up the element that is in the document at that moment.
  const text = () => find<HTMLTextAreaElement>('textarea')!;
  await type(text(), 'Hello');
  await settle(() => find('[data-testid=write-send]')!.click());
  expect(isReachable(text())).toBe(false);
  await settle(() => response.resolve(null));
  // A null response counts as a failure, so the dialog stays open with the text for another
  // attempt.
  expect([isReachable(text()), text().value]).toEqual([true, 'Hello']);
});
