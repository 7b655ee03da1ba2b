import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { PlayerEntry } from '@/social/player/player-entry';
import { LeaderboardRankRow } from '../../leaderboard/screens/leaderboard-rank-row';
import type { WorldBossDamage } from '../world-boss';

interface WorldBossDamagesProps {
  damages: readonly WorldBossDamage[];
  /** The first three stand out. */
  podium?: boolean;
}

/** Who has done how much damage, in the order that is given. */
export function WorldBossDamages({ damages, podium = false }: WorldBossDamagesProps) {
  const { t } = useTranslation();
  return (
    <div data-testid="world-boss-damages" className="flex flex-col gap-1.5">
      {damages.map(({ playerId, damage, rank }) => (
        <div key={playerId} data-testid={`world-boss-damage-${playerId}`}>
          <LeaderboardRankRow
            rank={rank}
            featured={podium && rank <= 3}
            main={<PlayerEntry playerId={playerId} />}
            value={formatCompact(t, damage)}
            valueLabel={t.ui.battle.stat.damage}
          />
        </div>
      ))}
    </div>
  );
}
