/*
 * Defines the daily quests in code and turns each compact row into a full configuration object.
 * `createKeys` supplies the ids and `createConfig` builds the entry for one id, deriving the chain
 * and the next quest from the number itself. The page, the store and the tests reach the result
 * through `DailyQuestConfig`, which adds the distinction between milestones and other quests.
 */
import { ConfigTable } from '@/core/config-table';
import { ROUTES } from '@/core/routes';
import { CmdSource, CondType, ShopType } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold, cmdHeroExp } from '@/rules/commands';
import * as c from '@/rules/conditions';

/**
 * The rest element collects the strings after the rewards, so a row without a page simply ends
 * after its rewards.
 */
type Row = readonly [cond: c.Cond, gain: readonly Cmd[], ...routes: string[]];

const NORMAL_SUMMON = `${ROUTES.TABS_SUMMON}?tab=normal`;

/**
 * The last two digits of an id count the steps of a chain, and the digits before them identify the
 * chain. The steps need consecutive numbers, because a gap would end the chain early.
 */
const ROWS: { readonly [id: number]: Row } = {
  // Milestones: rewards for claiming 3, 6, 9 and 12 other quests on the same day.
  10101: [c.condDailyQuest(3), [cmdDiamond(40), cmdGold(10_000)]],
  10102: [c.condDailyQuest(6), [cmdDiamond(60), cmdGold(30_000)]],
  10103: [c.condDailyQuest(9), [cmdDiamond(100), cmdGold(50_000)]],
  10104: [c.condDailyQuest(12), [cmdAddItem(20_009, 10), cmdGold(100_000), cmdAddItem(10_020, 5)]],

  10201: [c.condFastLoot(3), [cmdAddItem(10_006, 20)], ROUTES.TABS_CAMPAIGN],
  10202: [c.condFastLoot(5), [cmdDiamond(30)], ROUTES.TABS_CAMPAIGN],
  10301: [c.condHeroSummon(1, CmdSource.SUMMON_BASIC), [cmdHeroExp(26_000)], NORMAL_SUMMON],
  10401: [c.condHeroSummon(1, CmdSource.SUMMON_PREMIUM), [cmdAddItem(10_017, 5)], NORMAL_SUMMON],
  10501: [c.condLootTimes(1), [cmdDiamond(30)], ROUTES.TABS_CAMPAIGN],
  10601: [c.condShopBuy(ShopType.gold, 2), [cmdAddItem(10_008, 1)], `${ROUTES.TABS_STORE}?tab=0`],
  10701: [c.condFriendshipSent(1), [cmdAddItem(10_008, 1)], `${ROUTES.TAB_SOCIAL}?tab=friends`],
  10801: [c.condGearForge(3), [cmdAddItem(10_010, 1)], ROUTES.TABS_FORGE],
  10901: [c.condBountyClaimed(2), [cmdGold(48_000)], ROUTES.TABS_BOUNTY],
  11001: [c.condArenaTimes(3), [cmdAddItem(10_007, 2)], ROUTES.TABS_ARENA],
  11101: [c.condTrialTimes(true, 2), [cmdDiamond(30)], ROUTES.TABS_TRIAL],
  11201: [c.condGuildDonate(1), [cmdAddItem(10_010, 1)], ROUTES.TABS_GUILD],
  11301: [c.condExpeditionTimes(1), [cmdGold(48_000)], ROUTES.TABS_EXPEDITION],
  11401: [c.condShopBuy(ShopType.general, 1), [cmdHeroExp(26_000)], `${ROUTES.TABS_STORE}?tab=1`],
  11501: [c.condVipExp(1), [cmdAddItem(10_005, 100)], ROUTES.TABS_DIAMOND_STORE],
  11601: [c.condCostDiamond(500), [cmdAddItem(10_005, 200)]],
};

export interface DailyQuestCfg {
  id: number;
  /**
   * The id rounded down to a multiple of 100, so 10101 and 10104 both have 10100.
   */
  chainId: number;
  /** 0 for the last quest of the chain. */
  nextId: number;
  /**
   * Its counter has the daily suffix, unlike the condition in `ROWS`. Progress must be looked up
   * with this one.
   */
  cond: c.Cond;
  gain: readonly Cmd[];
  /** Pages where the player can make progress with the quest. */
  routes: readonly string[];
}

export class DailyQuestConfigTable extends ConfigTable<number, DailyQuestCfg> {
  protected createKeys() {
    // Object keys are strings, so they are converted back to numbers. JavaScript lists such
    // integer keys in ascending order, whatever their order in the source.
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number): DailyQuestCfg {
    // The id must come from `createKeys`. For another id there is no row, and the destructuring
    // would throw.
    const [cond, gain, ...routes] = ROWS[id]!;
    // For 10201 this gives the chain 10200 and the next id 10202. For 10202 the chain is the same,
    // but 10203 doesn't exist, so the next id is 0.
    return {
      id,
      chainId: Math.floor(id / 100) * 100,
      nextId: this.contains(id + 1) ? id + 1 : 0,
      // The progress starts at 0 every day, so the server needs separate counters for daily quests.
      cond: c.suffixValueId(cond, 'dailyQuest'),
      gain,
      routes,
    };
  }
}

export class DailyQuestConfig extends DailyQuestConfigTable {
  /** A milestone is a reward for claiming several other quests on one day. */
  static isMilestone = ({ cond }: DailyQuestCfg) => cond.type === CondType.dailyQuest;

  get milestones() {
    return this.cfgs.filter(DailyQuestConfig.isMilestone);
  }
}
