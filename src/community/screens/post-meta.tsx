/*
 * Shows the labels of a post as a wrapping row of outlined badges, in a fixed order that starts
 * with the board. Each candidate is a condition joined to its text and colours, and those whose
 * condition fails are removed before rendering.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';
import { playerStore } from '@/player/player-store';
import { communityBoardName } from '../boards';
import type { CommunityPostPb } from '../messages';
import {
  bugStatusBadgeClass,
  bugStatusText,
  displayBugStatus,
  featureRequestStatusBadgeClass,
  featureRequestStatusText,
  isBugRewardStatus,
  isPostPinned,
} from '../post-status';

interface CommunityPostMetaProps {
  post: CommunityPostPb;
  showBoard?: boolean;
}

export const CommunityPostMeta = observer(function CommunityPostMeta({
  post,
  showBoard = false,
}: CommunityPostMetaProps) {
  const { t } = useTranslation();
  const { pinned, featured, locked } = t.ui.community;
  const { authorId, boardType, bugStatus, featureRequestStatus } = post;
  // The author alone gets this extra badge for a reward status. For other players, only the result
  // of `displayBugStatus` can reveal something about the bug.
  const rewarded = authorId === playerStore.id && isBugRewardStatus(bugStatus);
  const shownBug = displayBugStatus(bugStatus);
  // The two status checks compare with null instead of testing for truth, so a status of 0 still
  // gets its badge.
  const badges = [
    showBoard && { text: communityBoardName(t, boardType) },
    isPostPinned(post) && { text: pinned, className: 'border-sky-400/60 text-sky-300' },
    post.featured && { text: featured, className: 'border-amber-400/60 text-amber-300' },
    post.locked && { text: locked, className: 'text-muted-foreground' },
    shownBug != null && { text: bugStatusText(t, shownBug), className: bugStatusBadgeClass(shownBug) },
    rewarded && { text: bugStatusText(t, bugStatus), className: bugStatusBadgeClass(bugStatus) },
    featureRequestStatus != null && {
      text: featureRequestStatusText(t, featureRequestStatus),
      className: featureRequestStatusBadgeClass(featureRequestStatus),
    },
  ].filter((badge) => !!badge);
  // A post without badges renders nothing, not an empty row.
  if (!badges.length) return null;
  return (
    <div className="flex flex-wrap gap-1.5">
      {badges.map(({ text, className }, index) => (
        <Badge key={index} variant="outline" className={className}>
          {text}
        </Badge>
      ))}
    </div>
  );
});
