import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { ConnectionManager } from '@/net/connection-manager';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  usePageVisible,
  useTabs,
} from '@/page';
import { FeatureGate } from '@/rules/features/feature-gate';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import {
  COMMUNITY_FEATURE_TYPE,
  COMMUNITY_MINE_TAB_FAVORITES,
  COMMUNITY_MINE_TABS,
  mineTabBoard,
} from '../boards';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';
import { PostList } from '../post-list';
import { PostEntries } from './post-entries';

const OwnPosts = observer(function OwnPosts() {
  const { mine, mineEmpty, favoritesEmpty, confirmDelete } = useTranslation().t.ui.community;
  const tabsStore = useTabs({ defs: COMMUNITY_MINE_TABS });
  const { tab } = tabsStore;
  const isFavorites = tab === COMMUNITY_MINE_TAB_FAVORITES;
  const { connected } = resolve(ConnectionManager);
  const canLoad = usePageVisible() && connected;
  const list = useMemo(
    () =>
      new PostList(
        () => ({ boardType: mineTabBoard(tab), mine: !isFavorites, favorited: isFavorites }),
        (posts) => communityStore.prefetch(posts),
      ),
    [tab, isFavorites],
  );
  // Load the posts when the page appears, and again after a reconnection: if the response to a deletion was lost, the
  // list still contains the deleted post.
  useEffect(() => {
    if (canLoad) void list.refresh();
  }, [canLoad, list]);

  // Keep the posts of the previous tab until those of the new tab have loaded.
  const [shownList, setShownList] = useState(list);
  if (shownList !== list && (list.initialized || !connected || !shownList.posts.length)) setShownList(list);

  const confirmDeletion = ({ id }: { id?: string | null }) =>
    openConfirmDialog(
      async () => {
        if (!(await CommunityService.deletePost(id!))) return false;
        shownList.remove(id!);
        // If the player changed the tab just before, the list of the new tab might have loaded while the confirmation
        // was open. It can contain the post, too.
        list.remove(id!);
        if (!list.posts.length && list.more) void list.refresh();
        communityStore.removePost(id!);
        return true;
      },
      { text: confirmDelete },
    );

  return (
    <PageContainer>
      <PageHeader title={mine} headerClassName="community-mine-page-header" />
      <PageContent data-testid="community-mine">
        <PostEntries
          list={shownList}
          empty={isFavorites ? favoritesEmpty : mineEmpty}
          onDelete={isFavorites ? undefined : confirmDeletion}
        />
      </PageContent>
      <PageFooter
        hideTopBorder
        defaultHref={ROUTES.TABS_COMMUNITY}
        tabs={<ScrollableTabs tabsStore={tabsStore} />}
      />
    </PageContainer>
  );
});

export const CommunityMinePage = observer(function CommunityMinePage() {
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(COMMUNITY_FEATURE_TYPE))
    return renderFeatureLockedPage(t, COMMUNITY_FEATURE_TYPE);
  return <OwnPosts />;
});
