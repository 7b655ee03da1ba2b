import { SingleConfig } from '@/core/config-table';
import { hoursToMs } from '@/core/time-units';
import { type Cmd, cmdAddItem, cmdDelItem, cmdGold, cmdHeroExp, cmdWeightGroup } from '@/rules/commands';

/** The item that friends send each other. */
export const FRIENDSHIP_SIGIL = 10_017;
const COURAGE_BADGE = 10_005;

interface TreasureSettings {
  /** Brings a boss without a hunt. */
  friendshipBossCost: readonly Cmd[];
  huntGain: readonly Cmd[];
  /** From one hunt to the next, in milliseconds. */
  huntInterval: number;
  /** So many attempts come back by themselves. */
  huntMaxTimes: number;
  /** How long one takes to come back, in milliseconds. */
  timesRegenInterval: number;
}

export class TreasureConfig extends SingleConfig<TreasureSettings> {
  protected createConfig() {
    return {
      friendshipBossCost: [cmdDelItem(FRIENDSHIP_SIGIL, 100)],
      huntGain: [
        cmdWeightGroup(
          [4, cmdHeroExp(20_000)],
          [3, cmdGold(10_000)],
          [3, cmdAddItem(COURAGE_BADGE, 10)],
          [2, cmdAddItem(COURAGE_BADGE, 20)],
          [1, cmdAddItem(COURAGE_BADGE, 30)],
        ),
      ],
      huntInterval: 0,
      huntMaxTimes: 10,
      timesRegenInterval: hoursToMs(1),
    };
  }
}
