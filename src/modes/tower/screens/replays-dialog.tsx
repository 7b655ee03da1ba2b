/*
 * Opens a dialog that lists fights on a floor and lets the player watch them. The dialog loads a
 * `TowerReplayList`, draws a row per fight, and the row's button fetches the battle itself through
 * `TowerService.replay`.
 */
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { currentTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import { ReplaysDialog, WatchButton } from '../../replays-dialog';
import { type TowerReplay, TowerReplayList } from '../tower-replay-list';
import { TowerService } from '../tower-service';

interface TowerReplayEntryProps {
  replay: TowerReplay;
  dismiss: Dismiss;
}

function TowerReplayEntry({ replay: { id, playerId, combatPower }, dismiss }: TowerReplayEntryProps) {
  return (
    <div data-testid="tower-replay" className="flex items-center gap-3 py-2">
      <PlayerAvatarButton playerId={playerId} />
      <div className="flex min-w-0 flex-1 flex-col items-start gap-1">
        <PlayerNameLevel id={playerId} />
        <CombatPowerBadge value={combatPower} className="text-xs" />
      </div>
      <WatchButton watch={(shouldPlay) => TowerService.replay(id, shouldPlay)} dismiss={dismiss} />
    </div>
  );
}

/** Shows fights in which other players cleared this floor. */
export function openTowerReplaysDialog(floor: number) {
  // Every opening creates its own list, so the cached request lasts for one dialog. Reopening asks
  // the server again, while a retry inside the dialog reuses this list.
  const list = new TowerReplayList();
  // This runs outside a component, where the `useTranslation` hook can't be called.
  const { replays, replaysEmpty } = currentTranslation.t.ui.tower;
  return openDialog(({ dismiss }) => (
    <ReplaysDialog
      title={replays}
      empty={replaysEmpty}
      list={list}
      load={() => list.load(floor)}
      row={(replay) => <TowerReplayEntry replay={replay} dismiss={dismiss} />}
      data-testid="tower-replays"
    />
  ));
}
