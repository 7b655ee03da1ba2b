/*
 * Handles the requests that list, lock and equip identified gear and that enlarge the gear bag.
 * Each player has a record of pieces by id; the character refers to worn pieces by these ids, so
 * they stay in the record. Trinkets are counted instead, and equipping one moves it out of the
 * bag.
 */
import { gearSlotOf } from '@/inventory/gear/gear-slot';
import {
  GearIdentifiedEquipRequest,
  GearIdentifiedExpandCapacityRequest,
  GearIdentifiedExpandCapacityResponse,
  GearIdentifiedListRequest,
  GearIdentifiedListResponse,
  GearIdentifiedLockRequest,
  type GearIdentifiedPb,
} from '@/inventory/identified-gear/messages';
import { HeroAttrSettings } from '@/player/character/tables/hero-attr-settings';
import { CmdSource, CmdType, ErrorCode, GEAR_TYPE_LIST, GearType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { character } from './character';
import { apply } from './engine';
import { mounts, trinkets } from './owned';
import { refuse } from './refusal';
import { route } from './routes';
import { type Player, playerPart } from './world';

type Piece = Partial<GearIdentifiedPb> & { id: string; cfgId: number };
export const identifiedGears = playerPart<Record<string, Piece>>('identifiedGears', () => ({}));

export const ownGear = (player: Player, id?: string | null) =>
  identifiedGears(player)[id ?? ''] ?? refuse(ErrorCode.GEAR_NOT_FOUND);

route(GearIdentifiedListRequest, (player) =>
  GearIdentifiedListResponse.create({ gears: Object.values(identifiedGears(player)) }),
);

route(GearIdentifiedLockRequest, (player, { id, locked }) => {
  ownGear(player, id).locked = !!locked;
});

route(GearIdentifiedExpandCapacityRequest, (player) => {
  // After two expansions, index 2 holds the cost of the third. Past the end of the list, the bag
  // can't grow any more.
  const cost = resolve(HeroAttrSettings).cfg.expandGearBagCosts[player.profile.gearBagExpandTimes];
  if (!cost) return refuse(ErrorCode.GEAR_BAG_EXPAND_LIMIT);
  const more = { type: CmdType.changePlayer, gearBagExpandTimes: 1 };
  return GearIdentifiedExpandCapacityResponse.create({
    results: apply(player, CmdSource.GEAR_IDENTIFIED_EXPAND_CAPACITY, cost, more),
  });
});

/** The worn trinket is not in the bag. */
function changeTrinket(player: Player, before: number, after: number) {
  // Without this check, keeping the worn trinket would fail whenever the bag holds no second one.
  if (before === after) return;
  const bag = trinkets(player);
  // Taking the new trinket comes first, so a refusal leaves the bag unchanged. Using up the last
  // one deletes its entry instead of storing 0.
  if (after) {
    const left = (bag[after] ?? refuse(ErrorCode.TRINKET_COUNT_INSUFFICIENT)) - 1;
    if (left) bag[after] = left;
    else delete bag[after];
  }
  if (before) bag[before] = (bag[before] ?? 0) + 1;
}

route(GearIdentifiedEquipRequest, (player, { ids, mountId, trinketId }) => {
  const own = character(player);
  if (mountId && !mounts(player)[mountId]) refuse(ErrorCode.MOUNT_NOT_FOUND);
  // If two pieces belong to the same slot, the later id wins. An unknown id refuses the request
  // before anything has changed.
  const worn = new Map((ids ?? []).map((id) => [gearSlotOf(ownGear(player, id).cfgId), id]));
  changeTrinket(player, own.trinket ?? 0, trinketId ?? 0);
  // The request describes the complete outfit: a slot without a piece in `ids` is emptied.
  const slots = GEAR_TYPE_LIST.map((slot) => [GearType[slot], worn.get(slot) ?? '']);
  Object.assign(own, Object.fromEntries(slots), { mount: mountId ?? '', trinket: trinketId ?? 0 });
});
