/*
 * Shows the player's own team as a section, with the total combat power and the member count on
 * top, a row for each member and the actions in the footer. The team record comes in as a prop,
 * while the actions also read the store. Inviting and quitting are offered only until the team is
 * battle-ready, and editing the loadout needs an own member entry.
 */
import { Settings } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { SectionEntry } from '@/kit/section-entry';
import { FeatureType, ShareType } from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { ShareButton } from '@/social/share/share-button';
import { openTeamArenaDefenseFormation } from '../formation/formation-dialogs';
import { openTeamArenaEditDrawer } from '../loadout/loadout-dialog';
import type { TeamArenaSummaryPb } from '../messages';
import { ownMember } from '../team';
import { TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaRecruitSettings } from './recruit-settings';
import { TeamMemberCount } from './team-facts';
import { TeamMemberRows } from './team-member-row';

const TeamActions = observer(function TeamActions({ team }: { team: TeamArenaSummaryPb }) {
  const { guild, teamArena, word } = useTranslation().t.ui;
  const quit = () =>
    openConfirmDialog(TeamArenaService.quit, {
      title: guild.quit.label,
      text: teamArena.quitTeamConfirm,
      // Holds once the player is out of the team, as after a successful quit, or once the team has
      // started to fight while the question was open.
      shouldClose: () => !teamArenaStore.inTeam || teamArenaStore.battleReady,
    });
  return (
    <>
      {ownMember() && (
        <AsyncButton
          variant="outline"
          size="sm"
          className="me-auto shrink leading-tight whitespace-normal"
          data-testid="team-edit-loadout"
          onClick={() => void openTeamArenaEditDrawer()}
        >
          {teamArena.editLoadout}
        </AsyncButton>
      )}
      {!teamArenaStore.battleReady && (
        <>
          <ShareButton variant="circle" target={{ type: ShareType.teamArenaInvite, refId: team.id! }} />
          <CircleButton size="sm" packedIcon="icon-quit" aria-label={guild.quit.label} onClick={quit} />
        </>
      )}
      <CircleButton
        size="sm"
        vectorIcon={Settings}
        aria-label={word.settings}
        onClick={openTeamArenaRecruitSettings}
      />
      <CircleButton
        size="sm"
        packedIcon={resolve(FeatureTable).cfg(FeatureType.lineup).icon}
        aria-label={teamArena.defenseFormation}
        onClick={openTeamArenaDefenseFormation}
      />
    </>
  );
});

export const TeamArenaTeamSection = observer(function TeamArenaTeamSection({
  team,
}: {
  team: TeamArenaSummaryPb;
}) {
  // Without a member list, there are no rows and the strength is 0. The member count is
  // independent of this list, as it comes from `memberCount`.
  const members = team.members ?? [];
  // A member without a value adds 0, so 1200, a missing value and 800 give 2000. The start value 0
  // is also needed because `reduce` throws on an empty array without one.
  const strength = members.reduce((sum, { combatPower }) => sum + (combatPower ?? 0), 0);
  return (
    <SectionEntry
      data-testid="team-arena-team-section"
      title={<CombatPowerBadge value={strength} />}
      subtitle={<TeamMemberCount count={team.memberCount ?? 0} />}
      contentClassName="gap-0"
      footer={<TeamActions team={team} />}
      footerClassName="gap-3 max-[330px]:gap-2"
    >
      <TeamMemberRows members={members} status="detail" />
    </SectionEntry>
  );
});
