import { ConfigTable, SingleConfig } from '@/core/config-table';
import { hoursToMs, minutesToMs } from '@/core/time-units';
import { AssetType } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

export const SOUL_SHARD = 10_002;

interface WorldBossCfg {
  id: number;
  mob: number;
  /** Which idle reward of the campaign increases for a while after the boss is defeated. */
  idleBonusType: AssetType.gold | AssetType.heroExp;
  idleBonusPct: number;
  battleGain: readonly Cmd[];
  killGain: readonly Cmd[];
}

export class WorldBossConfig extends ConfigTable<number, WorldBossCfg> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.worldBoss.bossCount }, (_, index) => index + 1);
  }

  protected createConfig(id: number): WorldBossCfg {
    return {
      id,
      mob: GAME_LIMITS.mob.worldBossBase + id,
      idleBonusType: id === 1 ? AssetType.gold : AssetType.heroExp,
      idleBonusPct: 5,
      battleGain: [cmdGold(12_000), cmdAddItem(SOUL_SHARD, 80)],
      killGain: [cmdGold(50_000), cmdAddItem(SOUL_SHARD, 400)],
    };
  }
}

interface Settings {
  /** The cost of each attempt against a boss, one entry per attempt. */
  challengeCosts: readonly (readonly Cmd[])[];
  damagePageSize: number;
  /** All durations are in milliseconds. */
  escapeDuration: number;
  /** If the boss escapes, players only get this percentage of their rank reward. */
  escapeRankGainPct: number;
  historyLimit: number;
  /** After a victory, the next boss has at most this many times the health of the defeated one. */
  hpCapMultiplier: number;
  /** If a boss escapes, the next one has random health: at most this percentage of the damage to the escaped boss. */
  hpNotKilledRandomPct: number;
  /** The faster a boss is defeated, the more health the next one has. Shorter fights count as `minKillMs`. */
  minKillMs: number;
  idleBonusDuration: number;
}

export class WorldBossSettings extends SingleConfig<Settings> {
  protected createConfig() {
    return {
      challengeCosts: [[], [], [cmdDiamond(-50)], [cmdDiamond(-50)]],
      damagePageSize: 20,
      escapeDuration: hoursToMs(24),
      escapeRankGainPct: 80,
      historyLimit: 10,
      hpCapMultiplier: 10,
      hpNotKilledRandomPct: 110,
      minKillMs: minutesToMs(1),
      idleBonusDuration: hoursToMs(24),
    };
  }
}
