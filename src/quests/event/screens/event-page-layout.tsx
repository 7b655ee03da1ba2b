/*
 * Provides the common frame of the event pages: header, content, footer and the handling of
 * missing events. The event's id comes from the URL. It is checked against the config first and
 * then looked up in the store, and the caller's render functions run only when an event was found.
 * `EventDetailInfo` is the default footer and can also be used alone.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { CountdownChip } from '@/kit/countdown-chip';
import { EmptyState } from '@/kit/empty-state';
import { PageContainer, PageContent, PageFooter, PageHeader, renderEmptyPage, usePageLocation } from '@/page';
import { hasPendingStores } from '@/page/content-placeholder';
import type { EventType } from '@/proto-enums';
import { EventHelper } from '../event-helper';
import type { TypedEventRecord } from '../event-record';
import { eventStore } from '../event-store';
import type { EventCfg } from '../tables/event-cfg';
import { EventConfig } from '../tables/event-config';

const STORES = [eventStore];

interface EventDetailInfoProps {
  cfg: EventCfg;
  hideDescription?: boolean;
  children?: ReactNode;
  className?: string;
}

export const EventDetailInfo = observer(function EventDetailInfo({
  cfg,
  hideDescription,
  children,
  className,
}: EventDetailInfoProps) {
  const { t } = useTranslation();
  const desc = !hideDescription && EventHelper.desc(t, cfg.id);
  const endAt = EventHelper.endAt(cfg);
  // With nothing to show, the wrapper is left out too, so its padding takes no space.
  if (!desc && !endAt && !children) return null;
  return (
    <div
      className={mergeClassNames(
        'flex flex-col items-center gap-2 px-4 text-center text-sm text-outline',
        className,
      )}
    >
      {desc && <p>{desc}</p>}
      {endAt && <CountdownChip endAt={endAt} />}
      {children}
    </div>
  );
});

/**
 * Receives an event that exists, so callers don't have to handle a missing one.
 */
type Render<T extends EventType> = (event: TypedEventRecord<T>) => ReactNode;

interface EventPageLayoutProps<T extends EventType> {
  /** If the event in the URL has another type, the page shows a 404 message. */
  type: T;
  children: Render<T>;
  /** Default: the event's description and remaining time. */
  footer?: Render<T>;
  /** The message if the event isn't active. Default: a 404 message. */
  inactive?: string;
  tabs?: ReactNode;
  end?: Render<T>;
  hasResourceBarEnd?: boolean;
  hideTitle?: boolean;
  contentClassName?: string;
  columnClassName?: string;
}

/** Shows the event whose `cfgId` is in the URL. */
export const EventPageLayout = observer(function EventPageLayout<T extends EventType>({
  type,
  children,
  footer = ({ cfg }) => <EventDetailInfo cfg={cfg} />,
  inactive,
  tabs,
  end,
  hasResourceBarEnd,
  hideTitle,
  contentClassName,
  columnClassName = 'flex flex-col gap-2',
}: EventPageLayoutProps<T>) {
  // Both hooks must stay above the early returns, because React needs the same hooks in each
  // render.
  const { t } = useTranslation();
  const cfgId = usePageLocation().queries.getNumber('cfgId');
  // The config is enough for this check, so a wrong or unknown id is rejected without the event
  // store.
  if (resolve(EventConfig).tryCfg(cfgId)?.type !== type) return renderEmptyPage(t, ROUTES.TABS_EVENT);
  // The check above justifies the cast: the config with this id has the type that the caller asked
  // for.
  const event = eventStore.find(cfgId) as TypedEventRecord<T> | undefined;
  // While the store is pending, a missing event may still arrive, so the page frame is shown
  // instead of the 404 message. With `inactive`, the frame stays even after loading and shows that
  // message.
  if (!event && !hasPendingStores(STORES) && !inactive) return renderEmptyPage(t, ROUTES.TABS_EVENT);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={EventHelper.getName(t, cfgId)}
        hideTitle={hideTitle}
        end={event && end?.(event)}
        hasResourceBarEnd={hasResourceBarEnd}
        headerClassName="event-page-header"
      />
      <PageContent className={contentClassName} columnClassName={columnClassName}>
        {event ? children(event) : <EmptyState fill message={inactive} />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_EVENT} tabs={tabs}>
        {event && footer(event)}
      </PageFooter>
    </PageContainer>
  );
});
