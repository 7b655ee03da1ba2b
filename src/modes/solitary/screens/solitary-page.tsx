/*
 * Puts the dungeon page together: the floor number in the header, the battle area, and the track
 * with supplies and lineup in the footer. Opening the page can bring up the choice of heroes, and
 * leaving it aborts the battle. `battleStore.busy` links the parts: during a fight, the header
 * gains the round badge and the back button is disabled.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { battleStore } from '@/battle/battle-store';
import { BattleRoundBadge, RoundCounterFrame } from '@/battle/screens/battle-round-badge';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { FooterHelpTip, PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType, LeaderboardType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { solitaryStore } from '../solitary-store';
import { SolitaryBattleArea } from './battle-area';
import { SolitaryDailyStageTrack } from './daily-stage-track';
import { useMemberChoice } from './member-choice-dialog';

/**
 * Created once outside the component, so `PageContainer` gets the same array on every render.
 */
const STORES = [solitaryStore];

const HeaderBadges = observer(function HeaderBadges() {
  const { t } = useTranslation();
  return (
    <div data-testid="solitary-header-badge" className="flex items-start gap-3">
      <RoundCounterFrame>
        <span data-testid="solitary-stage-badge">
          {t.enum.leaderboardType[LeaderboardType.solitary]?.desc} {solitaryStore.stage + 1}
        </span>
      </RoundCounterFrame>
      {battleStore.busy && <BattleRoundBadge compact />}
    </div>
  );
});

/** A dungeon that players climb every day. One hero at a time fights the enemy of a floor. */
export const SolitaryPage = observer(function SolitaryPage() {
  const { t } = useTranslation();
  useMemberChoice();
  // The effect does nothing on mount; it only returns a cleanup, which runs when the page
  // unmounts. `void` discards the result of `abort`, so the cleanup returns nothing to React.
  useEffect(() => () => void battleStore.abort(), []);
  // This return must stay below the hooks. React needs the same hooks in the same order on every
  // render, even if the feature is unlocked while the page is open.
  if (!FeatureGate.isEnabled(FeatureType.solitary)) return renderFeatureLockedPage(t, FeatureType.solitary);
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.solitary)}
        end={<FooterHelpTip texts={t.ui.solitary.helpTips} />}
        hasHelpTipEnd
        middle={<HeaderBadges />}
        headerClassName="solitary-page-header"
      />
      <PageContent columnClassName="flex min-h-full flex-col justify-end">
        <SolitaryBattleArea />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} backDisabled={battleStore.busy}>
        <SolitaryDailyStageTrack />
      </PageFooter>
    </PageContainer>
  );
});
