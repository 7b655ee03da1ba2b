import { observable, runInAction } from 'mobx';
import type { FeatureModule } from './feature-module';

/**
 * The order in which the feature stores start. Stores may read data of earlier tiers; the stores of one tier
 * start in parallel. Each store registers itself when its module loads; names without a store are skipped.
 */
const MODULE_TIERS = [
  // `paymentStore` is here because the server pushes a completed payment only once, possibly during the start.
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
  'initialize' | 'initialized' | 'dispose' | 'forceSyncData' | 'reload' | 'synced' | 'reloadFailed'
>;

const registered = new Map<string, StartableStore>();

export function registerStore<S extends StartableStore>(name: StoreName, store: S): S {
  registered.set(name, store);
  return store;
}

export const storeTiers = (): StartableStore[][] =>
  MODULE_TIERS.map((names) => names.flatMap((name) => registered.get(name) ?? []));

const start = observable.box<'waiting' | 'failed' | 'done'>('waiting');

/** Whether all data stores have started. Observable. */
export const storesReady = () => start.get() === 'done';
/** Whether the data stores failed to start. They start again automatically or when the player taps "Refresh". */
export const startFailed = () => start.get() === 'failed';
export const setStoresReady = (ready: boolean, failed = false) =>
  runInAction(() => start.set(ready ? 'done' : failed ? 'failed' : 'waiting'));

/** Starts the data stores. Set by the `shell` layer, which core can't import. */
let starter: () => Promise<boolean> = () => Promise.resolve(false);

export const registerStoreStarter = (start: () => Promise<boolean>) => {
  starter = start;
};

/** Starts all data stores unless they are running. Returns whether they are running now. */
export const ensureModulesInitialized = () => starter();
