/*
 * Pins down the exact conditions that the builder functions create, including the ids under which
 * the server's counters are looked up. The numeric types are written out because they are part of
 * these ids. Separate tests cover id suffixes and the comparison of numbers with unusual
 * operators.
 */
import { expect, test } from 'vitest';
import { daysToMs } from '@/core/time-units';
import { CompareOp, CondType, Quality, ShopType, TimeType } from '@/proto-enums';
import * as c from './index';

const { eq, ge, gt, le, lt } = CompareOp;

// An id consists of the type, an optional parameter after a slash, and a colon. Without an
// operator, `condPaidId` takes the target first; with one, it takes the `cfgId` first. `condItem`
// has no id, so a suffix leaves it unchanged. The server days 0 to 6 end 1 ms before 6 *
// 86,400,000 ms. `toEqual` ignores properties that are undefined, so `star: undefined` also
// matches a missing `star`.
test.each<[c.Cond | undefined, c.Cond | undefined]>([
  [c.condLevel(30), { type: 35, op: ge, target: 30, valueId: '35:' }],
  [c.condLevel('>', 30), { type: 35, op: gt, target: 30, valueId: '35:' }],
  [c.condVipLevel('<'), { type: 46, op: lt, target: 0, valueId: '46:' }],
  [c.condHeroTotal('>=', 1, 10), { type: 33, op: ge, target: 1, star: 10, valueId: '33/10:' }],
  [c.condHeroFuse(1), { type: 27, op: ge, target: 1, star: undefined, valueId: '27:' }],
  [c.condHeroLevel(3, 40), { type: 31, op: ge, target: 3, level: 40, valueId: '31/40:' }],
  [c.condGearTotal(5, Quality.epic), { type: 17, op: ge, target: 5, quality: 3, valueId: '17/3:' }],
  // A single number after the operator is both the target and the quality.
  [c.condBountyClaimed('==', 0), { type: 9, op: eq, target: 0, quality: 0, valueId: '9:' }],
  [c.condItem(50_001, 5), { type: 34, op: ge, target: 5, cfgId: 50_001 }],
  [c.condShopBuy(ShopType.guild, 2), { type: 40, op: ge, target: 2, shopType: 5, valueId: '40/5:' }],
  [c.condTrialTimes(true, 3), { type: 45, op: ge, target: 3, daily: true, valueId: '45:' }],
  [c.condKillNpc(100_012, '>='), { type: 55, op: ge, target: 1, cfgId: 100_012, valueId: '55/100012:' }],
  [c.condInteract(100_001), { type: 54, op: ge, target: 1, cfgId: 100_001, valueId: '54/100001:' }],
  [c.condKilledAt(7, '<='), { type: 56, op: le, target: 0, cfgId: 7, valueId: '56/7:' }],
  [c.condPaidId(2, 200_301), { type: 38, op: ge, target: 2, cfgId: 200_301, valueId: '38/200301:' }],
  [c.condPaidId('==', 9, 1), { type: 38, op: eq, target: 1, cfgId: 9, valueId: '38/9:' }],
  [c.condExpeditionStage('>=', 10), { type: 18, op: ge, target: 10, difficulty: undefined, valueId: '18:' }],
  [c.condAnd(), undefined],
  [c.condAnd(c.condAlways()), { type: CondType.always }],
  [c.condAndSkipAlways(c.condAlways(), c.condItem(1, 2)), c.condItem(1, 2)],
  [c.suffixValueId(c.condItem(50_001, 5), 'dailyQuest'), c.condItem(50_001, 5)],
  [c.suffixValueId(c.condVipLevel(1), 'bp/1'), { ...c.condVipLevel(1), valueId: '46:bp/1' }],
  [
    c.condServerDays(0, 6, daysToMs(18)),
    {
      type: CondType.timeRange,
      timeType: TimeType.startOfServerDay,
      start: 0,
      end: 518_399_999,
      periodic: 1_555_200_000,
      valueId: '42:',
    },
  ],
])('creates the condition %j', (built, expected) => expect(built).toEqual(expected));

// The suffix follows the colon, so an id that ends with a colon has none. `ConditionStore` relies
// on this to recognize today's donations.
test('a counter id can end with a suffix', () =>
  expect(c.makeValueId(CondType.paidId, 200_301, 'valuePack')).toBe('38/200301:valuePack'));

// `10 % 0` is NaN, which never equals 0, so a target of 0 fails instead of throwing. An operator
// without a comparison function and a null operator also give false.
test.each([
  [10, CompareOp.mod, 5, true],
  [10, CompareOp.mod, 0, false],
  [3, 9 as CompareOp, 3, false],
  [3, null, 3, false],
])('comparing %d with the operator %s and the target %d returns %s', (value, op, target, expected) =>
  expect(c.compareNumber(value, op, target)).toBe(expected),
);
