import { resolve } from '@/core/container';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { Attribute, type LineupPos } from '@/proto-enums';
import type { TreasureBossLineupPb, TreasureBossPb } from './messages';
import { TreasureBossConfig } from './tables/treasure-bosses';

export interface TreasureBossMember {
  readonly cfg: HeroCfg;
  readonly level: number;
  readonly pos: LineupPos;
  /** Remaining health, from 0 to 1. */
  readonly healthRatio: number;
}

/** A boss that the player, a friend or a guild member has found. */
export interface TreasureBoss {
  readonly id: string;
  /** The player who found the boss. */
  readonly playerId: string;
  readonly cfgId: number;
  readonly totalHealth: number;
  /** Remaining health of all members. */
  readonly healthSum: number;
  readonly members: readonly TreasureBossMember[];
}

type Member = Pick<TreasureBossLineupPb, 'cfgId' | 'level'>;

/** A boss is a group of heroes. Returns the full health of one of them. */
export function fullHealthOf({ cfgId, level }: Member, bossId: number) {
  const cfg = resolve(HeroConfigService).tryCfg(cfgId);
  const boss = resolve(TreasureBossConfig).tryCfg(bossId);
  if (!cfg || !boss) return 0;
  const health = calcCfgAttrs(cfg, level ?? 1, cfg.star)
    .getAttrDeltas(Attribute.health)
    .getFinal();
  return Math.round((health?.value ?? 0) * boss.hpRatio);
}

export function toTreasureBoss(record: TreasureBossPb): TreasureBoss {
  const { health0, health1, health2, health3, health4, health5 } = record;
  const health = [health0, health1, health2, health3, health4, health5].map((left) => left ?? 0);
  const cfgId = record.cfgId ?? 0;
  const members = (record.lineup ?? []).flatMap((member): TreasureBossMember[] => {
    const cfg = resolve(HeroConfigService).tryCfg(member.cfgId);
    if (!cfg) return [];
    const pos = member.pos ?? 0;
    const full = fullHealthOf(member, cfgId);
    const healthRatio = full > 0 ? Math.min((health[pos] ?? 0) / full, 1) : 0;
    return [{ cfg, level: member.level ?? 1, pos, healthRatio }];
  });
  return {
    id: record.id ?? '',
    playerId: record.playerId ?? '',
    cfgId,
    totalHealth: record.totalHealth ?? 0,
    healthSum: health.reduce((sum, left) => sum + left, 0),
    members,
  };
}
