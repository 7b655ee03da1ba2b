import { SingleConfig } from '@/core/config-table';
import { resolve } from '@/core/container';
import { DAY_MS } from '@/core/time-units';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { lootCmds } from '@/inventory/loot/loot-table';
import { type Cmd, cmdAddItem, cmdDiamond, heroStarId } from '@/rules/commands';
import { PREMIUM_SCROLL } from '../summon/tables/summon-items';

/**
 * What the season's points bring: the gains, or the themed hero when there are none. An exchange asks for one
 * of the player's own heroes besides its price.
 */
export interface ThemedStage {
  id: number;
  /** The points it takes. */
  score: number;
  exchange: readonly Cmd[];
  gain: readonly Cmd[];
}

const STAGE_SCORE = 60;
const STAR5_POOL = 102_003;
const CANDIDATE_WORTH = 8000;
const CANDIDATE_STAR = 5;

/** The stages by what the hero is worth: first scrolls, then twice an exchange (in diamonds) and the hero after it. */
const STAGES: readonly [worth: number, scrolls: readonly number[], exchanges: readonly number[]][] = [
  [8000, [4, 8], [2500, 1500]],
  [10_000, [3, 6, 9], [3000, 1800]],
  [12_000, [2, 4, 6, 12], [3500, 2100]],
];

const stagesOf = (scrolls: readonly number[], exchanges: readonly number[]): ThemedStage[] =>
  [
    ...scrolls.map((count) => ({ exchange: [], gain: [cmdAddItem(PREMIUM_SCROLL, count)] })),
    ...exchanges.flatMap((price) => [
      { exchange: [cmdDiamond(-price)], gain: [] },
      { exchange: [], gain: [] },
    ]),
  ].map((stage, index) => ({ id: index + 1, score: STAGE_SCORE * (index + 1), ...stage }));

export class ThemedSummonConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig() {
    return createSettings();
  }
}

function createSettings() {
  return {
    /** The heroes that can be voted for. */
    candidates: resolve(HeroBaseTable)
      .cfgs.filter(({ worth }) => worth >= CANDIDATE_WORTH)
      .map(({ id }) => heroStarId(id, CANDIDATE_STAR)),
    days: 3,
    scoreDiamond: 30,
    scorePremium: 1,
    scoreSeer: 2,
    stages: new Map(STAGES.map(([worth, scrolls, exchanges]) => [worth, stagesOf(scrolls, exchanges)])),
    summonCost: [cmdDiamond(-2000)],
    summonGain: lootCmds(STAR5_POOL),
    voteCost: [cmdDiamond(-100)],
    /** Votes that a paid one counts. */
    voteCostCore: 10,
    voteFreeScore: 1,
  };
}

const seasonMs = () => resolve(ThemedSummonConfig).cfg.days * DAY_MS;

/** Seasons follow one another from the epoch on. */
export const themedSeasonId = (now: number) => Math.floor(now / seasonMs());
export const themedSeasonEnd = (now: number) => Math.ceil(now / seasonMs()) * seasonMs();
