/*
 * Holds the state of a guild's boss and the rules for hurting it. A boss has a level and the
 * health left in six slots; damage is added up per level and player, and stays there after the
 * boss is defeated, so that ranks can still be read later.
 */
import { resolve } from '@/core/container';
import { GuildBossConfig } from '@/guild/boss/guild-boss-table';
import { MobGroupConfig } from '@/modes/mob-groups';
import { BattleParty } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { Fighter } from '../../fight/fighter';
import { mobFighter } from '../../fight/mob-fighter';

export interface Boss {
  level: number;
  /** Remaining health of the enemy in each slot. */
  health: number[];
  /** Damage by boss level and player id. */
  damages: Record<number, Record<string, number>>;
}

const PLACES = 6;

export const bossFighters = (level: number) =>
  resolve(MobGroupConfig).cfg(resolve(GuildBossConfig).cfg(level).mob).cfgs.map(mobFighter);

/**
 * Full health by level, kept because finding it means building a fighter for each enemy.
 */
const full = new Map<number, readonly number[]>();

export function fullHealth(level: number) {
  let health = full.get(level);
  if (!health) {
    const fighters = bossFighters(level).map((setup) => new Fighter(0, BattleParty.DEF, setup));
    // A slot without an enemy counts as 0 health.
    const at = (place: number) => fighters.find(({ setup }) => setup.pos === place)?.maxHealth ?? 0;
    full.set(level, (health = Array.from({ length: PLACES }, (_, place) => at(place))));
  }
  return health;
}

export const sumHealth = (health: readonly number[]) => health.reduce((sum, part) => sum + part, 0);

/**
 * Copies the health, since the array from fullHealth is shared by later callers.
 */
export const newBoss = (level: number): Boss => ({ level, health: [...fullHealth(level)], damages: {} });

/** If this defeats the boss, replaces it with the next one and returns true. */
export function damageBoss(boss: Boss, playerId: string, lostHealth: readonly number[]) {
  const { level, damages } = boss;
  const before = sumHealth(boss.health);
  boss.health = boss.health.map((left, place) => Math.max(0, left - (lostHealth[place] ?? 0)));
  const ranking = (damages[level] ??= {});
  // Counts what the boss really lost: a hit of 50 on a slot with 1 health left adds 1.
  ranking[playerId] = (ranking[playerId] ?? 0) + before - sumHealth(boss.health);
  if (sumHealth(boss.health)) return false;
  // The last boss has no successor and stays at 0 health.
  if (level < GAME_LIMITS.guild.bossCount) {
    boss.level++;
    boss.health = [...fullHealth(boss.level)];
  }
  return true;
}

/**
 * Highest damage first; a level nobody has attacked gives an empty list.
 */
export const rankingOf = ({ damages }: Boss, level: number) =>
  Object.entries(damages[level] ?? {})
    .map(([playerId, damage]) => ({ playerId, damage }))
    .sort((a, b) => b.damage - a.damage);
