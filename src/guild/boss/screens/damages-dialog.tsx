import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { LeaderboardRankRow } from '@/modes/leaderboard/screens/leaderboard-rank-row';
import { ConnectionManager } from '@/net/connection-manager';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { PlayerEntry } from '@/social/player/player-entry';
import { type GuildBossDamage, guildBossDamageStore } from '../guild-boss-damage-store';

const NOTHING: readonly GuildBossDamage[] = [];

function DamageRow({ record, rank }: { record: GuildBossDamage; rank: number }) {
  const { t } = useTranslation();
  return (
    <div data-testid="guild-boss-damage">
      <LeaderboardRankRow
        rank={rank}
        main={<PlayerEntry playerId={record.playerId} status="none" />}
        value={formatCompact(t, record.damage)}
        valueLabel={t.ui.battle.stat.damage}
      />
    </div>
  );
}

const GuildBossDamagesDialog = observer(function GuildBossDamagesDialog({ level }: { level: number }) {
  const { boss } = useTranslation().t.ui.guild;
  const { connected } = resolve(ConnectionManager);
  const replay = guildBossDamageStore.replays.get(level);
  useEffect(() => {
    if (!connected) return;
    guildBossDamageStore
      .fetchData(level)
      .catch((error: unknown) => logger.warn('A damage ranking did not load', error));
    // A notice drops the replay, and the ranking is loaded anew.
  }, [connected, level, replay]);
  return (
    <Dialog>
      <DialogContent data-testid="guild-boss-damages">
        <DialogHeader>
          <DialogTitle>{boss.damages}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {(guildBossDamageStore.records.get(level) ?? NOTHING).map((record, index) => (
            <DamageRow key={record.playerId} record={record} rank={index + 1} />
          ))}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});

export const openGuildBossDamages = (level: number) =>
  openDialog(() => <GuildBossDamagesDialog level={level} />);
