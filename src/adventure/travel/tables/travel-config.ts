import { SingleConfig } from '@/core/config-table';
import { TravelEventType } from '@/proto-enums';
import { type Cmd, cmdDiamond } from '@/rules/commands';

interface TravelSettings {
  /** Number of free restores of health and energy per day. VIP levels increase it. */
  baseRestores: number;
  /** Only the production server uses this value, for a battle bonus in percent. */
  battleBuffPctPerCount: number;
  /**
   * More valuable heroes drop shards less often. The chance is
   * `battleShardDropAnchorRate * battleShardDropAnchorWorth / worth`.
   */
  battleShardDropAnchorRate: number;
  battleShardDropAnchorWorth: number;
  battleShardDropCount: number;
  eventTypeWeights: readonly { value: TravelEventType; weight: number }[];
  /** Duration of the text animation in ms per character. Wide characters, such as Chinese ones, count twice. */
  flavorRevealMsPerStringWidth: number;
  maxRestoreCharges: number;
  /** Changes in health, as a share of the maximum. */
  restHpDelta: number;
  trapHpDelta: number;
  /** The cost of restoring health and energy if no free restores are left. */
  restoreDiamondCost: readonly Cmd[];
  /** A bot waves to at most this many players within `waveListRetentionDays` days. */
  travelBotWaveMaxTargets: number;
  waveListRetentionDays: number;
}

export class TravelConfig extends SingleConfig<TravelSettings> {
  protected createConfig(): TravelSettings {
    return {
      baseRestores: 2,
      battleBuffPctPerCount: 20,
      battleShardDropAnchorRate: 0.3,
      battleShardDropAnchorWorth: 12_000,
      battleShardDropCount: 1,
      eventTypeWeights: [
        { value: TravelEventType.flavor, weight: 25 },
        { value: TravelEventType.loot, weight: 20 },
        { value: TravelEventType.trap, weight: 8 },
        { value: TravelEventType.rest, weight: 7 },
        { value: TravelEventType.encounter, weight: 10 },
        { value: TravelEventType.battle, weight: 30 },
      ],
      flavorRevealMsPerStringWidth: 50,
      maxRestoreCharges: 6,
      restHpDelta: 0.2,
      restoreDiamondCost: [cmdDiamond(-100)],
      trapHpDelta: -0.35,
      travelBotWaveMaxTargets: 3,
      waveListRetentionDays: 3,
    };
  }
}
