import { assignFields } from '@/core/assign-fields';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { GuildBossPb } from './messages';

/** The guild's current boss: a team of enemies. `health0` to `health5` are their remaining health, by slot. */
export class GuildBoss {
  cfgId = 1;
  totalHealth = 0;
  health0 = 0;
  health1 = 0;
  health2 = 0;
  health3 = 0;
  health4 = 0;
  health5 = 0;

  constructor() {
    makeFieldsObservable(this, ...Object.keys(this));
  }

  update(record: GuildBossPb) {
    assignFields(this, record);
  }

  get healthSum() {
    return this.health0 + this.health1 + this.health2 + this.health3 + this.health4 + this.health5;
  }
}

/** The player's reward for a defeated boss. */
export interface GuildBossClaim {
  cfgId: number;
  rank: number | null;
  claimed: boolean;
}
