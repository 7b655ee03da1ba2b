// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle, type } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { RsocketClient } from '@/net/rsocket-client';
import { openGuildBossDamages } from '../boss/screens/damages-dialog';
import { guildStore } from '../guild-store';
import { GuildConfigRequest, GuildPb } from '../messages';
import { openGuildBadgePicker } from './guild-badge-picker';
import { openGuildConfigDialog } from './guild-config-dialog';
import { openGuildDonateDialog } from './guild-donate-dialog';
import { openGuildCreateForm, openGuildRenameDialog } from './name-dialogs';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
afterEach(() => settle(() => guildStore.dispose()));

const enter = (id: string) => guildStore.update({ guild: GuildPb.create({ id }) });

test.each([
  ['the settings', openGuildConfigDialog],
  ['a new name', openGuildRenameDialog],
  ['a new badge', () => openGuildBadgePicker(vi.fn())],
  ['a donation', openGuildDonateDialog],
  ['a damage ranking', () => openGuildBossDamages(1)],
])(
  'the dialog for %s closes when the player leaves the guild and does not reopen in the next one',
  async (_, open) => {
    await mount(<DialogContainer />);
    await settle(() => {
      enter('1');
      open();
    });
    expect(dialogManager.top).toBeDefined();
    await settle(() => guildStore.quit());
    await settle(() => enter('2'));
    expect(dialogManager.top).toBeUndefined();
  },
);

test('the form for a new guild closes when the player has joined a guild on another device', async () => {
  await mount(<DialogContainer />);
  await settle(openGuildCreateForm);
  expect(dialogManager.top).toBeDefined();
  await settle(() => enter('1'));
  expect(dialogManager.top).toBeUndefined();
});

test('saving a new notice keeps the required level that the leader has set in the meantime', async () => {
  const request = vi.fn(async () => null);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  await settle(() => {
    enter('1');
    openGuildConfigDialog();
  });
  await type(find<HTMLTextAreaElement>('textarea')!, 'Raid at 8');
  await settle(() =>
    guildStore.update({ guild: GuildPb.create({ id: '1', notice: 'Hello', minLevel: 30 }) }),
  );
  // Even after this update, Escape must not discard the typed notice.
  await settle(() => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })));
  expect(dialogManager.top).toBeDefined();
  await settle(() => find<HTMLFormElement>('form')!.requestSubmit());
  const settings = GuildConfigRequest.create({ notice: 'Raid at 8', minCp: 0, minLevel: 30 });
  expect(request.mock.calls).toEqual([[settings, expect.anything(), expect.anything()]]);
});

test('the settings cannot be changed while they are being saved', async () => {
  const response = deferred<null>();
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  await settle(() => {
    enter('1');
    openGuildConfigDialog();
  });
  const canChange = () => isReachable(find('textarea')!);
  await settle(() => find<HTMLFormElement>('form')!.requestSubmit());
  expect(canChange()).toBe(false);
  await settle(() => response.resolve(null));
  expect(canChange()).toBe(true);
});
