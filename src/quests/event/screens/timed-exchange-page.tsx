/*
 * Lists exchange offers, each with its reward, the uses left and a button that shows the cost. The
 * button opens a quantity dialog, and confirming it sends the chosen count to the event service.
 * The page adds a resource bar for the event's own item and a footer with a link to the campaign.
 * Entries are observed, so they redraw when observable stage data that they read changes.
 */
import { observer } from 'mobx-react-lite';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { RichText, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { SectionEntry } from '@/kit/section-entry';
import { EventType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { metClass } from '@/rules/ui/met-class';
import { openQuantityDialog } from '@/rules/ui/quantity-dialog';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { EventService } from '../event-service';
import type { TimedExchangeStage } from '../models/stages';
import { EventDetailInfo, EventPageLayout } from './event-page-layout';

/**
 * `isExchangeable` alone enables the button, while `remaining` sets the colour of the counter. The
 * counter runs down: with a limit of 5 and two uses, 3 remain and it shows 3 of 5.
 */
const TimedExchangeEntry = observer(function TimedExchangeEntry({
  eventId,
  stage: { cfg, remaining, isExchangeable },
}: {
  eventId: number;
  stage: TimedExchangeStage;
}) {
  const { t } = useTranslation();
  // Costs and gains go into one list, which gives them back separately as `cost` and `gain`. The
  // dialog gets the whole list, the entry shows each side in its own place.
  const assets = new AssetList([...cfg.cost, ...cfg.gain]);
  // The dialog's limit is the number of uses left. With 3 left, the player may confirm 2, and
  // `claim` then gets 2 as its third argument.
  const exchange = () =>
    openQuantityDialog({
      title: t.ui.event.timedExchange.dialog,
      assets,
      limit: remaining,
      onConfirm: (count) => EventService.claim(eventId, cfg.id, count),
    });
  return (
    <SectionEntry contentClassName="flex-row items-center justify-between gap-3">
      <AssetCellList assets={assets.gain} className="w-16 shrink-0 items-center" />
      <div className="flex flex-col items-end gap-2">
        <span className="text-xs">
          {t.ui.event.remaining}{' '}
          <span className={metClass(remaining > 0)}>{t.tpl.fraction(remaining, cfg.limit)}</span>
        </span>
        <AsyncButton variant="outline" disabled={!isExchangeable} onClick={exchange}>
          <AssetCostList assets={assets.cost} />
          {t.ui.word.exchange}
        </AsyncButton>
      </div>
    </SectionEntry>
  );
});

/** During the event, players can exchange items that they find in the campaign. */
export function TimedExchangePage() {
  const { t } = useTranslation();
  // `inactive` goes to the layout, the other two texts to the footer. `dropTip` is rendered as a
  // rich text template, so it may contain markup that `tips`, a plain paragraph, would show
  // literally.
  const { dropTip, inactive, tips } = t.ui.event.timedExchange;
  return (
    <EventPageLayout
      type={EventType.timedExchange}
      inactive={inactive}
      end={({ cfg }) => <ResourceBar assets={new AssetList(cfg.gain).gain} />}
      hasResourceBarEnd
      hideTitle
      columnClassName="grid content-start gap-2 min-h-full md:grid-cols-2"
      footer={({ cfg }) => (
        <EventDetailInfo cfg={cfg} className="gap-1">
          <div className="flex flex-wrap items-baseline justify-center gap-x-2">
            <RichText tpl={dropTip} />
            <Button variant="link" size="xs" onClick={() => navigateTo(ROUTES.TABS_CAMPAIGN)}>
              {t.ui.word.goto}
            </Button>
          </div>
          <p className="text-xs">{tips}</p>
        </EventDetailInfo>
      )}
    >
      {({ cfgId, data }) =>
        data.stages.map((stage) => <TimedExchangeEntry key={stage.cfg.id} eventId={cfgId} stage={stage} />)
      }
    </EventPageLayout>
  );
}
