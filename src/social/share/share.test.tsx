// @vitest-environment jsdom
import '@/hero/register-tables';
import '@/inventory/register-tables';
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { currentTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { mount, settle, type } from '@/kit/testing/mount';
import { NetError } from '@/net/net-error';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { PlayerViewPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { AuctionEndReason, ChatChannel, ContactType, ErrorCode, ShareType } from '@/proto-enums';
import type { ChatPb } from '../chat/messages';
import { contactStore } from '../contact/contact-store';
import { ContactPb } from '../contact/messages';
import { ShareCreateRequest, type ShareResolveResponse } from './messages';
import { shareCardTitle, toShareChatRecord } from './share-card-facts';
import { openShareChannelDrawer } from './share-channel-drawer';
import { openShareResult } from './share-result';

// Keeps the rest of the audio module and only silences `playSound`.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Replaces the network client's `request`. By default it answers with an empty object, and tests
 * queue or implement their own answers on top of that.
 */
const request = vi.fn<(record: object, type?: unknown, options?: RequestOptions) => Promise<object | null>>();
// The fake clock has to be in place before a test opens a dialog, because closing dialogs and the
// delayed drawer depend on timers.
beforeEach(() => {
  vi.useFakeTimers();
  provide(RsocketClient, { request } as unknown as RsocketClient);
  request.mockReset().mockResolvedValue({});
});
afterEach(async () => {
  // Dialogs close only after a timer has run.
  await settle(() => {
    // Dialogs and contacts are kept in shared objects that outlive a test, so they are cleared
    // here. The pending timers must run before the real clock returns, or the dismissed dialogs
    // would stay in the list.
    dialogManager.dismissAll();
    contactStore.dispose();
    vi.runOnlyPendingTimers();
  });
  vi.useRealTimers();
});

const { guildInvite, hero, identifiedGear, teamArenaInvite } = ShareType;
// Covers the fallbacks of the title. An unknown or missing `cfgId` gives the type label, and 99,
// which isn't a share type, gives the generic one. A guild name is trimmed, while the server's
// placeholder and a blank message don't count as names. The arena invite ignores its message.
test.each<[Partial<ChatPb>, string]>([
  [{ shareType: hero, cfgId: 110_101 }, 'Putrid Ooze'],
  [{ shareType: hero, cfgId: 999_999 }, 'Hero'],
  [{ shareType: identifiedGear }, 'Identified Gear'],
  [{ shareType: guildInvite, cfgId: 1001, message: ' Night Owls ' }, 'Night Owls'],
  [{ shareType: guildInvite, cfgId: 1001, message: '[Share:4]' }, 'Guild Invite'],
  [{ shareType: guildInvite, message: ' ' }, 'Guild Invite'],
  [{ shareType: teamArenaInvite, message: 'Owls' }, 'Team Arena Invite'],
  [{ shareType: 99 as ShareType }, 'Share'],
])('the card for %o has the title "%s"', async (ref, title) => {
  await mount(null);
  const record = toShareChatRecord({ shareId: '1', ...ref });
  expect(shareCardTitle(currentTranslation.t, record)).toBe(title);
});

/**
 * Converts the data in the same way as an attachment of a community post. The type defaults to a
 * hero, which opens in a dialog and not in a drawer.
 */
const openCard = (ref: Partial<ChatPb>) =>
  settle(() => openShareResult(toShareChatRecord({ shareId: '1', shareType: hero, ...ref }).share!));

test('an invitation shows the current requirement after the guild has refused the player', async () => {
  await mount(<DialogContainer />);
  // Level 40 lies between the two requirements of this test: it meets the first minimum of 30, but
  // not the 50 that arrives after the refusal.
  runInAction(() => (playerStore.level = 40));
  const guild = { id: '1', minLevel: 30 };
  request.mockResolvedValueOnce({ available: true, joinable: true, type: guildInvite, guild });
  await openCard({ shareType: guildInvite });
  const button = [...document.querySelectorAll('button')].find(({ textContent }) => textContent === 'Join')!;
  expect(button.disabled).toBe(false);
  // The null makes the join fail, and the list with the new minimum level answers the refresh that
  // follows. The answers are used up in this order, so the test depends on the order of these two
  // requests.
  request.mockResolvedValueOnce(null).mockResolvedValueOnce({ guilds: [{ id: '1', minLevel: 50 }] });
  await settle(() => button.click());
  expect([button.disabled, document.body.textContent]).toEqual([
    true,
    expect.stringContaining('Reach level 50'),
  ]);
});

const shareResultText = () => document.querySelector('[data-testid=share-result]')!.textContent;

// A null response stands for a refusal. In the last row the type says hero but the data is a
// mount, so `heroView` finds no record and the error is shown instead of the mount.
test.each<[string, Partial<ShareResolveResponse> | null, string]>([
  ['that the server refuses', null, "This can't be found anymore"],
  [
    'that no longer exists',
    { available: false, reason: AuctionEndReason.destroyed },
    'This item no longer exists',
  ],
  ['without data', { available: true, type: hero }, "This can't be found anymore"],
  [
    'with data of another type',
    { available: true, type: hero, mount: { cfgId: 10_001 } as never },
    'found anymore',
  ],
])('shows an error for shared content %s', async (_, response, text) => {
  request.mockImplementation(async (_record, _type, options) => {
    // The second argument tells a refusal from a lost response. With true, `ShareService.resolve`
    // returns a result that isn't available, and without this call it would return null and the
    // dialog would offer a retry.
    if (!response) options!.onFailure!(new NetError('SHARE_NOT_FOUND'), true);
    return response;
  });
  await mount(<DialogContainer />);
  await openCard({});
  expect(shareResultText()).toContain(text);
});

test('loads shared content again after a lost response', async () => {
  // The first null comes without a call to `onFailure`, so it counts as a lost response. The
  // second answer is for the retry.
  request.mockResolvedValueOnce(null).mockResolvedValue({ available: false, reason: AuctionEndReason.sold });
  const { find } = await mount(<DialogContainer />);
  await openCard({});
  // A lost response must not claim that the content is gone.
  expect(shareResultText()).not.toContain('found');
  await settle(() => find('[data-testid=content-retry]')!.click());
  expect(shareResultText()).toContain('sold');
});

test("doesn't request expired content", async () => {
  const refused = vi.fn();
  const off = eventBus.on('error', refused);
  // The fake clock stands still, so `expireAt` is exactly the current time when it's checked. This
  // tests the inclusive limit.
  await openCard({ expireAt: Date.now() });
  off();
  // Expects one error event, no request and no dialog.
  expect([refused.mock.calls, request.mock.calls, dialogManager.dialogs.length]).toEqual([
    [[ErrorCode.SHARE_NOT_FOUND]],
    [],
    0,
  ]);
});

/**
 * Queries the document on each call, because the drawer and its list of friends change during the
 * test. Only buttons in the fieldset count, so the result is empty until the drawer is open.
 */
const buttons = () => [
  ...document.querySelectorAll<HTMLButtonElement>('[data-testid=share-drawer] fieldset button'),
];
const named = (name: string) => buttons().find(({ textContent }) => textContent!.includes(name));

test('closes other dialogs before the drawer opens, and sends only one request at a time', async () => {
  contactStore.addOrUpdate(
    ['20001', '30001'].map((toId) => ContactPb.create({ id: toId, toId, type: ContactType.FRIEND })),
  );
  // The index becomes the first digit of the id: Robert gets 20001 and Evelyn 30001, which match
  // the contacts added above.
  request.mockImplementation(async () => ({
    players: ['Robert', 'Evelyn'].map((name, at) => PlayerViewPb.create({ id: `${at + 2}0001`, name })),
  }));
  await mount(<DialogContainer />);
  // Any open dialog will do. It forces `openShareChannelDrawer` to dismiss it and wait, so there
  // are no buttons until the clock has moved past the delay of 100 ms.
  await settle(() => openDialog(() => null));
  await settle(() => openShareChannelDrawer({ type: hero, refId: '7' }));
  expect(buttons()).toEqual([]);
  await settle(() => vi.advanceTimersByTimeAsync(1000));
  // The player has no guild in this test.
  expect(named('Guild')!.disabled).toBe(true);

  await type(document.querySelector('input')!, ' ROB ');
  expect([!!named('Robert'), !!named('Evelyn')]).toEqual([true, false]);
  // Searches by id this time, so that Evelyn's row is back for the tap below.
  await type(document.querySelector('input')!, '30');
  // Stays pending until the test resolves it, which leaves time to check the drawer during the
  // request.
  const response = deferred<null>();
  request.mockReset().mockReturnValue(response.promise);
  await settle(() => named('Evelyn')!.click());
  // A disabled fieldset also disables its buttons, so this tap does nothing. The list of requests
  // below contains only the one to Evelyn.
  await settle(() => named('Public')!.click());
  expect(document.querySelector('fieldset')!.disabled).toBe(true);
  expect(request.mock.calls.map(([record]) => record)).toEqual([
    ShareCreateRequest.create({ type: hero, refId: '7', channel: ChatChannel.PRIVATE, toId: '30001' }),
  ]);

  // If the request fails, the player can try again.
  await settle(async () => {
    // Null is the result of a failed request. The drawer stays open, and its buttons work again
    // once the action has ended.
    response.resolve(null);
    await vi.advanceTimersByTimeAsync(1000);
  });
  expect([document.querySelector('fieldset')!.disabled, named('Public')!.disabled]).toEqual([false, false]);
});
