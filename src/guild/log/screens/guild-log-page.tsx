/*
 * Shows the guild log as a list that grows while the user scrolls. The page reads the records and
 * the loading state from `guildLogStore` and passes them to `useInfiniteScroll`, which gets the
 * store's `loadMore` for the next page. Each record becomes a row with an avatar or the guild
 * badge, the text and the time.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { PanelList } from '@/kit/panel-list';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { PlayerAvatarButton } from '@/social/player/player-entry';
import { GuildHelper } from '../../guild-helper';
import { guildStore } from '../../guild-store';
import { GuildBadgeIcon } from '../../screens/guild-facts';
import type { GuildLog } from '../guild-log';
import { guildLogStore } from '../guild-log-store';

/**
 * The stores that the page hands to `PageContainer`. `guildStore` is needed as well, because rows
 * without a player show the badge of the guild.
 */
const STORES = [guildStore, guildLogStore];

const GuildLogRow = observer(function GuildLogRow({ log }: { log: GuildLog }) {
  const { t } = useTranslation();
  const text = GuildHelper.logText(t, log);
  // An entry without a text gets no row, but it still counts in `records.length`, which decides
  // whether the empty message appears.
  if (!text) return null;
  return (
    <div data-testid="guild-log" className="flex items-center gap-3 py-2 text-sm">
      {log.playerId ? (
        <PlayerAvatarButton playerId={log.playerId} className="w-10" />
      ) : (
        <GuildBadgeIcon badge={guildStore.guild?.badge ?? 0} className="size-10" />
      )}
      <p className="min-w-0 flex-1 leading-relaxed">{text}</p>
      <time className="shrink-0 text-xs text-muted-foreground">
        {TimeFormat.formatPast(t, log.createdAt)}
      </time>
    </div>
  );
});

export const GuildLogPage = observer(function GuildLogPage() {
  const { t } = useTranslation();
  const { log } = t.ui.guild;
  const { records, more, loading, loadingMore, synced, loadMore } = guildLogStore;
  // The store's own fetch and the loading of further pages have separate flags. Either one
  // suppresses the empty message, so that it doesn't appear before the first records arrive.
  const busy = loading || loadingMore;
  const onScroll = useInfiniteScroll({
    count: records.length,
    more,
    loading: busy,
    loadMore,
    autoLoad: synced,
  });
  // This check has to stay below the hooks: React requires the same hooks in every render, even if
  // the feature gets locked or unlocked in between.
  if (!FeatureGate.isEnabled(FeatureType.guild)) return renderFeatureLockedPage(t, FeatureType.guild);
  return (
    <PageContainer stores={STORES}>
      <PageHeader title={log.label} headerClassName="guild-log-page-header" />
      <PageContent onScroll={onScroll}>
        {records.length > 0 && (
          <PanelList>
            {records.map((record) => (
              <GuildLogRow key={record.id} log={record} />
            ))}
          </PanelList>
        )}
        {!records.length && !busy && <EmptyState message={log.empty} />}
        {records.length > 0 && busy && (
          <div className="relative h-10">
            <LoadingOverlay loading />
          </div>
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_GUILD} />
    </PageContainer>
  );
});
