/*
 * Shows the damage ranking of one boss as a list of players. The rows live in a `DamageRanking`
 * obtained from `worldBossStore`, and this component triggers its loading and sorts a copy for
 * display. It shows a placeholder until the first page has loaded, and a message if the ranking is
 * empty.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { EmptyState } from '@/kit/empty-state';
import { usePageVisible } from '@/page';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { PlayerEntry } from '@/social/player/player-entry';
import { LeaderboardRankRow } from '../../leaderboard/screens/leaderboard-rank-row';
import type { WorldBossDamage } from '../world-boss';
import { worldBossStore } from '../world-boss-store';

interface WorldBossDamagesProps {
  bossId: string;
  /** Sorts the rows. Default: by rank. */
  sort?(damages: readonly WorldBossDamage[]): readonly WorldBossDamage[];
  /**
   * Passed to every row as `featured`, together with the rank.
   */
  enlargeFirst?: boolean;
}

export const WorldBossDamages = observer(function WorldBossDamages({
  bossId,
  sort = (damages) => damages.toSorted((a, b) => a.rank - b.rank),
  enlargeFirst = false,
}: WorldBossDamagesProps) {
  const { t } = useTranslation();
  const ranking = worldBossStore.rankingOf(bossId);
  // Load the ranking when the page is shown and when the store has reloaded.
  const isDue = usePageVisible() && !worldBossStore.loading;
  // While the load isn't due, the callback sends nothing. The key changes when `isDue` flips, so a
  // store reload (true, false, true) leads to a new load. `loadOrThrow` throws only without older
  // rows, which otherwise stay visible.
  const loading = useLoad(async () => isDue && ranking.loadOrThrow(), `${bossId} ${isDue}`);
  if (!ranking.loaded) return <ContentPlaceholder {...loading} />;
  const damages = sort(ranking.damages);
  // Reached only after a successful load, so an empty list really means that no damage is
  // recorded.
  if (!damages.length) return <EmptyState message={t.ui.worldBoss.historyEmpty} />;
  return (
    <div data-testid="world-boss-damages" className="flex flex-col gap-1.5">
      {damages.map(({ playerId, damage, rank }) => (
        <div key={playerId} data-testid={`world-boss-damage-${playerId}`}>
          <LeaderboardRankRow
            rank={rank}
            featured={enlargeFirst}
            main={<PlayerEntry playerId={playerId} />}
            value={formatCompact(t, damage)}
            valueLabel={t.ui.battle.stat.damage}
          />
        </div>
      ))}
    </div>
  );
});
