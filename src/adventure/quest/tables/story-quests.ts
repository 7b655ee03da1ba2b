import { ConfigTable } from '@/core/config-table';
import { Quality } from '@/proto-enums';
import { CondType } from '@/proto-enums';
import {
  type Cmd,
  cmdAddHero,
  cmdAddIdentifiedGear,
  cmdAddMount,
  cmdDelItem,
  cmdGoldExp,
  cmdQuestItemDrop,
} from '@/rules/commands';
import {
  type Cond,
  condAlways,
  condAnd,
  condCampaignLevel,
  condDawnBoxRecord,
  condInteract,
  condItem,
  condKillNpc,
  condQuestClaimed,
} from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';

/** Players accept and complete these quests at NPCs of the adventure map. */
export interface StoryQuestCfg {
  id: number;
  chainId: number;
  /** The previous quest of the chain, or 0. */
  prevId: number;
  givenBy: number;
  returnTo: number;
  acceptCond: Cond;
  acceptCmds: readonly Cmd[];
  returnCond: Cond;
  returnCmds: readonly Cmd[];
}

interface Row {
  givenBy: number;
  /** Default: `givenBy`. */
  returnTo?: number;
  /** Required in addition to the previous quest. */
  acceptCond?: Cond;
  acceptCmds?: readonly Cmd[];
  returnCond?: Cond;
  /** Rewards in addition to the gold and experience that all main quests give. */
  returnCmds?: readonly Cmd[];
}

const ELDER = 100_003;
const CAVE = 100_005;
const CAPTAIN = 100_007;

const GLAZED_CRAB = 240_305;
const gear = (cfgId: number) => [cmdAddIdentifiedGear(cfgId, Quality.rare)];

const STORY_QUEST_ROWS: Readonly<Record<number, Row>> = {
  1001001: { givenBy: 100_001 },
  1001002: { givenBy: 100_002, returnTo: ELDER },
  1001003: { givenBy: ELDER, returnCond: condCampaignLevel(10), returnCmds: gear(11_033) },
  1001004: { givenBy: ELDER, returnCond: condDawnBoxRecord(1), returnCmds: gear(12_033) },
  1001005: { givenBy: ELDER, returnCond: condKillNpc(100_012, 10), returnCmds: gear(4033) },
  1001006: { givenBy: ELDER, returnCond: condKillNpc(100_009, 5), returnCmds: gear(3033) },
  1001007: { givenBy: ELDER, returnCond: condKillNpc(100_010, 5), returnCmds: gear(2033) },
  1001008: { givenBy: ELDER, returnTo: CAVE },
  1001009: { givenBy: CAVE, returnTo: ELDER, returnCmds: gear(13_033) },
  1001010: {
    givenBy: ELDER,
    returnCond: condKillNpc(100_011, 1),
    returnCmds: [cmdAddHero(GLAZED_CRAB, 1)],
  },
  1001011: {
    givenBy: ELDER,
    returnTo: CAPTAIN,
    acceptCmds: [cmdQuestItemDrop(1_001_011, 50_002, 1)],
    returnCond: condItem(50_002, 1),
  },
  1001012: { givenBy: CAPTAIN, returnTo: 100_020 },
};

const PURSE = cmdGoldExp(1000, 50_000);

const SIDE_STORY_QUEST_ROWS: Readonly<Record<number, Row>> = {
  2000001: {
    givenBy: 100_015,
    acceptCond: condQuestClaimed(1_001_003),
    returnCond: condKillNpc(100_013, 1),
    returnCmds: [PURSE],
  },
  3000001: {
    givenBy: 100_016,
    acceptCond: condQuestClaimed(1_001_005),
    returnCond: condItem(50_001, 5),
    returnCmds: [cmdDelItem(50_001, 5), PURSE],
  },
  4000001: {
    givenBy: 100_006,
    acceptCond: condQuestClaimed(1_001_003),
    returnCond: condItem(50_003, 4),
    returnCmds: [cmdDelItem(50_003, 4), cmdAddMount(10_001)],
  },
  5000001: {
    givenBy: 100_014,
    acceptCond: condQuestClaimed(1_001_005),
    returnCond: condInteract(100_008),
    returnCmds: [cmdAddHero(230_103, 1)],
  },
};

const CHAIN = 1_000_000;
const MAIN_CHAIN = 1;
const FIRST_MAIN_QUEST = 1_001_001;

const ROWS = { ...STORY_QUEST_ROWS, ...SIDE_STORY_QUEST_ROWS };

export class StoryQuestConfig extends ConfigTable<number, StoryQuestCfg> {
  protected createKeys() {
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number): StoryQuestCfg {
    const {
      givenBy,
      returnTo = givenBy,
      acceptCond,
      acceptCmds = [],
      returnCond,
      returnCmds = [],
    } = ROWS[id]!;
    const chainId = Math.floor(id / CHAIN);
    const step = chainId === MAIN_CHAIN ? id - FIRST_MAIN_QUEST + 1 : 0;
    const prevId = step > 1 ? id - 1 : 0;
    const prevCond = prevId ? [condQuestClaimed(prevId)] : [];
    return {
      id,
      chainId,
      prevId,
      givenBy,
      returnTo,
      acceptCond: condAnd(...prevCond, ...(acceptCond ? [acceptCond] : [])) ?? condAlways(),
      acceptCmds,
      returnCond: returnCond ?? condAlways(),
      returnCmds: step ? [cmdGoldExp(1000 * step, 500 + 220 * step), ...returnCmds] : returnCmds,
    };
  }

  /**
   * Returns the quest with this id. If only a newer client knows it, returns the last known quest before it in the same
   * chain. Null if there is none.
   */
  lastKnown(id?: number | null) {
    return this.cfgs.findLast((cfg) => cfg.chainId === Math.floor(id! / CHAIN) && cfg.id <= id!) ?? null;
  }

  givenBy(npcCfgId: number) {
    return this.cfgs.filter(({ givenBy }) => givenBy === npcCfgId);
  }
  returnTo(npcCfgId: number) {
    return this.cfgs.filter(({ returnTo }) => returnTo === npcCfgId);
  }
  /** Quests that require a conversation with this NPC. */
  interactBy(npcCfgId: number) {
    return this.cfgs.filter(({ returnCond }) =>
      flattenCond(returnCond).some(({ type, cfgId }) => type === CondType.interact && cfgId === npcCfgId),
    );
  }
}
