/*
 * Shows the wiki as a drawer with a search field and a list of entries. The keyword lives in
 * `wikiSearchStore` rather than in the component, so typing, a tap on a link and `openWikiDrawer`
 * all take the same path: they update the store, and the observer renders the new results.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n-shared';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialogOnce } from '@/kit/open-dialog';
import { SearchInput } from '@/kit/search-input';
import { Separator } from '@/kit/separator';
import { VirtualList } from '@/kit/virtual-list';
import { ItemSourceType } from '@/rules/obtain/item-sources';
import { type WikiEntry, wikiSearchStore } from '../wiki-search-store';
import { WikiEntryView } from './wiki-entry-view';

/**
 * Map entries are identified by `mapId`, the others by `cfgId`. The type in front keeps an item 12
 * and an NPC 12 apart.
 */
const keyOf = (entry: WikiEntry) =>
  `${entry.type}-${entry.type === ItemSourceType.map ? entry.mapId : entry.cfgId}`;

const search = (keyword: string) => wikiSearchStore.updateKeyword(keyword);

const WikiDrawer = observer(function WikiDrawer() {
  const { t, locale } = useTranslation();
  const { keyword, filtered } = wikiSearchStore;
  // The store rebuilds its translated index only inside `updateKeyword`, so a change of language
  // has to search again with the same keyword. The keyword isn't a dependency, because each change
  // to it has already gone through `search`.
  useEffect(() => search(wikiSearchStore.keyword), [locale]);
  return (
    <DrawerModal>
      <DrawerContent fillHeight>
        <DrawerHeader>
          <DrawerTitle>{t.ui.adventure.wiki.label}</DrawerTitle>
        </DrawerHeader>
        <SearchInput
          label={t.ui.adventure.wiki.label}
          value={keyword}
          onChange={search}
          className="mx-4 mb-2"
        />
        {/* A new search scrolls back to the top. */}
        <DrawerScroll key={keyword}>
          {filtered.length ? (
            <VirtualList>
              {filtered.map((entry, index) => (
                <div key={keyOf(entry)}>
                  {index > 0 && <Separator />}
                  <WikiEntryView entry={entry} />
                </div>
              ))}
            </VirtualList>
          ) : (
            <EmptyState fill message={t.ui.adventure.wiki.empty} />
          )}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/** If the wiki is already open, only the keyword changes. */
export function openWikiDrawer(keyword = '') {
  // Comes first, so that the drawer has its index and results on the first render.
  search(keyword);
  openDialogOnce('wiki', () => <WikiDrawer />);
}
