import { SingleConfig } from '@/core/config-table';
import { resolve } from '@/core/container';
import { DAY_MS } from '@/core/time-units';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { lootCmds } from '@/inventory/loot/loot-table';
import { type Cmd, cmdAddItem, cmdDiamond, heroStarId } from '@/rules/commands';
import { PREMIUM_SCROLL } from '../summon/tables/summon-items';

/** A reward that the player can claim after collecting enough season points. */
export interface ThemedStage {
  id: number;
  /** The number of season points that the player needs. Claiming the reward doesn't use them up. */
  score: number;
  /**
   * The price in diamonds, or empty if the reward is free. If it isn't free, the player also gives up a hero, which
   * isn't in this list.
   */
  exchange: readonly Cmd[];
  /** Empty if the reward is the season's hero. */
  gain: readonly Cmd[];
}

const STAGE_SCORE = 60;
const STAR5_POOL = 102_003;
const CANDIDATE_WORTH = 8000;
const CANDIDATE_STAR = 5;

/** The rewards of a season. They depend on the rarity of the season's hero. */
interface SeasonRewards {
  /** The hero's `worth`, which decides the rarity: 8000 is "SSR". */
  heroWorth: number;
  /** The first rewards contain premium scrolls. [4, 8] means 4 scrolls in the first reward and 8 in the second. */
  scrolls: readonly number[];
  /** The price in diamonds of each reward that contains the season's hero. 0 if the reward is free. */
  heroPrices: readonly number[];
}
const SEASON_REWARDS: readonly SeasonRewards[] = [
  { heroWorth: 8000, scrolls: [4, 8], heroPrices: [2500, 0, 1500, 0] },
  { heroWorth: 10_000, scrolls: [3, 6, 9], heroPrices: [3000, 0, 1800, 0] },
  { heroWorth: 12_000, scrolls: [2, 4, 6, 12], heroPrices: [3500, 0, 2100, 0] },
];

const stagesOf = ({ scrolls, heroPrices }: SeasonRewards): ThemedStage[] =>
  [
    ...scrolls.map((count) => ({ exchange: [], gain: [cmdAddItem(PREMIUM_SCROLL, count)] })),
    ...heroPrices.map((price) => ({ exchange: price ? [cmdDiamond(-price)] : [], gain: [] })),
  ].map((stage, index) => ({ id: index + 1, score: STAGE_SCORE * (index + 1), ...stage }));

export class ThemedSummonConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig() {
    return createSettings();
  }
}

function createSettings() {
  return {
    /** Heroes that players can vote for. */
    candidates: resolve(HeroBaseTable)
      .cfgs.filter(({ worth }) => worth >= CANDIDATE_WORTH)
      .map(({ id }) => heroStarId(id, CANDIDATE_STAR)),
    days: 3,
    scoreDiamond: 30,
    scorePremium: 1,
    scoreSeer: 2,
    stages: new Map(SEASON_REWARDS.map((rewards) => [rewards.heroWorth, stagesOf(rewards)])),
    summonCost: [cmdDiamond(-2000)],
    summonGain: lootCmds(STAR5_POOL),
    voteCost: [cmdDiamond(-100)],
    /** A paid vote counts as this many votes. */
    voteCostCore: 10,
    voteFreeScore: 1,
  };
}

const seasonMs = () => resolve(ThemedSummonConfig).cfg.days * DAY_MS;

/** Seasons follow each other without a break, starting at the Unix epoch. */
export const themedSeasonId = (now: number) => Math.floor(now / seasonMs());
export const themedSeasonEnd = (now: number) => Math.ceil(now / seasonMs()) * seasonMs();
