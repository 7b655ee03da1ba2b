/*
 * Shows how much damage each player has dealt to one boss, as a ranked list in a dialog. Opening
 * the dialog passes the boss level down to the list, which fetches the ranking through the damage
 * store and renders from the store's maps. Because the list observes the store, new records appear
 * without any state in the dialog itself.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { LeaderboardRankRow } from '@/modes/leaderboard/screens/leaderboard-rank-row';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { PlayerEntry } from '@/social/player/player-entry';
import { useDismissOnGuildChange } from '../../use-dismiss-on-guild-change';
import { type GuildBossDamage, guildBossDamageStore } from '../guild-boss-damage-store';

function DamageRow({ record, rank }: { record: GuildBossDamage; rank: number }) {
  const { t } = useTranslation();
  return (
    <div data-testid="guild-boss-damage">
      <LeaderboardRankRow
        rank={rank}
        featured
        main={<PlayerEntry playerId={record.playerId} status="none" />}
        value={formatCompact(t, record.damage)}
        valueLabel={t.ui.battle.stat.damage}
      />
    </div>
  );
}

const Damages = observer(function Damages({ level }: { level: number }) {
  const { historyEmpty } = useTranslation().t.ui.worldBoss;
  const { records, replays } = guildBossDamageStore;
  // Has to be read during render, so that the observer sees the store drop the entry and `useLoad`
  // gets a changed dependency.
  const cachedRequest = replays.get(level);
  // Loads the ranking again when the store deletes the cached request.
  const loading = useLoad(() => guildBossDamageStore.fetchData(level), cachedRequest);
  const damages = records.get(level);
  // Undefined means that the ranking has not arrived, while an empty array means that it arrived
  // without entries. This check must come first, because the next line reads `length`.
  if (!damages) return <ContentPlaceholder {...loading} />;
  if (!damages.length) return <EmptyState message={historyEmpty} />;
  // The rank is the position in the list, so the store's order is the ranking: index 0 becomes
  // rank 1. The row key requires that a player appears once per boss.
  return damages.map((record, index) => <DamageRow key={record.playerId} record={record} rank={index + 1} />);
});

interface DamagesDialogProps {
  level: number;
  dismiss: Dismiss;
}

const GuildBossDamagesDialog = observer(function GuildBossDamagesDialog({
  level,
  dismiss,
}: DamagesDialogProps) {
  const { boss } = useTranslation().t.ui.guild;
  // The ranking belongs to one guild, so the dialog must not outlive a change of guild.
  useDismissOnGuildChange(dismiss);
  return (
    <Dialog>
      <DialogContent data-testid="guild-boss-damages">
        <DialogHeader>
          <DialogTitle>{boss.damages}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <Damages level={level} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});

export const openGuildBossDamages = (level: number) =>
  openDialog(({ dismiss }) => <GuildBossDamagesDialog level={level} dismiss={dismiss} />);
