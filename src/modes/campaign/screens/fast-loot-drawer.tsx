/*
 * Shows the fast reward drawer: a preview of the rewards, then the remaining claims, the price and
 * the claim button. Preview and claim part read the campaign store separately, so after a claim
 * changes the store, the counts and the price update while the drawer stays open. The amounts
 * shown are calculated on the client by the shared campaign rules, whereas the claim call sends
 * none of them.
 */
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { msToHours } from '@/core/time-units';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { playerStore } from '@/player/player-store';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { GainList } from '@/rules/ui/gain-list';
import { metClass } from '@/rules/ui/met-class';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { worldBossStore } from '../../world-boss/world-boss-store';
import { CampaignRules } from '../campaign-rules';
import { CampaignService } from '../campaign-service';
import { campaignStore } from '../campaign-store';
import { CampaignIdleConfig } from '../tables/campaign-idle';
import { CampaignStageConfigTable } from '../tables/campaign-stage';
import { GainCounts } from './gain-counts';

/**
 * Passed to the loot list as its collapse size, so that a long list doesn't fill the drawer at
 * first.
 */
const COLLAPSED_LOOT_COUNT = 15;

const Preview = observer(function Preview() {
  // The rewards are those of the stage the player idles on, not of the next stage to challenge.
  const { idleId, idleDurationLimit } = campaignStore;
  const { idleGain, idleLoot } = resolve(CampaignStageConfigTable).cfg(idleId);
  // The two kinds of reward use separate counts: gainCount goes into the idle gain, and lootCount
  // multiplies the idle loot. Swapping them would give wrong amounts without any error.
  const { gainCount, lootCount } = CampaignRules.fastLootCounts(idleDurationLimit);
  // Both sources are read here during rendering, so the preview follows a new VIP level or a
  // change in the active bonuses. They go only into the gain. The loot below is multiplied without
  // them.
  const bonusSources = { vipLevel: playerStore.vipLevel, bonuses: worldBossStore.activeIdleBonuses };
  const { t } = useTranslation();
  return (
    <>
      <GainCounts assets={new AssetList(CampaignRules.idleGain(idleGain, gainCount, bonusSources)).gain} />
      <p className="text-center text-sm">
        {t.ui.campaign.fastReward.desc(msToHours(resolve(CampaignIdleConfig).cfg.fastLootDuration))}
      </p>
      <GainList assets={new AssetList(idleLoot).multiply(lootCount)} collapseSize={COLLAPSED_LOOT_COUNT} />
    </>
  );
});

const Claim = observer(function Claim() {
  const { t } = useTranslation();
  const { fastLoot, fastLootLimit, fastLootCost } = campaignStore;
  // Never goes below 0: a limit of 3 with 5 used gives 0, not -2. The 0 then also disables the
  // button and sets the colour of the count for an unmet condition.
  const remaining = Math.max(fastLootLimit - fastLoot, 0);
  // An empty cost means a free claim, so the button shows no price. Otherwise it is disabled until
  // the player has enough of the assets.
  const price = new AssetList(fastLootCost);
  return (
    <>
      <p className="mb-2 text-sm">
        {t.ui.campaign.fastReward.remaining}{' '}
        <span className={metClass(remaining > 0)}>{t.tpl.fraction(remaining, fastLootLimit)}</span>
      </p>
      <DrawerActions>
        <AsyncButton
          data-testid="campaign-fast-claim"
          disabled={!remaining || !price.enough}
          onClick={() => CampaignService.fastLoot()}
        >
          {price.cost.length > 0 && <AssetCostList assets={price.cost} />}
          {t.ui.word.claim}
          <GuidedBadge value={onboardingGuide.guidedCampaignFastRewardAttention} />
        </AsyncButton>
      </DrawerActions>
    </>
  );
});

/** A fast reward gives the idle rewards of some hours immediately. */
export const FastLootDrawer = observer(function FastLootDrawer() {
  const { t } = useTranslation();
  // The resource bar lists just the asset types of the price, so the player can compare them with
  // what they own. A free claim needs no bar.
  const { cost } = new AssetList(campaignStore.fastLootCost);
  return (
    <DrawerModal>
      <DrawerContent
        data-testid="campaign-fast-loot-drawer"
        overlayEnd={cost.length > 0 && <ResourceBar assets={cost.map(({ type }) => type)} />}
      >
        <DrawerHeader>
          <DrawerTitle>{t.ui.campaign.fastReward.label}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <DrawerScroll className="flex flex-col gap-4">
          <Preview />
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <Claim />
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openFastLootDrawer = () => openDialog(() => <FastLootDrawer />);
