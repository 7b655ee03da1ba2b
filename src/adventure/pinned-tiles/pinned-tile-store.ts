import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { loadOrEmpty } from '@/net/ignore-error';
import { ErrorCode, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { DawnBoxDataRequest, DawnBoxDataResponse, type DawnBoxPb } from './messages';

/** The tiles that the player has saved in the Dawn Box. The player can teleport to them. */
export class PinnedTileStore extends FeatureModule {
  /** In display order. */
  tileIds: readonly number[] = [];

  constructor() {
    // Loads at startup because a quest needs the number of saved tiles. The game also starts if this fails.
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.adventure), optional: true });
    makeFieldsObservable(this, 'tileIds');
  }

  protected override async onFetchData() {
    // The server might only create a Dawn Box when the player saves the first tile.
    const { dawnBox } = await loadOrEmpty(
      DawnBoxDataRequest.create({}),
      DawnBoxDataResponse,
      ErrorCode.DAWN_BOX_NOT_FOUND,
    );
    this.update(dawnBox);
  }

  protected override onDispose() {
    this.tileIds = [];
  }

  update(dawnBox?: DawnBoxPb | null) {
    if (dawnBox) runInAction(() => (this.tileIds = dawnBox.data ?? []));
  }
}

export const pinnedTileStore = registerStore('pinnedTileStore', new PinnedTileStore());
