import { SingleConfig } from '@/core/config-table';
import { hoursToMs } from '@/core/time-units';
import { type Cmd, cmdAddItem, cmdDelItem, cmdGold, cmdHeroExp, cmdWeightGroup } from '@/rules/commands';

/** An item that friends send each other. */
export const FRIENDSHIP_SIGIL = 10_017;
const COURAGE_BADGE = 10_005;

interface TreasureSettings {
  /** The price for summoning a boss without a hunt. */
  friendshipBossCost: readonly Cmd[];
  huntGain: readonly Cmd[];
  /** The minimum time between two hunts, in milliseconds. */
  huntInterval: number;
  /** Attempts regenerate up to this number. */
  huntMaxTimes: number;
  /** The time to regenerate one attempt, in milliseconds. */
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
