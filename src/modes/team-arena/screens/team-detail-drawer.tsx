/*
 * Opens a drawer with the members of a team that the player may join. The caller passes only the
 * id, and the drawer requests the details itself, showing a placeholder until they arrive. Joining
 * hands the same id to the loadout drawer.
 */
import { useState } from 'react';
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
import { openDialog } from '@/kit/open-dialog';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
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

function TeamArenaTeamDetailDrawer({ teamId, dismiss }: TeamArenaTeamDetailDrawerProps) {
  const { teamArena, word } = useTranslation().t.ui;
  // Undefined until the request succeeds. The header shows its fallback title until then, while
  // the join button already works, because it needs only `teamId`.
  const [team, setTeam] = useState<TeamArenaSummaryPb>();
  const loading = useLoad(async () => {
    const found = await TeamArenaService.teamDetail(teamId);
    // Turns an empty answer into a rejected load. Otherwise the load would count as finished
    // although there is no team to show.
    if (!found) throw new Error('The team could not be loaded');
    setTeam(found);
  });
  return (
    <DrawerModal>
      <DrawerContent data-testid="team-detail">
        <TeamDrawerHeader team={team} fallbackTitle={teamArena.createTeam} />
        <DrawerDescription className="sr-only" />
        <DrawerScroll>
          {team ? <TeamMemberRows members={membersInOrder(team)} /> : <ContentPlaceholder {...loading} />}
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <DrawerActions>
            <AsyncButton
              variant="outline"
              onClick={() => {
                // Closes this drawer first, so the loadout drawer doesn't open on top of it.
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
