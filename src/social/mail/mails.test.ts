// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { cborCodecFactory } from '@/net/cbor';
import { NetError } from '@/net/net-error';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { CmdType, ErrorCode, MailStatus, MailType, NoticeChannel } from '@/proto-enums';
import { cmdAddItem, cmdCrystal, cmdDiamond } from '@/rules/commands';
import { ChatTranslateRequest, EvictUpdateMessage } from '../chat/messages';
import { evictStore } from '../evict-store';
import { mailRewardCmds, parseMailData } from './mail-data';
import { MailService } from './mail-service';
import { mailStore } from './mail-store';
import { MailListRequest, MailPb } from './messages';

const { unread, claimable, claimed, read } = MailStatus;
const ME = '90000';
/**
 * The id is also the creation time, so a mail with a higher id is newer. By default, the mail is
 * unread and comes from another player, not from `ME` or the system.
 */
const mailPb = (id: number, status = unread, fromId = '20000') =>
  MailPb.create({
    id: String(id),
    fromId,
    data: JSON.stringify({ type: MailType.userSent, content: `Letter ${id}` }),
    status,
    createdAt: id,
  });

/** Responses to the list requests, in this order. With null, the request fails. */
let pages: (object | null)[];
/**
 * Everything that the client was asked to send, in order, so that a test can count the requests of
 * one type.
 */
let requests: object[];

// The clock stands still unless a test advances it, which makes the countdown values exact.
// Storage and both lists start empty, so no read marks or responses leak from one test into the
// next.
beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2026, 4, 10) });
  setTranslation(I18N_EN_US);
  localStorage.clear();
  pages = [];
  requests = [];
  provide(RsocketClient, {
    connectorId: 'here',
    async request(request: object) {
      requests.push(request);
      // Each list request uses up one entry, and a null entry is passed on as null. When the
      // entries run out, the mailbox is simply empty, so tests only have to list the pages that
      // matter to them.
      if (request instanceof MailListRequest) return pages.length ? pages.shift() : { mails: [] };
      // The translation is keyed by mail id, so tests that need one have to use the mail with the
      // id 1.
      if (request instanceof ChatTranslateRequest)
        return { translations: { 1: 'Lettre' }, locales: { 1: 'fr-FR' } };
      return {};
    },
  } as unknown as RsocketClient);
  playerStore.update(PlayerPb.create({ id: ME }));
});
// The stores are shared by all tests in this module, so their state has to be dropped here.
// `mailStore.initialize` then starts afresh in the next test.
afterEach(() => {
  for (const store of [mailStore, evictStore, playerStore]) store.dispose();
  vi.useRealTimers();
});

/**
 * Initializing takes the first entry. The others stay queued for later calls such as `loadOld`.
 */
const start = async (...first: (object | null)[]) => {
  pages = first;
  await mailStore.initialize();
};
const ids = () => mailStore.mails.map(({ id }) => id).join(' ');

// Rank 4 has no row of its own and gets the row that starts at rank 3: 200 diamonds and 160 coins.
// Rank 9999 gets the last row, and rank 0, which is before the first row, gets the first one. Data
// that can't be understood gives an empty list instead of an error.
test.each([
  [
    'a daily arena mail for rank 4',
    { type: MailType.arenaDaily, rank: 4 },
    [cmdDiamond(200), cmdAddItem(10_001, 160)],
  ],
  [
    'a daily arena mail for rank 9999',
    { type: MailType.arenaDaily, rank: 9999 },
    [cmdDiamond(120), cmdAddItem(10_001, 80)],
  ],
  [
    'an arena season mail with rank 0',
    { type: MailType.arenaSeason, rank: 0 },
    [cmdDiamond(420), cmdAddItem(10_001, 560)],
  ],
  ['an auction mail', { type: MailType.auctionSold, currency: 1, gain: 250 }, [cmdCrystal(250)]],
  ["a player's mail", { type: MailType.userSent, content: 'x' }, []],
  ['a system mail without rewards', { type: MailType.adminSent }, []],
  ['an unknown type of mail', { type: 99 }, []],
  ['a mail about an unknown boss', { type: MailType.treasureBossKiller, bossId: 99 }, []],
  [
    'a system mail with partly invalid rewards',
    { type: MailType.adminSent, cmds: [null, 5, { type: CmdType.addItem, cfgId: 10_001, count: 2 }] },
    [cmdAddItem(10_001, 2)],
  ],
])('calculates the rewards of %s', (_, data, expected) => {
  expect(mailRewardCmds(parseMailData(JSON.stringify(data)))).toEqual(expected);
});

// `constructor` is a key that plain objects inherit, so looking up a type by key alone would find
// a value for it. Unsupported data has no content, while a player's mail whose content is missing
// or not a string gets an empty one.
test.each([
  ['{broken', undefined],
  ['[7]', undefined],
  ['{"type": "constructor"}', undefined],
  ['{"type": 7, "content": {"x": 1}}', ''],
  ['{"type": 7}', ''],
])("a mail with the data %s can be deleted and doesn't affect other mails", async (data, content) => {
  await start({ mails: [mailPb(2), MailPb.create({ id: '1', fromId: '0', data, status: unread })] });
  expect([ids(), mailStore.mails[1]!.data.content]).toEqual(['2 1', content]);
  expect(await MailService.delete('1')).toBe(true);
  expect(ids()).toBe('2');
});

test('opened mails stay read, but rewards stay claimable', async () => {
  await start({ mails: [mailPb(3), mailPb(2, claimable), mailPb(1)], more: true });
  // Marking has no effect on mail 2, because its rewards are still waiting. That is why only 3 and
  // 1 are stored.
  mailStore.mails.forEach((mail) => mailStore.markRead(mail));
  expect(mailStore.mails.map(({ status }) => status)).toEqual([read, claimable, read]);
  expect(localStorage.getItem(`mail-read:${ME}`)).toBe('["3","1"]');
  // Stands for a restart of the client. The server reports mail 3 as unread again, and only the
  // stored mark turns it into a read one.
  mailStore.dispose();
  await start({ mails: [mailPb(3), mailPb(2, claimable)], more: true });
  expect(mailStore.mails.map(({ status }) => status)).toEqual([read, claimable]);
  // Mail 1 has been deleted. Its id is removed from `localStorage` when all mails have loaded.
  pages = [{ mails: [], more: false }];
  await mailStore.loadOld();
  expect(localStorage.getItem(`mail-read:${ME}`)).toBe('["3"]');
});

// Marks without an owner are appended to those of the current player, and their key is removed. An
// empty or unreadable value adds nothing and stays where it is.
test.each([
  ['["1","2"]', '["9","1","2"]', null],
  ['[]', '["9"]', '[]'],
  ['broken', '["9"]', 'broken'],
])('loads read marks that were stored without a player id: %s', async (ownerless, own, left) => {
  localStorage.setItem('mail-read', ownerless);
  localStorage.setItem(`mail-read:${ME}`, '["9"]');
  // `more` has to be true here. Once all mails have loaded, marks of mails that aren't in the
  // list, such as 9, would be removed.
  await start({ mails: [mailPb(1)], more: true });
  expect(localStorage.getItem(`mail-read:${ME}`)).toBe(own);
  expect(localStorage.getItem('mail-read')).toBe(left);
});

test('keeps the read marks that another tab has stored', async () => {
  await start({ mails: [mailPb(2), mailPb(1)], more: true });
  // Writes past the store, which has already loaded its marks. If `markRead` saved only what it
  // has in memory, the mark for mail 2 would be lost.
  localStorage.setItem(`mail-read:${ME}`, '["2"]');
  mailStore.markRead(mailStore.find('1')!);
  expect(localStorage.getItem(`mail-read:${ME}`)).toBe('["2","1"]');
});

test('keeps the read marks after a failed request, and can still load older mails', async () => {
  await start({ mails: [mailPb(2)], more: true }, null, { mails: [mailPb(1)], more: false });
  mailStore.markRead(mailStore.mails[0]!);
  // This call takes the null entry and fails. The list and the marks have to survive it, and the
  // next call gets the page with mail 1.
  await expect(mailStore.loadOld()).rejects.toThrow();
  expect([ids(), localStorage.getItem(`mail-read:${ME}`)]).toEqual(['2', '["2"]']);
  await mailStore.loadOld();
  expect(ids()).toBe('2 1');
});

test.each([
  ['a mailbox', [mailPb(2, claimable), mailPb(1, read)], '3 2'],
  ['an empty mailbox', [], '3 2'],
])('updates %s after a lost connection', async (_, mails, all) => {
  await start({ mails, more: false });
  pages = [{ mails: [mailPb(3), mailPb(2, claimed)], more: false }];
  // The result replaces the list instead of being merged into it: mail 1 is gone, mail 2 has its
  // new status, and the unread mail 3 causes the red dot.
  await mailStore.forceSyncData();
  expect([ids(), mailStore.find('2')!.status, mailStore.attention]).toEqual([all, claimed, true]);
});

test.each([
  ['marks a mail as claimed if it was claimed already', ErrorCode.MAIL_IS_CLAIMED, claimed],
  ['removes a mail that no longer exists', ErrorCode.MAIL_NOT_FOUND, undefined],
])('after a failed claim, %s', async (_, code, status) => {
  await start({ mails: [mailPb(1, claimable)] });
  // Reports the error through `onFailure` and then returns null, so the mail has to be updated in
  // that callback, not by catching an error.
  const request: RsocketClient['request'] = async (_record, _type, options) => {
    options!.onFailure!(new NetError(code), true);
    return null;
  };
  // The client is replaced only now, because `start` still needs the one that answers list
  // requests.
  provide(RsocketClient, { request } as RsocketClient);
  expect(await MailService.claim('1')).toBe(false);
  expect(mailStore.find('1')?.status).toBe(status);
});

test('shows a red dot after a notice until the new mails have loaded', async () => {
  await evictStore.initialize();
  // The second entry fails the load after the first notice, and the third answers the one after
  // the second notice.
  await start({ mails: [mailPb(1, read)], more: false }, null, { mails: [], more: false });
  expect(mailStore.attention).toBe(false);
  // Like an open mailbox, this listener loads the mails after each notice. The first request fails.
  const off = eventBus.on('evict', () => mailStore.loadNew().catch(() => {}), 1);
  const codec = cborCodecFactory.createCodec(null);
  const notice = codec.encode(EvictUpdateMessage.create({ type: NoticeChannel.mail }));
  // The last argument is the same value as the `connectorId` of the client above.
  await eventBus.emit('request', EvictUpdateMessage.PATH, notice, 'here');
  // The failed load must not clear the flag, or the player would never learn about the new mail.
  expect([mailStore.attention, mailStore.loader.hasNew]).toEqual([true, true]);
  await eventBus.emit('request', EvictUpdateMessage.PATH, notice, 'here');
  off();
  expect([mailStore.attention, mailStore.loader.hasNew]).toEqual([false, false]);
  evictStore.markOutdated(NoticeChannel.mail);
  await MailService.delete('1');
  expect(mailStore.attention).toBe(false);
});

test('the countdown to the next mail uses the later of two end times, and stops at sign-out', async () => {
  const now = Date.now();
  await start({ mails: [], enableAt: now + 3000 });
  mailStore.startCooldown(now + 9000);
  mailStore.startCooldown(now + 2000);
  // The end times are 3, 9 and 2 seconds away. The latest one counts, so an earlier time that is
  // reported afterwards doesn't shorten the wait.
  expect(mailStore.disable).toBe(9);
  vi.advanceTimersByTime(4000);
  expect(mailStore.disable).toBe(5);
  // Without this, 3 seconds would be left after the next step. Disposing sets the countdown to 0
  // at once.
  mailStore.dispose();
  vi.advanceTimersByTime(2000);
  expect(mailStore.disable).toBe(0);
});

test('ignores a response that arrives after another player has signed in', async () => {
  const late = deferred<object>();
  await start({ mails: [mailPb(2)], more: true }, late.promise);
  const load = mailStore.loadOld();
  // The request of the first player is still running when the store is disposed and filled for the
  // second one.
  mailStore.dispose();
  playerStore.update(PlayerPb.create({ id: '90001' }));
  await start({ mails: [mailPb(9)], more: true });
  // The late response has both a mail and an end time. Neither may reach the second player's
  // mailbox.
  late.resolve({ enableAt: Date.now() + 9000, mails: [mailPb(1)] });
  await load;
  expect([ids(), mailStore.disable]).toEqual(['9', 0]);
});

test.each([
  ["another player's mail", true, mailPb(1)],
  ["the player's own mail", false, mailPb(1, unread, ME)],
  ['a system mail', false, mailPb(1, unread, '0')],
])('%s can be translated: %s', async (_, can, mail) => {
  await start({ mails: [mail] });
  expect(await mailStore.translateMail('1')).toBe(can);
  expect(mailStore.mails[0]).toMatchObject(can ? { translatedContent: 'Lettre', sourceLocale: 'fr-FR' } : {});
  // The second call returns false in each case: the mail is either translated already or can't be
  // translated. At most one request is sent.
  expect(await mailStore.translateMail('1')).toBe(false);
  expect(requests.filter((request) => request instanceof ChatTranslateRequest)).toHaveLength(can ? 1 : 0);
});

test('shows a translation even if the mails have reloaded during its request', async () => {
  await start({ mails: [mailPb(1)] });
  pages = [{ mails: [mailPb(1)] }];
  const late = deferred<object>();
  // Only the next request waits for `late`. The list request of `forceSyncData` comes after it and
  // is answered by the normal client.
  vi.spyOn(resolve(RsocketClient), 'request').mockReturnValueOnce(late.promise);
  const translation = mailStore.translateMail('1');
  await mailStore.forceSyncData();
  // The mail may be a different record by now, so the translation has to be assigned by id and not
  // to the record that was there when the request began.
  late.resolve({ translations: { 1: 'Lettre' } });
  await translation;
  expect(mailStore.find('1')!.translatedContent).toBe('Lettre');
});
