import { SingleConfig } from '@/core/config-table';
import { TravelEventType } from '@/proto-enums';
import { type Cmd, cmdDiamond } from '@/rules/commands';

interface TravelSettings {
  /** Restore charges granted a day, before any extra. */
  baseRestores: number;
  /** In percent, for each unit of a count that the server keeps. */
  battleBuffPctPerCount: number;
  /** The chance of hero shards at the anchor's worth. */
  battleShardDropAnchorRate: number;
  battleShardDropAnchorWorth: number;
  battleShardDropCount: number;
  eventTypeWeights: readonly { value: TravelEventType; weight: number }[];
  /** How long an event without consequences unfolds, for each column of its text. */
  flavorRevealMsPerStringWidth: number;
  maxRestoreCharges: number;
  /** Shares of full health. */
  restHpDelta: number;
  trapHpDelta: number;
  /** When no charge is left. */
  restoreDiamondCost: readonly Cmd[];
  /** So many players does one traveller of the computer's wave to. */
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
