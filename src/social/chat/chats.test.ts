// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CmdAddChatResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { deferred } from '@/core/deferred';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { registerStoreStarter } from '@/core/store-tiers';
import { Guild } from '@/guild/guild';
import { guildStore } from '@/guild/guild-store';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { toAlias } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { ChatChannel, NoticeChannel } from '@/proto-enums';
import { evictStore } from '../evict-store';
import { ChatRecord } from './chat-record';
import { ChatRules } from './chat-rules';
import { ChatService } from './chat-service';
import { chatStore } from './chat-store';
import {
  ChatCreateRequest,
  ChatCreateResponse,
  ChatListRequest,
  ChatListResponse,
  ChatPb,
  ChatTranslateRequest,
} from './messages';

const { PUBLIC, GUILD, PRIVATE } = ChatChannel;
const ME = '90000';
const FRIEND = '20000';

/**
 * Id and time are the same number, so a larger id is also a later message: chat(3) is "m3",
 * created at 3. The defaults make a public message from FRIEND to ME, and "fields" overrides any
 * of them.
 */
const chat = (id: number, fields: Partial<ChatPb> = {}) =>
  ChatPb.create({
    id: String(id),
    fromId: FRIEND,
    toId: ME,
    message: `m${id}`,
    channel: PUBLIC,
    createdAt: id,
    ...fields,
  });

/**
 * What the fake server holds for each channel. A channel without an entry answers with an empty
 * list, which is a successful load.
 */
let serverChats: Partial<Record<ChatChannel, ChatPb[]>>;
/**
 * Requests in the order they were sent, including those made while "online" is false.
 */
let requests: object[];
/**
 * While false, requests resolve to null, the way a failed request reaches the callers.
 */
let online: boolean;
const lists = () => requests.filter((request) => request instanceof ChatListRequest);
const reconnect = () => eventBus.emit('connection', ConnectionStatus.connected);

beforeEach(async () => {
  // Date.now() also stands still until a test advances the timers, so delays and cooldowns can be
  // checked to the millisecond.
  vi.useFakeTimers({ now: Date.UTC(2026, 4, 10) });
  setTranslation(I18N_EN_US);
  localStorage.clear();
  registerStoreStarter(async () => true);
  serverChats = {};
  requests = [];
  online = true;
  // The fake client has to be in the container before the store under test starts to send
  // requests.
  provide(RsocketClient, {
    async request(request: object) {
      requests.push(request);
      if (!online) return null;
      if (request instanceof ChatListRequest) {
        const all = serverChats[request.channel!] ?? [];
        // Returns only what follows the cursor. Ids are compared as strings, so "10" would come
        // before "9": keep the ids in one channel equally long.
        return { chats: all.filter(({ id }) => id! > (request.cursorId ?? '')), more: false };
      }
      // Only message 1 gets a translation, and its text has no mention tokens, whatever the source
      // contained.
      if (request instanceof ChatTranslateRequest)
        return { translations: { 1: 'eins' }, locales: { 1: 'de-DE' } };
      // An empty object still counts as success, unlike null.
      return {};
    },
  } as unknown as RsocketClient);
  playerStore.update(PlayerPb.create({ id: ME }));
  await chatStore.initialize();
});
// The stores are disposed while the fake clock is still installed, so that a timer they clear
// belongs to the clock that created it.
afterEach(() => {
  chatStore.dispose();
  playerStore.dispose();
  vi.useRealTimers();
});

/**
 * The message ids of the selected view in display order, for example "1 2", or "" if it is empty.
 */
const shown = () => chatStore.chats.map(({ id }) => id).join(' ');
const notice = () => eventBus.emit('evict', NoticeChannel.chatPublic);

test('removes the messages of a guild when the player leaves it', async () => {
  // Joins a guild and returns what is shown directly after the change and again after its messages
  // have had time to load.
  const enter = async (id: string, ...messages: number[]) => {
    serverChats[GUILD] = messages.map((message) => chat(message, { channel: GUILD }));
    runInAction(() => (guildStore.guild = Object.assign(new Guild(), { id })));
    // Read before any timer can run: an empty result proves that the messages of the previous
    // guild go away at once, not when the new ones arrive.
    const before = shown();
    await vi.advanceTimersByTimeAsync(2000);
    return [before, shown()];
  };
  chatStore.selectView({ channel: GUILD });
  expect(await enter('50000', 1, 2)).toEqual(['', '1 2']);
  expect(await enter('50001', 3)).toEqual(['', '3']);
  // Gives the channel a red dot without a new message, so that the check after quitting covers the
  // dot as well as the messages.
  evictStore.markOutdated(NoticeChannel.chatGuild);
  expect(chatStore.channelAttention(GUILD)).toBe(true);
  guildStore.quit();
  expect([shown(), chatStore.channelAttention(GUILD)]).toEqual(['', false]);
});

test.each([
  ['response', ChatListResponse.create({ chats: [chat(1, { channel: GUILD })] })],
  ['failure', null],
])('a late %s from the previous guild changes nothing', async (_, response) => {
  const enter = (id: string) => runInAction(() => (guildStore.guild = Object.assign(new Guild(), { id })));
  // Keeps the first request open until the test resolves it, long after the guild has changed.
  const late = deferred<ChatListResponse | null>();
  enter('50000');
  // Only the next call gets the pending promise. The load for the second guild runs through the
  // real method and the fake server.
  vi.spyOn(ChatService, 'list').mockReturnValueOnce(late.promise);
  chatStore.selectView({ channel: GUILD });
  // Zero milliseconds are enough to run waiting promise callbacks, so the first load is under way
  // before the guild changes.
  await vi.advanceTimersByTimeAsync(0);
  serverChats[GUILD] = [chat(3, { channel: GUILD })];
  enter('50001');
  await vi.advanceTimersByTimeAsync(2000);
  expect(shown()).toBe('3');
  late.resolve(response);
  await vi.advanceTimersByTimeAsync(0);
  // Neither message 1 nor the error may reach the new guild: both would come from a request that
  // belongs to guild 50000.
  expect([shown(), chatStore.currentChannel.failed]).toEqual(['3', false]);
  // The cleanup after each test doesn't reset the guild store, so the guild would otherwise remain
  // for the next test.
  guildStore.quit();
});

test('sorts conversations by their last message, latest first', () => {
  const between = (id: number, fromId: string, toId: string, createdAt: number) =>
    new ChatRecord(chat(id, { fromId, toId, createdAt }));
  // Message 4 has no recipient and therefore forms no conversation. Messages 1 and 2 belong to the
  // same partner and have the same time, so the higher id decides which is the last.
  const chats = [
    between(1, ME, '7', 5),
    between(2, '7', ME, 5),
    between(3, '8', ME, 9),
    between(4, ME, '', 10),
    between(5, '9', ME, 5),
  ];
  const found = ChatRules.conversations(chats, ME).map(({ playerId, lastChat }) => [playerId, lastChat.id]);
  // Player 8 leads with time 9. Players 9 and 7 tie at time 5, and message 5 goes before message
  // 2.
  expect(found).toEqual([
    ['8', '3'],
    ['9', '5'],
    ['7', '2'],
  ]);
});

// A public message can still be deleted at exactly 30,000 ms, a guild message no longer at 30,001
// ms, and a private message not even at age 0.
test.each([
  [PUBLIC, 30_000, true],
  [GUILD, 30_001, false],
  [PRIVATE, 0, false],
])('a message in channel %i that is %i ms old can be deleted: %s', (channel, age, can) => {
  expect(ChatRules.canDelete({ channel, createdAt: 1000 }, 1000 + age)).toBe(can);
});

test('several notices cause one load, at most two seconds after the first notice', async () => {
  serverChats[PUBLIC] = [chat(1)];
  // The notices come at 0, 600, 1200 and 1800 ms. Each arrives before a second of silence has
  // passed, so waiting for silence alone would put the load at 2800 ms.
  for (let times = 0; times < 4; times++) {
    await notice();
    await vi.advanceTimersByTimeAsync(600);
  }
  // The clock is at 2400 ms, so the one load that has run was started by the limit of two seconds.
  expect([lists().length, shown()]).toEqual([1, '1']);
  await notice();
  // A single notice waits one full second: nothing happens after 999 ms, and the load starts with
  // the next millisecond.
  await vi.advanceTimersByTimeAsync(999);
  expect(lists()).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(lists()).toHaveLength(2);
});

test('messages stay unread until they are shown, even after a restart', async () => {
  serverChats = { [PUBLIC]: [chat(1), chat(2)], [PRIVATE]: [chat(3, { channel: PRIVATE })] };
  await chatStore.syncData();
  expect([chatStore.channelAttention(PUBLIC), chatStore.conversationAttention(FRIEND)]).toEqual([true, true]);
  // The public channel is selected by default, so viewing the chat marks messages 1 and 2 as read.
  // Selecting the conversation then does the same for message 3.
  chatStore.setViewing(true);
  chatStore.selectView({ channel: PRIVATE, playerId: FRIEND });
  chatStore.setViewing(false);
  expect(chatStore.attention).toBe(false);
  expect(localStorage.getItem(`chat-read:${ME}`)).toBe(
    '{"guild":[],"private":{"20000":["3"]},"public":["1","2"]}',
  );
  // Simulates a restart: the store loses its state, but the read marks remain in localStorage.
  chatStore.dispose();
  await chatStore.initialize();
  // Message 1 has disappeared from the server, message 2 was read earlier, and message 4 is new.
  // Only message 4 can cause the red dot.
  serverChats[PUBLIC] = [chat(2), chat(4)];
  await chatStore.syncData();
  expect([chatStore.channelAttention(PUBLIC), chatStore.conversationAttention(FRIEND)]).toEqual([
    true,
    false,
  ]);
  // A successful load drops marks of messages that no longer exist, so the stored list can't grow
  // forever. Message 4 is missing because nobody has viewed it.
  expect(JSON.parse(localStorage.getItem(`chat-read:${ME}`)!)).toMatchObject({ public: ['2'] });
});

test('keeps the read marks that another tab has stored', async () => {
  serverChats = { [PUBLIC]: [chat(1)] };
  await chatStore.syncData();
  // Written behind the store's back, after it has started. Saving only the marks it has in memory
  // would erase these.
  localStorage.setItem(`chat-read:${ME}`, '{"guild":["5"],"private":{"7":["3"]},"public":["2"]}');
  chatStore.setViewing(true);
  expect(localStorage.getItem(`chat-read:${ME}`)).toBe(
    '{"guild":["5"],"private":{"7":["3"]},"public":["2","1"]}',
  );
});

test('keeps the read marks after a failed load or a pushed message', async () => {
  const marks = '{"guild":[],"private":{"7":["3"]},"public":["1"]}';
  localStorage.setItem(`chat-read:${ME}`, marks);
  // Marks may be dropped only when a loaded list shows that their messages are gone. A failed load
  // shows nothing.
  online = false;
  await expect(chatStore.syncData()).rejects.toThrow();
  // One pushed message isn't the whole list either, so the mark for player 7 has to survive
  // although no message of that player is known.
  chatStore.addPrivate(new ChatRecord(chat(5, { channel: PRIVATE })));
  expect(localStorage.getItem(`chat-read:${ME}`)).toBe(marks);
});

test("a channel that failed to load doesn't count as empty", async () => {
  online = false;
  // The null response must leave the channel unloaded, or the player would see an empty chat
  // instead of an error. The next success clears "failed".
  await chatStore.loadNew(PUBLIC);
  expect(chatStore.currentChannel).toMatchObject({ loaded: false, failed: true });
  online = true;
  await chatStore.loadNew(PUBLIC);
  expect(chatStore.currentChannel).toMatchObject({ loaded: true, failed: false });
});

test('reloads a channel after a lost connection, but keeps its messages if that fails', async () => {
  serverChats[PUBLIC] = [chat(1)];
  await chatStore.syncData();
  // After a reconnect, messages may be missing between the known ones and the newest, so the next
  // load starts over instead of continuing from the last id.
  await reconnect();
  online = false;
  await chatStore.loadNew(PUBLIC);
  expect([shown(), chatStore.synced]).toEqual(['1', true]);
  online = true;
  serverChats[PUBLIC] = [chat(8), chat(9)];
  await chatStore.loadNew(PUBLIC);
  // Appending would give "1 8 9". Without message 1, it is clear that the new list has replaced
  // the old one.
  expect(shown()).toBe('8 9');
});

test('shows a red dot after a lost connection, but not after a refused request', async () => {
  serverChats[PUBLIC] = [chat(1)];
  chatStore.setViewing(true);
  await chatStore.syncData();
  chatStore.setViewing(false);
  await chatStore.forceSyncData();
  expect(chatStore.attention).toBe(false);
  // Messages may have been missed during the outage. The dot appears although no unread message is
  // known.
  await reconnect();
  expect(chatStore.attention).toBe(true);
});

test('translations keep mentions, and stay when the channel reloads', async () => {
  // The second message is the player's own and must not be sent for translation.
  serverChats[PUBLIC] = [chat(1, { message: '[at:7] one' }), chat(2, { fromId: ME })];
  await chatStore.syncData();
  // Nothing here calls for a translation: the store requests it by itself after loading, and this
  // lets the request go out.
  await vi.advanceTimersByTimeAsync(0);
  const request = requests.find((each) => each instanceof ChatTranslateRequest)!;
  // Uses the short field names of the transfer format: the outer "a" holds the items and "b" the
  // target language, while in an item "a" is the id and "b" the text.
  expect(toAlias(request)).toEqual({ a: [{ a: '1', b: '[at:7] one' }], b: 'en-US' });
  await chatStore.reloadAfterSend(PUBLIC);
  // The server answered just "eins". The lost mention is put back in front of it, and the result
  // survives the reload.
  expect(chatStore.chats[0]).toMatchObject({ displayMessage: '[at:7] eins', sourceLocale: 'de-DE' });
});

test('shows a translation even if the messages have reloaded during its request', async () => {
  serverChats[PRIVATE] = [chat(1, { channel: PRIVATE })];
  chatStore.selectView({ channel: PRIVATE, playerId: FRIEND });
  await chatStore.loadNew(PRIVATE);
  const late = deferred<object>();
  // Holds back the translation only. The reload that follows already gets its answer from the fake
  // server.
  vi.spyOn(resolve(RsocketClient), 'request').mockReturnValueOnce(late.promise);
  const translation = chatStore.translate(chatStore.chats);
  // The list is reloaded while the translation is pending, so the result has to be matched to the
  // current messages by id.
  await chatStore.reloadAfterSend(PRIVATE);
  late.resolve({ translations: { 1: 'eins' } });
  await translation;
  expect(chatStore.chats[0]!.displayMessage).toBe('eins');
});

test('the waiting time after a message is one second in private chats and ten seconds in other channels', async () => {
  // The remaining 3.4 seconds are shown as 3.
  chatStore.startCooldown(PUBLIC, Date.now() + 3400);
  expect(chatStore.disable).toBe(3);
  // A private message that allows the next one in a second was sent just now, so the public
  // channel has to wait its full ten seconds from now.
  chatStore.startCooldown(PRIVATE, Date.now() + 1000);
  expect(chatStore.disable).toBe(10);
  chatStore.selectView({ channel: PRIVATE, playerId: FRIEND });
  expect(chatStore.disable).toBe(1);
  // An end that has already passed gives 0, not a negative number.
  chatStore.startCooldown(PRIVATE, Date.now() - 150);
  expect(chatStore.disable).toBe(0);
});

test('shows a repeated message once, and closes a cleared conversation', async () => {
  const message = chat(5, { channel: PRIVATE });
  const batch = CmdResultsPb.create({ results: [CmdAddChatResultPb.create({ chat: message })] });
  // The server may push the same message twice. The id decides that it is stored once.
  await eventBus.emit('cmds', batch, 'none');
  await eventBus.emit('cmds', batch, 'none');
  chatStore.selectView({ channel: PRIVATE, playerId: FRIEND });
  expect(shown()).toBe('5');
  await ChatService.clearConversation(FRIEND);
  // The open conversation no longer exists, so the view falls back to the public channel.
  expect([chatStore.view.channel, chatStore.conversations]).toEqual([PUBLIC, []]);
});

test('the first load adds older messages to those that were pushed before or during it', async () => {
  const [old, first, second] = [1, 5, 6].map((id) => chat(id, { channel: PRIVATE }));
  chatStore.addPrivate(new ChatRecord(first!));
  vi.spyOn(ChatService, 'list').mockImplementationOnce(async (_, cursorId) => {
    chatStore.addPrivate(new ChatRecord(second!));
    // The old message is returned only without a cursor. If the first load continued from the
    // pushed message 5, message 1 would never appear.
    return ChatListResponse.create({ chats: cursorId ? [] : [old!, first!] });
  });
  chatStore.selectView({ channel: PRIVATE, playerId: FRIEND });
  await chatStore.loadNew(PRIVATE);
  expect(shown()).toBe('1 5 6');
});

test('the chat loads messages that it missed during an outage before it was first opened', async () => {
  serverChats[PUBLIC] = [chat(1)];
  // This notice loads message 1 in the background, before anybody opens the chat.
  await notice();
  await vi.advanceTimersByTimeAsync(1000);
  serverChats[PUBLIC].push(chat(2));
  await reconnect();
  // The earlier load must not count as up to date after the reconnect, or message 2 would stay
  // missing.
  await chatStore.syncData();
  expect(shown()).toBe('1 2');
});

test('returns whether the message was sent', async () => {
  expect(await ChatService.create('hi', PUBLIC)).toBe(true);
  // Being the first entry, it also shows that starting the store sends no request.
  expect(requests[0]).toBeInstanceOf(ChatCreateRequest);
  online = false;
  expect(await ChatService.create('hi', PUBLIC)).toBe(false);
});

test('loads a private message that the player has sent if it is missing in the response', async () => {
  await chatStore.syncData();
  // The message is accepted, but the response doesn't contain it, so the store has to fetch it
  // from the list.
  vi.spyOn(resolve(RsocketClient), 'request').mockResolvedValueOnce(ChatCreateResponse.create({}));
  serverChats[PRIVATE] = [chat(1, { channel: PRIVATE, fromId: ME, toId: FRIEND })];
  await ChatService.create('m1', PRIVATE, FRIEND);
  // For a message the player has sent, the partner is the recipient.
  expect(chatStore.conversations).toMatchObject([{ playerId: FRIEND }]);
});
