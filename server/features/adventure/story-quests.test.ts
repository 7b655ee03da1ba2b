/*
 * Plays the story quests by sending requests: the whole main chain in order, then a side quest and
 * the deletion of a quest. Each quest builds on the state left by the one before, so the steps
 * can't be reordered. The clock is faked because defeated NPCs need time to return, and `push` is
 * a mock because quest progress is sent through it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MenuAttackRequest, MenuInteractRequest } from '@/adventure/map/messages';
import { DawnBoxRecordRequest } from '@/adventure/pinned-tiles/messages';
import {
  QuestAcceptRequest,
  type QuestAcceptResponse,
  QuestClaimRequest,
  QuestDataRequest,
  type QuestDataResponse,
  QuestDeleteRequest,
  type QuestDeleteResponse,
  QuestInteractRequest,
  type QuestProgressMessage,
} from '@/adventure/quest/messages';
import { MINUTE_MS } from '@/core/time-units';
import { ClaimStatus, CmdSource, CmdType, ErrorCode } from '@/proto-enums';
import { apply } from '../../rules/engine';
import { heroes, items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import { push } from '../../wire/main-channel';

vi.mock(import('../../wire/main-channel'), async (original) => ({ ...(await original()), push: vi.fn() }));

const refused = (code: ErrorCode) => expect.objectContaining({ code });
const { active, claimed } = ClaimStatus;

async function createPlayer() {
  const { player, send } = await createWorldWithPlayer('Hero');
  // The level opens the adventure, and the strong heroes below win the fights, so only the quest
  // rules can stop the story.
  Object.assign(player.profile, { level: 60 });
  for (const each of Object.values(heroes(player))) each.level = 200;
  const standOn = (tileId: number) => void (player.profile.tileId = tileId);
  const accept = (cfgId: number) => send<QuestAcceptResponse>(QuestAcceptRequest.create({ cfgId }));
  const claim = (cfgId: number) => send(QuestClaimRequest.create({ cfgId }));
  /** Defeats an NPC several times. The NPC returns a minute after each defeat. */
  async function beat(npcCfgId: number, tileId: number, times: number) {
    standOn(tileId);
    for (let n = 0; n < times; n++) {
      // Moving the clock before each fight, and not after it, also lets the NPC return if an
      // earlier call has defeated it.
      vi.setSystemTime(Date.now() + MINUTE_MS);
      // The first NPC of a kind has the number 000 at the end, and its attack menu has the same
      // id: 100_012 becomes 100_012_000.
      const npcId = npcCfgId * 1000;
      await send(MenuAttackRequest.create({ npcId, menu: npcId, skip: false }));
    }
  }
  return { player, send, standOn, accept, claim, beat };
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.mocked(push).mockClear();
  // Vitest runs the returned function after each test, so the real clock comes back even if a test
  // fails.
  return () => vi.useRealTimers();
});

const [VILLAGE, HUT, CAVE, PIER] = [90_001, 90_003, 90_028, 90_029];

test('the main story can be played from the dream to the ship', async () => {
  const { player, send, standOn, accept, claim, beat } = await createPlayer();
  standOn(HUT);
  // This quest is claimed without being accepted, which the claim route permits if the same NPC
  // gives it and takes it back.
  await claim(1_001_001);
  await accept(1_001_002);
  // Refused because the player is still in the hut. The same claim succeeds in the village.
  await expect(claim(1_001_002)).rejects.toEqual(refused(ErrorCode.QUEST_IS_NOT_ACHIEVED));
  standOn(VILLAGE);
  await claim(1_001_002);

  await accept(1_001_003);
  await expect(claim(1_001_003)).rejects.toEqual(refused(ErrorCode.QUEST_IS_NOT_ACHIEVED));
  // Sets the campaign progress directly instead of playing the stages.
  player.parts.campaign = { clearedId: 10 };
  await claim(1_001_003);

  await accept(1_001_004);
  await send(DawnBoxRecordRequest.create({}));
  await claim(1_001_004);

  for (const [quest, npc, tileId, times] of [
    [1_001_005, 100_012, 90_007, 10],
    [1_001_006, 100_009, 90_015, 5],
    [1_001_007, 100_010, 90_027, 5],
  ] as const) {
    // The quest has to be accepted before the fights, as earlier defeats wouldn't count.
    await accept(quest);
    await beat(npc, tileId, times);
    standOn(VILLAGE);
    await claim(quest);
  }
  // The last message comes from the fifth defeat of the third quest, and its second argument is
  // the message itself. The counter's id contains the NPC's `cfgId`, 100010.
  const { quest } = vi.mocked(push).mock.calls.at(-1)![1] as QuestProgressMessage;
  expect(quest).toMatchObject({ cfgId: 1_001_007, values: [{ valueId: '55/100010:', value: 5 }] });

  await accept(1_001_008);
  standOn(CAVE);
  await claim(1_001_008);
  await accept(1_001_009);
  standOn(VILLAGE);
  await claim(1_001_009);
  await accept(1_001_010);
  await beat(100_011, CAVE, 1);
  standOn(VILLAGE);
  await claim(1_001_010);

  const { results } = await accept(1_001_011);
  // Accepting this quest runs a command of its own, which gives the player one item.
  expect([results!.results!.length, items(player)[50_002]]).toEqual([1, 1]);
  standOn(PIER);
  const { gold } = player.profile;
  await claim(1_001_011);
  expect(player.profile.gold - gold).toBe(11_000);
  await accept(1_001_012);
  // The captain's menu leads to Aveon, a region that isn't open yet.
  await expect(send(MenuInteractRequest.create({ npcId: 100_007_000, menu: 100_007_000 }))).rejects.toEqual(
    refused(ErrorCode.REGION_NOT_OPEN),
  );
  // Only one quest is left in the list, because each quest replaces the previous one of its chain.
  expect(await send<QuestDataResponse>(QuestDataRequest.create({}))).toMatchObject({
    quests: [{ cfgId: 1_001_012, status: active }],
  });
});

test('a side quest requires the main story, and a player who deletes a quest returns to the previous one', async () => {
  const { player, send, standOn, accept, claim } = await createPlayer();
  standOn(90_002);
  await expect(accept(5_000_001)).rejects.toEqual(refused(ErrorCode.CONDITION_NOT_SATISFIED));
  const changed = { type: CmdType.changeQuest, cfgId: 1_001_006, claimStatus: active };
  // Jumps to the sixth main quest by command, without accepting or claiming the five before it.
  apply(player, CmdSource.GM, changed);
  await accept(5_000_001);
  standOn(90_024);
  // The quest is active now, so this interaction raises its counter. The claim then has to be made
  // back on 90_002.
  await send(QuestInteractRequest.create({ cfgId: 5_000_001, npcId: 100_008_000 }));
  standOn(90_002);
  await claim(5_000_001);
  expect(Object.values(heroes(player)).some(({ cfgId }) => cfgId === 230_103)).toBe(true);

  // The fifth quest was never played here. The deletion creates it from the configuration, with
  // the status claimed.
  const given = await send<QuestDeleteResponse>(QuestDeleteRequest.create({ cfgId: 1_001_006 }));
  expect(given.quest).toMatchObject({ cfgId: 1_001_005, status: claimed });
});
