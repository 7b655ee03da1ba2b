/*
 * Lists the stages of the event as cards sorted by claim status, each with a link to the diamond
 * store. A stage's id doubles as the number of days it needs, so progress is capped at it: on day
 * 5, stage 3 shows 3 of 3 and stage 7 shows 5 of 7. These stages have no condition of their own,
 * so each title uses that of the event.
 */
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EventType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { ConditionList } from '@/rules/ui/condition-list';
import { EventPageLayout } from './event-page-layout';
import { EventStageCard } from './event-stage-card';

/** Rewards for the number of days with a purchase. */
export function PayDaysPage() {
  const { t } = useTranslation();
  return (
    <EventPageLayout type={EventType.payDays}>
      {({ cfg, data }) =>
        ClaimStatusRules.sortByStatus(data.stages).map((stage) => (
          <EventStageCard
            key={stage.cfg.id}
            eventId={cfg.id}
            stage={stage}
            title={<ConditionList cond={cfg.cond} hideValue />}
            titleSize="sm"
            subtitle={
              <>
                {t.ui.event.payDays.days}{' '}
                {t.tpl.fraction(Math.min(data.currentDay, stage.cfg.id), stage.cfg.id)}
              </>
            }
            routes={[ROUTES.TABS_DIAMOND_STORE]}
          />
        ))
      }
    </EventPageLayout>
  );
}
