/*
 * Combines the check-in config with the server's record into a list of days, each with its reward
 * and claim status. The rewards are worked out once in the constructor. The statuses are derived
 * on each read from `claimedId` and the time of the last claim, so the next day opens when the
 * server clock passes midnight.
 */
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatus, type EventType } from '@/proto-enums';
import { cmdAddItem } from '@/rules/commands';
import type { CheckInPb } from '../messages';
import { CHECK_IN_DAYS, SHARD_COUNT } from '../tables/check-in';
import type { EventCfg, Gain } from '../tables/event-cfg';
import type { PartialRecord } from './event-data';
import { isToday } from './stages';

type CheckInCfg = EventCfg<EventType.checkIn>;

/** One reward per day for 30 days. */
export class CheckInEventData {
  readonly claimedId: number;
  private readonly claimedAt: number;
  private readonly gains: readonly Gain[];

  constructor(cfg: CheckInCfg, record: PartialRecord<CheckInPb>) {
    this.claimedId = record.claimedId ?? 0;
    this.claimedAt = record.claimedAt ?? 0;
    this.gains = Array.from({ length: CHECK_IN_DAYS }, (_, index) =>
      CheckInEventData.getGain(cfg, record.shardItemCfgId ?? 0, record.index ?? 0, index + 1),
    );
    makeFieldsObservable(this);
  }

  /**
   * Days without a fixed reward give hero shards. `index` selects the hero, unless the server sends `shardItemCfgId`.
   */
  static getGain({ gain, shards }: CheckInCfg, shardItemCfgId: number, index: number, day: number): Gain {
    const fixedGain = gain[day - 1]!;
    if (fixedGain.length) return fixedGain;
    // An `index` without an entry in `shards` falls back to the first hero.
    return shardItemCfgId > 0 ? [cmdAddItem(shardItemCfgId, SHARD_COUNT)] : (shards[index] ?? shards[0]!);
  }

  get claimedToday() {
    return isToday(this.claimedAt);
  }
  get status() {
    return this.claimedToday ? ClaimStatus.claimed : ClaimStatus.claimable;
  }

  get days() {
    // Days start at 1, so 0 matches none of them. With `claimedId` 4 and no claim today, days 1 to
    // 4 are claimed, 5 is claimable and the rest are active.
    const next = this.claimedToday ? 0 : this.claimedId + 1;
    return this.gains.map((gain, index) => {
      const day = index + 1;
      const open = day === next ? ClaimStatus.claimable : ClaimStatus.active;
      return { day, gain, status: day <= this.claimedId ? ClaimStatus.claimed : open };
    });
  }
}
