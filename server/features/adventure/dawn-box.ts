/*
 * Keeps an ordered list of recorded tiles for each player, who can record the current tile, move
 * one to the front, delete one or travel to one. Pin, delete and travel first check that the tile
 * is in the list. The replies carry the whole list, except for travel, which returns command
 * results.
 */
import {
  DawnBoxDataRequest,
  DawnBoxDataResponse,
  DawnBoxDeleteRequest,
  DawnBoxDeleteResponse,
  DawnBoxPb,
  DawnBoxPinRequest,
  DawnBoxPinResponse,
  DawnBoxRecordRequest,
  DawnBoxRecordResponse,
  DawnBoxTravelRequest,
  DawnBoxTravelResponse,
} from '@/adventure/pinned-tiles/messages';
import { pinnedTileLimit } from '@/adventure/pinned-tiles/pinned-tile-limit';
import { resolve } from '@/core/container';
import { CmdSource, CondType, ErrorCode, FeatureType } from '@/proto-enums';
import { cmdMoveTo } from '@/rules/commands';
import { FeatureTable } from '@/rules/features/feature-table';
import { registerCondValue, requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';

/**
 * Recording pushes into the array, but pinning and deleting replace it, so `tileIds` must be read
 * through `box` each time and not kept between requests.
 */
const box = definePlayerData<{ tileIds: number[] }>('dawnBox', () => ({ tileIds: [] }));

registerCondValue(CondType.dawnBoxRecord, (player) => box(player).tileIds.length);

const recordOf = (player: Player) => ({ dawnBox: DawnBoxPb.create({ data: box(player).tileIds }) });

/**
 * `refuse` throws, so callers can rely on `tileId` being a recorded number afterwards. A missing
 * id is refused too.
 */
function requireRecordedTile(player: Player, tileId?: number | null) {
  if (!box(player).tileIds.includes(tileId!)) refuse(ErrorCode.DAWN_BOX_NOT_RECORDED);
}

const otherTileIds = (player: Player, tileId?: number | null) =>
  box(player).tileIds.filter((other) => other !== tileId);

route(DawnBoxDataRequest, (player) => DawnBoxDataResponse.create(recordOf(player)));

route(DawnBoxRecordRequest, (player) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.adventure).cond);
  const { tileIds } = box(player);
  const { tileId, vipLevel } = player.profile;
  // Checked before the limit, so a tile that is already in a full box is reported as recorded.
  if (tileIds.includes(tileId)) refuse(ErrorCode.DAWN_BOX_ALREADY_RECORDED);
  // The new tile isn't in the list yet, hence `>=`: with a limit of 6, the seventh tile is
  // refused.
  if (tileIds.length >= pinnedTileLimit(vipLevel)) refuse(ErrorCode.DAWN_BOX_IS_FULL);
  tileIds.push(tileId);
  return DawnBoxRecordResponse.create(recordOf(player));
});

route(DawnBoxPinRequest, (player, { tileId }) => {
  requireRecordedTile(player, tileId);
  // Pinning 3 in [1, 2, 3] gives [3, 1, 2]; the other tiles keep their order.
  box(player).tileIds = [tileId!, ...otherTileIds(player, tileId)];
  return DawnBoxPinResponse.create(recordOf(player));
});

route(DawnBoxDeleteRequest, (player, { tileId }) => {
  requireRecordedTile(player, tileId);
  box(player).tileIds = otherTileIds(player, tileId);
  return DawnBoxDeleteResponse.create(recordOf(player));
});

route(DawnBoxTravelRequest, (player, { tileId }) => {
  requireRecordedTile(player, tileId);
  // The move command skips the neighbor check of a normal move, but still records the region and
  // notifies other players.
  return DawnBoxTravelResponse.create({
    results: apply(player, CmdSource.DAWN_BOX_MOVE, cmdMoveTo(tileId!)),
  });
});
