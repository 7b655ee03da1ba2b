// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { MailType } from '@/proto-enums';
import { MailRecord } from '../mail-record';
import { MailService } from '../mail-service';
import { mailStore } from '../mail-store';
import { MailListResponse, MailPb } from '../messages';
import { MailTab } from './mail-tab';

// jsdom may lack this method, which the tab calls when the first mail in the list changes.
Element.prototype.scrollTo ??= () => {};
/**
 * The text contains the id, so the content of the open mail tells which one is selected.
 */
const news = (id: string) =>
  MailPb.create({
    id,
    fromId: '0',
    data: JSON.stringify({ type: MailType.adminSent, content: `News ${id}` }),
  });

test('selects new mail when the mailbox opens, but not while it is open', async () => {
  const connection = observable({ connected: true });
  provide(ConnectionManager, connection as ConnectionManager);
  // The response has to be in place before the flag is set, because the flag makes an open tab
  // load at once.
  const arrive = (id: string) => {
    vi.spyOn(MailService, 'list').mockResolvedValue(MailListResponse.create({ mails: [news(id)] }));
    mailStore.loader.setHasNew(true);
  };
  // Without older mails, scrolling can't send requests that would disturb the test.
  runInAction(() => {
    mailStore.mails = [MailRecord.fromPb(news('1'), () => false)];
    mailStore.loader.hasOld = false;
  });
  // Arrives before the tab is mounted, so the first load counts as opening and moves the selection
  // from 1 to 2.
  arrive('2');
  const { find } = await mount(<MailTab hidden={false} />);
  const shown = () => find('[data-testid="mail-detail"]')?.textContent;
  expect(shown()).toContain('News 2');
  await settle(() => arrive('3'));
  expect(mailStore.mails).toHaveLength(3);
  expect(shown()).toContain('News 2');
  // Mail 4 arrives while the connection is lost and loads after it returns. The tab was never
  // hidden, so mail 2 stays selected.
  await settle(() => runInAction(() => (connection.connected = false)));
  await settle(() => arrive('4'));
  await settle(() => runInAction(() => (connection.connected = true)));
  expect(mailStore.mails).toHaveLength(4);
  expect(shown()).toContain('News 2');
});
