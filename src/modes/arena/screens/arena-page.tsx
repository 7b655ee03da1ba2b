/*
 * Shows the solo arena in one of two states, depending on `arenaStore.seasonId`. At 0, the page
 * offers only the join button, which opens the defense lineup first and joins from the editor's
 * callback. Above 0, it shows the season track and the opponents. The header in the footer and the
 * track get the `arena` object, while the opponents read the store directly.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { openLineupEditor } from '@/hero-screens/lineup-edit/open-lineup-editor';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType, LineupType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { arena } from '../arena';
import { ArenaService } from '../arena-service';
import { arenaStore } from '../arena-store';
import { ArenaHeader } from '../season/screens/arena-header';
import { ArenaSeasonTrack } from '../season/screens/arena-season-track';
import { useFreshSeason } from '../season/use-fresh-season';
import { openArenaReplaysDialog } from './arena-replays';
import { ArenaOpponentEntry } from './opponent-entry';

/**
 * Defined once, so that the page container gets the same array in each render.
 */
const STORES = [arenaStore];
const HEADER_ASSETS = [AssetType.diamond];

/** Players who have joined can be attacked, so they arrange their defense first. */
const JoinButton = () => (
  <PrimaryButton
    data-testid="arena-join"
    onClick={() => openLineupEditor(LineupType.arenaDefense, () => ArenaService.join())}
  >
    {useTranslation().t.ui.word.join}
  </PrimaryButton>
);

const Opponents = observer(function Opponents() {
  const { seasonId, roles } = arenaStore;
  // Covers both a season not joined and one that has ended, because `seasonId` is 0 in both cases.
  if (!seasonId) return <JoinButton />;
  // The key is the index, so React reuses an entry with new props if a reload puts another
  // opponent at the same index.
  return (
    <div className="flex w-full flex-col gap-2">
      {roles.map((opponent) => (
        <ArenaOpponentEntry key={opponent.index} opponent={opponent} />
      ))}
    </div>
  );
});

export const ArenaPage = observer(function ArenaPage() {
  const { t } = useTranslation();
  // Must run before the early return below, because hooks can't be conditional.
  useFreshSeason(arenaStore);
  if (!FeatureGate.isEnabled(FeatureType.arena)) return renderFeatureLockedPage(t, FeatureType.arena);
  // Without a season, the track is left out, the join button is centered, and the missing
  // `openReplays` also hides the refresh button.
  const joined = arenaStore.seasonId > 0;
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.arena)}
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.arena.helpTips} />}
        hasResourceBarEnd
        bottom={joined && <ArenaSeasonTrack arena={arena} />}
        headerClassName="arena-page-header"
      />
      <PageContent columnClassName={joined ? undefined : 'flex h-full items-center justify-center'}>
        <Opponents />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_ARENA_HUB}>
        <ArenaHeader
          arena={arena}
          skipToggleId="arena-skip-battle"
          skipToggleTeam={LineupType.attack}
          openReplays={joined ? openArenaReplaysDialog : undefined}
        />
      </PageFooter>
    </PageContainer>
  );
});
