/*
 * Supplies the conditions and rewards for the achievement steps. Each entry of the chain table
 * holds the first target, a function that turns a target into a condition, and a function that
 * turns a step into a reward. chainStep() combines these with the growth stages from the base
 * module, which also determines the number of steps. Both tables therefore need the same chain
 * ids.
 */
import { CmdSource, Quality } from '@/proto-enums';
import { type Cmd, cmdAddGear, cmdAddItem, cmdDiamond, cmdGold } from '@/rules/commands';
import * as c from '@/rules/conditions';
import { AchievementConfigBase, achievementStages, achievementTarget } from './achievement-chains';

/** The gold for a step. Rises by 100,000 after every five steps. */
const growingGold = (step: number) => 100_000 * (Math.floor((step - 1) / 5) + 1);

/**
 * Returns a function from step to reward. The item count is the same for each step, while the gold
 * can depend on the step: silver(250, growingGold) gives 100,000 gold for step 5 and 200,000 for
 * step 6. Without a gold function, each step gives 100,000.
 */
const silver =
  (count: number, gold: (step: number) => number = () => 100_000) =>
  (step: number) => [cmdAddItem(10_018, count), cmdGold(gold(step))];
/**
 * The returned function ignores the step, so all steps of a chain give the same reward.
 */
const ingots = (count: number, gold: number) => () => [cmdAddItem(10_019, count), cmdGold(gold)];

/** An achievement whose target grows with each step, such as 5, 10 and 15 heroes. */
type Chain = readonly [
  firstTarget: number,
  cond: (target: number) => c.Cond,
  gain: (step: number) => readonly Cmd[],
];

/**
 * A chain that has steps but no entry here makes chainStep() throw when one of its rows is
 * created. The condition functions receive only the target, so one that needs another argument,
 * such as a quality, is wrapped.
 */
const CHAINS: { readonly [chainId: number]: Chain } = {
  101_000: [50, c.condLevel, () => [cmdDiamond(500)]],
  102_400: [30, (n) => c.condHeroTotal(n, 4), silver(150, (step) => Math.min(growingGold(step), 400_000))],
  102_500: [5, (n) => c.condHeroTotal(n, 5), silver(250, growingGold)],
  102_600: [1, (n) => c.condHeroTotal(n, 6), ingots(50, 500_000)],
  102_900: [1, (n) => c.condHeroTotal(n, 9), () => [cmdAddGear(2055), cmdAddGear(3055)]],
  103_000: [30, c.condHeroDisassemble, silver(100)],
  104_300: [5, (n) => c.condGearTotal(n, Quality.epic), silver(250, growingGold)],
  104_400: [5, (n) => c.condGearTotal(n, Quality.legendary), ingots(50, 300_000)],
  104_500: [5, (n) => c.condGearTotal(n, Quality.artifact), ingots(100, 500_000)],
  105_000: [20, c.condArenaWinTimes, silver(100)],
  106_000: [1200, c.condArenaScore, (step) => [cmdAddItem(10_019, 100 * step), cmdGold(200_000 * step)]],
  107_300: [20, (n) => c.condBountyClaimed(n, Quality.rare), silver(100, growingGold)],
  107_400: [20, (n) => c.condBountyClaimed(n, Quality.epic), silver(150, growingGold)],
  107_500: [5, (n) => c.condBountyClaimed(n, Quality.legendary), ingots(50, 500_000)],
  107_600: [5, (n) => c.condBountyClaimed(n, Quality.artifact), ingots(100, 500_000)],
  108_000: [1, c.condTreasureBoss, silver(100, growingGold)],
  109_000: [
    11,
    (n) => c.condExpeditionStage('>=', n),
    (step) => [cmdAddItem(10_003, 1000 * step), cmdDiamond(100 * step)],
  ],
  110_000: [1, (n) => c.condWheelHero(n, 5), ingots(100, 500_000)],
  111_000: [10, (n) => c.condHeroSummon(n, CmdSource.SUMMON_PREMIUM), ingots(150, 500_000)],
  112_000: [50, (n) => c.condTrialTimes(false, n), silver(100)],
  113_000: [50, c.condCampaignLevel, silver(100)],
  114_000: [50, c.condFriendshipSent, silver(100)],
  115_000: [1, (n) => c.condHeroTotal(n, 10), () => [cmdAddGear(1055), cmdAddGear(4055)]],
};

export class AchievementConfig extends AchievementConfigBase {
  protected chainStep(chainId: number, step: number) {
    const [firstTarget, cond, gain] = CHAINS[chainId]!;
    const stages = achievementStages(chainId);
    // Without stages, the target rises by 1 per step: chain 109_000 starts at 11, so its fifth
    // step needs 15. With stages, step 3 of chain 106_000 needs 1200 + 2 * 100 = 1400.
    const target = stages.length ? achievementTarget(firstTarget, stages, step) : firstTarget + step - 1;
    return [cond(target), gain(step)] as const;
  }

  /**
   * Returns one row per chain, as each chain has exactly one id that ends in 01. The achievement
   * store creates its chains from these rows.
   */
  get firstSteps() {
    return this.keys.filter((id) => id % 100 === 1).map((id) => this.cfg(id));
  }
}
