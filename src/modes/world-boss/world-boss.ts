import { resolve } from '@/core/container';
import { AssetType } from '@/proto-enums';
import { type Cmd, multiplyCmds } from '@/rules/commands';
import type { WorldBossDamagePb, WorldBossPb } from './messages';
import { WorldBossConfig, WorldBossSettings } from './tables/world-boss-config';
import { WorldBossRankRewardConfig } from './tables/world-boss-rank-rewards';

/** A boss that all players fight together. */
export interface WorldBoss {
  readonly id: string;
  readonly cfgId: number;
  readonly totalHp: number;
  readonly currentHp: number;
  readonly spawnAt: number;
  /** Empty if nobody has defeated the boss. */
  readonly killerId: string;
  /** 0 while the boss can be fought. */
  readonly endedAt: number;
  /** Whether the player has claimed the rank reward. */
  readonly claimed: boolean;
  /** 0 if the player hasn't damaged the boss. */
  readonly myRank: number;
  readonly myDamage: number;
}

export const toWorldBoss = (record: WorldBossPb): WorldBoss => ({
  id: record.id ?? '',
  cfgId: record.cfgId ?? 0,
  totalHp: record.totalHp ?? 0,
  currentHp: record.currentHp ?? 0,
  spawnAt: record.spawnAt ?? 0,
  killerId: record.killerId ?? '',
  endedAt: record.endedAt ?? 0,
  claimed: record.claimed ?? false,
  myRank: record.myRank ?? 0,
  myDamage: record.myDamage ?? 0,
});

export interface WorldBossDamage {
  readonly playerId: string;
  readonly damage: number;
  readonly rank: number;
}
export const toDamage = ({ playerId, damage, rank }: WorldBossDamagePb): WorldBossDamage => ({
  playerId: playerId ?? '',
  damage: damage ?? 0,
  rank: rank ?? 0,
});

const PORTRAITS: Readonly<Record<number, string>> = { 1: 'boss-morzar', 2: 'boss-barluk' };

/** A temporary increase of the campaign's idle rewards. */
export interface IdleBonus {
  /** The defeated boss that grants the bonus. */
  cfgId: number;
  idleBonusType: 'gold' | 'heroExp';
  idleBonusPct: number;
  expireAt: number;
}

type Ended = Pick<WorldBoss, 'endedAt' | 'killerId'>;

export const WorldBossRules = {
  portraitIcon: (cfgId: number) => PORTRAITS[cfgId] ?? '',

  isActive: ({ endedAt }: Pick<WorldBoss, 'endedAt'>) => endedAt <= 0,
  isKilled: ({ endedAt, currentHp }: WorldBoss) => endedAt > 0 && currentHp <= 0,
  isEscaped: ({ endedAt, killerId }: Ended) => endedAt > 0 && !killerId,
  escapeAt: ({ spawnAt }: Pick<WorldBoss, 'spawnAt'>) =>
    spawnAt + resolve(WorldBossSettings).cfg.escapeDuration,

  /** The newest boss. If several spawned at the same time, the one with the greater id, compared as text. */
  pickActive: (bosses: readonly WorldBoss[]) =>
    bosses
      .filter(WorldBossRules.isActive)
      .reduce<WorldBoss | null>(
        (best, boss) =>
          !best || boss.spawnAt > best.spawnAt || (boss.spawnAt === best.spawnAt && boss.id > best.id)
            ? boss
            : best,
        null,
      ),

  canClaim: ({ claimed, myRank }: Pick<WorldBoss, 'claimed' | 'myRank'>) => !claimed && myRank > 0,

  rankGainPct: (boss: Ended) =>
    WorldBossRules.isEscaped(boss) ? resolve(WorldBossSettings).cfg.escapeRankGainPct : 100,

  /** The reward is smaller if the boss has escaped. */
  rankGain: (boss: Ended & Pick<WorldBoss, 'myRank'>): Cmd[] =>
    multiplyCmds(
      resolve(WorldBossRankRewardConfig).getCfg(boss.myRank).gain,
      WorldBossRules.rankGainPct(boss) / 100,
    ),

  withPlayerFirst(rows: readonly WorldBossDamage[], playerId: string) {
    const ownRows = rows.filter((row) => row.playerId === playerId);
    const others = rows.filter((row) => row.playerId !== playerId);
    return [...ownRows, ...others.toSorted((a, b) => a.rank - b.rank)];
  },

  /** Defeated bosses increase the idle rewards for a while. Bonuses of the same type don't add up. */
  idleBonuses(bosses: readonly WorldBoss[], now: number): IdleBonus[] {
    const bonuses: IdleBonus[] = [];
    for (const boss of bosses) {
      const cfg = resolve(WorldBossConfig).tryCfg(boss.cfgId);
      const expireAt = boss.endedAt + resolve(WorldBossSettings).cfg.idleBonusDuration;
      if (!cfg || !WorldBossRules.isKilled(boss) || now >= expireAt) continue;
      const idleBonusType = cfg.idleBonusType === AssetType.gold ? 'gold' : 'heroExp';
      if (bonuses.some((bonus) => bonus.idleBonusType === idleBonusType)) continue;
      bonuses.push({ cfgId: cfg.id, idleBonusType, idleBonusPct: cfg.idleBonusPct, expireAt });
    }
    return bonuses;
  },
};
