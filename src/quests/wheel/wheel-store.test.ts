// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { CmdAddItemPb } from '@/alias/commands';
import { WheelPb, WheelQuestPb } from './messages';
import { wheelStore as store } from './wheel-store';

/**
 * Prize 0 can be won once, prize 1 without limit.
 */
const receive = (cfgId: number, counts = {}) =>
  store.update(
    WheelPb.create({
      cfgId,
      counts,
      cmds: [1, -1].map((limit, id) => ({ id, limit, cmd: CmdAddItemPb.create({ cfgId: 10_005 }) })),
    }),
  );

test("keeps one wheel of each type and marks the prizes that can't be won again", () => {
  // Wheel 1 is basic and 6 is premium. No config has the id 99, so that record is ignored.
  for (const cfgId of [1, 6, 99]) receive(cfgId);
  // Wheel 2 is also basic and takes the place of wheel 1. Seven wins don't exhaust prize 1,
  // because its limit is -1.
  receive(2, { 0: 1, 1: 7 });
  expect(store.wheels.map(({ cfg }) => cfg.id)).toEqual([2, 6]);
  expect(store.find(1)!.prizes.map(({ isExhausted }) => isExhausted)).toEqual([true, false]);
});

test.each([
  ['a response of the same week', 1, [2], [1, 2]],
  ['a response of the next week', 2, undefined, []],
])('removes claimed rewards only when a new week starts: %s', (_, weeklyResetAt, claimed, left) => {
  store.updateQuest(WheelQuestPb.create({ weeklyResetAt: 1 }));
  store.addClaimed(1);
  store.updateQuest(WheelQuestPb.create({ weeklyResetAt, claimed }));
  expect(store.claimed).toEqual(left);
  // The cases share one store. Another reset time without claims empties `claimed` for the next
  // case.
  store.updateQuest(WheelQuestPb.create({ weeklyResetAt: 0 }));
});
