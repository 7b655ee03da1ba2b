import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { HeroRules } from '@/hero/hero-rules';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import { AvatarTile } from '@/kit/tiles';
import { ConditionList } from '@/rules/ui/condition-list';
import { metClass } from '@/rules/ui/met-class';
import { logger } from '@/core/logger';
import { LoadingFlame } from '@/page/loading-flame';
import { playerCache } from '@/social/player/player-cache';
import { openTeamArenaJoinDrawer } from '../loadout/loadout-dialog';
import type { TeamArenaRecruitPb } from '../messages';
import { TEAM_SIZE } from '../tables/team-arena-config';
import { recruitAccessLabel, teamRecruitCond } from '../team';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaTeamDetail } from './team-detail-drawer';

/** How many members a team has, green when it is full. */
export function TeamMemberCount({ count }: { count: number }) {
  const { t } = useTranslation();
  return <span className={metClass(count >= TEAM_SIZE)}>{t.tpl.fraction(count, TEAM_SIZE)}</span>;
}

/** A team that can be joined, with what it asks for. */
const TeamArenaRecruitEntry = observer(function TeamArenaRecruitEntry({
  team,
}: {
  team: TeamArenaRecruitPb;
}) {
  const { t } = useTranslation();
  const { captainName, memberCount, combatPower, recruitAccess } = team;
  const id = team.id!;
  const cond = teamRecruitCond(team);
  return (
    <Section data-testid="team-recruit">
      <SectionBody>
        <SectionContent className="flex flex-col gap-2 py-3">
          <div className="flex items-center gap-3">
            <button
              type="button"
              className="flex min-w-0 flex-1 items-center gap-3 text-start"
              onClick={() => openTeamArenaTeamDetail(id)}
            >
              <AvatarTile
                icon={HeroRules.icon(playerCache.getPlayer(team.captainId!).avatarId)}
                className="w-12 shrink-0"
              />
              <span className="flex min-w-0 flex-col gap-1">
                <bdi className="truncate font-semibold">{captainName}</bdi>
                <span className="flex items-center gap-3 text-xs">
                  <TeamMemberCount count={memberCount ?? 0} />
                  <CombatPowerBadge value={combatPower ?? 0} />
                </span>
              </span>
            </button>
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

/** Teams that look for members. */
export const TeamArenaJoinList = observer(function TeamArenaJoinList() {
  const { recruitTeams, recruitLoading } = teamArenaStore;
  useEffect(() => {
    teamArenaStore.loadRecruitList().catch((error: unknown) => logger.warn('No teams came', error));
  }, []);
  if (recruitLoading) return <LoadingFlame />;
  return (
    <div className="flex w-full flex-col gap-2">
      {recruitTeams.map((team) => (
        <TeamArenaRecruitEntry key={team.id} team={team} />
      ))}
    </div>
  );
});
