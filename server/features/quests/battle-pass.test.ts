/*
 * Plays through two battle pass seasons with a fake clock: quests give points, points unlock
 * levels, and payment unlocks the extra rewards. The steps build on each other, so their order
 * matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CondValuesRequest, CondValuesResponse } from '@/alias/conditions';
import { resolve } from '@/core/container';
import { DAY_MS, daysToMs } from '@/core/time-units';
import { CmdSource, CondType, ErrorCode } from '@/proto-enums';
import * as m from '@/quests/battle-pass/messages';
import { BattlePassConfig } from '@/quests/battle-pass/tables/battle-pass-config';
import { cmdDiamond, cmdMarkPaid } from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { createWorldWithPlayer } from '../../testing';

afterEach(() => void vi.useRealTimers());

test('points unlock levels, and a season ends automatically or when the player resets it', async () => {
  const { player, send } = await createWorldWithPlayer();
  // A Monday, so that the next day is in the same week.
  const start = Date.UTC(2027, 0, 4, 12);
  // Set before the first battle pass request, because that request creates the pass and dates the
  // season from the current day.
  vi.useFakeTimers({ now: start });
  const pass = async (request: object) => (await send<m.BattlePassDataResponse>(request)).pass!;
  const data = () => pass(m.BattlePassDataRequest.create({}));
  const refused = (request: object, code: ErrorCode) => expect(send(request)).rejects.toMatchObject({ code });
  const claim = m.BattlePassClaimRequest.create({ id: 1 });
  const extra = m.BattlePassExtraClaimRequest.create({ id: 1 });
  const login = m.BattlePassQuestClaimRequest.create({ id: 10_001 });
  const wheel = m.BattlePassQuestClaimRequest.create({ id: 20_001 });

  expect(await pass(login)).toMatchObject({ point: 1, questClaimed: [10_001] });
  await refused(login, ErrorCode.BATTLE_PASS_QUEST_CLAIMED);
  await refused(wheel, ErrorCode.CONDITION_NOT_SATISFIED);
  // Sixty wheel turns meet the weekly quest's condition, and the diamonds pay for the points
  // bought below.
  apply(player, CmdSource.GM, cmdCountAction(CondType.wheelTimes, 60), cmdDiamond(200_000));
  await pass(wheel);
  await refused(claim, ErrorCode.BATTLE_PASS_POINT_NOT_ENOUGH);
  // The two quests gave 1 + 8 = 9 points, and 9 + 1492 = 1501 is over the maximum.
  await refused(m.BattlePassBuyRequest.create({ point: 1492 }), ErrorCode.BATTLE_PASS_MAX_POINT);
  // 9 + 791 = 800 points, which is enough for level 1.
  expect(await pass(m.BattlePassBuyRequest.create({ point: 791 }))).toMatchObject({ point: 800 });
  await send(claim);
  // The points suffice, but the extra reward also needs the payment made in the next step.
  await refused(extra, ErrorCode.CONDITION_NOT_SATISFIED);
  apply(player, CmdSource.GM, cmdMarkPaid(200_402));
  await send(extra);

  vi.setSystemTime(start + DAY_MS);
  // On Tuesday the daily login quest is open again, while the weekly wheel quest stays claimed.
  expect((await data()).questClaimed).toEqual([20_001]);
  await refused(m.BattlePassResetRequest.create({}), ErrorCode.BATTLE_PASS_RESET_COOLDOWN);
  vi.setSystemTime(start + daysToMs(31));
  expect(await pass(m.BattlePassResetRequest.create({}))).toMatchObject({ point: 0, claimed: [] });
  // The reset also removed the payment, so the extra reward must be paid for again.
  await refused(extra, ErrorCode.CONDITION_NOT_SATISFIED);

  await pass(login);
  apply(player, CmdSource.GM, cmdMarkPaid(200_402));
  const isPaid = async () =>
    (await send<CondValuesResponse>(CondValuesRequest.create({}))).values!.some(
      ({ valueId }) => valueId === resolve(BattlePassConfig).cfg.extraCond.valueId,
    );
  expect(await isPaid()).toBe(true);
  // Sixty more days put the clock past the end of the second season.
  vi.setSystemTime(start + daysToMs(31 + 60));
  // Asked before the pass is loaded, to show that any request ends the old season, not just those
  // for the battle pass.
  expect(await isPaid()).toBe(false);
  expect((await data()).point).toBe(0);
});
