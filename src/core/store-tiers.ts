import { observable, runInAction } from 'mobx';
import type { FeatureModule } from './feature-module';

/**
 * The order in which the feature stores start: tier by tier, the stores of one tier side by side, because
 * stores read one another's data. A store enters under its name when its module loads; a name without a store
 * is skipped.
 */
const MODULE_TIERS = [
  // What a payment brings is told only once, perhaps while the others still load.
  ['serverPushStore', 'evictStore', 'playerStore', 'paymentStore'],
  [
    'conditionStore',
    'itemStore',
    'artifactStore',
    'gearStore',
    'identifiedGearStore',
    'heroStore',
    'summonStore',
    'trinketStore',
    'mountStore',
  ],
  [
    'lineupStore',
    'campaignStore',
    'guildStore',
    'guildBuffStore',
    'characterStore',
    'pinnedTileStore',
    'storyQuestStore',
    'dailyQuestStore',
  ],
  [
    'contactStore',
    'friendshipStore',
    'treasureStore',
    'mailStore',
    'chatStore',
    'communityStore',
    'arenaStore',
    'teamArenaStore',
    'auctionStore',
    'achievementStore',
    'expeditionStore',
    'solitaryStore',
    'travelStore',
    'bountyStore',
    'towerStore',
    'trialStore',
    'worldBossStore',
    'wheelStore',
    'eventStore',
  ],
  [
    'goldShopStore',
    'generalShopStore',
    'dailyShopStore',
    'guildShopStore',
    'guildBossDamageStore',
    'wheelShopStore',
    'heroShopStore',
    'guildLogStore',
    'guildMemberStore',
    'guildElectionStore',
    'heroCodexStore',
    'vipStore',
    'identityStore',
    'themedSummonStore',
    'battlePassStore',
    'referralStore',
    'regionCodexStore',
    'adventureMapStore',
    'leaderboardStore',
  ],
] as const;

export type StoreName = (typeof MODULE_TIERS)[number][number];
type StartableStore = Pick<
  FeatureModule,
  'initialize' | 'initialized' | 'dispose' | 'forceSyncData' | 'synced' | 'reloadFailed'
>;

const entered = new Map<string, StartableStore>();

export function registerTier<S extends StartableStore>(name: StoreName, store: S): S {
  entered.set(name, store);
  return store;
}

/** The stores that exist, in the order of their start. */
export const storeTiers = (): StartableStore[][] =>
  MODULE_TIERS.map((names) => names.flatMap((name) => entered.get(name) ?? []));

const start = observable.box<'waiting' | 'failed' | 'done'>('waiting');

/** All stores of the player have started. Screens follow it. */
export const storesReady = () => start.get() === 'done';
/** The last start has failed. Others follow by themselves, or when the player asks. */
export const startFailed = () => start.get() === 'failed';
export const setStoresReady = (ready: boolean, failed = false) =>
  runInAction(() => start.set(ready ? 'done' : failed ? 'failed' : 'waiting'));

/**
 * Starts all stores. The initializer stands on a floor above this one, so it enters its start here; lazy
 * stores wait for that start.
 */
let starter: () => Promise<boolean> = () => Promise.resolve(false);

export const registerStoreStarter = (start: () => Promise<boolean>) => {
  starter = start;
};

/** Starts all stores when they are not running, and answers whether they are. */
export const ensureModulesInitialized = () => starter();
