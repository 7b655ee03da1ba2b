/*
 * Renders one community post as a list entry, in two forms: a regular post with its author,
 * rewards and an optional delete button, and an announcement with a title and a relative time
 * instead. Both put the same preview button inside a shared frame, and a transparent layer of that
 * button stretches over the frame, so a click on the free area calls `onClick` with the post.
 * Whatever needs its own clicks has to be raised above that layer.
 */
import { Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { CircleButton } from '@/kit/circle-button';
import { SectionEntry, type SectionEntryProps } from '@/kit/section-entry';
import type { CommunityPostPb } from '../messages';
import { AuthorRow } from './author-row';
import { CommunityMediaGallery } from './media-gallery';
import { CommunityPostMeta } from './post-meta';
import { CommunityPostReward } from './post-reward';
import { CommunityPostStats } from './post-stats';

interface EntryProps {
  post: CommunityPostPb;
  onClick: (post: CommunityPostPb) => void;
}

/** The first lines of a post. The button covers the whole entry, except elements with a higher `z-index`. */
const PostPreview = ({ post, onClick }: EntryProps) => (
  <button
    type="button"
    dir="auto"
    className="block w-full text-start text-sm after:absolute after:inset-0"
    onClick={() => onClick(post)}
  >
    {/* Remove empty lines, because only three lines are shown. */}
    <span className="line-clamp-3 wrap-anywhere whitespace-pre-line">
      {post.content?.replace(/\n\s+/g, '\n')}
    </span>
  </button>
);

/**
 * `relative` makes the entry the box that the button's `after:absolute after:inset-0` layer fills.
 * Without it, the layer would spread over some ancestor. The props come last, so a `className`
 * from the caller replaces this one and must repeat `relative`.
 */
const Frame = (props: SectionEntryProps) => (
  <SectionEntry data-testid="community-post" className="relative pb-3" {...props} />
);

interface CommunityPostEntryProps extends EntryProps {
  /**
   * The delete button appears only if this is set. It isn't nested in the preview button, so a
   * click on it doesn't also call `onClick`.
   */
  onDelete?: (post: CommunityPostPb) => void;
}

export function CommunityPostEntry({ post, onClick, onDelete }: CommunityPostEntryProps) {
  const { t } = useTranslation();
  return (
    <Frame>
      <AuthorRow author={post}>
        {onDelete && (
          <CircleButton
            variant="destructive"
            size="sm"
            vectorIcon={Trash2}
            aria-label={t.ui.community.delete}
            className="relative z-10"
            onClick={() => onDelete(post)}
          />
        )}
      </AuthorRow>
      <CommunityPostMeta post={post} />
      <PostPreview post={post} onClick={onClick} />
      <CommunityPostReward rewards={post.rewards} />
      <CommunityMediaGallery compact mediaIds={post.mediaIds} />
      <CommunityPostStats post={post} />
    </Frame>
  );
}

export const CommunityAnnouncementEntry = observer(function CommunityAnnouncementEntry({
  post,
  onClick,
}: EntryProps) {
  const { t } = useTranslation();
  return (
    <Frame
      title={post.title && <bdi>{post.title}</bdi>}
      subtitle={TimeFormat.formatPast(t, post.createdAt)}
      className="relative pt-4 pb-3"
    >
      <CommunityPostMeta post={post} />
      <PostPreview post={post} onClick={onClick} />
      <CommunityMediaGallery compact mediaIds={post.mediaIds} />
      <CommunityPostStats post={post} />
    </Frame>
  );
});
