/*
 * Defines what the player has to do for each of the five artifacts and what each quest pays. A
 * quest's id is its position in the row list, counted from 1, so the list order is part of the
 * data. The config class takes its 28 keys from the list and later uses a key to find the row
 * again.
 */
import { ConfigTable } from '@/core/config-table';
import { CmdSource, ShopType } from '@/proto-enums';
import { type Cmd, cmdAddGear, cmdDiamond, cmdHeroExp } from '@/rules/commands';
import {
  type Cond,
  condArenaTimes,
  condBountyClaimed,
  condCampaignLevel,
  condDailyQuest,
  condExpeditionStage,
  condFastLoot,
  condHasGuild,
  condHeroDisassemble,
  condHeroFuse,
  condHeroLevel,
  condHeroSummon,
  condLevel,
  condShopBuy,
  condTowerLevel,
  condTrialTimes,
  condWheelTimes,
} from '@/rules/conditions';

export interface ArtifactQuestCfg {
  id: number;
  artifactId: number;
  cond: Cond;
  gain: readonly Cmd[];
}

type Row = readonly [artifactId: number, cond: Cond, gain: Cmd];

/**
 * A function, so the conditions and commands are created with the config table and not when the
 * module loads.
 */
const rows = (): readonly Row[] => [
  [1, condLevel(5), cmdHeroExp(25_000)],
  [1, condHeroLevel(1, 20), cmdHeroExp(25_000)],
  [1, condDailyQuest(2), cmdHeroExp(25_000)],
  [1, condCampaignLevel(10), cmdHeroExp(25_000)],
  [2, condLevel(18), cmdAddGear(1031)],
  [2, condCampaignLevel(20), cmdHeroExp(50_000)],
  [2, condWheelTimes(4), cmdHeroExp(50_000)],
  [2, condFastLoot(2), cmdAddGear(2031)],
  [2, condHeroLevel(1, 40), cmdHeroExp(50_000)],
  [2, condArenaTimes(3), cmdHeroExp(50_000)],
  [3, condLevel(24), cmdAddGear(3031)],
  [3, condCampaignLevel(30), cmdHeroExp(100_000)],
  [3, condTrialTimes(false, 3), cmdHeroExp(100_000)],
  [3, condHasGuild(), cmdAddGear(4031)],
  [3, condShopBuy(ShopType.general, 3), cmdHeroExp(100_000)],
  [3, condHeroDisassemble(1), cmdHeroExp(100_000)],
  [4, condLevel(36), cmdAddGear(1032)],
  [4, condCampaignLevel(40), cmdHeroExp(150_000)],
  [4, condTowerLevel(30), cmdHeroExp(150_000)],
  [4, condBountyClaimed(3), cmdAddGear(2032)],
  [4, condArenaTimes(10), cmdHeroExp(150_000)],
  [4, condHeroSummon(5, CmdSource.SUMMON_PREMIUM), cmdHeroExp(150_000)],
  [5, condLevel(45), cmdAddGear(3032)],
  [5, condCampaignLevel(70), cmdHeroExp(200_000)],
  [5, condTowerLevel(50), cmdHeroExp(200_000)],
  [5, condHeroLevel(1, 80), cmdAddGear(4032)],
  [5, condExpeditionStage('>=', 8), cmdHeroExp(200_000)],
  [5, condHeroFuse(1), cmdHeroExp(200_000)],
];

/** The player can activate an artifact after claiming the rewards of all its quests. */
export class ArtifactQuestConfig extends ConfigTable<number, ArtifactQuestCfg> {
  private readonly quests = rows();

  /**
   * Inserting, removing or moving a row renumbers the quests behind it, so a stored quest id would
   * then mean another quest.
   */
  protected createKeys() {
    return this.quests.map((_, index) => index + 1);
  }

  /**
   * Requires an id from `createKeys`. For example, id 5 reads index 4: artifact 2, player level
   * 18, and a gain of 50 diamonds followed by gear 1031.
   */
  protected createConfig(id: number): ArtifactQuestCfg {
    const [artifactId, cond, gain] = this.quests[id - 1]!;
    return { id, artifactId, cond, gain: [cmdDiamond(50), gain] };
  }
}
