import { SingleConfig } from '@/core/config-table';
import { daysToMs } from '@/core/time-units';
import { TimeFormat } from '@/i18n-shared/time-format';
import { type Cmd, cmdDiamond } from '@/rules/commands';
import { type Cond, condPaidId } from '@/rules/conditions';

interface BattlePassSettings {
  /** Cost of one point. */
  buyCost: readonly Cmd[];
  /** Satisfied if the player has bought the pass. */
  extraCond: Cond;
  /** Players can start a new season after more than `resetMinDay` days and with at least `resetMinPoint` points. */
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
