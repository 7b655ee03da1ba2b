import { SingleConfig } from '@/core/config-table';
import { minutesToMs } from '@/core/time-units';
import { type Cmd, cmdDiamond, cmdTowerTimes } from '@/rules/commands';

interface TowerSettings {
  /** Cost and gain of buying one attempt. */
  buyCmds: readonly Cmd[];
  /** Attempts regenerate up to this number. */
  maxTimes: number;
  /** The time to regenerate one attempt, in milliseconds. */
  timesRegen: number;
}

export class TowerConfig extends SingleConfig<TowerSettings> {
  protected createConfig() {
    return { buyCmds: [cmdDiamond(-5), cmdTowerTimes(1)], maxTimes: 10, timesRegen: minutesToMs(30) };
  }
}

export const MAX_ATTEMPTS_PER_PURCHASE = 10;
