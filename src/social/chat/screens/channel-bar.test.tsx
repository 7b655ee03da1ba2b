// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import { CmdAddChatResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { registerStoreStarter } from '@/core/store-tiers';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { ChatChannel } from '@/proto-enums';
import { chatStore } from '../chat-store';
import { ChatPb } from '../messages';
import { ChatChannelBar } from './channel-bar';

const ME = '90000';
const PARTNERS = ['20000', '20001', '20002'];

beforeEach(async () => {
  registerStoreStarter(async () => false);
  // Each request fails, so the only messages are those the test pushes through the event bus.
  provide(RsocketClient, { request: async () => null } as unknown as RsocketClient);
  playerStore.update(PlayerPb.create({ id: ME }));
  await chatStore.initialize();
});
/**
 * Serves as both id and time, so each written message is newer than all before it and moves its
 * conversation to the front.
 */
let lastId = 0;
const write = (fromId: string, toId: string) =>
  settle(() => {
    const id = ++lastId;
    const chat = ChatPb.create({ id: `${id}`, fromId, toId, channel: ChatChannel.PRIVATE, createdAt: id });
    return eventBus.emit(
      'cmds',
      CmdResultsPb.create({ results: [CmdAddChatResultPb.create({ chat })] }),
      'none',
    );
  });

it('scrolls to the open conversation when the player writes, but not when others do', async () => {
  // The latest conversation comes first, which gives 20002, 20001, 20000. The one opened next is
  // therefore at the far end of the row.
  for (const partner of PARTNERS) await write(partner, ME);
  chatStore.selectView({ channel: ChatChannel.PRIVATE, playerId: PARTNERS[0]! });
  // jsdom has no layout and reports zero for all positions. Here the active button is 100 pixels
  // to the right of everything else. It can't be an arrow function, because it needs the element
  // as "this".
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return new DOMRect(this.getAttribute('data-state') === 'active' ? 100 : 0);
  });
  const { find } = await mount(<ChatChannelBar />);
  const row = find('.overflow-x-auto')!;
  const scrolledBy = async (fromId: string, toId: string) => {
    // Resetting the position first means that a result of 100 can come only from this message.
    row.scrollLeft = 0;
    await write(fromId, toId);
    return row.scrollLeft;
  };
  expect(await scrolledBy(PARTNERS[1]!, ME)).toBe(0);
  expect(await scrolledBy('a new one', ME)).toBe(0);
  // Writing moves the open conversation to the front, so the row has to follow it.
  expect(await scrolledBy(ME, PARTNERS[0]!)).toBe(100);
});
