import { resolve } from '@/core/container';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { PrivilegeType } from '@/proto-enums';
import { type Cmd, PLAYER_AMOUNTS, type PlayerAmount } from '@/rules/commands';
import type { IdleBonus } from '../world-boss/world-boss';
import type { CampaignArea } from './tables/campaign-areas';
import { CampaignIdleConfig } from './tables/campaign-idle';

export type StageStatus = 'cleared' | 'inProgress' | 'notStarted';

const VIP_BONUSES: { readonly [amount in PlayerAmount]?: PrivilegeType } = {
  gold: PrivilegeType.idleGoldBonus,
  heroExp: PrivilegeType.idleHeroExpBonus,
  exp: PrivilegeType.idleExpBonus,
};

interface BonusSources {
  vipLevel: number;
  bonuses?: readonly IdleBonus[];
}

/** Adds the VIP bonus, then those of world bosses. Each one is a percentage of the result so far, rounded down. */
function applyBonuses(amount: PlayerAmount, sum: number, { vipLevel, bonuses = [] }: BonusSources) {
  const privilege = VIP_BONUSES[amount];
  const withVipBonus = privilege === undefined ? sum : addVipBonus(vipLevel, privilege, sum);
  return bonuses
    .filter(({ idleBonusType, idleBonusPct }) => idleBonusType === amount && idleBonusPct > 0)
    .reduce((value, { idleBonusPct }) => value + Math.floor((value * idleBonusPct) / 100), withVipBonus);
}

export const CampaignRules = {
  getStageStatus(clearedId: number, stageId: number): StageStatus {
    if (stageId <= clearedId) return 'cleared';
    return stageId === clearedId + 1 ? 'inProgress' : 'notStarted';
  },

  getClearedCount({ cfgs }: CampaignArea, clearedId: number) {
    return Math.min(Math.max(clearedId - cfgs[0]!.id + 1, 0), cfgs.length);
  },

  /** The idle rewards of a stage for `ticks` intervals, with all bonuses. */
  idleGain(gain: readonly Cmd[], ticks: number, bonusSources: BonusSources): Cmd[] {
    if (ticks <= 0) return [];
    return gain.map((cmd) => {
      const amounts = PLAYER_AMOUNTS.filter((amount) => cmd[amount]).map((amount) => [
        amount,
        applyBonuses(amount, cmd[amount]! * ticks, bonusSources),
      ]);
      return { ...cmd, ...Object.fromEntries(amounts) } as Cmd;
    });
  },

  /** Returns how many times a fast reward pays out gold and experience (`gainCount`) and random items (`lootCount`). */
  fastLootCounts(idleDurationLimit: number) {
    const { fastLootDuration, gainDuration, lootDuration } = resolve(CampaignIdleConfig).cfg;
    const duration = Math.min(fastLootDuration, idleDurationLimit);
    return { gainCount: Math.floor(duration / gainDuration), lootCount: Math.floor(duration / lootDuration) };
  },
};
