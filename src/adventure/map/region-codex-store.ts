/*
 * Keeps the set of visited regions, which decides whether the world map draws a region as visited.
 * A fetch replaces the set with the server's list, and afterwards each move result adds the region
 * of its tile, so no second request is needed after a walk. Disposing empties the set.
 */
import { observable, runInAction } from 'mobx';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { MapIds, WORLD_REGION_ID, isWorldRegionMapId } from './map-ids';
import { MapRegionCodexRequest, MapRegionCodexResponse } from './messages';

/** The regions that the player has visited. */
export class RegionCodexStore extends FeatureModule {
  readonly regionIds = observable.set<number>();

  constructor() {
    super({ eager: false, enabled: featureUnlockChecker(FeatureType.adventure) });
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdMoveToResultPb) this.addFromTile(result.data?.tileId ?? 0);
      }),
    ];
  }

  protected override async onFetchData() {
    const { regionIds } = await this.sendRequest(MapRegionCodexRequest.create({}), MapRegionCodexResponse);
    // Code after an `await` is outside any MobX action, hence `runInAction`.
    runInAction(() => this.regionIds.replace(regionIds ?? []));
  }

  protected override onDispose() {
    this.regionIds.clear();
  }

  /**
   * Adding a region twice has no effect. The check keeps ids that aren't regions of the world map
   * out of the set.
   */
  addFromTile(tileId: number) {
    const regionId = MapIds.toRegionCfgId(tileId);
    if (isWorldRegionMapId(regionId)) runInAction(() => this.regionIds.add(regionId));
  }

  isVisited(regionId: number) {
    return this.regionIds.has(regionId);
  }

  /** Also returns true for all places that aren't regions on the world map. */
  isWorldRegionVisited(placeId: number, mapId: number) {
    // The set is only consulted if the map is the world map and the place is one of its regions.
    return mapId !== WORLD_REGION_ID || !isWorldRegionMapId(placeId) || this.isVisited(placeId);
  }
}

export const regionCodexStore = registerStore('regionCodexStore', new RegionCodexStore());
