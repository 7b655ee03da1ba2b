import { ShieldCheck } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { type ActionMenuItem, DropdownActionMenu } from '@/page/dropdown-action-menu';
import { CommunityBoard, CommunityPostType, ContentState, PinScope } from '@/proto-enums';
import { CommunityService } from '../community-service';
import type { CommunityPostPb } from '../messages';
import { openBugReviewDrawer } from './bug-review-drawer';
import { openFeatureRequestStatusDialog } from './feature-request-drawer';
import { openMoveBoardDrawer } from './move-board-drawer';
import { reloadPost } from './reload-post';

interface CommunityPostModMenuProps {
  postId: string;
  post: CommunityPostPb;
}

/** What moderators do to a post. It is read again afterwards, also when something failed. */
export const CommunityPostModMenu = observer(function CommunityPostModMenu({
  postId,
  post,
}: CommunityPostModMenuProps) {
  const { community } = useTranslation().t.ui;
  const { boardType, featured, locked, status, feedbackKind, featureRequestStatus } = post;
  const visible = status !== ContentState.hidden;
  const official = boardType === CommunityBoard.announcement;
  const isFeedback = boardType === CommunityBoard.feedback;

  const act = (label: string, request: () => Promise<unknown>): ActionMenuItem => ({
    label,
    onClick: () => void request().finally(() => reloadPost(postId)),
  });
  const items = [
    act(community.pinBoard, () => CommunityService.pinPost(postId, PinScope.board)),
    act(community.pinGlobal, () => CommunityService.pinPost(postId, PinScope.global)),
    act(community.unpin, () => CommunityService.unpinPost(postId)),
    act(featured ? community.unfeature : community.feature, () =>
      CommunityService.featurePost(postId, !featured),
    ),
    act(locked ? community.unlock : community.lock, () => CommunityService.lockPost(postId, !locked)),
    !official &&
      act(visible ? community.hide : community.show, () => CommunityService.hidePost(postId, visible)),
    !official && {
      label: community.moveBoard,
      separator: true,
      onClick: () => openMoveBoardDrawer(postId, boardType),
    },
    isFeedback &&
      feedbackKind === CommunityPostType.bug && {
        label: community.confirmBugReward,
        onClick: () => openBugReviewDrawer(postId),
      },
    isFeedback &&
      feedbackKind === CommunityPostType.featureRequest && {
        label: community.featureRequestStatusTitle,
        onClick: () => openFeatureRequestStatusDialog(postId, featureRequestStatus),
      },
  ].filter((item) => !!item);
  return (
    <DropdownActionMenu
      trigger={
        <CircleButton
          vectorIcon={ShieldCheck}
          aria-label={community.moderation}
          data-testid="post-moderation"
        />
      }
      items={items}
    />
  );
});
