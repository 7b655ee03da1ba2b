import { observer } from 'mobx-react-lite';
import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { SeasonChallengeButton } from '../../arena/season/screens/season-challenge-button';
import { ArenaHeader } from '../../arena/season/screens/arena-header';
import { openTeamArenaAttackPrep } from '../formation/formation-dialogs';
import { openTeamArenaCreateDrawer } from '../loadout/loadout-dialog';
import { teamArena } from '../team-arena';
import { TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaReplaysDialog } from './team-replays';

/** At once to the result for players who skip fights, else through a look at the formation. */
const fight = () =>
  skipBattleOption.isEffective('team-arena') ? TeamArenaService.challenge(true) : openTeamArenaAttackPrep();

/** What the team can do now; nothing while it waits for members. */
const TeamAction = observer(function TeamAction() {
  const { startBattle } = useTranslation().t.ui.teamArena;
  const { battleReady, canStartRecruitBattle } = teamArenaStore;
  if (!battleReady && !canStartRecruitBattle) return null;
  return (
    <div className="flex justify-center">
      {battleReady ? (
        <SeasonChallengeButton store={teamArenaStore} data-testid="team-challenge" onClick={fight} />
      ) : (
        <PrimaryButton data-testid="team-start" onClick={() => TeamArenaService.startBattle()}>
          {startBattle}
        </PrimaryButton>
      )}
    </div>
  );
});

/** Where the team stands in the season, and the way to a team. */
export const TeamArenaHeader = observer(function TeamArenaHeader() {
  const { createTeam } = useTranslation().t.ui.teamArena;
  const { seasonId, inTeam, battleReady } = teamArenaStore;
  return (
    <ArenaHeader
      arena={teamArena}
      skipId="team-arena-skip-battle"
      skipSide="team-arena"
      action={
        !inTeam && (
          <PrimaryButton data-testid="team-create" onClick={() => void openTeamArenaCreateDrawer()}>
            {createTeam}
          </PrimaryButton>
        )
      }
      openReplays={seasonId && battleReady ? openTeamArenaReplaysDialog : undefined}
    >
      <TeamAction />
    </ArenaHeader>
  );
});
