import { reaction, runInAction } from 'mobx';
import { setShowNativeAttention } from '@/attention/attention-dots';
import { locationStore } from '@/core/location-store';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ROUTES } from '@/core/routes';
import { readStored, writeStored } from '@/core/storage';
import { storesReady } from '@/core/store-tiers';
import type { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { itemStore } from '@/inventory/item/item-store';
import { campaignStore } from '@/modes/campaign/campaign-store';
import { towerStore } from '@/modes/tower/tower-store';
import { authState } from '@/net/auth-state';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { SummonType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { summonStore } from '@/shops/summon/summon-store';
import { mailStore } from '@/social/mail/mail-store';
import { GUIDE_STEPS, type GuideCompletion, type GuideStep } from './guide-steps';

export const ONBOARDING_GUIDE_STORAGE_KEY = 'onboarding-guide-complete';
const GUIDE_END_LEVEL = 35;
const SHARDS_UNTIL_STAGE = 30;

interface Stored {
  complete: boolean;
  id: string | null;
  triedStepIds: string[];
}

/** New players have a free summon of each of these types. */
export const FREE_SUMMONS = [SummonType.basic, SummonType.premium];

/** Sorts the strongest hero first. */
export const compareGuideHeroes = (a: Hero, b: Hero) =>
  b.level - a.level ||
  b.cfg.quality - a.cfg.quality ||
  b.cfg.star - a.cfg.star ||
  b.cfgId - a.cfgId ||
  a.id.localeCompare(b.id);

const totalHeroLevel = () => heroStore.heroes.reduce((sum, { level }) => sum + level, 0);

const IS_DONE: Record<GuideCompletion, (step: GuideStep) => boolean> = {
  'mail-claimed': () => !mailStore.attention,
  'starter-chest-used': () => !itemStore.hasStarterChest,
  visited: () => false,
  'character-gears-equipped': () => characterStore.getGears().length > 0,
  'hero-level': ({ target = 0 }) => heroStore.heroes.some(({ level }) => level >= target),
  'summon-free': () => !FREE_SUMMONS.every((type) => summonStore.isFreeAvailable(type)),
  'hero-shard': ({ id }) =>
    !itemStore.heroShardSummonable || (id === 'hero-shard' && campaignStore.clearedId >= SHARDS_UNTIL_STAGE),
  'campaign-level': ({ target = 0 }) => campaignStore.clearedId >= target,
  'campaign-quest-claimed': () => !campaignStore.questClaimable,
  'tower-level': ({ target = 0 }) => towerStore.stage >= target,
  'tower-quest-claimed': () => !towerStore.stageTreasureClaimable,
  'hero-growth': ({ target = 0 }) => totalHeroLevel() >= target,
  'hero-gears-equipped': () => {
    const [first] = [...heroStore.heroes].sort(compareGuideHeroes);
    return first !== undefined && first.getGears().length > 0;
  },
  'campaign-fast-reward-free': () => campaignStore.fastLootCost.length > 0,
};

/** Whether the player has to wait: attempts at the tower regenerate over several hours. */
const isWaiting = ({ completion }: GuideStep) =>
  completion === 'tower-level' && towerStore.isEnabled && !towerStore.hasNextBattle;

/** A new player's progress in the guide. Until the guide is complete, only the guide shows red dots. */
export class GuideProgress {
  complete = false;
  /** Steps that are done because the player has visited a page. */
  triedStepIds: ReadonlySet<string> = new Set();
  private owner: string | null = null;

  constructor() {
    makeFieldsObservable(this, 'complete', 'triedStepIds');
  }

  /** Starts to update the progress automatically. Call it only once. */
  start() {
    reaction(
      () => playerStore.id,
      () => this.loadFromStorage(),
      { fireImmediately: true },
    );
    reaction(
      () => playerStore.id && locationStore.startsWith(ROUTES.TAB_CHARACTER),
      (isOnCharacterPage) => isOnCharacterPage && this.markStepTried('character-equip-tab'),
      { fireImmediately: true },
    );
    // Missing data can make a step look done, so wait until all stores have loaded.
    reaction(
      () => storesReady() && (this.graduated || !this.currentStep),
      (finished) => finished && this.markComplete(),
      { fireImmediately: true },
    );
    reaction(() => !authState.isPlayer || (storesReady() && this.complete), setShowNativeAttention, {
      fireImmediately: true,
    });
  }

  get graduated() {
    return playerStore.level >= GUIDE_END_LEVEL;
  }

  /** The first step that isn't done. While the player has no tower attempts left, the tower step comes last. */
  get currentStep(): GuideStep | null {
    if (this.complete) return null;
    const left = GUIDE_STEPS.filter((step) => !this.isStepDone(step));
    return left.find((step) => !isWaiting(step)) ?? left[0] ?? null;
  }

  /** Whether the player can do the current step now. The step is known only after all stores have loaded. */
  get active() {
    const step = this.currentStep;
    if (!storesReady() || !step || isWaiting(step)) return false;
    return step.feature === undefined || FeatureGate.isEnabled(step.feature);
  }

  isStepDone(step: GuideStep) {
    return this.triedStepIds.has(step.id) || IS_DONE[step.completion](step);
  }

  markStepTried(id: string) {
    if (this.triedStepIds.has(id)) return;
    runInAction(() => (this.triedStepIds = new Set([...this.triedStepIds, id])));
    this.saveToStorage();
  }

  private markComplete() {
    if (this.complete) return;
    runInAction(() => (this.complete = true));
    this.saveToStorage();
  }

  /** The device stores the progress of only one player. For others, the guide starts from the beginning. */
  private loadFromStorage() {
    const id = playerStore.id || null;
    if (id === this.owner) return;
    this.owner = id;
    const { complete, triedStepIds } = this.readOwn();
    runInAction(() => {
      this.complete = complete === true;
      this.triedStepIds = new Set(triedStepIds);
    });
  }

  /** Returns an empty object if the device stores the progress of another player, or none. */
  private readOwn(): Partial<Stored> {
    const stored = (readStored(ONBOARDING_GUIDE_STORAGE_KEY) ?? {}) as Partial<Stored>;
    return this.owner !== null && stored.id === this.owner ? stored : {};
  }

  private saveToStorage() {
    // Another tab might have stored more progress.
    const { complete = false, triedStepIds = [] } = this.readOwn();
    writeStored(ONBOARDING_GUIDE_STORAGE_KEY, {
      complete: this.complete || complete,
      id: this.owner,
      triedStepIds: [...new Set([...triedStepIds, ...this.triedStepIds])],
    } satisfies Stored);
  }
}
