/*
 * Shows the like and comment counts of a post in three equal columns, with coloured icons if it is
 * liked or favorited. The row counts as a single image with one text label, so a screen reader
 * announces that label instead of loose numbers.
 */
import { Heart, MessageCircle, Star } from 'lucide-react';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import type { CommunityPostPb } from '../messages';

/**
 * `fill-current` fills the outlined icon with its text colour.
 */
export const LIKED_CLASS = 'fill-current text-red-400';
export const FAVORITED_CLASS = 'fill-current text-amber-400';

export function CommunityPostStats({ post }: { post: CommunityPostPb }) {
  const { t } = useTranslation();
  // Missing counts become 0 for both the label and the columns.
  const likes = post.likeCount ?? 0;
  const comments = post.commentCount ?? 0;
  return (
    <div
      role="img"
      aria-label={toPlainText(t.ui.community.postMeta(likes, comments))}
      className="grid grid-cols-3 border-t border-panel-border/40 pt-2 text-xs text-muted-foreground *:flex *:items-center *:justify-center *:gap-1.5"
    >
      <span className={post.liked ? 'text-red-400' : ''}>
        <Heart className={`size-4 ${post.liked ? LIKED_CLASS : ''}`} />
        {formatCompact(t, likes)}
      </span>
      <span>
        <MessageCircle className="size-4" />
        {formatCompact(t, comments)}
      </span>
      <span>
        <Star className={`size-4 ${post.favorited ? FAVORITED_CLASS : ''}`} />
      </span>
    </div>
  );
}
