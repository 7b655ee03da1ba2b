import { SingleConfig } from '@/core/config-table';
import { daysToMs } from '@/core/time-units';
import { TimeFormat } from '@/i18n-shared/time-format';
import { type Cmd, cmdDiamond } from '@/rules/commands';
import { type Cond, condPaidId } from '@/rules/conditions';

interface BattlePassSettings {
  /** Of one point. */
  buyCost: readonly Cmd[];
  /** Opens the second track. */
  extraCond: Cond;
  /** The pass can be begun anew when more days have passed, with so many points. */
  resetMinDay: number;
  resetMinPoint: number;
  seasonDays: number;
}

export class BattlePassConfig extends SingleConfig<BattlePassSettings> {
  protected createConfig(): BattlePassSettings {
    return {
      buyCost: [cmdDiamond(-100)],
      extraCond: condPaidId('>=', 200_402, 1),
      resetMinDay: 30,
      resetMinPoint: 800,
      seasonDays: 60,
    };
  }

  /** The last millisecond of the season. */
  seasonEnd(startedAt: number) {
    return TimeFormat.startOfDay(startedAt) + daysToMs(this.cfg.seasonDays) - 1;
  }
}
