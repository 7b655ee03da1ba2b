/*
 * Follows one chain of achievements through its refusals and claims, using arena wins as the
 * counted condition.
 */
import { expect, test } from 'vitest';
import { CmdSource, CondType, ErrorCode } from '@/proto-enums';
import { AchievementClaimRequest, type AchievementClaimResponse } from '@/quests/achievement/messages';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { createWorldWithPlayer } from '../../testing';

test('achievements are claimed in order, each when its condition is met', async () => {
  const { player, send } = await createWorldWithPlayer();
  const claim = (cfgId: number) =>
    send<AchievementClaimResponse>(AchievementClaimRequest.create({ cfgId })).then(
      ({ achievement }) => achievement!.claimed,
    );
  // Forty wins meet the conditions of 105001 and 105002, but not that of 105003.
  apply(player, CmdSource.GM, cmdCountAction(CondType.arenaWinTimes, 40));
  // Its condition is met, so this refusal comes from the unclaimed step before it.
  await expect(claim(105_002)).rejects.toMatchObject({
    code: ErrorCode.ACHIEVEMENT_PREREQUISITE_IS_NOT_CLAIMED,
  });
  // The awaits run one after the other, so the first claim is stored before the second is checked.
  expect([await claim(105_001), await claim(105_002)]).toEqual([[105_001], [105_001, 105_002]]);
  await expect(claim(105_002)).rejects.toMatchObject({ code: ErrorCode.ACHIEVEMENT_IS_CLAIMED });
  await expect(claim(105_003)).rejects.toMatchObject({ code: ErrorCode.ACHIEVEMENT_IS_NOT_ACHIEVED });
});
