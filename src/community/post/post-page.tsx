/*
 * Shows one post with its comments, and ties the address to a visit that loads them. The post
 * itself comes from the shared store and is used only if its id is that of the visit, so a post
 * opened earlier doesn't appear under a new address. Until it is there, the state of the visit
 * chooses between a placeholder, a retry and the message that the post wasn't found.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { ConnectionManager } from '@/net/connection-manager';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { ErrorCode } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { COMMUNITY_FEATURE_TYPE } from '../boards';
import { communityStore } from '../community-store';
import { CommunityPostModMenu } from '../moderation/post-mod-menu';
import { CommentForm } from './comment-form';
import { CommentList } from './comment-list';
import { CommunityPostView } from './post-view';
import { PostVisit } from './post-visit';

/** Creates a new visit when the page opens, becomes active again or shows another post. */
function usePostVisit(enabled: boolean) {
  const { active, queries } = usePageLocation(ROUTES.TABS_COMMUNITY_POST);
  // Read from an observable, so the component that calls this hook must be an observer to notice a
  // reconnection.
  const { connected } = resolve(ConnectionManager);
  const id = queries.getString('id');
  const [{ visit, wasActive }, setState] = useState(() => ({
    visit: new PostVisit(id),
    wasActive: active,
  }));
  // Setting state during the render makes React render again at once, before the children see the
  // old visit. The new state must make this condition false, so `PostVisit` has to keep the id
  // exactly as given. An inactive page keeps its visit and only notes that it is inactive.
  if (active !== wasActive || (active && visit.postId !== id))
    setState({ visit: active ? new PostVisit(id) : visit, wasActive: active });
  // After a reconnection this loads the same visit again, so its state is kept.
  useEffect(() => {
    if (!active || !connected || !enabled || !visit.postId) return;
    visit.load().catch((error: unknown) => logger.warn('Could not load a post', error));
  }, [active, connected, enabled, visit]);
  return visit;
}

export const CommunityPostPage = observer(function CommunityPostPage() {
  const { t } = useTranslation();
  const unlocked = FeatureGate.isEnabled(COMMUNITY_FEATURE_TYPE);
  // Called before the early return because React needs the same hooks in each render. The argument
  // stops the requests while the feature is locked.
  const visit = usePostVisit(unlocked);
  if (!unlocked) return renderFeatureLockedPage(t, COMMUNITY_FEATURE_TYPE);
  const { currentPost, isModerator } = communityStore;
  const post = currentPost?.id === visit.postId ? currentPost : null;
  // An address without an id sends no request, so it must count as deleted or the placeholder
  // would stay forever.
  const isDeleted = !visit.postId || visit.state === 'deleted';
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, COMMUNITY_FEATURE_TYPE)}
        headerClassName="community-page-header min-h-0!"
      />
      <PageContent columnClassName="flex flex-col gap-4">
        {post && (
          <>
            <CommunityPostView visit={visit} post={post} />
            <CommentList visit={visit} count={post.commentCount ?? 0} />
          </>
        )}
        {!post && !isDeleted && (
          <ContentPlaceholder failed={visit.state === 'failed'} retry={() => visit.load()} />
        )}
        {!post && isDeleted && <EmptyState message={t.enum.error[ErrorCode.COMMUNITY_POST_NOT_FOUND]} />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_COMMUNITY}>
        {post && (
          <>
            {isModerator && (
              <div className="flex justify-end px-3">
                <CommunityPostModMenu postId={visit.postId} post={post} />
              </div>
            )}
            {!post.locked && <CommentForm visit={visit} />}
          </>
        )}
      </PageFooter>
    </PageContainer>
  );
});
