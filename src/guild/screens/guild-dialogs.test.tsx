// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { guildStore } from '../guild-store';
import { GuildPb } from '../messages';
import { openGuildBadgePicker } from './guild-badge-picker';
import { openGuildConfigDialog } from './guild-config-dialog';
import { openGuildDonateDialog } from './guild-donate-dialog';
import { openGuildRenameDialog } from './name-dialogs';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
afterEach(() => settle(() => guildStore.dispose()));

const enter = (id: string) => guildStore.update({ guild: GuildPb.create({ id }) });

test.each([
  ['the settings', openGuildConfigDialog],
  ['a new name', openGuildRenameDialog],
  ['a new badge', () => openGuildBadgePicker(vi.fn())],
  ['a donation', openGuildDonateDialog],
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
