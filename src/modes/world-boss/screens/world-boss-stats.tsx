import { History } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { CircleButton } from '@/kit/circle-button';
import { CountdownChip } from '@/kit/countdown-chip';
import { ErrorCode, LineupType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { BattleButton } from '@/rules/ui/battle-button';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { WorldBossSettings } from '../tables/world-boss-config';
import { type WorldBoss, WorldBossRules } from '../world-boss';
import { WorldBossService } from '../world-boss-service';
import { worldBossStore } from '../world-boss-store';
import { openWorldBossRewards } from './world-boss-rewards';

/** The client may not have heard yet that the boss is gone. */
function challengeWorldBoss() {
  const { boss } = worldBossStore;
  if (boss && Date.now() >= WorldBossRules.escapeAt(boss))
    return eventBus.emit('error', ErrorCode.WORLD_BOSS_ESCAPED);
  return beginFight(LineupType.attack, (skip) => WorldBossService.attack(skip));
}

export const WorldBossChallengeButton = observer(function WorldBossChallengeButton() {
  const { t } = useTranslation();
  const cost = resolve(WorldBossSettings).cfg.challengeCosts[worldBossStore.challengeTimes];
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

/** The way to the bosses before, whose rewards may wait. */
export const WorldBossHistoryButton = observer(function WorldBossHistoryButton() {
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

/** How the player stands, and the next fight. */
export const WorldBossStats = observer(function WorldBossStats({ boss }: { boss: WorldBoss }) {
  const { t } = useTranslation();
  const { worldBoss, word } = t.ui;
  const { length } = resolve(WorldBossSettings).cfg.challengeCosts;
  const left = Math.max(length - worldBossStore.challengeTimes, 0);
  return (
    // On low screens the rows flow into one another.
    <div className="flex flex-col gap-2 px-3 text-sm low:w-96 low:flex-row low:flex-wrap low:items-center low:justify-end low:gap-x-3">
      <div className="flex items-center justify-between gap-3 low:contents">
        <CountdownChip endAt={WorldBossRules.escapeAt(boss)} />
        <SkipBattleToggle id="world-boss-skip-battle" label={worldBoss.skipBattle} side={LineupType.attack} />
      </div>
      <div className="flex items-center gap-4 low:contents">
        <span data-testid="world-boss-my-stats" className="flex flex-1 flex-wrap gap-x-4 low:flex-none">
          <span>
            {word.rank} <b>{boss.myRank || '-'}</b>
          </span>
          <span>
            {worldBoss.myDamage} <b>{boss.myDamage > 0 ? formatCompact(t, boss.myDamage) : '-'}</b>
          </span>
        </span>
        <WorldBossHistoryButton />
        <RewardsIconButton size="sm" onClick={() => openWorldBossRewards(boss.cfgId)} />
      </div>
      <div className="flex items-center justify-end gap-3 low:contents">
        <span data-testid="world-boss-challenge-times">
          {worldBoss.challengeTimes}{' '}
          <span className={metClass(left > 0)}>{t.tpl.fraction(left, length)}</span>
        </span>
        <WorldBossChallengeButton />
      </div>
    </div>
  );
});
