/*
 * Shows the teams that a player without a team can join. The list loads through `teamArenaStore`
 * and is drawn from the store's observable fields, so the components follow later changes. Each
 * entry leads to two places: its facts open the team detail, and its button goes straight to the
 * loadout drawer, where the player picks a hero and an artifact.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { EmptyState } from '@/kit/empty-state';
import { pressProps } from '@/kit/press-props';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { ErrorCode } from '@/proto-enums';
import { ConditionList } from '@/rules/ui/condition-list';
import { openTeamArenaJoinDrawer } from '../loadout/loadout-dialog';
import type { TeamArenaRecruitPb } from '../messages';
import { recruitAccessLabel, teamRecruitCond } from '../team';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaTeamDetail } from './team-detail-drawer';
import { TeamFacts } from './team-facts';

/**
 * Only the facts are pressable and not the whole card. Otherwise a press on the join button would
 * also open the team detail.
 */
const TeamArenaRecruitEntry = observer(function TeamArenaRecruitEntry({
  team,
}: {
  team: TeamArenaRecruitPb;
}) {
  const { t } = useTranslation();
  // A zero or missing value hides the access label below, so a team without such a restriction
  // shows no extra line.
  const { recruitAccess } = team;
  const id = team.id!;
  const cond = teamRecruitCond(team);
  return (
    <Section data-testid="team-recruit">
      <SectionBody>
        <SectionContent className="flex flex-col gap-2 py-3">
          <div className="flex items-center gap-3">
            <div
              className="flex min-w-0 flex-1 cursor-pointer"
              {...pressProps(() => openTeamArenaTeamDetail(id))}
            >
              <TeamFacts team={team} />
            </div>
            <AsyncButton variant="outline" onClick={() => openTeamArenaJoinDrawer(id)}>
              {t.ui.word.join}
            </AsyncButton>
          </div>
          {cond && <ConditionList cond={cond} />}
          {!!recruitAccess && (
            <p className="text-sm text-muted-foreground">{recruitAccessLabel(t, recruitAccess)}</p>
          )}
        </SectionContent>
      </SectionBody>
    </Section>
  );
});

export const TeamArenaJoinList = observer(function TeamArenaJoinList() {
  const { t } = useTranslation();
  const { seasonId, recruitTeams, recruitsLoaded } = teamArenaStore;
  const loading = useLoad(() => teamArenaStore.loadRecruitList(), seasonId);
  // This check must come before the one for an empty list. Otherwise the player would read that
  // there are no teams while the request is still running.
  if (!recruitsLoaded) return <ContentPlaceholder {...loading} />;
  if (!recruitTeams.length) return <EmptyState message={t.enum.error[ErrorCode.TEAM_ARENA_NOT_FOUND]} />;
  return (
    <div className="flex w-full flex-col gap-2">
      {recruitTeams.map((team) => (
        <TeamArenaRecruitEntry key={team.id} team={team} />
      ))}
    </div>
  );
});
