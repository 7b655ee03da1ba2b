/*
 * Defines the quests of the battle pass as compact rows and expands them into configs. The id is
 * the key of a row, and all values after the condition are collected as routes. Each condition
 * gets a suffix for its quest type before other code sees it.
 */
import { ConfigTable } from '@/core/config-table';
import { ROUTES } from '@/core/routes';
import { CmdSource } from '@/proto-enums';
import * as c from '@/rules/conditions';

/**
 * The order here is also the order of the quest tabs.
 */
export const BATTLE_PASS_QUEST_TYPES = ['daily', 'weekly', 'seasonal'] as const;
export type BattlePassQuestType = (typeof BATTLE_PASS_QUEST_TYPES)[number];

type Row = readonly [type: BattlePassQuestType, point: number, cond: c.Cond, ...routes: string[]];

const ROWS: { readonly [id: number]: Row } = {
  10_001: ['daily', 1, c.condAlways()],
  10_002: ['daily', 2, c.condGuildDonate(1), ROUTES.TABS_GUILD],
  10_003: ['daily', 2, c.condDailyQuest(12), ROUTES.TABS_DAILY_QUEST],
  10_004: ['daily', 2, c.condGuildBossTimes(1), ROUTES.TABS_GUILD_BOSS],
  10_005: ['daily', 2, c.condBountyClaimed(5), ROUTES.TABS_BOUNTY],

  20_001: ['weekly', 8, c.condWheelTimes(60), ROUTES.TABS_WHEEL],
  20_002: ['weekly', 8, c.condHeroTotal(4, 5), ROUTES.TABS_SUMMON],
  20_003: ['weekly', 8, c.condArenaTimes(70), ROUTES.TABS_ARENA],
  20_004: ['weekly', 8, c.condDailyQuest(84), ROUTES.TABS_DAILY_QUEST],
  20_005: ['weekly', 8, c.condBountyClaimed(42), ROUTES.TABS_BOUNTY],

  30_001: ['seasonal', 20, c.condHeroTotal(1, 10), ROUTES.TABS_SUMMON],
  30_002: ['seasonal', 20, c.condBountyClaimed(200), ROUTES.TABS_BOUNTY],
  30_003: ['seasonal', 20, c.condArenaTimes(200), ROUTES.TABS_ARENA],
  30_004: ['seasonal', 20, c.condWheelTimes(300), ROUTES.TABS_WHEEL],
  30_005: ['seasonal', 20, c.condGuildDonate(30), ROUTES.TABS_GUILD],
  30_006: [
    'seasonal',
    20,
    c.condHeroSummon(2, CmdSource.SUMMON_THEMED_CLAIM),
    `${ROUTES.TABS_SUMMON}?tab=themed`,
  ],
};

export interface BattlePassQuestCfg {
  id: number;
  type: BattlePassQuestType;
  point: number;
  cond: c.Cond;
  routes: readonly string[];
}

export class BattlePassQuestConfig extends ConfigTable<number, BattlePassQuestCfg> {
  protected createKeys() {
    // Object keys are strings, so they are converted back to numbers. JavaScript lists such
    // integer keys in ascending order.
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number): BattlePassQuestCfg {
    const [type, point, cond, ...routes] = ROWS[id]!;
    // The suffix keeps equal kinds of conditions apart by period. Quests 10_003 and 20_004 both
    // count daily quests, but one uses `bp/daily` and the other `bp/weekly`. Code that looks up or
    // deletes these counters needs the condition from here, not the one in `ROWS`.
    return { id, type, point, cond: c.suffixValueId(cond, `bp/${type}`), routes };
  }
}
