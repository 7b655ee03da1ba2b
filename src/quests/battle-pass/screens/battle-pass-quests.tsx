/*
 * Shows the quests of one type and, in the footer, the time left in their period. The tab takes
 * the sorted quests from `battlePassStore`, and each entry shows progress, points and one button.
 * Claiming goes through `BattlePassService`, and because the components are observers, a change in
 * the store renders them again.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncButton } from '@/kit/async-button';
import { CountdownChip } from '@/kit/countdown-chip';
import { ProgressBar } from '@/kit/progress-bar';
import { SectionEntry } from '@/kit/section-entry';
import { ClaimStatus, CondType, ShopType } from '@/proto-enums';
import { condProgressValue } from '@/rules/conditions/cond-progress';
import { ClaimButton } from '@/rules/ui/claim-button';
import { ConditionList } from '@/rules/ui/condition-list';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { metClass } from '@/rules/ui/met-class';
import type { BattlePassQuest } from '../battle-pass-records';
import { BattlePassService } from '../battle-pass-service';
import { battlePassStore } from '../battle-pass-store';
import { BattlePassConfig } from '../tables/battle-pass-config';
import type { BattlePassQuestType } from '../tables/battle-pass-quests';

const BattlePassQuestEntry = observer(function BattlePassQuestEntry({ quest }: { quest: BattlePassQuest }) {
  const { t } = useTranslation();
  const { cfg, status } = quest;
  // The second argument is true as soon as the quest is no longer active, so the progress of a
  // completed quest doesn't depend on the counter alone.
  const { value, maxValue } = condProgressValue(cfg.cond, status !== ClaimStatus.active);
  // Only the first route is used. The login quest has none, so it shows the claim button even
  // while it is active.
  const [route] = cfg.routes;
  const claim = async () => {
    // The message appears only after a successful claim. `void` marks that nobody waits for the
    // event to be handled.
    if (await BattlePassService.questClaim(cfg.id))
      void eventBus.emit('notifier', 'success', `${t.ui.battlePass.point} +${cfg.point}`);
  };
  return (
    <SectionEntry contentClassName="flex-row items-center justify-between gap-3">
      <div className="flex min-w-0 flex-1 flex-col gap-2">
        {cfg.cond.type === CondType.always ? (
          <span className="text-sm">{t.ui.battlePass.loginToday}</span>
        ) : (
          <ConditionList cond={cfg.cond} hideValue achieved={status === ClaimStatus.claimed} />
        )}
        <ProgressBar variant="compact" value={value} maxValue={maxValue} label />
        <span className="text-xs">
          {t.ui.battlePass.point}{' '}
          <b dir="ltr" className={metClass(true)}>
            +{cfg.point}
          </b>
        </span>
      </div>
      {route && status === ClaimStatus.active ? (
        <AsyncButton variant="outline" size="sm" onClick={() => navigateTo(route)}>
          {t.ui.word.goto}
        </AsyncButton>
      ) : (
        <ClaimButton size="sm" status={status} claim={claim} />
      )}
    </SectionEntry>
  );
});

export const BattlePassQuestTab = observer(function BattlePassQuestTab({
  type,
}: {
  type: BattlePassQuestType;
}) {
  // Filtering keeps the order, so the quests of one type stay sorted by status.
  return battlePassStore.sortedQuests
    .filter(({ cfg }) => cfg.type === type)
    .map((quest) => <BattlePassQuestEntry key={quest.cfg.id} quest={quest} />);
});

/**
 * Returns the end of the current period as a timestamp. The daily end comes from the server clock
 * alone, so it is known even before the pass has loaded. The weekly and seasonal ends are derived
 * from the stored dates. While such a date is still 0, `&&` returns that 0 and no end is
 * calculated from it.
 */
function periodEnd(type: BattlePassQuestType) {
  const { weeklyResetAt, seasonalResetAt } = battlePassStore;
  if (type === 'daily') return TimeFormat.endOfDay(ServerClock.now);
  if (type === 'weekly') return weeklyResetAt && TimeFormat.endOfWeek(weeklyResetAt);
  return seasonalResetAt && resolve(BattlePassConfig).seasonEnd(seasonalResetAt);
}

export const BattlePassQuestFooter = observer(function BattlePassQuestFooter({
  type,
}: {
  type: BattlePassQuestType;
}) {
  const { t } = useTranslation();
  // The countdown gets its end from `periodEnd` on each render, so a new reset date in the store
  // moves it without any further step.
  return (
    <div className="flex items-center justify-center gap-4 px-3 text-sm text-outline">
      <CountdownChip endAt={periodEnd(type)} />
      <span>
        {t.ui.battlePass.point} <b>{formatNumber(t, battlePassStore.point)}</b>
      </span>
      <StoreLinkButton type={ShopType.hero} size="sm" />
    </div>
  );
});
