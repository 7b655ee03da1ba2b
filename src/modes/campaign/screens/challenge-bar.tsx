/*
 * Builds the bar under the campaign page: the idle loot, the VIP shortcut and the quest chest in
 * one row, the fast reward and challenge buttons in the next, and notices about unmet conditions
 * below. Its parts are separate observers of the campaign store and the onboarding guide, so each
 * renders again only for the values it reads. While the guide points at a button or chest, its
 * guided badge replaces the ordinary attention dot.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { playerStore } from '@/player/player-store';
import { VipShortcutButton } from '@/player/ui/vip-shortcut-button';
import { ClaimStatus, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { StepRewardNode } from '@/rules/ui/step-reward-track';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { CampaignService } from '../campaign-service';
import { campaignStore } from '../campaign-store';
import { CampaignStageConfigTable } from '../tables/campaign-stage';
import { CampaignChallengeButton } from './challenge-button';
import { openFastLootDrawer } from './fast-loot-drawer';
import { CampaignUnmetCondition, RequirementNotice } from './unmet-condition';

/** The reward chest of the next quest. */
const QuestNode = observer(function QuestNode() {
  // The quest comes from the store, so once the store moves on to another quest, the chest shows
  // that one. Without a next quest, the node disappears.
  const { nextQuest, questStatus, clearedId } = campaignStore;
  if (!nextQuest) return null;
  // Read once and used twice: it shows the badge and suppresses the dot. The progress value below
  // is capped at the quest's level, so 25 cleared stages for a quest of level 20 show as 20 of 20.
  const guided = onboardingGuide.guidedCampaignQuestTreasureAttention;
  return (
    <span className="relative" data-testid="campaign-quest">
      <StepRewardNode
        status={questStatus}
        value={Math.min(clearedId, nextQuest.level)}
        maxValue={nextQuest.level}
        cmds={nextQuest.gain}
        claim={() => CampaignService.claimQuest()}
        attention={questStatus === ClaimStatus.claimable && !guided}
      />
      <GuidedBadge value={guided} />
    </span>
  );
});

/**
 * The dot stands for an available free fast reward. The button itself stays usable without one,
 * since the drawer also handles paid rewards and shows when none remain.
 */
const FastLootButton = observer(function FastLootButton() {
  const { t } = useTranslation();
  const guided = onboardingGuide.guidedCampaignFastRewardAttention;
  return (
    <AsyncButton
      variant="outline"
      className="px-2 leading-tight whitespace-normal"
      data-testid="campaign-fast-reward"
      onClick={openFastLootDrawer}
    >
      {t.ui.campaign.fastReward.label}
      <AttentionDot value={campaignStore.fastLootFreeAvailable && !guided} />
      <GuidedBadge value={guided} />
    </AsyncButton>
  );
});

const AdventureHint = observer(function AdventureHint() {
  const { t } = useTranslation();
  // A missing condition and a target of 0 both end in no hint, as there is no level to name.
  const level = FeatureGate.featureCond(FeatureType.adventure)?.target;
  if (!level || FeatureGate.isEnabled(FeatureType.adventure)) return null;
  return (
    // Until the player's level has loaded, the invisible hint keeps its space, so that the page doesn't jump.
    <RequirementNotice hidden={!playerStore.id}>{t.ui.adventure.unlockHint(level)}</RequirementNotice>
  );
});

/**
 * The two cases without a battle differ. If there is no next stage, the challenge button is left
 * out, and the equal-width grid columns give its space to the fast reward button. If there is a
 * next stage but no battle is possible, the button stays visible but disabled.
 */
export const CampaignChallengeBar = observer(function CampaignChallengeBar() {
  const { idleId, nextStage, hasNextBattle } = campaignStore;
  return (
    <div data-testid="campaign-challenge-bar" className="flex flex-col gap-3 px-3 pt-3">
      <div className="flex items-start justify-center gap-6">
        <RewardsIconButton gain={resolve(CampaignStageConfigTable).cfg(idleId).idleLoot} />
        <VipShortcutButton />
        <QuestNode />
      </div>
      <div className="mx-auto grid w-full max-w-sm auto-cols-fr grid-flow-col gap-3">
        <FastLootButton />
        {nextStage && <CampaignChallengeButton disabled={!hasNextBattle} />}
      </div>
      <CampaignUnmetCondition />
      <AdventureHint />
    </div>
  );
});
