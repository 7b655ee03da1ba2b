import { FeatureType } from '@/proto-enums';

const SEVEN_DAY_VALUE_PACK = 'sevenDayValuePack-';
const TIMED_EXCHANGE = 'timedExchange-';

const FIXED = {
  vip: 'vip',
  heroShard: 'heroShard',
  solitaryStore: 'solitaryStore',
  summonThemed: 'summonThemed',
  socialRewards: 'socialRewards',
  accountBindReward: 'accountBindReward',
  guestAccountBind: 'guestAccountBind',
} as const;

const featureKey = (type: FeatureType) => `feature-${type}`;

const KNOWN: ReadonlySet<string> = new Set([
  ...Object.values(FIXED),
  ...Object.values(FeatureType)
    .filter((type) => typeof type === 'number')
    .map(featureKey),
]);

/** Ids of the red dots that the player can dismiss. */
export const attentionKeys = {
  ...FIXED,
  feature: featureKey,
  sevenDayValuePack: (packId: number) => SEVEN_DAY_VALUE_PACK + packId,
  timedExchange: (eventId: number) => TIMED_EXCHANGE + eventId,
  isValid: (key: string) =>
    KNOWN.has(key) || key.startsWith(SEVEN_DAY_VALUE_PACK) || key.startsWith(TIMED_EXCHANGE),
};
