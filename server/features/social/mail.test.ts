/*
 * Sends mail requests as two test players and checks both the answers and the resulting profile
 * and mailbox. Each test starts from a new world that holds ann, to which bob is then added. The
 * requests change state on the server, so the order of the sends within a test matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ErrorCode, MailStatus, MailType } from '@/proto-enums';
import { ContactBlockRequest } from '@/social/contact/messages';
import {
  MailClaimRequest,
  MailCreateRequest,
  MailDeleteRequest,
  MailListRequest,
  type MailListResponse,
} from '@/social/mail/messages';
import { heroes, items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { sendMail } from './mail';

let ann: TestPlayer;
let bob: TestPlayer;

beforeEach(async () => {
  ann = await createWorldWithPlayer('Annabel');
  bob = await addTestPlayer('Robert');
});

const list = async ({ send }: TestPlayer, cursor: object = {}) =>
  send<MailListResponse>(MailListRequest.create(cursor));

test('every player gets one mail with the starter rewards', async () => {
  // These are copies of the numbers, so the check after the claim compares the profile with its
  // earlier state.
  const { gold, heroExp } = ann.player.profile;
  const [mail] = (await list(ann)).mails!;
  expect(mail).toMatchObject({ fromId: '0', status: MailStatus.claimable, data: '{"type":3}' });
  const id = { id: mail!.id };
  // A mail can't be deleted while its rewards are unclaimed. The same request succeeds below,
  // after the claim.
  await expect(ann.send(MailDeleteRequest.create(id))).rejects.toMatchObject({ code: ErrorCode.BAD_REQUEST });
  await ann.send(MailClaimRequest.create(id));
  expect(ann.player.profile).toMatchObject({ gold: gold + 100_000, heroExp: heroExp + 10_000 });
  expect([items(ann.player)[10_005], items(ann.player)[20_025]]).toEqual([550, 1]);
  expect(Object.values(heroes(ann.player)).some(({ cfgId }) => cfgId === 111_105)).toBe(true);
  await expect(ann.send(MailClaimRequest.create(id))).rejects.toMatchObject({
    code: ErrorCode.MAIL_IS_CLAIMED,
  });
  await ann.send(MailDeleteRequest.create(id));
  expect((await list(ann)).mails).toEqual([]);
});

test('a long mailbox is loaded in pages, in both directions from any mail', async () => {
  // Together with the starter mail, the box now holds 46 mails. Several may have the same
  // timestamp; their ids then decide which is newer.
  for (let n = 1; n <= 45; n++) sendMail(ann.player, { type: MailType.adminSent, title: String(n) });
  const titles = ({ mails }: MailListResponse) =>
    mails!.map(({ data }) => (JSON.parse(data!) as { title?: string }).title ?? 'starter');
  const first = await list(ann);
  expect([titles(first)[0], first.mails!.length, first.more]).toEqual(['45', 20, true]);
  const { id: cursorId, createdAt } = first.mails!.at(-1)!;
  // The first page covers 45 to 26, so 26 is the cursor. Older than it are 25 to 1 and the starter
  // mail: 26 mails, more than one page.
  const second = await list(ann, { cursorId, createdAt, old: true });
  expect([titles(second)[0], second.more]).toEqual(['25', true]);
  // Newer than the cursor are 45 to 27, which is 19 mails and fits on one page. Neither direction
  // returns the cursor mail itself.
  const newer = await list(ann, { cursorId, createdAt, old: false });
  expect([titles(newer).length, titles(newer).at(-1), newer.more]).toEqual([19, '27', false]);
});

test('a mail is delivered unless its sender is blocked, and the sender must wait before the next one', async () => {
  const letter = MailCreateRequest.create({ toId: bob.player.id, content: 'Hello [me]' });
  const { enableAt } = await ann.send<{ enableAt: number }>(letter);
  expect(enableAt).toBeGreaterThan(Date.now());
  const [mail] = (await list(bob)).mails!;
  expect(mail).toMatchObject({ fromId: ann.player.id, status: MailStatus.unread });
  await expect(ann.send(letter)).rejects.toMatchObject({ code: ErrorCode.OPERATION_TOO_FREQUENT });
  // Only `Date` is faked, so the wait is over at once while real timers keep running.
  vi.useFakeTimers({ now: enableAt + 1, toFake: ['Date'] });
  await bob.send(ContactBlockRequest.create({ playerId: ann.player.id }));
  await ann.send(letter);
  // These are the starter mail and the first letter: the second one was dropped, although its
  // request succeeded.
  expect((await list(bob)).mails).toHaveLength(2);
  vi.useRealTimers();
});

test.each(['Hi', 'x'.repeat(201)])('refuses a mail that is too short or too long', async (content) => {
  await expect(ann.send(MailCreateRequest.create({ toId: bob.player.id, content }))).rejects.toMatchObject({
    code: ErrorCode.BAD_REQUEST,
  });
});
