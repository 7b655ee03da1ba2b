/*
 * Renders the open post with its author, reward, text, images, attachments and buttons. The post
 * comes from the page and its translation from the visit. Likes and favorites go to the store,
 * while claiming and deleting go through the functions in `post-actions`. Announcements differ:
 * they show a title and a time instead of an author and have no button to delete them.
 */
import { Heart, Star, Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncCircleButton } from '@/kit/circle-button';
import { SectionEntry } from '@/kit/section-entry';
import { playerStore } from '@/player/player-store';
import {
  BugStatus,
  ClaimStatus,
  CommunityBoard,
  CommunityPostType,
  CommunityTargetType,
} from '@/proto-enums';
import { ClaimButton } from '@/rules/ui/claim-button';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { communityStore } from '../community-store';
import type { CommunityPostPb } from '../messages';
import { isBugRewardStatus } from '../post-status';
import { AuthorRow } from '../screens/author-row';
import { CommunityMediaGallery } from '../screens/media-gallery';
import { CommunityPostMeta } from '../screens/post-meta';
import { CommunityPostReward } from '../screens/post-reward';
import { FAVORITED_CLASS, LIKED_CLASS } from '../screens/post-stats';
import { PlayerText } from './player-text';
import { claimReward, deletePost } from './post-actions';
import { PostShareCards } from './post-share-cards';
import type { PostVisit } from './post-visit';
import { TranslateButton } from './translate-button';

interface PostProps {
  visit: PostVisit;
  post: CommunityPostPb;
}

const isAnnouncement = ({ boardType }: CommunityPostPb) => boardType === CommunityBoard.announcement;
/**
 * Decides both who may delete a post and who may claim its reward. The ids are compared strictly,
 * so they must have the same type.
 */
const isOwn = ({ authorId }: CommunityPostPb) => authorId === playerStore.id;

/**
 * The like and favorite buttons change the store's current post, not the `post` prop. Both must
 * therefore be the same post, which the page ensures by comparing the ids.
 */
const Actions = observer(function Actions({ visit, post }: PostProps) {
  const { t } = useTranslation();
  const { community } = t.ui;
  const { postId } = visit;
  // The check for announcements comes first, so even a moderator gets no button for them. Other
  // posts can be deleted by their author or a moderator.
  const canDelete = !isAnnouncement(post) && (isOwn(post) || communityStore.isModerator);
  // Also part of the button's `aria-label`, because a label replaces the visible content for
  // screen readers.
  const likes = formatCompact(t, post.likeCount ?? 0);
  return (
    <>
      <AsyncCircleButton
        aria-label={`${community.like} ${likes}`}
        aria-pressed={!!post.liked}
        data-testid="post-like"
        className="w-auto min-w-10 px-2.5"
        onClick={() => communityStore.toggleCurrentPostLike()}
      >
        <Heart aria-hidden className={`size-5 ${post.liked ? LIKED_CLASS : ''}`} />
        {likes}
      </AsyncCircleButton>
      <AsyncCircleButton
        aria-label={community.favorite}
        aria-pressed={!!post.favorited}
        data-testid="post-favorite"
        vectorIcon={Star}
        vectorIconClassName={post.favorited ? FAVORITED_CLASS : ''}
        onClick={() => communityStore.toggleCurrentPostFavorite()}
      />
      <TranslateButton size="default" visit={visit} type={CommunityTargetType.post} id={postId} />
      {canDelete && (
        <AsyncCircleButton
          variant="destructive"
          aria-label={community.delete}
          vectorIcon={Trash2}
          onClick={() => openConfirmDialog(() => deletePost(postId, post), { text: community.confirmDelete })}
        />
      )}
    </>
  );
});

/** The reward for a bug report. Its author can claim it even if the post was moved to another board. */
const Reward = observer(function Reward({ visit: { postId }, post }: PostProps) {
  const { feedbackKind, bugStatus, rewards } = post;
  const isReport = feedbackKind === CommunityPostType.bug;
  // Stays true after the claim, so the button doesn't vanish but shows the reward as claimed. With
  // `confirmed` it is false, and the rewards appear without a button, as they do for other
  // players.
  const claimable = isOwn(post) && isReport && isBugRewardStatus(bugStatus);
  // Every status except `claimed` ends up as claimable here. That is harmless, because the button
  // is rendered only for the two reward statuses.
  const status = bugStatus === BugStatus.claimed ? ClaimStatus.claimed : ClaimStatus.claimable;
  return (
    <CommunityPostReward
      rewards={rewards}
      action={claimable && <ClaimButton size="sm" status={status} claim={() => claimReward(postId)} />}
    />
  );
});

export const CommunityPostView = observer(function CommunityPostView({ visit, post }: PostProps) {
  const { t } = useTranslation();
  // The title and the time are shown only for announcements; a title on another post is ignored.
  // `bdi` keeps the writing direction of the title from affecting the text around it.
  const isOfficial = isAnnouncement(post);
  return (
    <SectionEntry
      data-testid="open-post"
      title={isOfficial && post.title ? <bdi>{post.title}</bdi> : undefined}
      subtitle={isOfficial && TimeFormat.formatPast(t, post.createdAt)}
      footer={<Actions visit={visit} post={post} />}
    >
      {!isOfficial && <AuthorRow author={post} />}
      <CommunityPostMeta post={post} showBoard />
      <Reward visit={visit} post={post} />
      <PlayerText
        text={post.content}
        translation={visit.translationOf(CommunityTargetType.post, visit.postId)}
      />
      <CommunityMediaGallery mediaIds={post.mediaIds} />
      <PostShareCards shareRefs={post.shareRefs} />
    </SectionEntry>
  );
});
