import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { DawnBoxDataRequest, DawnBoxDataResponse, type DawnBoxPb } from './messages';

/** The places in the Dawn Box, to which the player can teleport. */
export class PinnedTileStore extends FeatureModule {
  /** In the order of the box. */
  tileIds: readonly number[] = [];

  constructor() {
    // Loads at the start, since a quest asks for the first record; the game goes on without it.
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.adventure), optional: true });
    observed(this, 'tileIds');
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(DawnBoxDataRequest.create({}), DawnBoxDataResponse)).dawnBox);
  }

  protected override onDispose() {
    this.tileIds = [];
  }

  /** Without a record nothing changes. */
  update(dawnBox?: DawnBoxPb | null) {
    if (dawnBox) runInAction(() => (this.tileIds = dawnBox.data ?? []));
  }
}

export const pinnedTileStore = registerStore('pinnedTileStore', new PinnedTileStore());
