/*
 * Builds the bar below the tower floors, with the regeneration countdown, the attempts, the
 * leaderboard link and the next treasure. Its parts observe `towerStore` separately, so a change
 * redraws the parts that read it. Purchases and claims go through `TowerService`.
 */
import { Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { ClaimStatus, FeatureType, LeaderboardType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { ClaimStatusRules } from '@/rules/claim-status';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { metClass } from '@/rules/ui/met-class';
import { openBuyQuantityDialog } from '@/rules/ui/quantity-dialog';
import { StepRewardNode } from '@/rules/ui/step-reward-track';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { MAX_ATTEMPTS_PER_PURCHASE, TowerConfig } from '../tables/tower-config';
import { TowerService } from '../tower-service';
import { towerStore } from '../tower-store';
import { TowerRegenChip } from './regen-chip';

/**
 * `buyCmds` describes a single attempt, at 5 diamonds. The dialog supplies the chosen count, which
 * is limited to 10 per purchase.
 */
const openTowerBuyAttemptsDialog = () =>
  openBuyQuantityDialog(
    new AssetList(resolve(TowerConfig).cfg.buyCmds),
    (count) => TowerService.buyTimes(count),
    MAX_ATTEMPTS_PER_PURCHASE,
    { title: currentTranslation.t.ui.word.buyAttempts },
  );

const AttemptsButton = observer(function AttemptsButton() {
  const { t } = useTranslation();
  // `times` can exceed `maxTimes`, which limits regeneration and not the stock. With 12 attempts,
  // the button shows 12/10.
  const { times } = towerStore;
  return (
    <AsyncButton variant="outline" data-testid="tower-attempts" onClick={openTowerBuyAttemptsDialog}>
      <span className={metClass(times > 0)}>{t.tpl.fraction(times, resolve(TowerConfig).cfg.maxTimes)}</span>
      <ScreenReaderText>{t.ui.word.buyAttempts}</ScreenReaderText>
      <Plus aria-hidden className="size-4" />
    </AsyncButton>
  );
});

/** The reward chest of the next treasure floor. */
const TreasureNode = observer(function TreasureNode() {
  // The node follows the next treasure, not the last one: at stage 9 with floor 5 claimed, it
  // shows 9/10. Without a next treasure floor, it disappears.
  const { nextTreasureFloor, stage, stageTreasureClaimable } = towerStore;
  if (!nextTreasureFloor) return null;
  // The node has no claimed state to show, because a claim moves it on to a later floor.
  const status = ClaimStatusRules.status(stageTreasureClaimable, false);
  // While the guide points at the treasure, its badge replaces the normal attention marker.
  const guided = onboardingGuide.guidedTowerQuestTreasureAttention;
  return (
    <span className="relative" data-testid="tower-treasure">
      <StepRewardNode
        status={status}
        value={stage}
        maxValue={nextTreasureFloor.id}
        cmds={nextTreasureFloor.stageGain}
        claim={() => TowerService.claim()}
        attention={status === ClaimStatus.claimable && !guided}
      />
      <GuidedBadge value={guided} />
    </span>
  );
});

export const TowerFooter = observer(function TowerFooter() {
  return (
    <div className="flex flex-col items-center gap-2 px-3">
      <TowerRegenChip />
      <div className="flex items-center justify-center gap-6">
        <AttemptsButton />
        <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.tower} />
        <TreasureNode />
      </div>
    </div>
  );
});
