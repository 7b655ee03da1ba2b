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
  /** 0 while the boss is there. */
  endedAt: number;
  killerId: string;
  /** What people have done to the boss; when the fight is over, what all have. */
  damages: Record<string, number>;
  /** Players who have taken their reward. */
  claimed: string[];
}

/** The newest last. */
const kept = defineWorldData('worldBosses', () => ({ bosses: [] as Boss[] }));

const settings = () => resolve(WorldBossSettings).cfg;

/**
 * What a computer player does to a boss in a whole day: they fight on, so that the boss loses health while people
 * watch.
 */
function dayDamage({ id, profile }: Player, spawnAt: number) {
  const luck = 0.5 + hash32(Number(id.slice(-9)) + spawnAt / 1000) / 2 ** 31;
  return profile.combatPower * luck;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

const progressAt = (boss: Boss, time: number) =>
  Math.min((time - boss.spawnAt) / settings().escapeDuration, 1);

/** Everyone's damage, by player. */
function damagesOf(boss: Boss, now = Date.now()): Record<string, number> {
  if (boss.endedAt) return boss.damages;
  const progress = progressAt(boss, now);
  const others = botPlayers().map(
    (player) => [player.id, Math.floor(dayDamage(player, boss.spawnAt) * progress)] as const,
  );
  return { ...Object.fromEntries(others.filter(([, damage]) => damage > 0)), ...boss.damages };
}

export const hpOf = (boss: Boss) =>
  boss.killerId ? 0 : Math.max(1, boss.totalHp - sum(Object.values(damagesOf(boss))));

export const rankingOf = (boss: Boss) =>
  Object.entries(damagesOf(boss))
    .sort(([, a], [, b]) => b - a)
    .map(([playerId, damage], index) => ({ playerId, damage, rank: index + 1 }));

function end(boss: Boss, endedAt: number, killerId = '') {
  boss.damages = damagesOf(boss, endedAt);
  Object.assign(boss, { endedAt, killerId });
}

/** The first boss falls before its day is over. */
const FIRST_SHARE = 0.8;

/** A boss is as strong as the players before it: a quick end makes the next one harder. */
function nextHp(before?: Boss) {
  if (!before) return Math.round(sum(botPlayers().map((player) => dayDamage(player, 0))) * FIRST_SHARE);
  const { escapeDuration, minKillMs, hpCapMultiplier, hpNotKilledRandomPct } = settings();
  if (before.killerId) {
    const lasted = Math.max(before.endedAt - before.spawnAt, minKillMs);
    return Math.round(before.totalHp * Math.min(escapeDuration / lasted, hpCapMultiplier));
  }
  const share = world().random.between(80, hpNotKilledRandomPct) / 100;
  return Math.max(1, Math.round(sum(Object.values(before.damages)) * share));
}

function spawn(spawnAt: number) {
  const { bosses } = kept();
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

/** Lets the newest boss fall or escape, when it has by now. Gives the boss that has just fallen. */
function finish(boss: Boss, now: number): Boss | undefined {
  if (boss.endedAt) return;
  const others = botPlayers();
  const left = boss.totalHp - sum(Object.values(boss.damages));
  const share = left / sum(others.map((player) => dayDamage(player, boss.spawnAt)));
  const fallsAt = boss.spawnAt + Math.ceil(Math.max(share, 0) * settings().escapeDuration);
  const escapesAt = WorldBossRules.escapeAt(boss);
  if (Math.min(fallsAt, escapesAt) > now) return;
  if (escapesAt < fallsAt) return void end(boss, escapesAt);
  end(boss, fallsAt, others[boss.totalHp % others.length]!.id);
  return boss;
}

/**
 * All bosses as they are now, the newest last. A new one comes every day at the hour when the world began;
 * one that falls early leaves a pause. `onKilled` hears of a fall that nobody has been told of.
 */
export function worldBosses(onKilled?: (boss: Boss) => void) {
  const { bosses } = kept();
  const now = Date.now();
  const { escapeDuration } = settings();
  for (;;) {
    const last = bosses.at(-1);
    const killed = last && finish(last, now);
    const nextAt = last ? last.spawnAt + escapeDuration : world().startedAt;
    if (killed && nextAt > now) onKilled?.(killed);
    if (nextAt > now || (last && !last.endedAt)) return bosses;
    spawn(nextAt);
  }
}

/** Takes the damage of a fight. True: it was the last blow. */
export function strikeBoss(boss: Boss, playerId: string, damage: number) {
  const left = hpOf(boss);
  boss.damages[playerId] = (boss.damages[playerId] ?? 0) + Math.min(damage, left);
  if (damage < left) return false;
  end(boss, Date.now(), playerId);
  return true;
}
