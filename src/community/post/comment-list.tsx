/*
 * Shows the comments of the open post under a heading with their number. The comments come from
 * the shared store, while the visit provides the translations and the loading state. That state
 * matters only while there are no comments: it then chooses between the empty message and a
 * placeholder that can retry.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { SectionEntry } from '@/kit/section-entry';
import { Separator } from '@/kit/separator';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { CommunityTargetType } from '@/proto-enums';
import { communityStore } from '../community-store';
import type { CommunityCommentPb } from '../messages';
import { AuthorRow } from '../screens/author-row';
import { PlayerText } from './player-text';
import { PostShareCards } from './post-share-cards';
import type { PostVisit } from './post-visit';
import { TranslateButton } from './translate-button';

interface CommentProps {
  visit: PostVisit;
  comment: CommunityCommentPb;
}

const Comment = observer(function Comment({ visit, comment }: CommentProps) {
  // The id also finds the translation of this comment, so the button and the text below must use
  // the same value.
  const id = comment.id ?? '';
  return (
    <SectionEntry data-testid="community-comment" contentClassName="pb-3">
      <AuthorRow author={comment}>
        <TranslateButton visit={visit} type={CommunityTargetType.comment} id={id} />
      </AuthorRow>
      <PlayerText text={comment.content} translation={visit.translationOf(CommunityTargetType.comment, id)} />
      <PostShareCards shareRefs={comment.shareRefs} />
    </SectionEntry>
  );
});

interface CommentListProps {
  visit: PostVisit;
  /**
   * Comes from the post and not from the loaded list, so the heading can already say 3 while the
   * comments are still loading.
   */
  count: number;
}

export const CommentList = observer(function CommentList({ visit, count }: CommentListProps) {
  const { t } = useTranslation();
  const { comments } = communityStore;
  // Comments that are already in the store stay visible during another load, and also if it fails.
  return (
    <>
      <Separator>
        {t.ui.community.comments} ({count})
      </Separator>
      {comments.map((comment) => (
        <Comment key={comment.id} visit={visit} comment={comment} />
      ))}
      {!comments.length &&
        (visit.state === 'loaded' ? (
          <EmptyState message={t.ui.community.commentsEmpty} />
        ) : (
          <ContentPlaceholder failed={visit.state === 'failed'} retry={() => visit.load()} />
        ))}
    </>
  );
});
