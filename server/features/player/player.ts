/*
 * Handles creating a player, loading and listing players, changing name or avatar, and converting
 * crystals to diamonds. Handlers check their input first and call refuse, which ends the request,
 * before they change the profile. Costs and gains go through apply, whose results are returned to
 * the client. Other features use viewOf and findPlayer to show or look up a player.
 */
import { CondValuesRequest, CondValuesResponse } from '@/alias/conditions';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import {
  PlayerChangeAvatarRequest,
  PlayerChangeNameRequest,
  PlayerChangeNameResponse,
  PlayerConvertCrystalRequest,
  PlayerConvertCrystalResponse,
  PlayerCreateRequest,
  PlayerDataRequest,
  PlayerDataResponse,
  PlayerKeepaliveRequest,
  PlayerListRequest,
  PlayerListResponse,
  PlayerViewPb,
} from '@/player/messages';
import { isName } from '@/player/name-rule';
import { PlayerConfig } from '@/player/tables/player-config';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { cmdCrystal, cmdDiamond } from '@/rules/commands';
import { apply } from '../../rules/engine';
import { counters, heroCodex } from '../../rules/owned';
import { route, userRoute } from '../../wire/routes';
import { addPlayer, isDeleted, isNameTaken, connectionTimesOf } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { refreshCombatPower } from '../battle/combat-power';

/** This name is always refused, to test the error in the name form. */
const TAKEN_NAME = 'Taken';

const isTaken = (name: string) => name === TAKEN_NAME || isNameTaken(name);

/**
 * Narrows the name to a string for the caller. The format is checked before the lookup, so a
 * missing or malformed name gives the format error even if it is also taken.
 */
function checkName(name?: string | null): asserts name is string {
  if (!name || !isName(name)) refuse(ErrorCode.PLAYER_NAME_INVALID_FORMAT);
  if (isTaken(name)) refuse(ErrorCode.PLAYER_NAME_EXISTS);
}

const isFreeAvatar = (avatarId: number) => resolve(PlayerConfig).cfg.avatarIds.includes(avatarId);

userRoute(PlayerCreateRequest, (user, { name, avatarId }) => {
  checkName(name);
  // An avatar id of 0 or none is accepted here and replaced by the default below. Only free
  // avatars are possible, as a new player has no codex to choose from yet.
  if (avatarId && !isFreeAvatar(avatarId)) refuse(ErrorCode.PLAYER_INVALID_AVATAR);
  // A user has at most one player; a second request must not replace the stored playerId.
  if (user.playerId) return refuse(ErrorCode.DUPLICATED_OPERATION);
  const player = addPlayer(user.id, { name, avatarId: avatarId || DEFAULT_AVATAR_ID });
  user.playerId = player.id;
  // Gives the new profile its combat power right away, so that others don't see an unset value in
  // viewOf.
  refreshCombatPower(player);
});

// Combat power is refreshed before the profile is copied, otherwise the client would get the old
// value.
route(PlayerDataRequest, (player) => {
  refreshCombatPower(player);
  return PlayerDataResponse.create({ player: { ...player.profile }, serverStartedAt: world().startedAt });
});

route(PlayerKeepaliveRequest, () => {});

/** The data that other players can see. */
export function viewOf(player: Player) {
  // Fields are picked by name, so a new profile field stays private until it is added here.
  // Balances such as diamond are not included.
  const { id, name, avatarId, level, vipLevel, combatPower, guildId } = player.profile;
  const seen = { id, name, avatarId, level, vipLevel, combatPower, guildId, ...connectionTimesOf(player) };
  return PlayerViewPb.create({ ...seen, deleted: isDeleted(player) });
}

/**
 * Throws PLAYER_NOT_FOUND for a missing or unknown id, so callers can use the result without a
 * check.
 */
export const findPlayer = (id?: string | null): Player =>
  ownEntry(world().players, id) ?? refuse(ErrorCode.PLAYER_NOT_FOUND);

// Unknown ids are skipped instead of refused: three ids with one unknown give two players. Without
// ids the list is empty.
route(PlayerListRequest, (_, { ids }) =>
  PlayerListResponse.create({
    players: (ids ?? []).flatMap((id) => ownEntry(world().players, id) ?? []).map(viewOf),
  }),
);

route(PlayerChangeNameRequest, (player, { name }) => {
  checkName(name);
  // The cost is applied before the name is set. If apply throws, the player keeps the old name.
  const results = apply(player, CmdSource.CHANGE_NAME, resolve(PlayerConfig).cfg.changeNameCost);
  player.profile.name = name;
  return PlayerChangeNameResponse.create({ results });
});

route(PlayerChangeAvatarRequest, (player, { avatarId }) => {
  // Besides the free avatars, a player may use any id in their hero codex.
  if (!avatarId || !(isFreeAvatar(avatarId) || heroCodex(player).includes(avatarId)))
    return refuse(ErrorCode.PLAYER_INVALID_AVATAR);
  player.profile.avatarId = avatarId;
});

route(PlayerConvertCrystalRequest, (player, { count }) => {
  // Also catches 0, NaN and fractions. A negative count would reverse both signs and turn diamonds
  // back into crystals.
  if (!count || count < 0 || !Number.isInteger(count)) return refuse(ErrorCode.BAD_REQUEST);
  const diamonds = count * resolve(PlayerConfig).cfg.crystalToDiamondRate;
  // One command holds both the crystal cost and the diamond gain. At a rate of 10, for instance, a
  // count of 3 takes 3 crystals and adds 30 diamonds.
  const results = apply(player, CmdSource.CONVERT_CRYSTAL, {
    ...cmdCrystal(-count),
    ...cmdDiamond(diamonds),
  });
  return PlayerConvertCrystalResponse.create({ results });
});

// Counters are stored under their valueId; the response is a list, so the key is written into each
// entry.
route(CondValuesRequest, (player) =>
  CondValuesResponse.create({
    values: Object.entries(counters(player)).map(([valueId, counter]) => ({ valueId, ...counter })),
  }),
);
