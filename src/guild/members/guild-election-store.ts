import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { SECOND_MS } from '@/core/time-units';
import { currentGuildId, subscribeToGuildChanges } from '../guild-changes';
import { guildStore } from '../guild-store';
import { GuildElectionDataRequest, GuildElectionDataResponse, type GuildElectionPb } from '../messages';

/** The data expires, because the server doesn't always send a push for new candidates. */
const FRESH_MS = 30 * SECOND_MS;

/** The candidates for guild leader. */
export class GuildElectionStore extends FeatureModule {
  /** When the election started, or 0 if there is none. */
  createdAt = 0;
  /** Player ids, in the order in which the candidates registered. */
  ids: readonly string[] = [];

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'createdAt', 'ids');
    this.replay.setDuration(FRESH_MS);
  }

  protected override onInitialize() {
    return subscribeToGuildChanges({
      onOutdated: () => this.replay.reset(),
      onGuildIdChanged: () => {
        this.update();
        this.invalidate();
      },
    });
  }

  protected override async onFetchData() {
    const guildId = await currentGuildId();
    if (!guildId) return;
    const { election } = await this.sendRequest(
      GuildElectionDataRequest.create({}),
      GuildElectionDataResponse,
    );
    if (guildId === guildStore.guildId) this.update(election);
  }

  protected override onDispose() {
    this.update();
  }

  private update(election?: GuildElectionPb | null) {
    runInAction(() => {
      this.createdAt = election?.createdAt ?? 0;
      this.ids = election?.ids ?? [];
    });
  }

  add(playerId: string) {
    if (!this.ids.includes(playerId)) runInAction(() => (this.ids = [...this.ids, playerId]));
    // The first candidate starts the election. Load the start time, because the page needs it to show when the election
    // ends.
    if (!this.createdAt) this.replay.reset();
  }
}

export const guildElectionStore = registerStore('guildElectionStore', new GuildElectionStore());
