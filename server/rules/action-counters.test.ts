/*
 * Checks that applying commands raises the registered counters, that a daily counter starts again
 * on the next day, and how joined days are counted. The counters of the first test carry their own
 * suffix, by which the results are filtered, so the counters of other features don't disturb it.
 */
import { expect, test, vi } from 'vitest';
import type { CmdCondValueResultPb } from '@/alias/cmd-results';
import { Calendar } from '@/core/calendar';
import { CmdSource, CompareOp, CondType } from '@/proto-enums';
import { cmdAddHero, cmdDiamond } from '@/rules/commands';
import * as c from '@/rules/conditions';
import { createWorldWithPlayer } from '../testing';
import { registerCountedConds, cmdCountAction } from './action-counters';
import { satisfies } from './conditions';
import { apply } from './engine';

test('an action increases the counters of conditions, and daily counters start at zero the next day', async () => {
  const { player } = await createWorldWithPlayer();
  // The clock starts one hour before midnight UTC and later jumps to midnight.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 2, 23) });
  // Gives a condition a counter that only this test uses.
  const own = (cond: c.Cond) => c.suffixValueId(cond, 'test');
  const daily = own(c.condArenaTimes(2));
  registerCountedConds(() => [
    c.condAnd(own(c.condHeroTotal(3)), own(c.condHeroTotal('>=', 2, 5))),
    own(c.condCostDiamond(100)),
  ]);
  registerCountedConds(() => [daily], Calendar.endOfDay);

  const { results } = apply(
    player,
    CmdSource.GM,
    [cmdDiamond(-100), cmdAddHero(110_705, 2), cmdAddHero(110_101)],
    cmdCountAction(CondType.arenaTimes, 2),
  );
  const counted = (results as CmdCondValueResultPb[]).filter(({ valueId }) => valueId?.endsWith('test'));
  // The first hero command adds 2 to both hero counters. The second raises only the general one,
  // from 2 to 3, so `33/5` appears once.
  expect(counted.map(({ valueId, value }) => [valueId, value])).toEqual([
    ['13:test', 100],
    ['33:test', 2],
    ['33/5:test', 2],
    ['33:test', 3],
    ['6:test', 2],
  ]);
  expect(satisfies(player, daily)).toBe(true);

  vi.setSystemTime(Date.UTC(2026, 2, 3));
  expect(satisfies(player, daily)).toBe(false);
  apply(player, CmdSource.GM, cmdCountAction(CondType.arenaTimes));
  // The value is exactly 1, not 3, because the two battles of the day before no longer count.
  expect(satisfies(player, { ...daily, op: CompareOp.eq, target: 1 })).toBe(true);
  vi.useRealTimers();
});

test('a player who joined three days ago has three joined days', async () => {
  const { player } = await createWorldWithPlayer();
  player.profile.createdAt -= 3 * 86_400_000;
  expect(satisfies(player, c.condJoinedDays('==', 3))).toBe(true);
  expect(satisfies(player, c.condJoinedDays('<', 3))).toBe(false);
});
