/*
 * Turns the rows of campaign quests into configs whose condition is derived from the stage to
 * clear.
 */
import { ConfigTable } from '@/core/config-table';
import type { Cmd } from '@/rules/commands';
import { type Cond, condCampaignLevel } from '@/rules/conditions';
import { CAMPAIGN_QUEST_ROWS } from './campaign-quest-rows';

interface CampaignQuest {
  id: number;
  /** The stage to clear. */
  level: number;
  cond: Cond;
  gain: readonly Cmd[];
}

/**
 * Ids are row positions plus 1, so quest 1 reads row 0. Inserting or reordering rows changes the
 * ids of existing quests.
 */
export class CampaignQuestConfig extends ConfigTable<number, CampaignQuest> {
  protected createKeys() {
    return CAMPAIGN_QUEST_ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): CampaignQuest {
    const [level, gain] = CAMPAIGN_QUEST_ROWS[id - 1]!;
    return { id, level, cond: condCampaignLevel(level), gain };
  }
}
