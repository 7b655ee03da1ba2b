/*
 * Maps each event id to a type, a condition for when the event is active, and a function that
 * builds its other fields. EventConfig calls this function when it creates the config of an event,
 * so the stage lists are not built on import. The time conditions are, which is why the constants
 * and helpers they use must stand above the table. Several events measure the same thing, such as
 * VIP experience or a purchase, and a suffix on the value id gives such an event its own counter.
 */
import { daysToMs, hoursToMs, minutesToMs, secondsToMs } from '@/core/time-units';
import { CmdSource, EventType } from '@/proto-enums';
import {
  type Cmd,
  cmdAddGear,
  cmdAddHero,
  cmdAddItem,
  cmdDelItem,
  cmdDiamond,
  cmdGold,
  cmdHeroExp,
} from '@/rules/commands';
import * as c from '@/rules/conditions';
import { checkIn } from './check-in';
import type { EventFields, EventRow, Gain } from './event-cfg';
import { levelingFund } from './leveling-fund';
import { completionTiers, dayPacks, sevenDayPacks, sevenDayQuests } from './seven-day-quests';
import { scopedStages, stages } from './stage-rows';

/**
 * One condition object that several rows share, both as the period of an event and as the
 * condition of a free stage.
 */
const always = c.condAlways();
/** Satisfied from day `first` to day `last`. Players join on day 0. */
const joinedDays = (first: number, last: number) =>
  c.condAnd(c.condJoinedDays('>=', first), c.condJoinedDays('<', last + 1));

/**
 * Satisfied as soon as the purchase counter of this product has reached 1.
 */
const bought = (paymentId: number) => c.condPaidId('>=', paymentId, 1);
/**
 * Reads the same kind of purchase counter under a separate name, so purchases counted elsewhere
 * for the product don't unlock the daily pack. Where a row combines this with a VIP level, the
 * suffix applies to the purchase only.
 */
const boughtToday = (paymentId: number) => c.suffixValueId(bought(paymentId), 'dailyValuePack');

/**
 * The pause is three times this length because the other three exchanges run during it, so one
 * round takes 4 * 6 = 24 days. Index 1 is active on server days 6 to 11 and again from day 30.
 * With another number of exchanges, the factor 3 below has to change too, or the periods overlap
 * or leave gaps.
 */
const EXCHANGE_DAYS = 6;
/** The four exchanges alternate: each one is active for 6 days, then pauses for 18 days. */
const exchangePeriod = (index: number) =>
  c.condServerDays(index * EXCHANGE_DAYS, (index + 1) * EXCHANGE_DAYS, daysToMs(3 * EXCHANGE_DAYS));

/**
 * Returns a function, so that a row can use the result directly as its third entry. The exchanges
 * differ only in the token, which is both gained and spent in the event, and in the shard of the
 * fifth offer.
 */
const exchange = (token: number, shard: number) => (): EventFields[EventType.timedExchange] => {
  // The limit is how often an offer can be taken, and `tokens` is the price for one time. The
  // first offer costs 15 * 20 = 300 tokens in total, and all eight offers together cost 1,440.
  const offers: (readonly [limit: number, tokens: number, gain: Cmd])[] = [
    [15, 20, cmdAddItem(10_011, 1)],
    [1, 100, cmdAddItem(10_012, 1)],
    [1, 200, cmdAddItem(20_009, 50)],
    [1, 300, cmdAddItem(30_001, 1)],
    [1, 240, cmdAddItem(shard, 50)],
    [100, 1, cmdAddItem(10_005, 10)],
    [100, 1, cmdGold(20_000)],
    [100, 1, cmdHeroExp(10_000)],
  ];
  // The ids follow the order of the offers. Add new offers at the end, because an insertion in the
  // middle gives all later offers another id.
  return {
    gain: [cmdAddItem(token, 1)],
    cfgs: offers.map(([limit, tokens, gain], index) => ({
      id: index + 1,
      limit,
      cost: [cmdDelItem(token, tokens)],
      gain: [gain],
    })),
  };
};

/** Items for each day, in addition to gold, hero experience and a sigil. */
const PAY_DAY_ITEMS: (readonly [itemId: number, count: number])[] = [
  [10_006, 500],
  [10_012, 2],
  [10_005, 200],
  [10_006, 1000],
  [10_011, 2],
  [10_008, 8],
  [20_009, 50],
  [10_006, 500],
  [10_011, 4],
  [10_005, 200],
  [20_009, 50],
  [10_006, 1000],
  [10_008, 8],
  [10_011, 6],
  [20_030, 50],
];
/**
 * `day` starts at 1, so gold and hero experience grow evenly: day 1 gives 200,000 and 100,000, and
 * day 15 gives 3,000,000 and 1,500,000. The number of days in the event is the length of the item
 * list above.
 */
const payDayGain = ([itemId, count]: readonly [number, number], day: number): Gain => [
  cmdGold(200_000 * day),
  cmdHeroExp(100_000 * day),
  cmdAddItem(10_026, 1),
  cmdAddItem(itemId, count),
];

/**
 * `step` is the position of the stage in the leveling event and scales gold and hero experience:
 * step 2 gives 200,000 and 100,000, step 6 gives 600,000 and 300,000. The first stage is written
 * out in the table because it has diamonds instead of scrolls.
 */
const levelGain = (step: number, scrolls: number, item: Cmd): Gain => [
  cmdAddItem(10_011, scrolls),
  item,
  cmdGold(100_000 * step),
  cmdHeroExp(50_000 * step),
];

/**
 * Here `day` is compared directly with the days since joining, where the day of joining is 0. Day
 * 1 is therefore the day after joining, unlike in the seven-day quests, where it is the day of
 * joining itself.
 */
type TimedPayRow = readonly [day: number, vipExp: number, gain: Gain];
/**
 * Both rows of a day share the counter `timedPaySum/<day>`, so 5 VIP experience on it satisfies
 * the row for 1 as well as the row for 5. Another day has another counter and starts from zero.
 * The event is active until day 3, so a row for a later day could never be reached.
 */
const TIMED_PAY_ROWS: readonly TimedPayRow[] = [
  [1, 1, [cmdAddItem(410_605, 50), cmdHeroExp(5_000_000)]],
  [1, 5, [cmdAddGear(1051), cmdAddGear(2051)]],
  [2, 1, [cmdAddGear(3051), cmdAddGear(4051)]],
  [2, 5, [cmdAddGear(1052), cmdAddItem(10_012, 5)]],
  [3, 1, [cmdAddGear(2052), cmdAddItem(10_012, 10)]],
  [3, 5, [cmdAddGear(3052), cmdAddGear(4052)]],
];

/**
 * All three stages of the daily event, at 3, 5 and 10 VIP experience, give this same reward. A
 * player who reaches 10 can therefore get it three times.
 */
const DAILY_PAY_GAIN: Gain = [
  cmdHeroExp(3_000_000),
  cmdAddItem(10_005, 1000),
  cmdAddItem(10_006, 1000),
  cmdAddItem(20_009, 50),
];

/**
 * The two lists differ only in the last two levels: the referrer needs 65 and 70, the referee 70
 * and 80.
 */
const REFERRAL_LEVELS = { referee: [1, 40, 50, 60, 70, 80], referrer: [1, 40, 50, 60, 65, 70] };
/**
 * Tier n gives 100 * n diamonds. `lastGain` replaces the diamonds of the last tier instead of
 * being added to them: the sixth tier gives the referee 600 diamonds, but the referrer gets one
 * item 20_023. Without `lastGain`, the expression falls through to the diamonds for the last tier
 * too.
 */
const referralTiers = (levels: readonly number[], lastGain?: Cmd) =>
  levels.map((level, index) => ({
    id: index + 1,
    level,
    gain: [(index === levels.length - 1 && lastGain) || cmdDiamond(100 * (index + 1))],
  }));

/**
 * The order of the entries doesn't matter, because JavaScript lists integer keys in ascending
 * order. `joinedDays` includes its last day, so `joinedDays(0, 3)` covers four days. A new event
 * that counts payments or VIP experience from its own start needs a suffix that no other event
 * uses; otherwise progress made elsewhere counts for it.
 */
export const EVENT_ROWS: { readonly [id: number]: EventRow } = {
  1001: [EventType.checkIn, always, checkIn],
  1002: [
    EventType.monthlyPass,
    always,
    () => ({
      cfgs: [
        { id: 1, paymentId: 200_101, days: 30, gain: [cmdDiamond(100)] },
        { id: 2, paymentId: 200_102, days: 30, gain: [cmdDiamond(400)] },
      ],
    }),
  ],
  1003: [
    EventType.beginnerSummon,
    joinedDays(0, 3),
    () => ({
      finalGain: [cmdAddHero(340_205)],
      cfgs: stages(
        [c.condAnd(c.condJoinedDays('>=', 0), c.condCampaignLevel(50)), cmdAddHero(210_305)],
        [c.condJoinedDays('>=', 1), cmdAddHero(220_305)],
        [c.condAnd(c.condJoinedDays('>=', 2), bought(200_201)), cmdAddHero(330_205)],
      ),
    }),
  ],
  1004: [
    EventType.playTime,
    joinedDays(0, 4),
    () => ({
      cfgs: stages(
        [c.condPlayTime(secondsToMs(5)), cmdDiamond(50)],
        [c.condPlayTime(minutesToMs(2)), cmdGold(50_000)],
        [c.condPlayTime(minutesToMs(5)), cmdHeroExp(50_000)],
        [c.condPlayTime(minutesToMs(10)), cmdAddItem(330_204, 30)],
        [c.condPlayTime(minutesToMs(20)), cmdDiamond(100)],
        [c.condPlayTime(minutesToMs(30)), cmdGold(150_000)],
        [c.condPlayTime(minutesToMs(45)), cmdHeroExp(150_000)],
        [c.condPlayTime(hoursToMs(1)), cmdDiamond(200)],
        [c.condPlayTime(hoursToMs(1, 30)), cmdGold(300_000)],
        [c.condPlayTime(hoursToMs(2)), cmdHeroExp(300_000)],
        [c.condPlayTime(hoursToMs(2, 30)), cmdAddItem(10_011, 4)],
        [c.condPlayTime(hoursToMs(3)), cmdAddItem(10_011, 6)],
      ),
    }),
  ],
  1005: [
    EventType.sevenDayQuest,
    joinedDays(0, 7),
    () => ({ completionCfgs: completionTiers(), cfgs: sevenDayQuests(), packCfgs: sevenDayPacks() }),
  ],
  1006: [EventType.sevenDayValuePack, c.condJoinedDays('<', 0), () => ({ cfgs: dayPacks([]) })],
  1007: [
    EventType.timedLeveling,
    joinedDays(0, 7),
    () => ({
      cfgs: stages(
        [c.condLevel(15), cmdDiamond(100), cmdAddItem(10_005, 100), cmdGold(100_000), cmdHeroExp(50_000)],
        [c.condLevel(25), ...levelGain(2, 1, cmdAddItem(10_006, 100))],
        [c.condLevel(35), ...levelGain(3, 2, cmdAddGear(1033))],
        [c.condLevel(45), ...levelGain(4, 3, cmdAddItem(10_018, 500))],
        [c.condLevel(55), ...levelGain(5, 5, cmdAddItem(10_019, 150))],
        [c.condLevel(65), ...levelGain(6, 10, cmdAddItem(10_009, 3))],
      ),
    }),
  ],
  1008: [EventType.timedExchange, exchangePeriod(0), exchange(10_022, 20_010)],
  1009: [EventType.timedExchange, exchangePeriod(1), exchange(10_023, 20_011)],
  1010: [EventType.timedExchange, exchangePeriod(2), exchange(10_024, 20_012)],
  1011: [EventType.timedExchange, exchangePeriod(3), exchange(10_021, 20_013)],
  1012: [
    EventType.payDays,
    always,
    () => ({
      cond: c.suffixValueId(c.condVipExp(2), 'payDays'),
      cfgs: PAY_DAY_ITEMS.map((item, index) => ({ id: index + 1, gain: payDayGain(item, index + 1) })),
    }),
  ],
  1013: [
    EventType.paySum,
    always,
    () => ({
      cfgs: scopedStages(
        'paySum',
        [c.condVipExp(10), cmdDiamond(100), cmdAddItem(10_011, 3), cmdAddItem(10_026, 1)],
        [c.condVipExp(20), cmdDiamond(200), cmdAddItem(10_005, 2000), cmdAddItem(10_026, 2)],
        [c.condVipExp(50), cmdDiamond(500), cmdAddItem(10_011, 10), cmdAddItem(10_026, 3)],
        [c.condVipExp(100), cmdDiamond(1000), cmdAddItem(10_012, 3), cmdAddItem(10_026, 4)],
        [c.condVipExp(200), cmdDiamond(2000), cmdAddItem(10_012, 5), cmdAddItem(10_026, 5)],
        [c.condVipExp(300), cmdDiamond(3000), cmdAddItem(40_004, 100), cmdAddItem(10_026, 6)],
        [c.condVipExp(500), cmdDiamond(5000), cmdAddItem(30_003, 1), cmdAddItem(10_026, 7)],
      ),
    }),
  ],
  1014: [EventType.levelingFund, always, levelingFund],
  1015: [
    EventType.timedPaySum,
    joinedDays(0, 3),
    () => ({
      cfgs: TIMED_PAY_ROWS.map(([day, vipExp, gain], index) => ({
        id: index + 1,
        cond: c.condAnd(
          c.condJoinedDays('>=', day),
          c.suffixValueId(c.condVipExp(vipExp), `timedPaySum/${day}`),
        ),
        gain,
      })),
    }),
  ],
  1016: [
    EventType.dailyPaySum,
    c.condDaily(),
    () => ({
      cfgs: scopedStages(
        'dailyPaySum',
        ...[3, 5, 10].map((vipExp) => [c.condVipExp(vipExp), ...DAILY_PAY_GAIN] as const),
      ),
    }),
  ],
  1017: [
    EventType.dailyValuePack,
    c.condDaily(),
    () => ({
      cfgs: stages(
        [always, cmdGold(10_000), cmdAddItem(10_006, 50)],
        [boughtToday(200_301), cmdAddItem(10_011, 4), cmdAddItem(10_005, 200)],
        [
          c.condAnd(boughtToday(200_302), c.condVipLevel(8)),
          cmdAddGear(1043),
          cmdAddGear(2043),
          cmdAddItem(10_008, 10),
        ],
        [
          c.condAnd(boughtToday(200_303), c.condVipLevel(16)),
          cmdAddGear(3043),
          cmdAddGear(4043),
          cmdAddItem(10_009, 10),
        ],
      ),
    }),
  ],
  1018: [
    EventType.summonScrollRefund,
    c.condDateRange('2026-03-06T00:00:00Z', '2026-03-12T00:00:00Z'),
    () => ({ factor: 0.2, condRefer: c.condHeroSummon(0, CmdSource.SUMMON_PREMIUM) }),
  ],
  1019: [
    EventType.referralRewards,
    always,
    () => ({
      refereeCfgs: referralTiers(REFERRAL_LEVELS.referee),
      referrerCfgs: referralTiers(REFERRAL_LEVELS.referrer, cmdAddItem(20_023, 1)),
    }),
  ],
  1020: [
    EventType.freeMonthlyPassTrial,
    c.condDateRange('2026-07-15T00:00:00Z', '2026-08-16T00:00:00Z'),
    () => ({ paymentId: 200_101 }),
  ],
};
