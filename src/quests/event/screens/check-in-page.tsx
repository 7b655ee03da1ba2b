/*
 * Shows the check-in event as a grid of days with a footer that counts the claimed ones.
 * `EventPageLayout` finds the event and passes it to the render functions, and `days` from the
 * model supplies the reward and status of each cell. A click on the claimable day sends the
 * event's id and the day's number to `EventService.claim`.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { useAsyncAction } from '@/kit/use-async-action';
import { ClaimStatus, EventType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { metClass } from '@/rules/ui/met-class';
import { EventHelper } from '../event-helper';
import { EventService } from '../event-service';
import type { CheckInEventData } from '../models/check-in-data';
import { CHECK_IN_DAYS } from '../tables/check-in';
import { EventPageLayout } from './event-page-layout';

interface CheckInDayProps {
  /**
   * One entry of the model's `days`, so this type follows the model.
   */
  day: CheckInEventData['days'][number];
  claim: () => unknown;
}

const CheckInDay = observer(function CheckInDay({ day: { day, gain, status }, claim }: CheckInDayProps) {
  const { t } = useTranslation();
  // Controls both the golden highlight and the click. Clicks on claimed or active days do nothing.
  const claimable = status === ClaimStatus.claimable;
  // The cell shows only the first asset of the day's gain. Claimed days are marked as selected,
  // and active ones are dimmed.
  return (
    <div
      data-testid={`check-in-day-${day}`}
      className={mergeClassNames(
        'flex flex-col items-center gap-1 rounded-md border panel-surface p-1 pb-2',
        claimable && 'border-gold glow-shadow-legendary',
      )}
    >
      <span className={mergeClassNames('text-xs', claimable ? 'text-gold' : 'text-muted-foreground')}>
        {t.ui.event.sevenDayQuest.nthDay(day)}
      </span>
      <AssetCell
        asset={new AssetList(gain).gain[0]}
        name={false}
        selected={status === ClaimStatus.claimed}
        onClick={() => claimable && claim()}
        className={status === ClaimStatus.active ? 'opacity-60' : undefined}
      />
    </div>
  );
});

export function CheckInPage() {
  const { t } = useTranslation();
  // One action is shared by all cells, and each cell binds its own day number to it.
  const [, claim] = useAsyncAction(EventService.claim);
  // The footer highlights the number of claimed days until the player has claimed today's reward.
  return (
    <EventPageLayout
      type={EventType.checkIn}
      columnClassName="grid grid-cols-5 content-start gap-2"
      footer={({ cfgId, data }) => (
        <div className="flex items-center justify-between gap-4 px-4 text-sm text-outline">
          <p className="min-w-0">{EventHelper.desc(t, cfgId)}</p>
          <p className="shrink-0 text-center">
            {t.ui.event.checkIn.day}
            <b className={mergeClassNames('block text-lg', !data.claimedToday && metClass(true))}>
              {t.tpl.fraction(data.claimedId, CHECK_IN_DAYS)}
            </b>
          </p>
        </div>
      )}
    >
      {({ cfgId, data }) =>
        data.days.map((day) => <CheckInDay key={day.day} day={day} claim={() => claim(cfgId, day.day)} />)
      }
    </EventPageLayout>
  );
}
