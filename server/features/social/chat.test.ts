/*
 * Tests chat by sending requests as three players in a new world for each test. The clock is fake,
 * so tests can step over the delay between messages, the time limit for deletion and the end of a
 * mute without waiting. `sendChat` moves this clock after each message, and `readChats` turns a
 * page into one string that is easy to compare. `push` is a mock, which lets a test see who was
 * notified.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChatChannel, ErrorCode, TextCheckType } from '@/proto-enums';
import {
  ChatConversationClearRequest,
  ChatCreateRequest,
  type ChatCreateResponse,
  ChatDeleteRequest,
  ChatListRequest,
  type ChatListResponse,
} from '@/social/chat/messages';
import { ContactBlockRequest } from '@/social/contact/messages';
import { ReportOffensiveRequest } from '@/social/report/messages';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { push } from '../../wire/main-channel';

// Replaces only `push` and keeps the other exports of the module. Vitest hoists this call above
// the imports, so the chat code gets the mock too.
vi.mock(import('../../wire/main-channel'), async (original) => ({ ...(await original()), push: vi.fn() }));

let ann: TestPlayer;
let bob: TestPlayer;
let eve: TestPlayer;

beforeEach(async () => {
  ann = await createWorldWithPlayer('Annabel');
  bob = await addTestPlayer('Robert');
  eve = await addTestPlayer('Evelyn');
  // Only `Date` is faked. Real timers keep running, so awaited work that depends on them can still
  // finish.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => vi.useRealTimers());

async function sendChat(
  { send }: TestPlayer,
  message: string,
  channel = ChatChannel.PUBLIC,
  to?: TestPlayer,
) {
  const request = ChatCreateRequest.create({ channel, message, toId: to?.player.id });
  const { chat, enableAt } = await send<ChatCreateResponse>(request);
  // `enableAt` is the first moment at which the sender may write in this channel again. Without
  // this step, a second message would be refused as too frequent.
  vi.setSystemTime(enableAt!);
  return { chatId: chat!.id, channel };
}
async function readChats({ send }: TestPlayer, channel = ChatChannel.PUBLIC, cursor: object = {}) {
  const { chats, more } = await send<ChatListResponse>(ChatListRequest.create({ channel, ...cursor }));
  return [...chats!.map(({ message }) => message), ...(more ? ['more'] : [])].join(' ');
}

test('public messages reach everyone, private messages only the two players', async () => {
  await sendChat(ann, 'hello');
  await sendChat(ann, 'psst', ChatChannel.PRIVATE, bob);
  await sendChat(bob, 'what', ChatChannel.PRIVATE, ann);
  expect([await readChats(eve), await readChats(eve, ChatChannel.PRIVATE)]).toEqual(['hello', '']);
  expect(await readChats(ann, ChatChannel.PRIVATE)).toBe('psst what');
  // Clearing stores the id of the newest message as a limit for Ann. The next message has a higher
  // id and is visible to her, while Bob still sees all three.
  await ann.send(ChatConversationClearRequest.create({ toId: bob.player.id }));
  await sendChat(bob, 'again', ChatChannel.PRIVATE, ann);
  expect(await readChats(ann, ChatChannel.PRIVATE)).toBe('again');
  expect(await readChats(bob, ChatChannel.PRIVATE)).toBe('psst what again');
  await ann.send(ContactBlockRequest.create({ playerId: bob.player.id }));
  // The block hides "again", which Bob wrote. Ann's own "psst" stays hidden because she cleared
  // the conversation earlier.
  expect(await readChats(ann, ChatChannel.PRIVATE)).toBe('');
});

test('a long channel is loaded in pages', async () => {
  const first = await sendChat(ann, '0');
  for (let n = 1; n <= 31; n++) await sendChat(ann, String(n));
  const all = Array.from({ length: 32 }, (_, n) => String(n));
  expect(await readChats(bob)).toBe([...all.slice(2), 'more'].join(' '));
  // 31 messages are newer than message 0, one more than a page holds. The page has the newest 30,
  // from 2 to 31, so message 1 is left out and `more` is set.
  expect(await readChats(bob, ChatChannel.PUBLIC, { cursorId: first.chatId, old: false })).toBe(
    [...all.slice(2), 'more'].join(' '),
  );
});

test('a message can be deleted for 30 seconds, but only by its sender', async () => {
  const message = await sendChat(ann, 'oops');
  const late = await sendChat(ann, 'well');
  await expect(bob.send(ChatDeleteRequest.create(message))).rejects.toBeDefined();
  await ann.send(ChatDeleteRequest.create(message));
  expect(await readChats(bob)).toBe('well');
  // "well" is already older than this step, because `sendChat` moved the clock on after sending
  // it. Ann is its sender, so only the age can cause the refusal.
  vi.setSystemTime(Date.now() + 30_001);
  await expect(ann.send(ChatDeleteRequest.create(late))).rejects.toMatchObject({
    code: ErrorCode.CHAT_DELETE_EXPIRED,
  });
});

test('readers get a notice of a new message, but not of a deleted one', async () => {
  // Drops the calls recorded before this point, so that the counts below cover this test alone.
  vi.mocked(push).mockClear();
  const message = await sendChat(ann, 'oops');
  const notified = () => vi.mocked(push).mock.calls.map(([{ id }]) => id);
  expect(notified()).toEqual([bob.player.id, eve.player.id]);
  await ann.send(ChatDeleteRequest.create(message));
  expect(notified()).toHaveLength(2);
});

test('a player who was reported by three others is muted for a day, and then needs three new reports', async () => {
  const reporters = [bob, eve, await addTestPlayer('Fourth')];
  const report = ReportOffensiveRequest.create({ type: TextCheckType.chat, targetId: ann.player.id });
  // Bob reports twice. If his second report counted, Ann would be muted after the third round and
  // her message in the fourth would fail.
  for (const { send } of [bob, ...reporters]) {
    await sendChat(ann, 'rubbish');
    await send(report);
  }
  await expect(sendChat(ann, 'rubbish')).rejects.toMatchObject({ code: ErrorCode.PLAYER_IS_MUTED });
  // A mute ends exactly at `muteUntil`, so no extra millisecond is needed. One new report must
  // then leave Ann free to write.
  vi.setSystemTime(ann.player.profile.muteUntil);
  await bob.send(report);
  await sendChat(ann, 'sorry');
});

test.each([
  ['', ErrorCode.BAD_REQUEST],
  ['x'.repeat(201), ErrorCode.BAD_REQUEST],
  ['too soon', ErrorCode.OPERATION_TOO_FREQUENT],
])('refuses the message "%s"', async (message, code) => {
  await sendChat(ann, 'hello');
  // One millisecond before Ann may write again. The text is checked before the delay, so the rows
  // with `BAD_REQUEST` get that code although they are early as well.
  vi.setSystemTime(Date.now() - 1);
  await expect(sendChat(ann, message)).rejects.toMatchObject({ code });
});
