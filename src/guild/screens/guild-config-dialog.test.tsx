// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { guildStore } from '../guild-store';
import { GuildPb } from '../messages';
import { openGuildConfigDialog } from './guild-config-dialog';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
afterEach(() => settle(() => guildStore.dispose()));

const enter = (id: string) => guildStore.update({ guild: GuildPb.create({ id }) });

test('the settings of a guild close with it and stay closed in the next one', async () => {
  await mount(<DialogContainer />);
  await settle(() => {
    enter('1');
    void openGuildConfigDialog();
  });
  expect(document.querySelector('textarea')).not.toBeNull();
  await settle(() => guildStore.quit());
  await settle(() => enter('2'));
  expect(dialogManager.top).toBeUndefined();
});
