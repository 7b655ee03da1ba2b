/*
 * Opens the dialog with the latest fights and renders each as seen from the player's own team. The
 * service supplies both the list and the single replay that a row plays.
 */
import { observer } from 'mobx-react-lite';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { teamArenaTeamCache } from '@/social/facades/team-arena-team-cache';
import { ArenaReplayList } from '../../arena/season/arena-replay-list';
import { FightReplayRow, openReplaysDialog } from '../../arena/season/screens/replays-dialog';
import type { TeamArenaReplayPb } from '../messages';
import { TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';

interface TeamArenaReplayEntryProps {
  replay: TeamArenaReplayPb;
  dismiss: Dismiss;
}

const TeamArenaReplayEntry = observer(function TeamArenaReplayEntry({
  replay,
  dismiss,
}: TeamArenaReplayEntryProps) {
  const { attack, defend } = useTranslation().t.ui.arena;
  // A fight whose attacker isn't the own team counts as a defense. For own team 9 and attacker 4,
  // the row shows `defend`, names the captain of team 4 and takes the change from `defenderScore`.
  const isAttacker = replay.attackerTeamId === teamArenaStore.team?.id;
  const opponentId = isAttacker ? replay.defenderTeamId : replay.attackerTeamId;
  return (
    <FightReplayRow
      title={
        <>
          <span className="font-semibold">{isAttacker ? attack : defend}</span>
          <bdi className="truncate text-sm text-muted-foreground">
            {teamArenaTeamCache.getTeam(opponentId ?? '').captainName}
          </bdi>
        </>
      }
      isAttacker={isAttacker}
      change={(isAttacker ? replay.attackerScore : replay.defenderScore) ?? 0}
      createdAt={replay.createdAt ?? 0}
      watch={(shouldPlay) => TeamArenaService.replay(replay.id ?? '', shouldPlay)}
      dismiss={dismiss}
    />
  );
});

/**
 * Runs outside of a component, so the title comes from `currentTranslation` instead of the hook.
 * Each call creates its own list.
 */
export const openTeamArenaReplaysDialog = () =>
  openReplaysDialog({
    title: currentTranslation.t.ui.teamArena.replays,
    list: new ArenaReplayList(() => TeamArenaService.replayList()),
    row: (replay, dismiss) => <TeamArenaReplayEntry replay={replay} dismiss={dismiss} />,
  });
