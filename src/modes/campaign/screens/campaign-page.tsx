/*
 * Lays out the campaign tab: resources in the header, the idle battle scene above the progress
 * entry in the content, and the challenge bar in the footer. The page reads no store itself. The
 * entry and the bar are observers and update on their own, so a change of progress doesn't render
 * the page again.
 */
import { CampaignIdleBattleScene } from '@/battle/idle/campaign-idle-battle-scene';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { CampaignChallengeBar } from './challenge-bar';
import { CampaignProgressEntry } from './progress-entry';

const HEADER_ASSETS = [AssetType.gold, AssetType.heroExp, AssetType.bountyPoint];

/**
 * The top margin is never positive. It pulls the content up only if the one-handed inset exceeds
 * 4.5rem: an inset of 6rem gives -1.5rem, and a missing inset counts as 0px and gives 0.
 */
export function CampaignPage() {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageHeader
        hideTitle
        title={t.ui.main.tabs.campaign}
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.campaign.helpTips} />}
        hasResourceBarEnd
      />
      {/* The content can cover the background picture. If it's too high for the screen, it starts scrolled to the
          buttons at its end. */}
      <PageContent
        className="mt-[min(0px,4.5rem-var(--app-one-handed-top-inset,0px))] flex flex-col-reverse mask-none"
        columnClassName="flex min-h-full shrink-0 flex-col justify-end gap-2 py-0 pb-2"
      >
        <div className="flex min-h-24 flex-1 items-center justify-center">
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
