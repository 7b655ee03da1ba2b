/*
 * Builds the menu of a moderator from the current state of a post. The items for pinning,
 * featuring and locking come first and apply to all boards. Two early returns then limit the rest:
 * announcements get nothing more, and just the feedback board gets the reviews of bugs and feature
 * requests. Simple actions send their request directly, and the others open a drawer.
 */
import type { Translator } from '@/i18n-shared';
import type { ActionMenuItem } from '@/page/dropdown-action-menu';
import { CommunityBoard, CommunityPostType, ContentState, PinScope } from '@/proto-enums';
import { CommunityService } from '../community-service';
import type { CommunityPostPb } from '../messages';
import { openBugReviewDrawer } from './bug-review-drawer';
import { openFeatureRequestStatusDialog } from './feature-request-drawer';
import { openMoveBoardDrawer } from './move-board-drawer';
import { reloadPost } from './reload-post';

/**
 * The actions of moderators in the menu of a post. Each action reloads the post afterwards, even if the request fails.
 */
export function moderationItems({ ui }: Translator, postId: string, post: CommunityPostPb): ActionMenuItem[] {
  const { community } = ui;
  const { boardType, featured, locked, status, feedbackKind, featureRequestStatus } = post;
  // Takes a function instead of a promise, so the request starts with the click and not while the
  // menu is built. `finally` reloads the post after a failure too, because the displayed state may
  // be outdated.
  const act = (label: string, request: () => Promise<unknown>): ActionMenuItem => ({
    label,
    onClick: () => void request().finally(() => reloadPost(postId)),
  });
  const { pinPost, unpinPost, featurePost, lockPost, hidePost } = CommunityService;
  // Both ways to pin and the action to unpin are listed regardless of the current `pinScope`. If
  // `featured` or `locked` is missing, it counts as false, so the menu offers to feature or lock
  // the post.
  const items = [
    act(community.pinBoard, () => pinPost(postId, PinScope.board)),
    act(community.pinGlobal, () => pinPost(postId, PinScope.global)),
    act(community.unpin, () => unpinPost(postId)),
    act(featured ? community.unfeature : community.feature, () => featurePost(postId, !featured)),
    act(locked ? community.unlock : community.lock, () => lockPost(postId, !locked)),
  ];
  if (boardType === CommunityBoard.announcement) return items;
  // Also serves as the wanted value of `hidden`: a visible post is hidden with `true`, and a
  // hidden one is shown again with `false`. A missing status counts as visible.
  const visible = status !== ContentState.hidden;
  items.push(
    act(visible ? community.hide : community.show, () => hidePost(postId, visible)),
    { label: community.moveBoard, separator: true, onClick: () => openMoveBoardDrawer(postId, boardType) },
  );
  // The board is checked before the kind, so a bug report on the general board ends here and gets
  // no review item.
  if (boardType !== CommunityBoard.feedback) return items;
  // Doesn't use `act`, because opening the drawer changes nothing yet. The drawer reloads the post
  // itself after a successful decision.
  if (feedbackKind === CommunityPostType.bug)
    items.push({ label: community.confirmBugReward, onClick: () => openBugReviewDrawer(postId) });
  if (feedbackKind === CommunityPostType.featureRequest)
    items.push({
      label: community.featureRequestStatusTitle,
      onClick: () => openFeatureRequestStatusDialog(postId, featureRequestStatus),
    });
  return items;
}
