/*
 * Moves players on the map and tells who and what is on a tile. A move request is checked against
 * the travel graph and then applied as a command. The handler of that command changes the tile,
 * records the region and notifies the players on both tiles, so other features that issue it, such
 * as the Dawn Box, get the same effects without the graph check. `playersOn` decides who counts as
 * present, for these replies and for NPC updates.
 */
import { MapConfigService } from '@/adventure/map/map-config-service';
import { MapIds } from '@/adventure/map/map-ids';
import {
  MapDataRequest,
  MapDataResponse,
  MapEnterMessage,
  MapLeaveMessage,
  MapMoveRequest,
  MapMoveResponse,
  MapPlayersRequest,
  MapPlayersResponse,
  MapRegionCodexRequest,
  MapRegionCodexResponse,
  TileDataPb,
  TilePlayerPb,
} from '@/adventure/map/messages';
import { MapOpenConfig } from '@/adventure/map/tables/open-regions';
import { getTravelGraph } from '@/adventure/map/travel-graph';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { CmdMoveToPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { hash32 } from '@/core/seeded-random';
import { MINUTE_MS } from '@/core/time-units';
import { CmdSource, CondType, ErrorCode, FeatureType } from '@/proto-enums';
import { cmdMoveTo } from '@/rules/commands';
import { FeatureTable } from '@/rules/features/feature-table';
import { registerCondTest, requireCond, satisfies } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { isBot, isDeleted, connectionTimesOf } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { defeatsOn } from './map-npcs';

const DAWN_ISLE = 1009;

const adventure = () => resolve(FeatureTable).cfg(FeatureType.adventure).cond;

/**
 * Starts with the region of the player's tile, so the codex has an entry even before the first
 * move.
 */
const visited = definePlayerData<{ regions: number[] }>('map', ({ profile }) => ({
  regions: [MapIds.toRegionCfgId(profile.tileId)],
}));

const STROLL_MS = 5 * MINUTE_MS;
const STROLL_TILES = 24;

/** Human players stay on the map while they are offline, but bots don't. */
function isOn(tileId: number, player: Player) {
  // The profile's tile is used only for human players. The position of a bot is calculated below
  // and isn't stored.
  if (!isBot(player)) return player.profile.tileId === tileId;
  if (connectionTimesOf(player).disconnectedAt) return false;
  // Bots move to another tile every few minutes.
  const stroll = hash32(Number(player.id.slice(-9)) + Math.floor(Date.now() / STROLL_MS));
  // The hash depends on the bot's id and the number of the current five-minute period, so repeated
  // calls within a period agree on the tile. With a hash of 50, the offset from the entry tile is
  // 50 % 24 = 2.
  return tileId === MapIds.regionEntryTileId(DAWN_ISLE) + (stroll % STROLL_TILES);
}

/**
 * Players who don't meet the adventure condition are left out, although their profile has a tile.
 * Each call goes through all players of the world.
 */
export const playersOn = (tileId: number) =>
  Object.values(world().players).filter(
    (player) => isOn(tileId, player) && !isDeleted(player) && satisfies(player, adventure()),
  );

function tileData({ profile: { tileId } }: Player) {
  const players = playersOn(tileId);
  return TileDataPb.create({
    tileId,
    npcs: defeatsOn(tileId),
    playerCount: players.length,
    players: players.map(({ id, profile }) =>
      TilePlayerPb.create({ id, name: profile.name, level: profile.level }),
    ),
  });
}

/**
 * The count includes `player` if they are on the tile, even though they get no message.
 */
function pushToOthers(player: Player, tileId: number, message: (playerCount: number) => object) {
  const here = playersOn(tileId);
  for (const other of here) if (other !== player) push(other, message(here.length));
}

onCommand(CmdMoveToPb, (player, { cfgId }) => {
  const { profile, id } = player;
  const [from, tileId] = [profile.tileId, cfgId!];
  // The tile must change before the messages are built, because `playersOn` reads it. If one of
  // two players leaves, the old tile then reports 1 and no longer includes the one who left.
  profile.tileId = tileId;
  const { regions } = visited(player);
  const regionId = MapIds.toRegionCfgId(tileId);
  if (!regions.includes(regionId)) regions.push(regionId);
  // A move to the current tile sends no messages, but still returns the tile's data.
  if (from !== tileId) {
    pushToOthers(player, from, (playerCount) =>
      MapLeaveMessage.create({ tileId: from, playerCount, playerId: id }),
    );
    pushToOthers(player, tileId, (playerCount) =>
      MapEnterMessage.create({ tileId, playerCount, playerIds: [id] }),
    );
  }
  return CmdMoveToResultPb.create({ data: tileData(player) });
});

registerCondTest(CondType.regionOpen, (_, { cfgId }) => resolve(MapOpenConfig).isOpen(cfgId ?? 0));

route(MapDataRequest, (player) => {
  requireCond(player, adventure());
  return MapDataResponse.create({ data: tileData(player) });
});

route(MapMoveRequest, (player, { tileId }) => {
  requireCond(player, adventure());
  // A tile that isn't in the graph has no steps, so any move from it is refused.
  const steps = [...(getTravelGraph().get(player.profile.tileId)?.values() ?? [])];
  // Only steps of type `graph` can be requested here. The condition below is that of the requested
  // tile, not of the tile where a teleport leads.
  const step = steps.find((each) => each.type === 'graph' && each.stepTileId === tileId);
  if (!step || !satisfies(player, resolve(MapConfigService).tileCfg(tileId!).cond))
    return refuse(ErrorCode.BAD_REQUEST);
  // If `tileId` is a teleport, `step.to` is the tile it leads to.
  return MapMoveResponse.create({ results: apply(player, CmdSource.MAP_MOVE_TO, cmdMoveTo(step.to)) });
});

route(MapPlayersRequest, ({ profile }) =>
  MapPlayersResponse.create({ playerIds: playersOn(profile.tileId).map(({ id }) => id) }),
);

route(MapRegionCodexRequest, (player) =>
  MapRegionCodexResponse.create({ regionIds: visited(player).regions }),
);
