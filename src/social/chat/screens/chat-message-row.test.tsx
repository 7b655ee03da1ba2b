// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { mount, settle } from '@/kit/testing/mount';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { ChatChannel } from '@/proto-enums';
import { ChatRecord } from '../chat-record';
import { ChatPb } from '../messages';
import { ChatMessageRow } from './chat-message-row';

afterEach(() => vi.useRealTimers());

it('removes the delete button when the message can no longer be deleted', async () => {
  // Fakes nothing but `Date`, so real timers still run while the component mounts and settles.
  vi.useFakeTimers({ toFake: ['Date'] });
  // Makes the player the author of the message, because only own messages get the delete menu.
  playerStore.update(PlayerPb.create({ id: '90000' }));
  const createdAt = Date.now();
  const chat = ChatPb.create({ id: '1', fromId: '90000', channel: ChatChannel.PUBLIC, createdAt });
  const { find } = await mount(<ChatMessageRow chat={new ChatRecord(chat)} />);
  const hasButtonAfter = async (ms: number) => {
    vi.setSystemTime(createdAt + ms);
    // Moving the system time renders nothing by itself. The tick passes the new time to the
    // observers.
    await settle(() => ServerClock.tick());
    return !!find('[aria-label="Delete message"]');
  };
  expect([await hasButtonAfter(30_000), await hasButtonAfter(31_000)]).toEqual([true, false]);
});

it('says at midnight that a message is from yesterday', async () => {
  // Months count from 0, so this is 2 March, 14:05 local time.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 2, 14, 5) });
  ServerClock.tick();
  const chat = ChatPb.create({ id: '1', fromId: '5', createdAt: Date.now() });
  const { find } = await mount(<ChatMessageRow chat={new ChatRecord(chat)} />);
  expect(find('time')!.textContent).toContain(':05');
  // Midnight is only 9 hours and 55 minutes after the message, yet the label must say one day:
  // calendar days count, not spans of 24 hours.
  vi.setSystemTime(new Date(2026, 2, 3));
  await settle(() => ServerClock.tick());
  expect(find('time')!.textContent).toBe('1 day ago');
});
