import { SingleConfig } from '@/core/config-table';
import { minutesToMs } from '@/core/time-units';
import { type Cmd, cmdDiamond, cmdTowerTimes } from '@/rules/commands';

export interface TowerSettings {
  /** The price of one more attempt, and the attempt. */
  buyCmds: readonly Cmd[];
  /** So many attempts come back by themselves. */
  maxTimes: number;
  /** How long one takes to come back, in milliseconds. */
  timesRegen: number;
}

export class TowerConfig extends SingleConfig<TowerSettings> {
  protected createConfig() {
    return { buyCmds: [cmdDiamond(-5), cmdTowerTimes(1)], maxTimes: 10, timesRegen: minutesToMs(30) };
  }
}

/** How many attempts can be bought at a time. */
export const TOWER_BUY_LIMIT = 10;
