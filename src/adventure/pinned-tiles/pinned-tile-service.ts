import type { RecordClass } from '@/net/record';
import { ask, perform } from '@/core/requests';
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

async function change(request: object, type: RecordClass<{ dawnBox?: DawnBoxPb | null }>) {
  const reply = await ask(request, type);
  pinnedTileStore.update(reply?.dawnBox);
  return !!reply;
}

/** Each answers whether the server agreed. */
export const PinnedTileService = {
  /** The tile on which the player's character stands. */
  record: () => change(DawnBoxRecordRequest.create({}), DawnBoxRecordResponse),
  /** Puts a recorded tile first. */
  pin: (tileId: number) => change(DawnBoxPinRequest.create({ tileId }), DawnBoxPinResponse),
  delete: (tileId: number) => change(DawnBoxDeleteRequest.create({ tileId }), DawnBoxDeleteResponse),

  async travel(tileId: number) {
    return !!(await perform(DawnBoxTravelRequest.create({ tileId }), DawnBoxTravelResponse, 'none'));
  },
};
