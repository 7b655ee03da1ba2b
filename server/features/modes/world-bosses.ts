import { resolve } from '@/core/container';
import { hash32 } from '@/core/seeded-random';
import { WorldBossSettings } from '@/modes/world-boss/tables/world-boss-config';
import { WorldBossRules } from '@/modes/world-boss/world-boss';
import { GAME_LIMITS } from '@/rules/game-limits';
import { type Player, world, defineWorldData } from '../../world/world';
import { botPlayers } from '../guild/guilds';

export interface Boss {
  id: string;
  cfgId: number;
  totalHp: number;
  spawnAt: number;
  /** 0 until the boss is defeated or has escaped. */
  endedAt: number;
  killerId: string;
  /** Damage by player id. Bots are only included after `endedAt`. */
  damages: Record<string, number>;
  /** Ids of the players who have claimed their reward. */
  claimed: string[];
}

/** The newest boss is last. */
const bossData = defineWorldData('worldBosses', () => ({ bosses: [] as Boss[] }));

const settings = () => resolve(WorldBossSettings).cfg;

function botDamagePerDay({ id, profile }: Player, spawnAt: number) {
  const luck = 0.5 + hash32(Number(id.slice(-9)) + spawnAt / 1000) / 2 ** 31;
  return profile.combatPower * luck;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

const progressAt = (boss: Boss, time: number) =>
  Math.min((time - boss.spawnAt) / settings().escapeDuration, 1);

/** Includes the damage of bots. */
function damagesOf(boss: Boss, now = Date.now()): Record<string, number> {
  if (boss.endedAt) return boss.damages;
  const progress = progressAt(boss, now);
  const bots = botPlayers().map(
    (player) => [player.id, Math.floor(botDamagePerDay(player, boss.spawnAt) * progress)] as const,
  );
  return { ...Object.fromEntries(bots.filter(([, damage]) => damage > 0)), ...boss.damages };
}

export const hpOf = (boss: Boss) =>
  boss.killerId ? 0 : Math.max(1, boss.totalHp - sum(Object.values(damagesOf(boss))));

export const rankingOf = (boss: Boss) =>
  Object.entries(damagesOf(boss))
    .sort(([, a], [, b]) => b - a)
    .map(([playerId, damage], index) => ({ playerId, damage, rank: index + 1 }));

function endBoss(boss: Boss, endedAt: number, killerId = '') {
  boss.damages = damagesOf(boss, endedAt);
  Object.assign(boss, { endedAt, killerId });
}

/** The health of the first boss, relative to the damage that all bots deal in a day. Below 1, so that they can win. */
const FIRST_BOSS_SHARE = 0.8;

/** The faster the previous boss was defeated, the more health the next one has. */
function nextHp(before?: Boss) {
  if (!before)
    return Math.round(sum(botPlayers().map((player) => botDamagePerDay(player, 0))) * FIRST_BOSS_SHARE);
  const { escapeDuration, minKillMs, hpCapMultiplier, hpNotKilledRandomPct } = settings();
  if (before.killerId) {
    const lasted = Math.max(before.endedAt - before.spawnAt, minKillMs);
    return Math.round(before.totalHp * Math.min(escapeDuration / lasted, hpCapMultiplier));
  }
  const share = world().random.between(80, hpNotKilledRandomPct) / 100;
  return Math.max(1, Math.round(sum(Object.values(before.damages)) * share));
}

function spawn(spawnAt: number) {
  const { bosses } = bossData();
  const before = bosses.at(-1);
  bosses.push({
    id: world().nextId(),
    cfgId: ((before?.cfgId ?? 0) % GAME_LIMITS.worldBoss.bossCount) + 1,
    totalHp: nextHp(before),
    spawnAt,
    endedAt: 0,
    killerId: '',
    damages: {},
    claimed: [],
  });
  bosses.splice(0, bosses.length - settings().historyLimit - 1);
}

/** Ends the fight if bots have defeated the boss or if it has escaped. Returns whether bots have defeated it. */
function endIfOver(boss: Boss, now: number) {
  const bots = botPlayers();
  const left = boss.totalHp - sum(Object.values(boss.damages));
  const share = left / sum(bots.map((player) => botDamagePerDay(player, boss.spawnAt)));
  const defeatedAt = boss.spawnAt + Math.ceil(Math.max(share, 0) * settings().escapeDuration);
  const escapesAt = WorldBossRules.escapeAt(boss);
  if (Math.min(defeatedAt, escapesAt) > now) return false;
  const defeated = defeatedAt <= escapesAt;
  if (defeated) endBoss(boss, defeatedAt, bots[boss.totalHp % bots.length]!.id);
  else endBoss(boss, escapesAt);
  return defeated;
}

/** Ends fights that are over, adds new bosses, and returns all bosses, the newest last. */
export function updateWorldBosses(onKilledByBots?: (boss: Boss) => void) {
  const { bosses } = bossData();
  const now = Date.now();
  const { escapeDuration } = settings();
  for (;;) {
    const last = bosses.at(-1);
    const killedByBots = last && !last.endedAt && endIfOver(last, now);
    const nextAt = last ? last.spawnAt + escapeDuration : world().startedAt;
    if (killedByBots && nextAt > now) onKilledByBots?.(last);
    if (nextAt > now || (last && !last.endedAt)) return bosses;
    spawn(nextAt);
  }
}

/** Returns whether the boss is defeated. */
export function damageBoss(boss: Boss, playerId: string, damage: number) {
  const left = hpOf(boss);
  boss.damages[playerId] = (boss.damages[playerId] ?? 0) + Math.min(damage, left);
  if (damage < left) return false;
  endBoss(boss, Date.now(), playerId);
  return true;
}
