/*
 * Answers for each marked place in the interface whether the guide points there now. The base
 * class finds the current step, and the members here combine it with the route, the selected inner
 * tabs and the game stores. Along a step the mark usually moves from a bottom tab to an inner tab
 * and then to a button, so many checks end once their page is open. Pages report their inner tab
 * through the setters. Stored progress counts only after start() has been called.
 */
import { runInAction } from 'mobx';
import { EnvConfig } from '@/core/env-config';
import { locationStore } from '@/core/location-store';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ROUTES } from '@/core/routes';
import { heroStore } from '@/hero/hero-store';
import { campaignStore } from '@/modes/campaign/campaign-store';
import { FeatureType, MailStatus, SummonType } from '@/proto-enums';
import { summonStore } from '@/shops/summon/summon-store';
import { FREE_SUMMONS, GuideProgress, compareGuideHeroes } from './guide-progress';
import type { GuideStepId } from './guide-steps';

const STARTER_CHEST_ITEM_ID = 20_025;
/**
 * Must match the target of the 'hero-upgrade' step. If only that target rose to 25, a hero of
 * level 22 would be filtered out while the step is still open.
 */
const UPGRADE_LEVEL = 20;

const isOnPage = (route: string) => locationStore.startsWith(route);

/**
 * Decides which buttons and tabs the guide marks in its current step. Each of them contains a badge, for example
 * `<GuidedBadge value={onboardingGuide.guidedTowerChallengeAttention} />`.
 */
class OnboardingGuide extends GuideProgress {
  /** The selected tab of each page, even if the page is in the background. Null if the page isn't mounted. */
  bagPageTab: string | null = null;
  characterPageTab: string | null = null;
  heroPageTab: string | null = null;

  constructor() {
    super();
    // Has to happen here, because the fields of a subclass don't exist until the base constructor
    // has returned.
    makeFieldsObservable(this, 'bagPageTab', 'characterPageTab', 'heroPageTab');
  }

  setBagPageTab = (tab: string | null) => runInAction(() => (this.bagPageTab = tab));
  setCharacterPageTab = (tab: string | null) => runInAction(() => (this.characterPageTab = tab));
  setHeroPageTab = (tab: string | null) => runInAction(() => (this.heroPageTab = tab));

  private isCurrentStep(...ids: GuideStepId[]) {
    // The assertion holds because `active` is false without a current step. It is also false while
    // stores load, the feature is locked or the tower has no attempts, so no mark shows then.
    return this.active && ids.includes(this.currentStep!.id);
  }

  private get isCampaignBattleStep() {
    return this.isCurrentStep('campaign', 'campaign-2');
  }
  /**
   * True if the player doesn't meet the requirements of the next campaign battle. The guide then leads to the heroes.
   */
  private get campaignBlocked() {
    return this.isCampaignBattleStep && !campaignStore.hasNextBattle;
  }

  /**
   * The one hero that the guide marks: the strongest by compareGuideHeroes. Null if the current
   * step isn't about heroes or the player has none.
   */
  get guideHeroId(): string | null {
    const upgrade = this.isCurrentStep('hero-upgrade');
    if (!upgrade && !this.campaignBlocked && !this.isCurrentStep('hero-tab', 'hero-growth', 'hero-equip'))
      return null;
    const fitting = heroStore.heroes.filter(({ level }) => !upgrade || level < UPGRADE_LEVEL);
    // Sorting in place is fine, since filter() has made a new array and the store keeps its order.
    return fitting.sort(compareGuideHeroes)[0]?.id ?? null;
  }
  private get campaignHeroGrowthAttention() {
    return this.campaignBlocked && this.guideHeroId !== null;
  }

  private get heroTabShown() {
    // The tab reported by the page wins over the one in the URL. With neither, or with an empty
    // parameter, the hero list counts as shown.
    return (this.heroPageTab ?? (locationStore.get('tab') || 'hero')) === 'hero';
  }

  guidedFeatureAttention = (feature: FeatureType) =>
    (feature === FeatureType.summonHero && this.guidedSummonHeroAttention) ||
    (feature === FeatureType.tower && this.guidedTowerEntryAttention);

  get guidedSummonHeroAttention() {
    return this.isCurrentStep('summon-hero') && !isOnPage(ROUTES.TABS_SUMMON);
  }
  get guidedTowerEntryAttention() {
    return this.isCurrentStep('tower', 'tower-quest-treasure') && !isOnPage(ROUTES.TABS_TOWER);
  }
  get guidedFabMailAttention() {
    return this.isCurrentStep('mail');
  }
  guidedMailClaimAttention = ({ status }: { status?: MailStatus | null }) =>
    status === MailStatus.claimable && this.isCurrentStep('mail');

  guidedBottomTabAttention(tab: string): boolean {
    switch (tab) {
      case 'home':
        return this.guidedSummonHeroAttention || this.guidedTowerEntryAttention;
      case 'social':
        return this.guidedFabMailAttention;
      // Also marked while the next battle is blocked, so this tab and the hero tab can both have a
      // dot.
      case 'adventure':
        return (
          !isOnPage(ROUTES.TABS_CAMPAIGN) &&
          (this.isCampaignBattleStep || this.isCurrentStep('campaign-fast-reward', 'campaign-quest-treasure'))
        );
      // The first two conditions keep the dot on the hero page too; the steps in the last one lose
      // it on arrival.
      case 'hero':
        return (
          this.campaignHeroGrowthAttention ||
          this.isCurrentStep('hero-upgrade', 'hero-shard', 'hero-shard-2') ||
          (!isOnPage(ROUTES.TAB_HERO) && this.isCurrentStep('hero-tab', 'hero-growth', 'hero-equip'))
        );
      case 'bag':
        return !isOnPage(ROUTES.TAB_BAG) && this.isCurrentStep('starter-chest');
      case 'character':
        // The first step needs no route check, because opening the page already finishes it.
        return (
          this.isCurrentStep('character-equip-tab') ||
          (!isOnPage(ROUTES.TAB_CHARACTER) && this.isCurrentStep('character-equip'))
        );
      default:
        return false;
    }
  }

  /**
   * An omitted tab means the one the page reported, then the one in the URL. Unlike on the hero
   * page, a missing tab doesn't count as the wanted one.
   */
  private isBagItemTabShown(tab = this.bagPageTab) {
    return (tab ?? locationStore.get('tab')) === 'item';
  }
  guidedBagItemTabAttention = (currentTab?: string) =>
    this.isCurrentStep('starter-chest') && isOnPage(ROUTES.TAB_BAG) && !this.isBagItemTabShown(currentTab);
  guidedStarterChestItemAttention = (itemId: number, currentTab?: string) =>
    this.guidedItemUseAttention(itemId) && isOnPage(ROUTES.TAB_BAG) && this.isBagItemTabShown(currentTab);
  guidedItemUseAttention = (itemId: number) =>
    itemId === STARTER_CHEST_ITEM_ID && this.isCurrentStep('starter-chest');

  private isCharacterTabShown(tab = this.characterPageTab) {
    // Without a reported tab, any URL except `tab=mount` counts as the character tab, including
    // one without a tab.
    return tab === null ? locationStore.get('tab') !== 'mount' : tab === 'character';
  }
  guidedCharacterInnerTabAttention = (currentTab?: string) =>
    this.isCurrentStep('character-equip') &&
    isOnPage(ROUTES.TAB_CHARACTER) &&
    !this.isCharacterTabShown(currentTab);
  get guidedCharacterEquipAllAttention() {
    return (
      this.isCurrentStep('character-equip') && isOnPage(ROUTES.TAB_CHARACTER) && this.isCharacterTabShown()
    );
  }

  get guidedHeroShardTabAttention() {
    return this.isCurrentStep('hero-shard', 'hero-shard-2') && isOnPage(ROUTES.TAB_HERO);
  }
  /** Whether the guide marks the tab that contains the hero list. False if this tab is already selected. */
  get guidedHeroInnerTabAttention() {
    return (
      isOnPage(ROUTES.TAB_HERO) &&
      !this.heroTabShown &&
      (this.campaignHeroGrowthAttention || this.isCurrentStep('hero-tab', 'hero-growth', 'hero-upgrade'))
    );
  }
  guidedHeroListAttention(heroId: string) {
    if (heroId !== this.guideHeroId) return false;
    // On the details page, the equip button carries the mark instead.
    if (isOnPage(ROUTES.TABS_HERO_DETAILS) && this.isCurrentStep('hero-equip')) return false;
    // On the hero page the list must be visible. Elsewhere, only upgrading and a blocked campaign
    // mark the hero.
    return isOnPage(ROUTES.TAB_HERO)
      ? this.heroTabShown
      : this.isCurrentStep('hero-upgrade') || this.campaignHeroGrowthAttention;
  }
  /** Whether the guide marks the level-up button of this hero or, without `heroId`, of any hero. */
  guidedHeroUpgradeAttention(heroId?: string) {
    // Excludes other heroes only if both ids are known; otherwise the step alone decides.
    if (heroId !== undefined && this.guideHeroId !== null && heroId !== this.guideHeroId) return false;
    // Growth can be spread over all heroes, so this step marks the button only at the list.
    if (this.isCurrentStep('hero-growth')) return isOnPage(ROUTES.TAB_HERO) && this.heroTabShown;
    return this.campaignHeroGrowthAttention || this.isCurrentStep('hero-tab', 'hero-upgrade');
  }
  get guidedHeroEquipAllAttention() {
    return (
      this.isCurrentStep('hero-equip') &&
      isOnPage(ROUTES.TABS_HERO_DETAILS) &&
      locationStore.get('id') === this.guideHeroId
    );
  }

  guidedSummonButtonAttention = (type: SummonType, free: boolean) =>
    free &&
    (type === SummonType.basic || type === SummonType.premium) &&
    this.isCurrentStep('summon-hero') &&
    isOnPage(ROUTES.TABS_SUMMON);
  get guidedSummonNormalTabAttention() {
    const free = FREE_SUMMONS.some((type) => summonStore.isFreeAvailable(type));
    return this.isCurrentStep('summon-hero') && isOnPage(ROUTES.TABS_SUMMON) && free;
  }

  get guidedCampaignChallengeAttention() {
    // If no battle is possible, the mark goes to the heroes through campaignBlocked instead.
    return this.isCampaignBattleStep && isOnPage(ROUTES.TABS_CAMPAIGN) && campaignStore.hasNextBattle;
  }
  get guidedCampaignFastRewardAttention() {
    return this.isCurrentStep('campaign-fast-reward') && isOnPage(ROUTES.TABS_CAMPAIGN);
  }
  get guidedCampaignQuestTreasureAttention() {
    return this.isCurrentStep('campaign-quest-treasure') && isOnPage(ROUTES.TABS_CAMPAIGN);
  }
  get guidedTowerChallengeAttention() {
    // Without attempts left, the step isn't active and the button stays unmarked.
    return this.isCurrentStep('tower') && isOnPage(ROUTES.TABS_TOWER);
  }
  get guidedTowerQuestTreasureAttention() {
    return this.isCurrentStep('tower-quest-treasure') && isOnPage(ROUTES.TABS_TOWER);
  }
}

/**
 * Shared by the whole app, so the tabs that pages report and the progress exist only once.
 */
export const onboardingGuide = new OnboardingGuide();
if (EnvConfig.isDev() || EnvConfig.isLocal()) Object.assign(globalThis, { onboardingGuide });
