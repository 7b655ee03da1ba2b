/*
 * Shows the candidates for guild leader and lets the player become one. The candidate ids come
 * from `guildElectionStore`, and their member data from `guildMemberStore`, so the page needs
 * both. The footer shows the current leader, the countdown and the button, whose state follows
 * `canBecomeCandidate`. The same check also closes the confirmation when it no longer applies.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { ROUTES } from '@/core/routes';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncButton } from '@/kit/async-button';
import { CountdownChip } from '@/kit/countdown-chip';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { FooterHelpTip, PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { playerStore } from '@/player/player-store';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { playerCache } from '@/social/player/player-cache';
import { GuildService } from '../../guild-service';
import { guildStore } from '../../guild-store';
import { GuildConfig } from '../../tables/guild-config';
import { guildElectionStore } from '../guild-election-store';
import { guildMemberStore } from '../guild-member-store';
import { GuildMemberList } from './guild-members-page';
import { GuildMemberRow } from './member-row';

const STORES = [guildStore, guildMemberStore, guildElectionStore];

/** Members can become candidates for leader if the leader has left or was offline for some days. */
function canBecomeCandidate() {
  // Without a leader in the member list, the offline time doesn't matter, and the player cache
  // isn't asked.
  const { leader } = guildMemberStore;
  // The limit is inclusive: if `leaderAbsence` were 3, a difference of 3 days would count as
  // absent, but 2 days wouldn't.
  const { leaderAbsence } = resolve(GuildConfig).cfg;
  const absent =
    !leader ||
    TimeFormat.daysDiff(playerCache.getPlayer(leader.playerId).connectedAt, ServerClock.now) >= leaderAbsence;
  // The player must be in a guild and not be a candidate yet, so the button is disabled as soon as
  // the player's id is in the list.
  return !!guildStore.guild && absent && !guildElectionStore.ids.includes(playerStore.id);
}

const ElectionFooter = observer(function ElectionFooter() {
  const { election } = useTranslation().t.ui.guild;
  const { leader } = guildMemberStore;
  const { createdAt } = guildElectionStore;
  const { tips, label } = election;
  const run = () =>
    openConfirmDialog(GuildService.election, {
      title: label,
      text: tips,
      // Checked again while the dialog is open, since the leader may return or the player may
      // already have become a candidate.
      shouldClose: () => !canBecomeCandidate(),
    });
  // Without an election, `createdAt` is 0 and the `&&` passes this 0 on as `endAt`, so no end is
  // calculated from a start that doesn't exist.
  return (
    <div className="flex flex-col gap-3 px-3">
      {leader && (
        <div className={`${PANEL_CLASS} px-3`}>
          <GuildMemberRow member={leader} />
        </div>
      )}
      <div className="flex items-center justify-center gap-4">
        <CountdownChip endAt={createdAt && resolve(GuildConfig).electionEnd(createdAt)} />
        <AsyncButton variant="outline" data-testid="guild-run" disabled={!canBecomeCandidate()} onClick={run}>
          {label}
        </AsyncButton>
      </div>
    </div>
  );
});

export const GuildElectionPage = observer(function GuildElectionPage() {
  const { election } = useTranslation().t.ui.guild;
  // Runs once when the page is mounted. A failure is only logged, and the page goes on showing
  // what the stores contain.
  useEffect(() => {
    // `PageContainer` doesn't reload expired data, but `syncData` does.
    guildElectionStore
      .syncData()
      .catch((error: unknown) => logger.warn('The guild election could not be loaded', error));
  }, []);
  // Keeps the order of registration and drops ids without a member, since `flatMap` removes the
  // empty array. With the ids a, b and c, of which b has left the member list, a and c remain.
  const candidates = guildElectionStore.ids.flatMap((id) => guildMemberStore.find(id) ?? []);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={election.label}
        end={<FooterHelpTip texts={election.helpTips} />}
        hasHelpTipEnd
        headerClassName="guild-election-page-header"
      />
      <PageContent>
        {candidates.length > 0 ? (
          <GuildMemberList members={candidates} />
        ) : (
          <p className={`${PANEL_CLASS} p-4 text-center text-sm`}>{election.helpTips[0]}</p>
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_GUILD}>
        <ElectionFooter />
      </PageFooter>
    </PageContainer>
  );
});
