// @vitest-environment jsdom
import '../register';
import '@/inventory/register';
import '@/modes/register';
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { ROUTES } from '@/core/routes';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import type { QuestPb } from './messages';
import { nextSteps } from './next-steps';
import { storyQuestStore } from './story-quest-store';

const { acceptable, active, claimable, claimed } = ClaimStatus;
/**
 * Builds the `values` of a quest in the form that the conditions look up: `kills(100_012, 9)`
 * gives one entry with the id `55/100012:` and the value 9.
 */
const kills = (npc: number, value: number) => [{ valueId: `55/${npc}:`, value }];

// All cases start on the same tile, because `locateNpc` prefers the player's own tile and the
// expected tiles would otherwise depend on the case before.
beforeEach(() => {
  runInAction(() => Object.assign(playerStore, { level: 40 }));
  characterStore.setTileId(90_020);
});
// The store is shared by all cases. Quests left over from one would change the next, and the first
// case needs a player without quests.
afterEach(() => storyQuestStore.dispose());

// Each case has a title, the stored quests and the fields expected in the first step. The two
// cases with `kills` show the limit: 9 leaves the quest active and leads to the enemy, while 10
// makes it claimable and leads to the NPC that ends it, although the stored status is `active` in
// both.
it.each<[string, Partial<QuestPb>[], object]>([
  ['an NPC that only appears when the player is there', [], { status: acceptable, tileId: 90_003 }],
  [
    'the NPC with the next quest',
    [{ cfgId: 1_001_002, status: claimed }],
    { questId: 1_001_003, tileId: 90_001 },
  ],
  ['another page', [{ cfgId: 1_001_003, status: active }], { status: active, route: ROUTES.TABS_CAMPAIGN }],
  [
    'the enemy that must be defeated',
    [{ cfgId: 1_001_005, status: active, values: kills(100_012, 9) }],
    { npcCfgId: 100_012, tileId: 90_007 },
  ],
  [
    'the NPC that ends the quest',
    [{ cfgId: 1_001_005, status: active, values: kills(100_012, 10) }],
    { status: claimable, npcCfgId: 100_003 },
  ],
  [
    'a side quest if the main quest continues in a closed region',
    [{ cfgId: 1_001_012, status: active }],
    { questId: 2_000_001, tileId: 90_002 },
  ],
  [
    'the monster that drops the required item',
    [
      { cfgId: 1_001_012, status: active },
      { cfgId: 2_000_001, status: claimed },
      { cfgId: 3_000_001, status: active },
    ],
    { questId: 3_000_001, npcCfgId: 100_009 },
  ],
])('the next step leads to %s', (_, quests, expected) => {
  // The cast is needed because the cases list only the fields that matter to them.
  storyQuestStore.addOrUpdate(quests as QuestPb[]);
  expect(nextSteps()[0]).toMatchObject(expected);
});
