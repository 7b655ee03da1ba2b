/*
 * Lists the player's recorded fights in a dialog and lets them watch one. `ArenaReplayList` loads
 * and sorts the fights through `ArenaService`, and each row turns a replay to the player's point
 * of view.
 */
import { observer } from 'mobx-react-lite';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { playerStore } from '@/player/player-store';
import { PlayerLevel } from '@/social/player/player-badges';
import { ArenaService } from '../arena-service';
import type { ArenaReplayPb } from '../messages';
import { NpcOpponent } from '../npc-opponent';
import { ArenaReplayList } from '../season/arena-replay-list';
import { FightReplayRow, openReplaysDialog } from '../season/screens/replays-dialog';
import { OpponentAvatar } from './opponent-avatar';

interface ArenaReplayEntryProps {
  replay: ArenaReplayPb;
  dismiss: Dismiss;
}

const ArenaReplayEntry = observer(function ArenaReplayEntry({ replay, dismiss }: ArenaReplayEntryProps) {
  const { t } = useTranslation();
  const { id, attackerId, defenderId, attackerScore, defenderScore, createdAt } = replay;
  // Everything else in the row follows from this: as the defender of a fight with +9 and -9, the
  // player sees the attacker's name and -9.
  const isAttacker = attackerId === playerStore.id;
  const opponentId = isAttacker ? defenderId : attackerId;
  // A fight against a mob group has no `defenderId`, so the name and the level are invented from
  // `mobId`.
  const { name, level, deleted, avatarId } = NpcOpponent.getPlayerOrMob(t, opponentId, replay.mobId ?? 0);
  return (
    <FightReplayRow
      avatar={<OpponentAvatar playerId={opponentId} avatarId={avatarId} />}
      title={
        <>
          <span className="truncate font-semibold">
            {deleted ? <s>{t.ui.player.deleted}</s> : <bdi>{name}</bdi>}
          </span>
          <PlayerLevel level={level} />
        </>
      }
      isAttacker={isAttacker}
      change={(isAttacker ? attackerScore : defenderScore) ?? 0}
      createdAt={createdAt ?? 0}
      watch={(shouldPlay) => ArenaService.replay(id ?? '', shouldPlay)}
      dismiss={dismiss}
    />
  );
});

/**
 * Runs in a click handler, where hooks aren't allowed, so it reads `currentTranslation` instead of
 * calling `useTranslation`.
 */
export const openArenaReplaysDialog = () =>
  openReplaysDialog({
    title: currentTranslation.t.ui.arena.replays,
    list: new ArenaReplayList(() => ArenaService.replayList()),
    row: (replay, dismiss) => <ArenaReplayEntry replay={replay} dismiss={dismiss} />,
  });
