import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { SECOND_MS } from '@/core/time-units';
import { currentGuildId, followGuild } from '../follow-guild';
import { guildStore } from '../guild-store';
import { GuildElectionDataRequest, GuildElectionDataResponse, type GuildElectionPb } from '../messages';

/** Candidacies of others may come without a notice, so what is older is asked for again. */
const FRESH_MS = 30 * SECOND_MS;

/** Who runs for leader of the player's guild. */
export class GuildElectionStore extends FeatureModule {
  /** 0: no election. */
  createdAt = 0;
  /** The candidates, in the order in which they came forward. */
  ids: readonly string[] = [];

  constructor() {
    super({ eager: false });
    observed(this, 'createdAt', 'ids');
    this.replay.setDuration(FRESH_MS);
  }

  protected override onInitialize() {
    return followGuild({
      onChanged: () => this.replay.reset(),
      onLeft: () => {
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

  /** Without a record there is no election. */
  private update(election?: GuildElectionPb | null) {
    runInAction(() => {
      this.createdAt = election?.createdAt ?? 0;
      this.ids = election?.ids ?? [];
    });
  }

  add(playerId: string) {
    if (!this.ids.includes(playerId)) runInAction(() => (this.ids = [...this.ids, playerId]));
  }
}

export const guildElectionStore = registerStore('guildElectionStore', new GuildElectionStore());
