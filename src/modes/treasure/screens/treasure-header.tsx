/*
 * Renders the footer of the treasure page, with the remaining attempts, the countdown to the next
 * one, links to the rankings and the buttons for summoning and hunting. The values come from
 * `treasureStore`, and the buttons lead to `TreasureService`, the summon by way of a confirmation
 * dialog. Both buttons go through `unlessBossExists`, which checks the store at the time of the
 * tap and reports an error instead of acting if there is already a boss.
 */
import { Hourglass } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { CountdownChip } from '@/kit/countdown-chip';
import { useCountdown } from '@/kit/use-countdown';
import { ErrorCode, FeatureType, LeaderboardType, LineupType } from '@/proto-enums';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { LabeledValue, ModeFooter } from '../../mode-footer';
import { TreasureConfig } from '../tables/treasure-config';
import { TreasureService } from '../treasure-service';
import { treasureStore } from '../treasure-store';
import { openTreasureRankRewardsDialog, openTreasureSummonDialog } from './treasure-dialogs';

/** Each player can only have one boss at a time. */
const unlessBossExists = (action: () => unknown) => () =>
  treasureStore.bossExist ? eventBus.emit('error', ErrorCode.TREASURE_BOSS_EXISTS) : action();

/**
 * A component of its own, so that the ticking countdown renders just this button again and not the
 * whole footer.
 */
const HuntButton = observer(function HuntButton() {
  const { t } = useTranslation();
  // No attempts or a running wait disable the button. An existing boss merely dims it, because a
  // disabled button could not react to the tap and show the error.
  const { times, nextHuntAt, attention, bossExist } = treasureStore;
  // `wait` is positive until the next hunt is allowed. Meanwhile, `text` replaces the label of the
  // button.
  const [text, wait] = useCountdown(nextHuntAt);
  return (
    <PrimaryButton
      disabled={wait > 0 || times === 0}
      data-testid="treasure-hunt"
      // The button looks disabled, but a tap shows the reason.
      className={bossExist ? 'brightness-80 saturate-45' : ''}
      onClick={unlessBossExists(() => TreasureService.hunt())}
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

export const TreasureHeader = observer(function TreasureHeader() {
  const { t } = useTranslation();
  const { treasure, season, tower } = t.ui;
  // With 3 attempts left, the status shows 3 of 10. The number is styled as unmet at 0. The summon
  // button ignores the attempts, since a summon is paid with friendship sigils.
  const { times, nextRegenAt } = treasureStore;
  return (
    <ModeFooter
      endLabel={season.seasonTime}
      skip={{ id: 'treasure-skip-battle', label: treasure.skipBattle, team: LineupType.attack }}
      status={
        <>
          <LabeledValue label={tower.times}>
            <span data-testid="treasure-times" className={metClass(times > 0)}>
              {t.tpl.fraction(times, resolve(TreasureConfig).cfg.huntMaxTimes)}
            </span>
          </LabeledValue>
          <CountdownChip endAt={nextRegenAt} label={treasure.regenTime} />
        </>
      }
      links={
        <>
          <RewardsIconButton size="sm" onClick={openTreasureRankRewardsDialog} />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.treasure} size="sm" />
        </>
      }
      actions={
        <>
          <AsyncButton
            variant="outline"
            data-testid="treasure-summon"
            onClick={unlessBossExists(openTreasureSummonDialog)}
          >
            {treasure.summon}
          </AsyncButton>
          <HuntButton />
        </>
      }
    />
  );
});
