/*
 * Renders one ended boss of the history with the player's rank, the outcome and, if the player has
 * a rank, the reward with its claim button. The boss comes in as a prop from the store's history.
 * A claim goes through WorldBossService, which then has the store replace that history entry, so
 * the button changes when the new object arrives. A second button opens the damage ranking of the
 * same boss, which is loaded page by page from the store.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { SectionEntry } from '@/kit/section-entry';
import { Separator } from '@/kit/separator';
import { playerStore } from '@/player/player-store';
import { FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureTable } from '@/rules/features/feature-table';
import { AssetInlineList } from '@/rules/ui/asset-line';
import { type WorldBoss, WorldBossRules } from '../world-boss';
import { WorldBossService } from '../world-boss-service';
import { worldBossStore } from '../world-boss-store';
import { WorldBossDamages } from './world-boss-damages';

interface BossProps {
  boss: WorldBoss;
}

/**
 * The dialog puts the player's own row first. It looks the ranking up again whenever the end of
 * the list is reached, because the store drops its rankings when the current boss changes, and a
 * reference kept from the first render could then be outdated.
 */
function HistoryDamagesDialog({ boss: { id, cfgId } }: BossProps) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent data-testid="world-boss-history-damages-dialog">
        <DialogHeader>
          <DialogTitle>{t.cfg.worldBoss[cfgId]?.name}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea onReachEnd={() => worldBossStore.rankingOf(id).loadMore()}>
          <Separator>{t.ui.worldBoss.damages}</Separator>
          <WorldBossDamages
            bossId={id}
            sort={(damages) => WorldBossRules.withPlayerFirst(damages, playerStore.id)}
          />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/**
 * Render this only for a rank above 0, because the reward table returns its last entry for rank 0
 * as well. The assets shown already include the cut for an escaped boss: rank 3 is worth 54,000
 * gold, of which 80 % or 43,200 remain.
 */
const RankReward = observer(function RankReward({ boss }: BossProps) {
  const { word } = useTranslation().t.ui;
  return (
    <div className="flex items-center justify-between gap-3">
      <AssetInlineList
        assets={new AssetList(WorldBossRules.rankGain(boss)).gain}
        className="flex-row gap-4"
      />
      <AsyncButton
        disabled={boss.claimed}
        data-testid="world-boss-history-claim"
        onClick={() => WorldBossService.claim(boss.id)}
      >
        {boss.claimed ? word.claimed : word.claim}
      </AsyncButton>
    </div>
  );
});

export const WorldBossHistoryItem = observer(function WorldBossHistoryItem({ boss }: BossProps) {
  const { t } = useTranslation();
  const { worldBoss, word } = t.ui;
  // This picks the label and colour of the outcome. The percentage next to it comes from the rules
  // as a whole number, so it is divided by 100 for formatPercent: 80 becomes 0.8.
  const escaped = WorldBossRules.isEscaped(boss);
  return (
    <SectionEntry
      data-testid={`world-boss-history-item-${boss.id}`}
      title={t.cfg.worldBoss[boss.cfgId]?.name}
      subtitle={
        <span data-testid="world-boss-history-rank">
          {boss.myRank > 0 ? `${word.rank} ${boss.myRank}` : worldBoss.notParticipated}
        </span>
      }
    >
      <div className="flex items-center justify-between">
        <div data-testid="world-boss-history-outcome" className="flex gap-3 text-sm">
          <span className={escaped ? 'text-yellow-300' : 'text-green-400'}>
            {escaped ? worldBoss.outcomeEscaped : worldBoss.outcomeKilled}
          </span>
          <span>{worldBoss.rankGainPct(formatPercent(t, WorldBossRules.rankGainPct(boss) / 100))}</span>
        </div>
        <CircleButton
          size="sm"
          packedIcon={resolve(FeatureTable).cfg(FeatureType.leaderBoard).icon}
          aria-label={worldBoss.damages}
          onClick={() => openDialog(() => <HistoryDamagesDialog boss={boss} />)}
        />
      </div>
      {boss.myRank > 0 && <RankReward boss={boss} />}
    </SectionEntry>
  );
});
