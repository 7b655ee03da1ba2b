/*
 * Builds the header of the team arena, whose main button follows the team's state in the store:
 * create a team, start without being full, or challenge. Both components are observers, so a store
 * update from a response or a push switches the button without local state. A challenge goes
 * straight to the service if battles are skipped and otherwise opens the formation dialog.
 */
import { observer } from 'mobx-react-lite';
import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { ArenaHeader } from '../../arena/season/screens/arena-header';
import { SeasonChallengeButton } from '../../arena/season/screens/season-challenge-button';
import { openTeamArenaAttackPrep } from '../formation/formation-dialogs';
import { openTeamArenaCreateDrawer } from '../loadout/loadout-dialog';
import { teamArena } from '../team-arena';
import { TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaReplaysDialog } from './team-replays';

/** Players who skip battles don't arrange the formation first. */
const fight = () =>
  skipBattleOption.shouldSkip('team-arena') ? TeamArenaService.challenge(true) : openTeamArenaAttackPrep();

/** There is no button while the team waits for members. */
const TeamAction = observer(function TeamAction() {
  const { startBattle, createTeam } = useTranslation().t.ui.teamArena;
  const { inTeam, battleReady, canStartRecruitBattle } = teamArenaStore;
  if (!inTeam)
    return (
      <PrimaryButton data-testid="team-create" onClick={() => void openTeamArenaCreateDrawer()}>
        {createTeam}
      </PrimaryButton>
    );
  // From here on there is a team. The two remaining buttons exclude each other, as
  // `canStartRecruitBattle` is false once the team is battle-ready.
  if (battleReady)
    return <SeasonChallengeButton store={teamArenaStore} data-testid="team-challenge" onClick={fight} />;
  // A full team that is still recruiting gets no button either, because its `recruitBattleEndAt`
  // is null.
  return canStartRecruitBattle ? (
    <PrimaryButton data-testid="team-start" onClick={() => TeamArenaService.startBattle()}>
      {startBattle}
    </PrimaryButton>
  ) : null;
});

export const TeamArenaHeader = observer(function TeamArenaHeader() {
  const { seasonId, battleReady } = teamArenaStore;
  return (
    <ArenaHeader
      arena={teamArena}
      skipToggleId="team-arena-skip-battle"
      skipToggleTeam="team-arena"
      action={<TeamAction />}
      openReplays={seasonId && battleReady ? openTeamArenaReplaysDialog : undefined}
    />
  );
});
