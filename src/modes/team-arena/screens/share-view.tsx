/*
 * Shows a team from an invitation and lets the player join it. The share result decides what
 * appears: the members with a join footer if the team is available, or else the reason why it
 * isn't. The footer combines the server's answer in `result` with the condition that the client
 * checks itself, and both must allow joining. The join button then replaces this drawer with the
 * loadout drawer.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { DrawerActions, DrawerFooter, DrawerScroll } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { ErrorCode, GuildJoinRefusal } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { ConditionList } from '@/rules/ui/condition-list';
import { shareUnavailableText } from '@/social/share/share-card-facts';
import type { ShareViewProps } from '@/social/share/share-result';
import type { TeamArenaSummaryPb } from '../messages';
import { membersInOrder, recruitAccessLabel, teamArenaJoinCond } from '../team';
import { TeamDrawerHeader } from './team-drawer-header';
import { TeamMemberRows } from './team-member-row';

/** Errors for the reasons why a player can't join a team. The reasons are the same as for guilds. */
const REFUSALS: Readonly<Record<GuildJoinRefusal, ErrorCode>> = {
  [GuildJoinRefusal.alreadyMember]: ErrorCode.TEAM_ARENA_ALREADY_IN_TEAM,
  [GuildJoinRefusal.full]: ErrorCode.TEAM_ARENA_IS_FULL,
  [GuildJoinRefusal.conditionNotMet]: ErrorCode.TEAM_ARENA_CANNOT_JOIN,
  [GuildJoinRefusal.notRecruiting]: ErrorCode.TEAM_ARENA_ALREADY_BATTLE_READY,
};

interface JoinFooterProps extends ShareViewProps {
  team: TeamArenaSummaryPb;
}

/**
 * Shows at most one explanation. Unmet conditions come first as a list; if they are met but the
 * team still can't be joined, one line gives the reason. For example, a full team shows the
 * `TEAM_ARENA_IS_FULL` text.
 */
const JoinFooter = observer(function JoinFooter({ team, result, dismiss }: JoinFooterProps) {
  const { t } = useTranslation();
  const { joinable, joinReason } = result;
  const cond = teamArenaJoinCond(team);
  const met = conditionStore.satisfy(cond);
  // A player who meets `cond` is still refused if the team accepts only friends or guild members.
  const closed = joinReason === GuildJoinRefusal.conditionNotMet && !!team.recruitAccess;
  // Compares with null and not for truthiness, because a reason with the enum value 0 would
  // otherwise lose its text.
  const refusal = joinReason == null ? undefined : t.enum.error[REFUSALS[joinReason]];
  return (
    <DrawerFooter className="flex flex-col items-center gap-3 pt-2">
      {!met && <ConditionList cond={cond} />}
      {met && !joinable && (
        <p className="text-sm text-red-400">{closed ? recruitAccessLabel(t, team.recruitAccess) : refusal}</p>
      )}
      <DrawerActions>
        <AsyncButton
          variant="outline"
          disabled={!joinable || !met}
          onClick={async () => {
            // Loaded on demand, so showing an invitation doesn't load the loadout UI.
            const { openTeamArenaJoinDrawer } = await import('../loadout/loadout-dialog');
            // The player may have closed the drawer during the import. Without this check, the
            // loadout drawer would open unexpectedly.
            if (!dismiss.isOpen()) return;
            dismiss();
            openTeamArenaJoinDrawer(team.id!);
          }}
        >
          {t.ui.word.join}
        </AsyncButton>
      </DrawerActions>
    </DrawerFooter>
  );
});

/** The content of the drawer that opens from an invitation. */
export function TeamArenaShareView({ result, dismiss }: ShareViewProps) {
  const { t } = useTranslation();
  // Null covers both an unavailable invitation and a missing team. The header then falls back to
  // its general title.
  const team = result.available ? result.teamArena : null;
  return (
    <>
      <TeamDrawerHeader team={team} fallbackTitle={t.ui.share.type.teamArenaInvite} />
      {team ? (
        <>
          <DrawerScroll>
            <TeamMemberRows members={membersInOrder(team)} />
          </DrawerScroll>
          <JoinFooter team={team} result={result} dismiss={dismiss} />
        </>
      ) : (
        <EmptyState message={shareUnavailableText(t, result.reason)} />
      )}
    </>
  );
}
