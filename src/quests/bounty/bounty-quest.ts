import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { ClaimStatus, type FactionType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { multiplyCmds } from '@/rules/commands';
import type { BountyQuestPb } from './messages';
import { BountyConfig } from './tables/bounty-config';
import { type BountyQuestCfg, BountyQuestConfig } from './tables/bounty-quests';

/** The cost of finishing a quest immediately. `left` is the remaining time in ms. */
export function speedupPrice(left: number) {
  const { speedupCost, speedupStep } = resolve(BountyConfig).cfg;
  return multiplyCmds(speedupCost, Math.max(1, Math.ceil(left / speedupStep)));
}

/** Heroes complete a quest without fighting, but are busy for some hours. */
export class BountyQuest {
  readonly id: string;
  /** The heroes must include all of these factions. */
  readonly factions: readonly FactionType[];
  heroes: readonly string[] = [];
  /** 0 if the quest hasn't been started. */
  startAt = 0;

  constructor(
    readonly cfg: BountyQuestCfg,
    record: BountyQuestPb,
  ) {
    this.id = record.id ?? '';
    this.factions = record.factions ?? [];
    makeFieldsObservable(this, 'heroes', 'startAt');
    this.update(record);
  }

  /** Null if this client version doesn't know the quest. */
  static fromPb(record: BountyQuestPb) {
    const cfg = resolve(BountyQuestConfig).tryCfg(record.cfgId);
    return cfg && new BountyQuest(cfg, record);
  }

  /** In device time. A claim costs diamonds if the quest hasn't ended on the server. */
  get endAt() {
    return ServerClock.toDeviceTime(this.startAt + this.cfg.duration);
  }

  get status() {
    const met = this.startAt > 0 && this.endAt < ServerClock.now;
    return ClaimStatusRules.status(met, this.startAt > 0 ? ClaimStatus.active : ClaimStatus.acceptable);
  }

  update({ heroes, startAt }: BountyQuestPb) {
    runInAction(() => {
      this.heroes = heroes ?? [];
      this.startAt = startAt ?? 0;
    });
  }
}
