/*
 * Shows the release notes of the type that the `type` query of the page selects. The records, the
 * loading state and failures are kept in the shared `releaseHistoryStore`: `useLoad` sets the type
 * there, scrolling to the end asks for more, and the observer renders what the store then
 * contains.
 */
import { LoaderCircle } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { EmptyState } from '@/kit/empty-state';
import { PanelList } from '@/kit/panel-list';
import { useScrollEndLoader } from '@/kit/use-scroll-end-loader';
import { PageContent, PageFooter, usePageLocation } from '@/page';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { ReleaseType } from '@/proto-enums';
import { ReadingHeader } from './reading-header';
import { type ReleaseRecord, releaseHistoryStore } from './release-history-store';
import { releaseTypeFromParam } from './release-links';
import { ReleaseNotesPanel } from './release-notes-panel';

/**
 * `bdi` isolates the version from the direction of the surrounding text, so its parts keep their
 * order in right-to-left languages.
 */
const ReleaseNoteItem = ({ release }: { release: ReleaseRecord }) => (
  <article className="flex flex-col gap-2 px-1 py-3">
    <h2 className="flex items-baseline justify-between gap-3">
      <bdi className="font-bold text-parchment">{release.version}</bdi>
      <time className="text-xs text-muted-foreground">{TimeFormat.formatDatetime(release.createdAt)}</time>
    </h2>
    {release.note && <ReleaseNotesPanel note={release.note} />}
  </article>
);

export const ChangelogList = observer(function ChangelogList({ backHref }: { backHref: string }) {
  const { release } = useTranslation().t.ui;
  const type = releaseTypeFromParam(usePageLocation().queries.getString('type'));
  const { failed, records, synced, loading } = releaseHistoryStore;
  // When a new release is available, `synced` becomes false and the list reloads.
  useLoad(async () => {
    await releaseHistoryStore.setType(type);
    // Reads `failed` from the store again, because the variable above still holds the value from
    // the time of rendering. The error tells `useLoad` that the load has failed.
    if (releaseHistoryStore.failed) throw new Error('The release notes could not be loaded');
  }, `${type} ${synced}`);
  // Disabled during a load, so that further scrolling doesn't request more records before the
  // current ones have arrived.
  const onScroll = useScrollEndLoader(() => releaseHistoryStore.loadMore(), { disabled: loading });
  // The empty message waits for `synced` and the end of loading. Otherwise, it would flash before
  // the first records arrive. After a failure, records that are already in the store stay visible
  // below the retry option.
  return (
    <>
      <ReadingHeader title={type === ReleaseType.APP ? release.app.label : release.asset.label} />
      <PageContent onScroll={onScroll}>
        {synced && !loading && !records.length && <EmptyState message={release.changelogEmpty} />}
        {failed && <ContentPlaceholder failed retry={() => releaseHistoryStore.setType(type)} />}
        {records.length > 0 && (
          <PanelList measureKey={records.length}>
            {records.map((record) => (
              <ReleaseNoteItem key={record.id} release={record} />
            ))}
          </PanelList>
        )}
        {loading && <LoaderCircle aria-hidden className="mx-auto my-4 size-6 animate-spin text-gold" />}
      </PageContent>
      <PageFooter defaultHref={backHref} />
    </>
  );
});
