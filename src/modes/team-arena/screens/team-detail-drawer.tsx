import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerModal,
  DrawerScroll,
} from '@/kit/drawer';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { openDialog } from '@/kit/open-dialog';
import { openTeamArenaJoinDrawer } from '../loadout/loadout-dialog';
import type { TeamArenaSummaryPb } from '../messages';
import { membersInOrder } from '../team';
import { TeamArenaService } from '../team-arena-service';
import { TeamDrawerHeader } from './team-drawer-header';
import { TeamMemberRows } from './team-member-row';

interface TeamArenaTeamDetailDrawerProps {
  teamId: string;
  dismiss: Dismiss;
}

/** Who is in a team, for those who think of joining it. */
function TeamArenaTeamDetailDrawer({ teamId, dismiss }: TeamArenaTeamDetailDrawerProps) {
  const { teamArena, word } = useTranslation().t.ui;
  /** Null: it is gone. */
  const [team, setTeam] = useState<TeamArenaSummaryPb | null>();
  useEffect(() => {
    let open = true;
    void TeamArenaService.teamDetail(teamId).then((found) => open && setTeam(found));
    return () => {
      open = false;
    };
  }, [teamId]);
  return (
    <DrawerModal>
      <DrawerContent data-testid="team-detail">
        <TeamDrawerHeader team={team} title={teamArena.createTeam} />
        <DrawerDescription className="sr-only" />
        <DrawerScroll>
          {team === undefined && (
            <div className="relative h-24">
              <LoadingOverlay loading />
            </div>
          )}
          {team && <TeamMemberRows members={membersInOrder(team)} />}
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <DrawerActions>
            <AsyncButton
              variant="outline"
              onClick={() => {
                dismiss();
                openTeamArenaJoinDrawer(teamId);
              }}
            >
              {word.join}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
}

export const openTeamArenaTeamDetail = (teamId: string) =>
  openDialog(({ dismiss }) => <TeamArenaTeamDetailDrawer teamId={teamId} dismiss={dismiss} />);
