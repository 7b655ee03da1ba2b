/*
 * Takes one player through two days of daily quests on a fake clock. Requests go through `send`,
 * while progress comes from GM commands passed straight to `apply`. The steps depend on each
 * other: the milestone and the diamond total rely on the claims made before them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ClaimStatus, CmdSource, CondType, ErrorCode } from '@/proto-enums';
import {
  DailyQuestClaimRequest,
  type DailyQuestClaimResponse,
  DailyQuestListRequest,
  type DailyQuestListResponse,
} from '@/quests/daily/messages';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { createWorldWithPlayer } from '../../testing';

afterEach(() => void vi.useRealTimers());

test('actions complete quests, claimed quests complete milestones, and a new day resets both', async () => {
  const { player, send } = await createWorldWithPlayer();
  // Months start at 0, so this is 2 March, 23:00 UTC, one hour before the day changes.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 2, 23) });
  const claim = (cfgId: number) =>
    send<DailyQuestClaimResponse>(DailyQuestClaimRequest.create({ cfgId })).then(
      ({ quest }) => quest?.status,
    );
  const statusOf = async (id: number) =>
    (await send<DailyQuestListResponse>(DailyQuestListRequest.create({}))).quests!.find(
      ({ cfgId }) => cfgId === id,
    )!.status;

  await expect(claim(10501)).rejects.toMatchObject({ code: ErrorCode.DAILY_QUEST_IS_NOT_ACHIEVED });
  apply(player, CmdSource.GM, cmdCountAction(CondType.lootTimes), cmdCountAction(CondType.fastLoot, 5));
  const { diamond } = player.profile;
  for (const id of [10501, 10201, 10202]) expect(await claim(id)).toBe(ClaimStatus.claimed);
  await expect(claim(10501)).rejects.toMatchObject({ code: ErrorCode.DAILY_QUEST_IS_CLAIMED });
  // Three claimed quests make this milestone claimable. Claiming it doesn't count towards 10102.
  expect(await statusOf(10101)).toBe(ClaimStatus.claimable);
  await claim(10101);
  await expect(claim(10102)).rejects.toMatchObject({ code: ErrorCode.DAILY_QUEST_IS_NOT_ACHIEVED });
  // The snapshot was taken before the first successful claim, so this is the gain of all four.
  expect(player.profile.diamond - diamond).toBe(30 + 30 + 40);

  vi.setSystemTime(Date.UTC(2026, 2, 3, 0, 0, 1));
  for (const id of [10101, 10501]) expect(await statusOf(id)).toBe(ClaimStatus.active);
});
