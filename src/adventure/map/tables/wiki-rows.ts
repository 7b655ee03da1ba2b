/*
 * Derives the wiki's rows from the NPC table and the teleports, so a new NPC or teleport needs no
 * entry here. Both kinds of rows are made by grouping pairs by their first value.
 */
import { ConfigList } from '@/core/config-table';
import { resolve } from '@/core/container';
import { grouped } from '@/core/lists';
import { type ItemSourceRow, ItemSourceType, TravelTargetType } from '@/rules/obtain/item-sources';
import { NpcConfigService } from '../../npc/npc-table';
import { MapIds } from '../map-ids';
import { TELEPORTS } from './teleports';

type Row<T extends ItemSourceType> = Extract<ItemSourceRow, { type: T }>;

/**
 * Several instances of an NPC can share a tile, so the `Set` removes repeated tiles: 90012, 90009,
 * 90012 becomes 90009, 90012.
 */
const npcRows = () =>
  [
    ...grouped(
      resolve(NpcConfigService)
        .allNpcCfgs()
        .map(({ id, tileId }) => [id, tileId]),
    ),
  ].map(([cfgId, tileIds]): Row<ItemSourceType.npc> => ({
    type: ItemSourceType.npc,
    cfgId,
    tileIds: [...new Set(tileIds)].sort((a, b) => a - b),
  }));

/**
 * Rows are grouped by the region where a teleport ends, but `travels` lists the tiles where it
 * starts.
 */
const mapRows = () =>
  [...grouped(Object.entries(TELEPORTS).map(([from, to]) => [MapIds.toRegionCfgId(to), Number(from)]))]
    .sort(([a], [b]) => a - b)
    .map(([mapId, tileIds]): Row<ItemSourceType.map> => ({
      type: ItemSourceType.map,
      mapId,
      travels: tileIds.map((tileId) => ({ type: TravelTargetType.tile, tileId })),
    }));

/** The wiki shows players where to find each NPC on the map, and which teleports lead to each region. */
export class WikiRows extends ConfigList<ItemSourceRow> {
  protected createConfigs() {
    return [...npcRows(), ...mapRows()];
  }
}
