import { Hourglass } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { CountdownChip } from '@/kit/countdown-chip';
import { useCountdown } from '@/kit/use-countdown';
import { ErrorCode, FeatureType, LeaderboardType, LineupType } from '@/proto-enums';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { AttentionDot } from '@/attention/attention-dots';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { TreasureConfig } from '../tables/treasure-config';
import { TreasureService } from '../treasure-service';
import { treasureStore } from '../treasure-store';
import { openTreasureRankRewardsDialog, openTreasureSummonDialog } from './treasure-dialogs';

/** Another boss comes only when the player's own has fallen. */
const withoutOwnBoss = (run: () => unknown) => () =>
  treasureStore.bossExist ? eventBus.emit('error', ErrorCode.TREASURE_BOSS_EXISTS) : run();

const HuntButton = observer(function HuntButton() {
  const { t } = useTranslation();
  const { times, nextHuntAt, attention, bossExist } = treasureStore;
  const [text, wait] = useCountdown(nextHuntAt);
  return (
    <PrimaryButton
      disabled={wait > 0 || times === 0}
      data-testid="treasure-hunt"
      // Dim, but it still answers why there is nothing to hunt.
      className={bossExist ? 'brightness-80 saturate-45' : ''}
      onClick={withoutOwnBoss(() => TreasureService.hunt())}
    >
      {wait > 0 ? (
        <>
          <Hourglass aria-hidden className="size-4" />
          {text}
        </>
      ) : (
        t.ui.treasure.hunt
      )}
      <AttentionDot value={attention} />
    </PrimaryButton>
  );
});

/** On low screens the rows flow into one another. */
const ROW_CLASS = 'flex flex-wrap items-center gap-x-3 gap-y-2 low:contents';

/** The season, the attempts and the ways to a boss. */
export const TreasureHeader = observer(function TreasureHeader() {
  const { t } = useTranslation();
  const { treasure, season, tower } = t.ui;
  const { times, nextRegenAt } = treasureStore;
  return (
    <div className="flex flex-col gap-2 px-3 low:w-96 low:flex-row low:flex-wrap low:items-center low:justify-end low:gap-x-3">
      <div className={ROW_CLASS}>
        <CountdownChip endAt={Calendar.endOfWeek(Date.now())} label={season.seasonTime} />
        <SkipBattleToggle
          id="treasure-skip-battle"
          label={treasure.skipBattle}
          side={LineupType.attack}
          className="ms-auto low:ms-0"
        />
      </div>
      <div className={ROW_CLASS}>
        <span data-testid="treasure-times" className="text-sm">
          {tower.times}{' '}
          <span className={metClass(times > 0)}>
            {t.tpl.fraction(times, resolve(TreasureConfig).cfg.huntMaxTimes)}
          </span>
        </span>
        <CountdownChip endAt={nextRegenAt} label={treasure.regenTime} />
        <span className="ms-auto flex gap-2 low:ms-0">
          <RewardsIconButton size="sm" onClick={openTreasureRankRewardsDialog} />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.treasure} size="sm" />
        </span>
      </div>
      <div className={mergeClassNames(ROW_CLASS, 'justify-end')}>
        <AsyncButton
          variant="outline"
          data-testid="treasure-summon"
          onClick={withoutOwnBoss(openTreasureSummonDialog)}
        >
          {treasure.summon}
        </AsyncButton>
        <HuntButton />
      </div>
    </div>
  );
});
