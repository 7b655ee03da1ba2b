import { change, perform } from '@/core/requests';
import type { RecordClass } from '@/net/record';
import {
  DawnBoxDeleteRequest,
  DawnBoxDeleteResponse,
  type DawnBoxPb,
  DawnBoxPinRequest,
  DawnBoxPinResponse,
  DawnBoxRecordRequest,
  DawnBoxRecordResponse,
  DawnBoxTravelRequest,
  DawnBoxTravelResponse,
} from './messages';
import { pinnedTileStore } from './pinned-tile-store';

const changeTiles = (request: object, type: RecordClass<{ dawnBox?: DawnBoxPb | null }>) =>
  change(request, type, ({ dawnBox }) => pinnedTileStore.update(dawnBox));

/** All functions return whether the request succeeded. */
export const PinnedTileService = {
  /** Saves the tile on which the character stands, so that the player can teleport to it later. */
  record: () => changeTiles(DawnBoxRecordRequest.create({}), DawnBoxRecordResponse),
  /** Moves a tile to the top of the player's list. */
  pin: (tileId: number) => changeTiles(DawnBoxPinRequest.create({ tileId }), DawnBoxPinResponse),
  delete: (tileId: number) => changeTiles(DawnBoxDeleteRequest.create({ tileId }), DawnBoxDeleteResponse),

  travel: (tileId: number) => perform(DawnBoxTravelRequest.create({ tileId }), DawnBoxTravelResponse, 'none'),
};
