/*
 * Shows one community board at a time, with tabs to change the board and a footer for searching,
 * writing and opening related pages. The board, the search query and the list live in the shared
 * `communityStore`, so they outlast the components here. Each change follows the same order: first
 * the board or the query is set in the store, then the list is refreshed, so that the request
 * carries the new values. The exported page checks the feature gate before any of this is mounted.
 */
import { ImageIcon, Plus, Search, UserRound } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ChangeEvent, type FormEvent, useEffect, useLayoutEffect, useState } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { Input } from '@/kit/input';
import { PageContainer, PageContent, PageFooter, PageHeader, ScrollableTabs, useTabs } from '@/page';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { useSyncStores } from '@/page/use-sync-stores';
import { CommunityBoard } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { COMMUNITY_BOARD_TABS, COMMUNITY_FEATURE_TYPE, isCommunityBoard } from '../boards';
import { communityStore } from '../community-store';
import { openComposeDrawer } from '../compose/compose-drawer';
import { PostEntries } from './post-entries';

/**
 * Created once outside the component, so that the hook gets the same array on each render.
 */
const STORES = [communityStore];

function BoardSearch() {
  const { searchPlaceholder } = useTranslation().t.ui.community;
  // Starts with the stored query, so the field is filled again when it returns after a visit to
  // the announcements, where it isn't mounted.
  const [text, setText] = useState(communityStore.searchQuery);
  function search(query: string) {
    communityStore.setSearchQuery(query);
    void communityStore.list.refresh();
  }
  // Typing changes only the local text, so the list isn't requested for each key. The query
  // reaches the store on submit, or when the field becomes empty during an active search.
  function change({ target: { value } }: ChangeEvent<HTMLInputElement>) {
    setText(value);
    // The browser's own button for clearing the field also ends the search.
    if (!value && communityStore.searchQuery) search('');
  }
  function submit(event: FormEvent) {
    // Without this, the browser would submit the form itself and reload the page.
    event.preventDefault();
    search(text);
  }
  return (
    <form role="search" className="relative min-w-0 flex-1" onSubmit={submit}>
      <Input
        type="search"
        placeholder={searchPlaceholder}
        aria-label={searchPlaceholder}
        className="pe-11 [&::-webkit-search-cancel-button]:grayscale"
        value={text}
        onChange={change}
      />
      <button
        type="submit"
        aria-label={searchPlaceholder}
        className="absolute end-0 top-0 grid size-10 place-items-center"
      >
        <Search aria-hidden className="size-4" />
      </button>
    </form>
  );
}

const BoardActions = observer(function BoardActions({ board }: { board: CommunityBoard }) {
  const { compose, mine, mediaMod } = useTranslation().t.ui.community;
  // `disable` is a number. Above 0 it blocks writing and replaces the plus icon, so 3 appears as
  // "3" on the button. At 0, `disable || null` renders nothing, whereas React would print a bare
  // 0.
  const { disable, isModerator } = communityStore;
  // On the announcements, an empty flexible span replaces the search field, so the remaining
  // buttons stay at the end of the row.
  const canWrite = board !== CommunityBoard.announcement;
  return (
    <div className="flex items-center gap-3 px-3">
      {canWrite ? <BoardSearch /> : <span className="flex-1" />}
      {canWrite && (
        <CircleButton
          aria-label={compose}
          vectorIcon={disable ? undefined : Plus}
          disabled={disable > 0}
          data-testid="community-compose"
          onClick={() => openComposeDrawer(board)}
        >
          {disable || null}
        </CircleButton>
      )}
      <CircleButton
        aria-label={mine}
        vectorIcon={UserRound}
        onClick={() => navigateTo(ROUTES.TABS_COMMUNITY_MINE)}
      />
      {isModerator && (
        <CircleButton
          aria-label={mediaMod}
          vectorIcon={ImageIcon}
          onClick={() => navigateTo(ROUTES.TABS_COMMUNITY_MEDIA_MOD)}
        />
      )}
    </div>
  );
});

const Boards = observer(function Boards() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: COMMUNITY_BOARD_TABS });
  const chosen = Number(tabsStore.tab);
  // The tab is text, so "2" becomes 2 before the check. A number that is no board, such as 7,
  // opens the announcements.
  const board = isCommunityBoard(chosen) ? chosen : CommunityBoard.announcement;
  useSyncStores(STORES);
  // A layout effect runs before the browser paints, so the posts of one board never appear on another one.
  useLayoutEffect(() => {
    // If the store already holds this board, for example when the player comes back to the page,
    // its posts and this refresh are left alone.
    if (communityStore.boardType === board) return;
    communityStore.setBoardType(board);
    void communityStore.list.refresh();
  }, [board]);
  useEffect(() => {
    void communityStore.loadMe();
  }, [board]);
  const { list } = communityStore;
  // `loadMore` is taken off the list and called on its own, so it has to work without `this`.
  const { posts, more, loading, loadMore, initialized } = list;
  // Automatic loading waits for the first load. After that, a page with a single post and `more`
  // set is followed by the next request without any scrolling.
  const onScroll = useInfiniteScroll({ count: posts.length, more, loading, loadMore, autoLoad: initialized });
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, COMMUNITY_FEATURE_TYPE)}
        headerClassName="community-page-header"
      />
      <PageContent onScroll={onScroll} data-testid="community-board">
        <PostEntries list={list} empty={t.ui.community.empty} />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />}>
        <BoardActions board={board} />
      </PageFooter>
    </PageContainer>
  );
});

export const CommunityPage = observer(function CommunityPage() {
  const { t } = useTranslation();
  // The gate is checked outside `Boards`, because the hooks in there start requests. An early
  // return inside `Boards` would either come after them or change the order of hooks.
  if (!FeatureGate.isEnabled(COMMUNITY_FEATURE_TYPE))
    return renderFeatureLockedPage(t, COMMUNITY_FEATURE_TYPE);
  return <Boards />;
});
