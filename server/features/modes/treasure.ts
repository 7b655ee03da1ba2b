/*
 * Lets players find bosses by hunting or summoning, and fight them together with friends and guild
 * members. A boss lives in shared world data from createBoss until its health reaches zero, and
 * its health array carries the damage from one attack to the next. Hunts and attacks pay with
 * ATTEMPT through apply, which leads back to the command handler here. Attacks also earn weekly
 * points, which treasureRanking sorts and payWeek turns into mails. Bots take part without sending
 * requests: their bosses appear when an ally loads the data, and their points are calculated
 * instead of stored.
 */
import { BattleMetaFriendBossPb } from '@/alias/battle';
import { CmdTreasureTimesResultPb } from '@/alias/cmd-results';
import { CmdTreasureTimesPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { HOUR_MS } from '@/core/time-units';
import { attackBonus, healthFlat } from '@/hero/attributes/attr-delta';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import {
  TreasureAttackRequest,
  TreasureAttackResponse,
  TreasureBossLineupPb,
  TreasureBossPb,
  TreasureDataRequest,
  TreasureDataResponse,
  TreasureHuntRequest,
  TreasureHuntResponse,
  TreasurePb,
  TreasureSummonBossRequest,
  TreasureSummonBossResponse,
} from '@/modes/treasure/messages';
import { type TreasureBossCfg, TreasureBossConfig } from '@/modes/treasure/tables/treasure-bosses';
import { TreasureConfig } from '@/modes/treasure/tables/treasure-config';
import { fullHealthOf } from '@/modes/treasure/treasure-boss';
import {
  Attribute,
  CmdSource,
  CmdType,
  CondType,
  ContactType,
  ErrorCode,
  FeatureType,
  HeroCategory,
  LINEUP_POS_LIST,
  LeaderboardType,
  type LineupPos,
  MailType,
} from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { mobFighter } from '../../fight/mob-fighter';
import { cmdCountAction } from '../../rules/action-counters';
import { requireCond, satisfies } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { changeAttempts, regenerateAttempts } from '../../rules/regenerating-attempts';
import { route } from '../../wire/routes';
import { botLuckInWeek } from '../../world/bot-progress';
import { isBot, isDeleted } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { createPeriodHandler } from '../arena/season';
import { fightBoss } from '../battle/fight-boss';
import { sumHealth } from '../guild/boss';
import { contactTypeOf } from '../social/contact';
import { sendMail } from '../social/mail';

interface Member {
  pos: LineupPos;
  /**
   * Id of a hero, while the cfgId of a Boss refers to the table of bosses.
   */
  cfgId: number;
  level: number;
}
/**
 * health has one entry per position in the order of LINEUP_POS_LIST, and code that reads or
 * changes it relies on the index alone.
 */
interface Boss {
  id: string;
  playerId: string;
  cfgId: number;
  foundAt: number;
  lineup: Member[];
  /** Remaining health by lineup slot. */
  health: number[];
}

/** Undefeated bosses, by id. */
const bosses = defineWorldData<Record<string, Boss>>('treasureBosses', () => ({}));

/**
 * Renames the settings to the field names that the shared attempt functions are given.
 */
const regeneration = () => {
  const { huntMaxTimes: maxTimes, timesRegenInterval: timesRegen } = resolve(TreasureConfig).cfg;
  return { maxTimes, timesRegen };
};
/**
 * regenAt 0 means that no regeneration is running. huntAt 0 means no hunt so far, which also lets
 * a new bot hunt at once.
 */
const treasureData = definePlayerData('treasure', () => ({
  times: regeneration().maxTimes,
  regenAt: 0,
  huntAt: 0,
  /** Points of the current week. */
  points: 0,
}));
/**
 * Brings the attempts up to date first. Code that needs only huntAt or points can use treasureData
 * directly.
 */
const treasure = (player: Player) => regenerateAttempts(treasureData(player), regeneration());

const recordOf = (player: Player) => {
  const { times, regenAt, huntAt } = treasure(player);
  return TreasurePb.create({
    id: player.id,
    playerId: player.id,
    times,
    huntAt,
    regenAt: regenAt || undefined,
  });
};

/**
 * Gives the undamaged health per slot, with 0 for a slot without a member, so the result lines up
 * with boss.health.
 */
const fullHealth = ({ cfgId, lineup }: Boss) => {
  const at = (pos: LineupPos) => lineup.find((member) => member.pos === pos);
  return LINEUP_POS_LIST.map((pos) => (at(pos) ? fullHealthOf(at(pos)!, cfgId) : 0));
};

/**
 * The message has a separate field for each of the six slots. The total is calculated from the
 * lineup again, because the boss stores only what is left.
 */
function bossRecord(boss: Boss) {
  const [health0, health1, health2, health3, health4, health5] = boss.health;
  return TreasureBossPb.create({
    id: boss.id,
    playerId: boss.playerId,
    cfgId: boss.cfgId,
    totalHealth: sumHealth(fullHealth(boss)),
    health0,
    health1,
    health2,
    health3,
    health4,
    health5,
    lineup: boss.lineup.map((member) => TreasureBossLineupPb.create(member)),
  });
}

/** Hero categories for the bosses 1 to 3, 4 to 6 and 7 to 9. */
const POOLS = [HeroCategory.star3, HeroCategory.star4, HeroCategory.star5];

function createBoss(player: Player, { id: cfgId, level }: TreasureBossCfg): Boss {
  const { random } = world();
  // Boss 3 gives floor(2 / 3) = 0 and boss 4 gives floor(3 / 3) = 1. The divisor is the number of
  // pools, which works as the group size only because three pools cover three bosses each.
  const pool = resolve(HeroCategoryTable).cfg(POOLS[Math.floor((cfgId - 1) / POOLS.length)]!);
  const lineup = LINEUP_POS_LIST.map((pos) => ({ pos, cfgId: random.pick(pool).id, level }));
  const boss: Boss = {
    id: world().nextId(),
    playerId: player.id,
    cfgId,
    foundAt: Date.now(),
    lineup,
    health: [],
  };
  // The health is filled in afterwards, because fullHealth needs the finished lineup and boss
  // number.
  boss.health = fullHealth(boss);
  return (bosses()[boss.id] = boss);
}

const unlockedBosses = (player: Player) =>
  resolve(TreasureBossConfig).cfgs.filter(({ cond }) => satisfies(player, cond));

/** Can return undefined, because the probabilities add up to less than 1. */
function trySpawnBoss(player: Player) {
  let left = world().random.fraction();
  // Each probability is subtracted from the random number until it drops below zero. With 0.35 and
  // probabilities 0.2 and 0.3, the first leaves 0.15 and the second gives -0.15, so the second
  // boss is found. If the number stays at zero or above, there is no boss.
  const found = unlockedBosses(player).find(({ prob }) => (left -= prob) < 0);
  return found && createBoss(player, found);
}

const ownBoss = (player: Player) => Object.values(bosses()).find(({ playerId }) => playerId === player.id);

/**
 * Also the shortest time between two searches of the same bot.
 */
const BOT_BOSS_LIFE_MS = 20 * HOUR_MS;
const BOT_BOSS_CHANCE = 0.3;

/** Lets the bots among the player's friends and guild members search for bosses. */
function letBotsHunt(player: Player) {
  const now = Date.now();
  for (const other of Object.values(world().players).filter(isBot)) {
    // Bots that are not allies are skipped without touching their data, as the player could not
    // see their bosses anyway.
    if (!isAlly(player, other) || now - treasureData(other).huntAt < BOT_BOSS_LIFE_MS) continue;
    // The time is saved even if the search fails. Otherwise each data request would roll again
    // until a boss appeared.
    treasureData(other).huntAt = now;
    const before = ownBoss(other);
    // The old boss makes room whether or not a new one is found, so a bot owns at most one.
    if (before) delete bosses()[before.id];
    // Two rolls must succeed, since trySpawnBoss can find nothing as well. Each slot then gets its
    // own share: a full health of 5000 and a draw of 7 leave 3500.
    const boss = world().random.chance(BOT_BOSS_CHANCE) ? trySpawnBoss(other) : undefined;
    // Reduce the health as if the bot had already attacked the boss.
    if (boss)
      boss.health = boss.health.map((full) => Math.round((full * world().random.between(1, 10)) / 10));
  }
}

const POINTS_PER_BOSS_LEVEL = 10;
const MAX_BOT_POINTS = 2400;

/** The ranking of the week that contains `at`. */
export function treasureRanking(at = Date.now()) {
  const all = Object.values(world().players)
    .filter((player) => !isDeleted(player))
    .map((player) => {
      // Points of real players are read as they are now, whatever `at` says, so a past week can be
      // ranked only until its points are reset. The fallback covers records without points.
      if (!isBot(player)) return { player, value: treasureData(player).points ?? 0 };
      const { luck, passed } = botLuckInWeek(player, LeaderboardType.treasure, at);
      // A bot with luck 0.5, halfway through the week at passed 0.5, has 2400 * 0.5 * 0.5 = 600
      // points.
      return { player, value: Math.round(MAX_BOT_POINTS * luck * passed) };
    });
  // Players without points are left out, so they take no rank and get no weekly mail.
  return all.filter(({ value }) => value > 0).sort((a, b) => b.value - a.value);
}

function payWeek(endedAt: number) {
  // The ranking is complete before the loop starts, so resetting points does not move anyone. Bots
  // keep their places but get no mail: a player behind one bot is told rank 2.
  for (const [index, { player }] of treasureRanking(endedAt).entries()) {
    if (isBot(player)) continue;
    sendMail(player, { type: MailType.treasureBossSeason, rank: index + 1 });
    treasureData(player).points = 0;
  }
}

/**
 * The data and attack routes call this before they use the current week, so the first such request
 * after a week has ended pays for it.
 */
export const payTreasureRewards = createPeriodHandler('treasureClock', { onWeek: payWeek });

/**
 * The guild id '0' stands for no guild. Without that check, all players outside a guild would be
 * allies of each other.
 */
const isAlly = (player: Player, other: Player) =>
  contactTypeOf(player, other) === ContactType.FRIEND ||
  (player.profile.guildId !== '0' && player.profile.guildId === other.profile.guildId);

function isVisible(player: Player, { playerId }: Boss) {
  const owner = world().players[playerId];
  // The owner is looked up by id and can be missing, in which case the boss is hidden.
  return owner === player || (!!owner && isAlly(player, owner));
}

// Attempts for hunts and attacks are spent here with the value -1, so this check is what refuses a
// player who has none. It runs before the change and leaves the record untouched on refusal.
onCommand(CmdTreasureTimesPb, (player, { value }) => {
  const own = treasure(player);
  if (own.times + (value ?? 0) < 0) refuse(ErrorCode.TREASURE_TIMES_INSUFFICIENT);
  changeAttempts(own, value ?? 0, regeneration());
  return CmdTreasureTimesResultPb.create({ value: own.times, regenAt: own.regenAt || undefined });
});
const ATTEMPT = { type: CmdType.treasureTimes, value: -1 };

/**
 * Shared by hunting and summoning, and called before any payment, so a player who already has a
 * boss loses nothing.
 */
function requireNoBoss(player: Player) {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.treasure).cond);
  if (ownBoss(player)) refuse(ErrorCode.TREASURE_BOSS_EXISTS);
}

route(TreasureDataRequest, (player) => {
  // The order matters: the ended week is paid first, and bots hunt before the list is built, so
  // that their new bosses are in this response.
  payTreasureRewards();
  letBotsHunt(player);
  const visible = Object.values(bosses()).filter((boss) => isVisible(player, boss));
  // Show the player's own boss first, then the newest bosses.
  const order = (boss: Boss) => (boss.playerId === player.id ? Infinity : boss.foundAt);
  // Larger values come first. With bosses found at 100 and 200 and one of the player's own, the
  // result is own, 200, 100.
  visible.sort((a, b) => (order(a) < order(b) ? 1 : -1));
  return TreasureDataResponse.create({ treasure: recordOf(player), bosses: visible.map(bossRecord) });
});

route(TreasureHuntRequest, (player) => {
  requireNoBoss(player);
  const { huntGain } = resolve(TreasureConfig).cfg;
  // The attempt and the gain are settled before the search, so a hunt that finds no boss still
  // costs and rewards the same.
  const results = apply(
    player,
    CmdSource.TREASURE_HUNT,
    ATTEMPT,
    huntGain,
    cmdCountAction(CondType.treasureBoss),
  );
  // Set only after apply has succeeded, so a refused hunt does not count as the latest one.
  treasure(player).huntAt = Date.now();
  const boss = trySpawnBoss(player);
  return TreasureHuntResponse.create({
    results,
    treasure: recordOf(player),
    ...(boss && { boss: bossRecord(boss) }),
  });
});

route(TreasureSummonBossRequest, (player) => {
  requireNoBoss(player);
  const { friendshipBossCost } = resolve(TreasureConfig).cfg;
  const results = apply(player, CmdSource.TREASURE_SUMMON_BOSS, friendshipBossCost);
  // The probabilities serve as weights here, so one of the unlocked bosses is chosen each time,
  // unlike in a hunt, which can come back empty.
  const cfg = world().random.weighted(unlockedBosses(player), ({ prob }) => prob);
  return TreasureSummonBossResponse.create({ results, boss: bossRecord(createBoss(player, cfg)) });
});

/** Bosses have more health than normal heroes, but a weaker attack. */
function bossFighter(member: Member, { id, atkRatio }: TreasureBossCfg) {
  // The attack bonus is relative to a normal hero: a ratio of 0.4 becomes a bonus of -0.6.
  const setup = mobFighter({ ...member, heroId: member.cfgId, attrs: [attackBonus(atkRatio - 1)] });
  // The normal health is measured first, and the gap to fullHealthOf is added as a flat amount,
  // for example 48000 when a hero has 2000 and the boss needs 50000. The stored health comes from
  // the same function, so both use one scale.
  const health = setup.attrs.getAttrDeltas(Attribute.health).getFinal()!.value;
  setup.attrs.addTraced([healthFlat(fullHealthOf(member, id) - health)]);
  return setup;
}

route(TreasureAttackRequest, (player, { bossId }) => {
  const boss = ownEntry(bosses(), bossId);
  // A hidden boss gives the same error as a missing one, so the answer does not reveal that it
  // exists.
  if (!boss || !isVisible(player, boss)) return refuse(ErrorCode.TREASURE_BOSS_NOT_FOUND);
  const cfg = resolve(TreasureBossConfig).cfg(boss.cfgId);
  // Paid and rewarded before the fight, so attackGain does not depend on the damage done.
  const results = apply(player, CmdSource.TREASURE_BOSS_ATTACK, ATTEMPT, cfg.attackGain);
  const members = boss.lineup.map((member) => bossFighter(member, cfg));
  // The fight starts from the remaining health, not from full health, and reports the losses per
  // slot.
  const { battle, lostHealth } = fightBoss(
    player,
    BattleMetaFriendBossPb.create({ bossId }),
    members,
    boss.health,
  );
  // A slot with 900 left that loses 300 keeps 600. The losses must not exceed what was left,
  // because defeat is recognized by a sum of exactly 0.
  boss.health = boss.health.map((left, pos) => left - lostHealth[pos]!);
  // Has to come before the points are added. Otherwise the first attack of a new week would count
  // for the old one and be reset with it.
  payTreasureRewards();
  treasureData(player).points = (treasureData(player).points ?? 0) + POINTS_PER_BOSS_LEVEL * cfg.id;
  if (!sumHealth(boss.health)) {
    // Removing the boss takes it off all lists and lets its owner hunt again. The local object
    // remains, so the response can still show it with no health.
    delete bosses()[boss.id];
    sendMail(player, { type: MailType.treasureBossKiller, bossId: cfg.id });
    const owner = world().players[boss.playerId];
    // A player who defeats their own boss gets both mails.
    if (owner) sendMail(owner, { type: MailType.treasureBossOwner, bossId: cfg.id });
  }
  return TreasureAttackResponse.create({ results, battle, boss: bossRecord(boss) });
});
