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

const arrange = (request: object, type: RecordClass<{ dawnBox?: DawnBoxPb | null }>) =>
  change(request, type, ({ dawnBox }) => pinnedTileStore.update(dawnBox));

/** Each answers whether the server agreed. */
export const PinnedTileService = {
  /** The tile on which the player's character stands. */
  record: () => arrange(DawnBoxRecordRequest.create({}), DawnBoxRecordResponse),
  /** Puts a recorded tile first. */
  pin: (tileId: number) => arrange(DawnBoxPinRequest.create({ tileId }), DawnBoxPinResponse),
  delete: (tileId: number) => arrange(DawnBoxDeleteRequest.create({ tileId }), DawnBoxDeleteResponse),

  travel: (tileId: number) => perform(DawnBoxTravelRequest.create({ tileId }), DawnBoxTravelResponse, 'none'),
};
