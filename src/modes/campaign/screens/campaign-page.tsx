import { CampaignIdleBattleScene } from '@/battle/idle/campaign-idle-battle-scene';
import { useTranslation } from '@/i18n-shared';
import { AssetType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/shell/page';
import { ROUTES } from '@/shell/routes';
import { CampaignChallengeBar } from './challenge-bar';
import { CampaignProgressEntry } from './progress-entry';

const HEADER_ASSETS = [AssetType.gold, AssetType.heroExp, AssetType.bountyPoint];

/** The way through the stages, and what they yield meanwhile. */
export function CampaignPage() {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageHeader
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.campaign.helpTips} />}
        hasResourceBarEnd
      />
      <PageContent columnClassName="flex min-h-full flex-col justify-end gap-6">
        <div className="flex min-h-36 flex-1 items-center justify-center">
          <CampaignIdleBattleScene />
        </div>
        <CampaignProgressEntry />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} hideBack hideTopBorder>
        <CampaignChallengeBar />
      </PageFooter>
    </PageContainer>
  );
}
