/*
 * Draws the team arena page for both kinds of player: those in a team see it with a possible
 * waiting time, and the others see the teams they can join. The choice depends on
 * `teamArenaStore.team`, so the page switches by itself when the player joins or leaves. The
 * season track appears only for players in a team, and a locked feature replaces the whole page.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { useCountdown } from '@/kit/use-countdown';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { ArenaSeasonTrack } from '../../arena/season/screens/arena-season-track';
import { useFreshSeason } from '../../arena/season/use-fresh-season';
import { teamArena } from '../team-arena';
import { teamArenaStore } from '../team-arena-store';
import { TeamArenaJoinList } from './join-list';
import { TeamArenaHeader } from './team-panel';
import { TeamArenaTeamSection } from './team-section';

/**
 * Created once outside the component, so the prop keeps the same identity in each render.
 */
const STORES = [teamArenaStore];
const HEADER_ASSETS = [AssetType.diamond];

/** A team that isn't full must wait before it can fight. Shows the remaining time. */
const TeamArenaRecruitWait = observer(function TeamArenaRecruitWait() {
  const { recruitWaitCountdown } = useTranslation().t.ui.teamArena;
  const [text, left] = useCountdown(teamArenaStore.recruitBattleEndAt);
  // Once no time is left, the notice disappears without a reload, because the countdown renders
  // this component again.
  if (!left) return null;
  return (
    <p className="flex flex-col items-center pb-4 text-outline">
      <span className="text-sm">{recruitWaitCountdown}</span>
      <span className="text-2xl font-semibold text-amber-300 tabular-nums">{text}</span>
    </p>
  );
});

/**
 * A separate observer, so a change of `team` can redraw the content without relying on the page
 * around it.
 */
const Team = observer(function Team() {
  const { team } = teamArenaStore;
  if (!team) return <TeamArenaJoinList />;
  return (
    <>
      <TeamArenaRecruitWait />
      <TeamArenaTeamSection team={team} />
    </>
  );
});

export const TeamArenaPage = observer(function TeamArenaPage() {
  const { t } = useTranslation();
  // Must stay above the early return: React requires the same hooks in the same order in each
  // render, and the feature can be unlocked while the page is open.
  useFreshSeason(teamArenaStore);
  if (!FeatureGate.isEnabled(FeatureType.teamArena)) return renderFeatureLockedPage(t, FeatureType.teamArena);
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.teamArena)}
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.teamArena.helpTips} />}
        hasResourceBarEnd
        bottom={teamArenaStore.inTeam && <ArenaSeasonTrack arena={teamArena} />}
        headerClassName="arena-page-header"
      />
      <PageContent>
        <Team />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_ARENA_HUB}>
        <TeamArenaHeader />
      </PageFooter>
    </PageContainer>
  );
});
