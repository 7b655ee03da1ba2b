/*
 * Plays one player through the wheel routes in a single sequence: load, spin, level up and claim.
 * The steps build on each other, so the expected totals depend on every earlier spin.
 */
import { expect, test } from 'vitest';
import { CmdSource, ErrorCode } from '@/proto-enums';
import * as m from '@/quests/wheel/messages';
import { cmdAddItem } from '@/rules/commands';
import { apply } from '../../rules/engine';
import { items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';

test('spins cost coins, rare prizes are limited, and weekly spins earn rewards', async () => {
  const { player, send } = await createWorldWithPlayer();
  apply(player, CmdSource.GM, cmdAddItem(10_008, 1200), cmdAddItem(10_009, 9));
  const coins = items(player)[10_008]!;
  const spin = (type: number, multi: boolean) =>
    send<m.WheelSpinResponse>(m.WheelSpinRequest.create({ type, multi }));
  const claim = (id: number) => send(m.WheelQuestClaimRequest.create({ id }));

  const show = async () => (await send<m.WheelDataResponse>(m.WheelDataRequest.create({}))).wheels!;
  expect((await show()).map(({ cfgId, cmds }) => [cfgId, cmds!.length])).toEqual([
    [1, 8],
    [6, 8],
  ]);
  // No spin has been made yet, so the weekly total is below the target.
  await expect(claim(1)).rejects.toMatchObject({ code: ErrorCode.WHEEL_TIMES_BELOW_REQUIREMENT });
  let last = await spin(1, false);
  for (let count = 0; count < 40; count++) last = await spin(1, true);
  // One single spin costs 1 coin and each of the 40 multi-spins costs 12, so 481 coins are gone. A
  // multi-spin counts as 15 spins: 1 + 40 * 15 = 601.
  expect(items(player)[10_008]).toBe(coins - 1 - 40 * 12);
  expect(items(player)[10_016]).toBe(601 * 10);
  expect(last.quest).toMatchObject({ weeklyTimes: 601 });
  const { cmds, counts } = last.wheel!;
  // Prizes without a positive limit are left out, and a prize that was never won has no entry in
  // `counts`.
  expect(cmds!.filter(({ id, limit }) => limit! > 0 && (counts![id!] ?? 0) > limit!)).toEqual([]);
  expect(cmds![last.index!]!.cmd).toBeTruthy();

  // After a level-up, the old wheel stays until the player loads the wheels again.
  player.profile.level = 41;
  expect((await spin(1, false)).wheel!.cmds).toEqual(cmds);
  expect((await show())[0]!.cfgId).toBe(2);

  await claim(5);
  await expect(claim(5)).rejects.toMatchObject({ code: ErrorCode.WHEEL_QUEST_CLAIMED });
  // The player can pay for one multi-spin of this type, but not for a second.
  await expect(spin(2, true)).resolves.toBeTruthy();
  await expect(spin(2, true)).rejects.toMatchObject({ code: ErrorCode.ITEM_COUNT_INSUFFICIENT });
});
