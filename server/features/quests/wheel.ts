/*
 * Runs the prize wheels of each player, the weekly rewards for spinning, and the wheel shop. A
 * stored wheel holds the prizes rolled for its sectors and how often each was won. Loading the
 * wheels can replace a stored one after a level-up, while spinning continues with the stored one.
 * Spins also raise the weekly total, which is reset when it is next read in a new week. Costs and
 * rewards go through the rule engine, and the responses carry copies of the stored counts.
 */
import { CmdPb } from '@/alias/commands';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { CmdSource, CmdType, CondType, ErrorCode, ShopType } from '@/proto-enums';
import * as m from '@/quests/wheel/messages';
import {
  BASIC_WHEEL,
  PREMIUM_WHEEL,
  type WheelCfg,
  WheelConfig,
  WheelQuestConfig,
  WheelShopConfig,
} from '@/quests/wheel/tables/wheel-config';
import { type Cmd, multiplyCmds } from '@/rules/commands';
import { TravelGearShopConfig } from '@/shops/store/tables/fixed-shops';
import { cmdCountAction } from '../../rules/action-counters';
import { requireValidCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { type Sold, sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';

interface Wheel {
  cfgId: number;
  /** One prize for each sector of the wheel. */
  prizes: Cmd[];
  /**
   * Wins by item id of the wheel configuration. A missing entry means zero.
   */
  counts: Record<number, number>;
}
/**
 * The key is the wheel type, so a player has at most one stored wheel for each type.
 */
const wheels = definePlayerData<Record<number, Wheel>>('wheels', () => ({}));
const progressData = definePlayerData('wheelQuest', () => ({
  claimed: [] as number[],
  weeklyTimes: 0,
  weeklyResetAt: 0,
}));
const shopData = definePlayerData('wheelShop', () => ({ counts: {} as Sold, resetAt: Date.now() }));

/** Returns the prize for one sector of the wheel, chosen at random if the configuration lists several. */
function randomPrize([gain]: readonly Cmd[]): Cmd {
  // A plain command is the prize itself. From a weight group, one entry is drawn by weight, and
  // the first command inside it is the prize. An entry without a weight counts as 0.
  if (gain!.type !== CmdType.weightGroup) return gain!;
  return world().random.weighted(gain!.cmds!, ({ weight }) => weight ?? 0).cmds![0]!;
}

/**
 * `prizes` has the same order as `items` of the configuration. The other functions rely on this
 * when they use one index for both.
 */
const newWheel = ({ id, items }: WheelCfg): Wheel => ({
  cfgId: id,
  prizes: items.map(({ gain }) => randomPrize(gain)),
  counts: {},
});

/** Returns the wheel for the player's level. After a level-up, this can be a new wheel with other prizes. */
function wheelOf(player: Player, type?: number | null) {
  const cfg = resolve(WheelConfig).ofLevel(type ?? 0, player.profile.level) ?? refuse(ErrorCode.BAD_REQUEST);
  const existing = wheels(player)[cfg.type];
  // A wheel is kept only while its configuration is the one for the player's level. Otherwise the
  // new wheel overwrites it, and its prizes and win counts are gone. In the test, level 41 changes
  // the first wheel from configuration 1 to 2.
  const wheel = existing?.cfgId === cfg.id ? existing : (wheels(player)[cfg.type] = newWheel(cfg));
  return { cfg, wheel };
}

/** Returns the wheel that the client shows. After a level-up, this can still be the previous one. */
function shownWheel(player: Player, type?: number | null) {
  const wheel = wheels(player)[type ?? 0];
  return wheel ? { cfg: resolve(WheelConfig).cfg(wheel.cfgId), wheel } : wheelOf(player, type);
}

const recordOf = ({ cfg, wheel }: ReturnType<typeof wheelOf>) =>
  m.WheelPb.create({
    cfgId: cfg.id,
    counts: { ...wheel.counts },
    freeAt: 0,
    cmds: cfg.items.map(({ id, limit }, index) => {
      const prize = wheel.prizes[index]!;
      return m.WheelCmdPb.create({ id, limit, cmd: toRecord(prize) });
    }),
  });

/** Converts the command to the subclass of `CmdPb` for its type. */
const toRecord = (cmd: Cmd) => CmdPb.shape.subtypes!.byTag.get(cmd.type!)!.create(cmd) as CmdPb;

/** Resets the progress if a new week has begun. */
function currentProgress(player: Player) {
  const weeklyResetAt = Calendar.startOfWeek(Date.now());
  const progress = progressData(player);
  // The stored value starts at 0, so the first read also sets the current week. Every reader has
  // to come through here, or it would see the totals of an earlier week.
  if (progress.weeklyResetAt !== weeklyResetAt)
    Object.assign(progress, { claimed: [], weeklyTimes: 0, weeklyResetAt });
  return progress;
}
const progressRecord = (player: Player) => {
  const { claimed, weeklyTimes, weeklyResetAt } = currentProgress(player);
  return m.WheelQuestPb.create({ claimed: [...claimed], weeklyTimes, weeklyResetAt });
};

route(m.WheelDataRequest, (player) =>
  m.WheelDataResponse.create({
    wheels: [BASIC_WHEEL, PREMIUM_WHEEL].map((type) => recordOf(wheelOf(player, type))),
    quest: progressRecord(player),
  }),
);

/**
 * A prize with at least this many shards of a hero counts as winning the hero.
 */
const SHARDS_PER_HERO = 50;
/** A hero shard has the same id as its hero. All other items have smaller ids. */
const MAX_OTHER_ITEM_ID = 100_000;

function spin({ items }: WheelCfg, { counts, prizes }: Wheel) {
  // A negative limit means unlimited, and a limit of 0 excludes the item. With limit 2, the item
  // can be drawn at counts 0 and 1, but no longer at 2.
  const available = items.filter(({ id, limit }) => limit < 0 || (counts[id] ?? 0) < limit);
  const { id } = world().random.weighted(available, ({ weight }) => weight);
  // The index is looked up in the full list, not in `available`. Once an item is used up,
  // positions in the filtered list no longer match the sectors or `prizes`.
  const index = items.findIndex((item) => item.id === id);
  // The count rises at once, so later spins of the same multi-spin already respect the limit.
  counts[id] = (counts[id] ?? 0) + 1;
  const prize = prizes[index]!;
  // For example, 50 shards with id 100_012 also count as winning hero 12, because 100_012 % 100 is
  // 12. A prize of 10 such shards is only an item.
  const isHero = prize.cfgId! > MAX_OTHER_ITEM_ID && prize.count! >= SHARDS_PER_HERO;
  return {
    index,
    won: [prize, ...(isHero ? cmdCountAction(CondType.wheelHero, 1, prize.cfgId! % 100) : [])],
  };
}

route(m.WheelSpinRequest, (player, { type, multi }) => {
  // The stored wheel is used even after a level-up, so the prizes match what the client shows. Its
  // configuration also sets the cost and the number of spins.
  const shown = shownWheel(player, type);
  const { cfg, wheel } = shown;
  const times = multi ? cfg.multiNum : 1;
  const spins = Array.from({ length: times }, () => spin(cfg, wheel));
  // The win counts and the weekly total change before the cost is charged. This relies on a
  // refusal undoing the changes to the player's data.
  currentProgress(player).weeklyTimes += times;
  const results = apply(
    player,
    CmdSource.WHEEL_SPIN,
    multi ? cfg.multiCost : cfg.oneCost,
    spins.flatMap(({ won }) => won),
    multiplyCmds(cfg.extraGain, times),
    cmdCountAction(CondType.wheelTimes, times),
  );
  // A multi-spin reports only the sector of its last spin. The other prizes are visible in
  // `results`.
  const { index } = spins.at(-1)!;
  return m.WheelSpinResponse.create({
    wheel: recordOf(shown),
    results,
    index,
    quest: progressRecord(player),
  });
});

route(m.WheelRefreshRequest, (player, { type }) => {
  // Unlike a spin, a refresh uses the configuration for the current level, so it can also move the
  // player to a new wheel.
  const { cfg } = wheelOf(player, type);
  const results = apply(player, CmdSource.WHEEL_REFRESH, cfg.refreshCost);
  // The new wheel starts with empty counts, so limited prizes can be won again.
  const wheel = (wheels(player)[cfg.type] = newWheel(cfg));
  return m.WheelRefreshResponse.create({ wheel: recordOf({ cfg, wheel }), results });
});

route(m.WheelBuyRequest, (player, { type, count }) => {
  const cmds = resolve(WheelShopConfig).cfg.buyCmds[type ?? 0];
  // An unknown type and a type without commands are both refused, so nobody gets an empty
  // purchase.
  if (!cmds?.length) return refuse(ErrorCode.BAD_REQUEST);
  // `count` comes from the client, so it is checked before it multiplies the cost and the goods.
  const results = apply(player, CmdSource.WHEEL_BUY, multiplyCmds(cmds, requireValidCount(count)));
  return m.WheelBuyResponse.create({ results });
});

route(m.WheelQuestClaimRequest, (player, { id }) => {
  const cfg = resolve(WheelQuestConfig).tryCfg(id) ?? refuse(ErrorCode.WHEEL_QUEST_NOT_FOUND);
  // `claimed` is the stored array itself, so the push below records the claim. It has to be read
  // after the weekly reset, which replaces the array.
  const { claimed, weeklyTimes } = currentProgress(player);
  if (claimed.includes(cfg.id)) refuse(ErrorCode.WHEEL_QUEST_CLAIMED);
  if (weeklyTimes < cfg.cond.target!) refuse(ErrorCode.WHEEL_TIMES_BELOW_REQUIREMENT);
  claimed.push(cfg.id);
  return m.WheelQuestClaimResponse.create({ results: apply(player, CmdSource.WHEEL_QUEST_CLAIM, cfg.gain) });
});

const shopRecord = (player: Player) =>
  m.WheelShopPb.create({
    id: player.id,
    playerId: player.id,
    counts: { ...shopData(player).counts },
    resetAt: shopData(player).resetAt,
  });

route(m.WheelShopDataRequest, (player) => m.WheelShopDataResponse.create({ shop: shopRecord(player) }));

route(m.WheelShopBuyRequest, (player, { cfgId, count }) => {
  // `sold` is the stored count object, not a copy. The shop record is made after the sale, so it
  // shows the counts as they are then.
  const results = sell(player, {
    shop: ShopType.wheel,
    source: CmdSource.WHEEL_SHOP_BUY,
    goods: resolve(TravelGearShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.WHEEL_SHOP_CONFIG_NOT_FOUND),
    count,
    sold: shopData(player).counts,
    soldOut: ErrorCode.WHEEL_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.WheelShopBuyResponse.create({ results, shop: shopRecord(player) });
});

route(m.WheelShopRefreshRequest, (player) => {
  const results = apply(player, CmdSource.WHEEL_SHOP_REFRESH, resolve(WheelShopConfig).cfg.shopRefreshCost);
  // The counts are replaced only after the cost has been applied, so a refused refresh doesn't
  // clear them.
  Object.assign(shopData(player), { counts: {}, resetAt: Date.now() });
  return m.WheelShopRefreshResponse.create({ results, shop: shopRecord(player) });
});
