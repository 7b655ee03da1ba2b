/*
 * Draws a `PostList` in whichever state it is: a placeholder, a retry after a failure, a message
 * when there is nothing, or the posts themselves. Announcements get their own kind of entry,
 * without a delete button.
 */
import { observer } from 'mobx-react-lite';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { VirtualList } from '@/kit/virtual-list';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { playerStore } from '@/player/player-store';
import { CommunityBoard } from '@/proto-enums';
import type { CommunityPostPb } from '../messages';
import type { PostList } from '../post-list';
import { CommunityAnnouncementEntry, CommunityPostEntry } from './post-entry';

export const openPost = (id?: string | null) => navigateTo(ROUTES.TABS_COMMUNITY_POST, { id });

interface PostEntriesProps {
  list: PostList;
  /** Shown if the list is empty. */
  empty: string;
  /** Adds a delete button to the player's own posts. */
  onDelete?: (post: CommunityPostPb) => void;
}

export const PostEntries = observer(function PostEntries({ list, empty, onDelete }: PostEntriesProps) {
  const { posts, loading, initialized, failed } = list;
  if (!posts.length) {
    // The message needs a load that has finished successfully. Until then, an empty list only
    // means that nothing has arrived yet.
    if (initialized && !loading && !failed) return <EmptyState message={empty} />;
    // A failure counts only while nothing is loading, so a retry shows the placeholder as loading
    // instead of failed.
    return <ContentPlaceholder failed={failed && !loading} retry={() => list.refresh()} />;
  }
  const open = ({ id }: CommunityPostPb) => void openPost(id);
  // Once there are posts, they stay visible during a refresh and after a failed one. Loading only
  // adds a strip below them.
  return (
    <>
      <VirtualList>
        {posts.map((post) =>
          post.boardType === CommunityBoard.announcement ? (
            <CommunityAnnouncementEntry key={post.id} post={post} onClick={open} />
          ) : (
            <CommunityPostEntry
              key={post.id}
              post={post}
              onClick={open}
              onDelete={post.authorId === playerStore.id ? onDelete : undefined}
            />
          ),
        )}
      </VirtualList>
      {loading && (
        <div className="relative h-10">
          <LoadingOverlay loading />
        </div>
      )}
    </>
  );
});
