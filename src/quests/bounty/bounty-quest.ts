import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { ClaimStatus, type FactionType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { multiplyCmds } from '@/rules/commands';
import type { BountyQuestPb } from './messages';
import { BountyConfig } from './tables/bounty-config';
import { type BountyQuestCfg, BountyQuestConfig } from './tables/bounty-quests';

/** The price of finishing a quest that takes so much longer. */
export function speedupPrice(left: number) {
  const { speedupCost, speedupStep } = resolve(BountyConfig).cfg;
  return multiplyCmds(speedupCost, Math.max(1, Math.ceil(left / speedupStep)));
}

/** Something to be done by heroes who are away for a while. */
export class BountyQuest {
  readonly id: string;
  /** The heroes must cover all of these. */
  readonly factions: readonly FactionType[];
  heroes: readonly string[] = [];
  /** 0: not begun. */
  startAt = 0;

  constructor(
    readonly cfg: BountyQuestCfg,
    record: BountyQuestPb,
  ) {
    this.id = record.id ?? '';
    this.factions = record.factions ?? [];
    observed(this, 'heroes', 'startAt');
    this.update(record);
  }

  /** Null for a quest that this version does not know. */
  static fromPb(record: BountyQuestPb) {
    const cfg = resolve(BountyQuestConfig).tryCfg(record.cfgId);
    return cfg && new BountyQuest(cfg, record);
  }

  get endAt() {
    return this.startAt + this.cfg.duration;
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
