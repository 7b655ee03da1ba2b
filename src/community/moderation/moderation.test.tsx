// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle, type } from '@/kit/testing/mount';
import { CommunityBoard, CommunityPostType, ContentState, FeatureRequestStatus } from '@/proto-enums';
import { communityStore } from '../community-store';
import * as m from '../messages';
import { mockServer } from '../testing';
import { openFeatureRequestStatusDialog } from './feature-request-drawer';
import { moderationItems } from './moderation-items';
import { openMoveBoardDrawer } from './move-board-drawer';
import { PendingMedia } from './pending-media';

// Keeps the real exports of the module and replaces just `playSound`, so clicks in the tests don't
// try to play audio.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

let requests: ReturnType<typeof mockServer>['requests'];
// Each test gets a new mock server, so `requests` contains no messages from earlier tests and the
// indexes below start at 0.
beforeEach(() => {
  ({ requests } = mockServer());
  // jsdom has no `matchMedia`. The stub has no `matches`, so media queries count as not matching.
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
});
// Dialogs and the store outlive a test. Without this cleanup, `button` could find a button in a
// drawer from an earlier test.
afterEach(() =>
  settle(() => {
    dialogManager.dismissAll();
    communityStore.dispose();
  }),
);

const { announcement, general, feedback } = CommunityBoard;

// The expected labels omit the two pin actions, because they are the same in each case and are
// added in the assertion. The last case has the kind of a bug report on the wrong board, which
// proves that the kind alone isn't enough.
test.each<[string, Partial<m.CommunityPostPb>, string]>([
  ['an announcement', { boardType: announcement }, 'Unpin Feature Lock'],
  [
    'a hidden post',
    { boardType: general, status: ContentState.hidden },
    'Unpin Feature Lock Show Move board',
  ],
  [
    'a bug report',
    { boardType: feedback, feedbackKind: CommunityPostType.bug, locked: true, featured: true },
    'Unpin Unfeature Unlock Hide Move board Confirm & set reward',
  ],
  [
    'a feature request',
    { boardType: feedback, feedbackKind: CommunityPostType.featureRequest },
    'Unpin Feature Lock Hide Move board Update status',
  ],
  [
    'a bug report on another board',
    { boardType: general, feedbackKind: CommunityPostType.bug },
    'Unpin Feature Lock Hide Move board',
  ],
])('lists the moderator actions for %s', (_, post, labels) => {
  // The labels are compared as English texts, so the language has to be set before the menu is
  // built.
  setTranslation(I18N_EN_US);
  const items = moderationItems(currentTranslation.t, '1', m.CommunityPostPb.create(post));
  expect(items.map(({ label }) => label).join(' ')).toBe(`Pin to board Pin globally ${labels}`);
});

/** Finds a button in the drawer that was opened last. */
const button = (text: string) =>
  [...document.querySelectorAll('button')].findLast(({ textContent }) => textContent === text)!;
/**
 * Returns null while the input isn't rendered, which is how the test below checks that it is
 * hidden.
 */
const idField = () => document.querySelector<HTMLInputElement>('[aria-label="Canonical post ID"]');

test('only a duplicate feature request contains the id of the original', async () => {
  await mount(<DialogContainer />);
  await settle(() => openFeatureRequestStatusDialog('7', FeatureRequestStatus.open));
  expect(idField()).toBeNull();
  await settle(() => button('Duplicate').click());
  // Spaces alone become '' after trimming, so they don't count as an id.
  await type(idField()!, '  ');
  expect(button('Update status').disabled).toBe(true);
  await type(idField()!, ' 12 ');
  expect(button('Update status').disabled).toBe(false);
  // The field still contains " 12 " when the status changes. The request must not include this id,
  // because a planned request isn't a duplicate.
  await settle(() => button('Planned').click());
  await settle(() => button('Update status').click());
  const [sent] = requests(m.CommunityFeatureRequestUpdateStatusRequest);
  expect(sent!.request).toMatchObject({ postId: '7', status: FeatureRequestStatus.planned });
  expect(sent!.request.canonicalPostId).toBeUndefined();
});

test('only feedback can be moved to the feedback board', async () => {
  await mount(<DialogContainer />);
  await settle(() => openMoveBoardDrawer('7', general));
  // The current board is listed but disabled. The feedback board is missing for a post from the
  // general board, so `button` returns undefined despite its `!`.
  expect([button('General').disabled, button('Feedback')]).toEqual([true, undefined]);
  // The first drawer is still open, so both contain a button for the general board. `button` takes
  // the last match, which belongs to this drawer.
  await settle(() => openMoveBoardDrawer('7', feedback));
  expect(button('Feedback').disabled).toBe(true);
  await settle(() => button('General').click());
  expect(requests(m.CommunityPostMoveRequest)[0]!.request).toMatchObject({ boardType: general });
});

test('images can be reviewed at the same time, and the latest list is shown', async () => {
  const pending = new PendingMedia();
  // The promises aren't awaited, because the mock server answers further below. Awaiting them here
  // would block the test.
  void pending.approve('1');
  void pending.reject('2');
  expect(pending.reviewing).toEqual(['1', '2']);
  await settle(() => requests(m.CommunityMediaApproveRequest)[0]!.respond({}));
  // The two reviews get different answers, `{}` and `null`, and the test expects a new list to be
  // requested after both.
  await settle(() => requests(m.CommunityMediaRejectRequest)[0]!.respond(null));
  const [first, second] = requests(m.CommunityMediaPendingListRequest);
  // The answers arrive in reverse order. The first list is older and still contains image 2, so it
  // must not replace the newer one: the expected result is just image 3, with no reviews left.
  await settle(() => second!.respond({ media: [{ id: '3' }] }));
  await settle(() => first!.respond({ media: [{ id: '2' }, { id: '3' }] }));
  expect([pending.media.map(({ id }) => id), pending.reviewing]).toEqual([['3'], []]);
});
