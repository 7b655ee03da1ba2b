/*
 * Lays out the page of the trials: one entry per trial type, a resource bar with diamonds, and a
 * footer with the battle options. While the feature is locked, a locked page takes its place. The
 * page passes the trial store to its container, and each `TrialEntry` reads its own counters from
 * that store, so nothing but the type is handed down.
 */
import { observer } from 'mobx-react-lite';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { VipShortcutButton } from '@/player/ui/vip-shortcut-button';
import { AssetType, FeatureType, LineupType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { TRIAL_TYPES } from '../tables/trial-config';
import { trialStore } from '../trial-store';
import { TrialEntry } from './trial-entry';

/**
 * Kept outside the component so that each render passes the same array instead of a new one.
 */
const STORES = [trialStore];

export const TrialPage = observer(function TrialPage() {
  const { t } = useTranslation();
  // This return must stay below `useTranslation`, because React needs the same hooks in the same
  // order on every render, whether the feature is locked or not.
  if (!FeatureGate.isEnabled(FeatureType.trial)) return renderFeatureLockedPage(t, FeatureType.trial);
  const { matchHint, claimHint, skipBattle } = t.ui.trial;
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.trial)}
        end={<ResourceBar assets={[AssetType.diamond]} helpTips={[matchHint, claimHint]} />}
        hasResourceBarEnd
        headerClassName="trial-page-header"
      />
      <PageContent>
        {TRIAL_TYPES.map((type) => (
          <TrialEntry key={type} type={type} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <div className="flex items-center justify-center gap-6">
          <SkipBattleToggle id="trial-skip-battle" label={skipBattle} team={LineupType.attack} />
          <VipShortcutButton size="sm" />
        </div>
      </PageFooter>
    </PageContainer>
  );
});
