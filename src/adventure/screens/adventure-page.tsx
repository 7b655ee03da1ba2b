import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  FooterHelpTip,
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  usePageContentGate,
} from '@/page';
import { hasPendingStores } from '@/page/content-placeholder';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { adventureMapStore } from '../map/adventure-map-store';
import { AdventureMap } from '../map/screens/adventure-map';
import { storyQuestStore } from '../quest/story-quest-store';
import './adventure.css';
import { AdventurePane } from './adventure-pane';

const STORES = [storyQuestStore, adventureMapStore];

export const AdventurePage = observer(function AdventurePage() {
  const { t } = useTranslation();
  const shown = usePageContentGate({ teardownOnLeave: false });
  if (!FeatureGate.isEnabled(FeatureType.adventure)) return renderFeatureLockedPage(t, FeatureType.adventure);
  const ready = shown && !hasPendingStores(STORES);
  return (
    <PageContainer
      stores={STORES}
      className="adventure-page low:grid low:grid-cols-2 low:grid-rows-[auto_minmax(0,1fr)_auto] low:*:[header]:col-span-2 low:*:[footer]:col-span-2"
    >
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.adventure)}
        headerClassName="adventure-page-header"
      >
        <FooterHelpTip texts={t.ui.adventure.helpTips} />
      </PageHeader>
      <div className="adventure-map">{ready && <AdventureMap />}</div>
      <PageContent className="adventure-sheet mask-none" columnClassName="pt-3 pb-4">
        {ready && <AdventurePane />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_CAMPAIGN} end={<FeatureLinkButton type={FeatureType.lineup} />} />
    </PageContainer>
  );
});
