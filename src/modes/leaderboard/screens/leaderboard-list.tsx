/*
 * Loads one leaderboard and shows ranks 1 to 3 on a podium and the following ones in a virtual
 * list. The rows come from `leaderboardStore`, so ranks from an earlier visit can be shown while a
 * new load runs.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { VirtualList } from '@/kit/virtual-list';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import type { LeaderboardType } from '@/proto-enums';
import { leaderboardStore } from '../leaderboard-store';
import { LeaderboardRow } from './leaderboard-rows';

const PODIUM = [1, 2, 3];

export const LeaderboardList = observer(function LeaderboardList({ type }: { type: LeaderboardType }) {
  const { t } = useTranslation();
  const loading = useLoad(() => leaderboardStore.fetchData(type));
  const ranks = leaderboardStore.find(type);
  // Undefined means that nothing has loaded yet. An empty array is a loaded leaderboard without
  // entries, which gets the empty state below.
  if (!ranks) return <ContentPlaceholder {...loading} />;
  // Goes by rank, not by position: ranks 1, 3, 4 and 5 put 1 and 3 on the podium. Rows that share
  // a rank are all kept.
  const podium = PODIUM.flatMap((rank) => ranks.filter((row) => row.rank === rank));
  const others = ranks.filter(({ rank }) => rank > PODIUM.length);
  return (
    <>
      {podium.length > 0 && (
        <div data-testid="leaderboard-podium" className="mb-3 flex flex-col gap-1.5">
          {podium.map((row) => (
            <LeaderboardRow key={row.id} type={type} row={row} featured />
          ))}
        </div>
      )}
      <VirtualList measureKey={ranks.length}>
        {others.map((row) => (
          <div key={row.id} className="pb-1.5">
            <LeaderboardRow type={type} row={row} />
          </div>
        ))}
      </VirtualList>
      {!ranks.length && <EmptyState message={t.ui.worldBoss.historyEmpty} />}
    </>
  );
});
