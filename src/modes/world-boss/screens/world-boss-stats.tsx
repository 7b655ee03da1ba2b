/*
 * Builds the footer of the world boss page: the player's rank and damage, the remaining attempts,
 * and the buttons for challenge, rewards and history. The store's count of used attempts drives
 * both the price on the challenge button and the number of attempts left. A click checks the
 * escape time first and then hands over to beginFight, which gets WorldBossService.attack as its
 * action.
 */
import { History } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { CircleButton } from '@/kit/circle-button';
import { ErrorCode, LineupType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { BattleButton } from '@/rules/ui/battle-button';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { LabeledValue, ModeFooter } from '../../mode-footer';
import { WorldBossSettings } from '../tables/world-boss-config';
import { type WorldBoss, WorldBossRules } from '../world-boss';
import { WorldBossService } from '../world-boss-service';
import { worldBossStore } from '../world-boss-store';
import { openWorldBossRewards } from './world-boss-rewards';

/** The boss might have escaped since the last update, so check the time. */
function challengeWorldBoss() {
  const { boss } = worldBossStore;
  // The exact moment of escape already counts as escaped. A boss that spawned 24 hours ago to the
  // millisecond is refused with an error message, and no request is sent.
  if (boss && Date.now() >= WorldBossRules.escapeAt(boss))
    return eventBus.emit('error', ErrorCode.WORLD_BOSS_ESCAPED);
  // Both callbacks read the store when they are called and not now, so they see a boss that has
  // changed or vanished since the click. The attack looks up the boss id itself for the same
  // reason.
  return beginFight(
    LineupType.attack,
    (skip) => WorldBossService.attack(skip),
    () => !worldBossStore.boss,
  );
}

export const WorldBossChallengeButton = observer(function WorldBossChallengeButton() {
  const { t } = useTranslation();
  // An empty cost and a missing cost mean different things. With 0 or 1 used attempts the cost is
  // an empty list, which is truthy, so the fight is free. With 2 or 3 it is 50 diamonds. With 4 it
  // is undefined, which disables the button.
  const { challengeCost: cost } = worldBossStore;
  const price = new AssetList(cost);
  return (
    <BattleButton
      bounce={false}
      cost={price.cost}
      disabled={!cost || !price.enough}
      data-testid="world-boss-challenge"
      onClick={challengeWorldBoss}
    >
      {t.ui.worldBoss.challenge}
    </BattleButton>
  );
});

/** The red dot shows that there are unclaimed rewards. */
export const WorldBossHistoryButton = observer(function WorldBossHistoryButton() {
  // The dot reads the store during rendering, so it disappears once the last open reward is
  // claimed. Before the store has loaded, it stays off.
  const { t } = useTranslation();
  return (
    <CircleButton
      size="sm"
      vectorIcon={History}
      aria-label={t.ui.worldBoss.history}
      data-testid="world-boss-history-button"
      onClick={() => navigateTo(ROUTES.TABS_WORLD_BOSS_HISTORY)}
    >
      <AttentionDot value={worldBossStore.attention} />
    </CircleButton>
  );
});

/**
 * The boss comes from the page, but the used attempts are read from the store here, so the counter
 * already drops when a fight starts playing. A rank or damage of 0 is shown as a dash.
 */
export const WorldBossStats = observer(function WorldBossStats({ boss }: { boss: WorldBoss }) {
  const { t } = useTranslation();
  const { worldBoss, word } = t.ui;
  // The list has one entry per attempt, so its length is also the limit. Adding a cost adds an
  // attempt.
  const { length } = resolve(WorldBossSettings).cfg.challengeCosts;
  // With 4 entries and 1 used attempt, 3 are left. The lower bound keeps the display at 0 if the
  // server reports more used attempts than the table has entries.
  const left = Math.max(length - worldBossStore.challengeTimes, 0);
  return (
    <ModeFooter
      endAt={WorldBossRules.escapeAt(boss)}
      skip={{ id: 'world-boss-skip-battle', label: worldBoss.skipBattle, team: LineupType.attack }}
      status={
        <span data-testid="world-boss-my-stats" className="contents">
          <LabeledValue label={word.rank}>{boss.myRank || '-'}</LabeledValue>
          <LabeledValue label={worldBoss.myDamage}>
            {boss.myDamage > 0 ? formatCompact(t, boss.myDamage) : '-'}
          </LabeledValue>
        </span>
      }
      links={
        <>
          <WorldBossHistoryButton />
          <RewardsIconButton size="sm" onClick={() => openWorldBossRewards(boss.cfgId)} />
        </>
      }
      actions={
        <>
          <LabeledValue label={worldBoss.challengeTimes}>
            <span data-testid="world-boss-challenge-times" className={metClass(left > 0)}>
              {t.tpl.fraction(left, length)}
            </span>
          </LabeledValue>
          <WorldBossChallengeButton />
        </>
      }
    />
  );
});
