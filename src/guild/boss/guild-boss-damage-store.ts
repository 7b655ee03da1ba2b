import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { registerStore } from '@/core/store-tiers';
import { currentGuildId, subscribeToGuildChanges } from '../guild-changes';
import { type GuildBossDamagePb, GuildBossDamagesRequest, GuildBossDamagesResponse } from './messages';

export interface GuildBossDamage {
  readonly playerId: string;
  readonly damage: number;
}

const damageOf = ({ playerId, damage }: GuildBossDamagePb): GuildBossDamage => ({
  playerId: playerId ?? '',
  damage: damage ?? 0,
});

/** The members ranked by their damage to each guild boss. A ranking loads when the player opens it. */
export class GuildBossDamageStore extends FeatureModule {
  /** For each boss level, the damage of the members, highest first. */
  records: ReadonlyMap<number, readonly GuildBossDamage[]> = new Map();
  /** For each boss level, the request for its ranking. A `Replay` is a cached request, not a recorded fight. */
  replays: ReadonlyMap<number, Replay> = new Map();

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'records', 'replays');
  }

  protected override onInitialize() {
    const markOutdated = () => runInAction(() => (this.replays = new Map()));
    return subscribeToGuildChanges({ onOutdated: markOutdated, onGuildIdChanged: () => this.onDispose() });
  }

  protected override onDispose() {
    runInAction(() => {
      this.records = new Map();
      this.replays = new Map();
    });
  }

  async fetchData(level: number) {
    const replay = this.replays.get(level) ?? new Replay();
    runInAction(() => (this.replays = new Map(this.replays).set(level, replay)));
    await replay.resolve(async () => {
      if (!(await currentGuildId())) return;
      const request = GuildBossDamagesRequest.create({ cfgId: level });
      const { damages } = await this.sendRequest(request, GuildBossDamagesResponse);
      if (this.replays.get(level) !== replay) return;
      const ranking = (damages ?? []).map(damageOf).sort((a, b) => b.damage - a.damage);
      runInAction(() => (this.records = new Map(this.records).set(level, ranking)));
    });
  }
}

export const guildBossDamageStore = registerStore('guildBossDamageStore', new GuildBossDamageStore());
