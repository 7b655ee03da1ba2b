/*
 * Keeps the player's identified gear, where each piece is a record under its own id, and handles
 * the requests and commands that act on it. Gear arrives through `addIdentifiedGear`, both from
 * identification and from commands, and leaves through the delete command. The pieces worn by the
 * character stay in this store, and the character's slots hold only their ids. Selling and
 * unbinding therefore check the lock and those slots first.
 */
import { CmdAddIdentifiedGearResultPb, CmdDelIdentifiedGearResultPb } from '@/alias/cmd-results';
import { CmdAddIdentifiedGearPb, CmdDelIdentifiedGearPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { IdentifiedGearRules } from '@/inventory/identified-gear/identified-gear-rules';
import * as m from '@/inventory/identified-gear/messages';
import { calcGearCapacity } from '@/player/bag-capacity';
import { HeroAttrSettings } from '@/player/character/tables/hero-attr-settings';
import { CmdSource, CmdType, CondType, ErrorCode, GEAR_TYPE_LIST, GearType } from '@/proto-enums';
import { cmdDiamond, cmdGold } from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { apply, onCommand, runCommands } from '../../rules/engine';
import { mounts, trinkets } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { pushCombatPower } from '../battle/combat-power';
import { character } from '../player/character';
import { type RolledGear, rollGear } from './gear-rolls';

export const identifiedGears = definePlayerData<Record<string, RolledGear>>('identifiedGears', () => ({}));

const ownGear = (player: Player, id?: string | null) =>
  ownEntry(identifiedGears(player), id) ?? refuse(ErrorCode.GEAR_NOT_FOUND);

export const modelOf = (gear: RolledGear) => IdentifiedGear.fromPb(m.GearIdentifiedPb.create(gear))!;

/**
 * Counts worn pieces too, since they stay in the store. Filling the bag exactly is allowed.
 */
export function requireGearPlaces(player: Player, count: number) {
  if (Object.keys(identifiedGears(player)).length + count > calcGearCapacity(player.profile))
    refuse(ErrorCode.GEAR_BAG_FULL);
}

const wornIds = (player: Player) => {
  const own = character(player);
  return GEAR_TYPE_LIST.map((slot) => own[GearType[slot] as keyof typeof GearType]);
};
/** The gear of the player's character, not of heroes. */
export const wornGears = (player: Player) =>
  wornIds(player).flatMap((id) => {
    const gear = ownEntry(identifiedGears(player), id);
    // An id that matches no stored piece, such as that of an empty slot, gives an empty array and
    // disappears from the list.
    return (gear && modelOf(gear)) ?? [];
  });

export function requireAvailableGear(player: Player, id: string) {
  const gear = ownGear(player, id);
  if (gear.locked) refuse(ErrorCode.GEAR_IS_LOCKED);
  if (wornIds(player).includes(id)) refuse(ErrorCode.GEAR_ALREADY_EQUIPPED);
  return gear;
}

/**
 * Doesn't check the capacity, so a caller that must respect it calls `requireGearPlaces` first, as
 * identification does. The returned list holds the new piece, followed by the results of the
 * counter command.
 */
export function addIdentifiedGear(player: Player, gear: RolledGear) {
  identifiedGears(player)[gear.id] = gear;
  return [
    CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear }),
    ...runCommands(player, cmdCountAction(CondType.gearIdentified)),
  ];
}
onCommand(CmdAddIdentifiedGearPb, (player, { cfgId, quality, bound }) => {
  const cfg = resolve(GearConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GEAR_CONFIG_NOT_FOUND);
  // A command without a quality gets a random one, with no minimum.
  const gear = rollGear(cfg, player.profile.level, { quality });
  // Gear is bound unless the command explicitly says `false`.
  return addIdentifiedGear(player, { ...gear, bound: bound ?? true });
});
onCommand(CmdDelIdentifiedGearPb, (player, { id }) => {
  // `ownGear` refuses an unknown id, which `delete` alone would ignore. Lock and slots aren't
  // checked here; selling does that before it sends the command.
  delete identifiedGears(player)[ownGear(player, id).id];
  return CmdDelIdentifiedGearResultPb.create({ id });
});

route(m.GearIdentifiedListRequest, (player) =>
  m.GearIdentifiedListResponse.create({ gears: Object.values(identifiedGears(player)) }),
);

route(m.GearIdentifiedLockRequest, (player, { id, locked }) => {
  // Uses `ownGear` because `requireAvailableGear` would refuse locked gear, and then nothing could
  // be unlocked.
  ownGear(player, id).locked = !!locked;
});

route(m.GearIdentifiedSellRequest, (player, { ids }) => {
  // A repeated id would add its price to the gold twice.
  if (!ids?.length || new Set(ids).size < ids.length) return refuse(ErrorCode.BAD_REQUEST);
  // Checks each piece while adding up the prices, so one locked or worn piece refuses the whole
  // sale before anything is deleted. Prices of 100 and 250 give 350 gold.
  const gold = ids
    .map((id) => resolve(GearConfig).cfg(requireAvailableGear(player, id).cfgId).price)
    .reduce((sum, price) => sum + price, 0);
  const deletions = ids.map((id) => ({ type: CmdType.delIdentifiedGear, id }));
  return m.GearIdentifiedSellResponse.create({
    results: apply(player, CmdSource.GEAR_IDENTIFIED_SELL, deletions, cmdGold(gold)),
  });
});

route(m.GearIdentifiedUnbindRequest, (player, { id }) => {
  const gear = requireAvailableGear(player, id!);
  if (!gear.bound) return refuse(ErrorCode.GEAR_ALREADY_UNBOUND);
  // The amount is negative because the diamonds are taken from the player.
  const cost = cmdDiamond(-IdentifiedGearRules.calcUnbindCost(modelOf(gear)));
  const results = apply(player, CmdSource.GEAR_IDENTIFIED_UNBIND, cost);
  gear.bound = false;
  return m.GearIdentifiedUnbindResponse.create({ results });
});

route(m.GearIdentifiedExpandCapacityRequest, (player) => {
  // Works like a list of steps: the number of past expansions selects the next cost, and the end
  // of the list is the limit.
  const cost = resolve(HeroAttrSettings).cfg.expandGearBagCosts[player.profile.gearBagExpandTimes];
  if (!cost) return refuse(ErrorCode.GEAR_BAG_EXPAND_LIMIT);
  const more = { type: CmdType.changePlayer, gearBagExpandTimes: 1 };
  return m.GearIdentifiedExpandCapacityResponse.create({
    results: apply(player, CmdSource.GEAR_IDENTIFIED_EXPAND_CAPACITY, cost, more),
  });
});

/**
 * Exchanges the character's trinket with the counted trinkets in the bag, where 0 means no
 * trinket. The new one is taken first, so a missing trinket is refused before the bag changes.
 */
function changeTrinket(player: Player, before: number, after: number) {
  if (before === after) return;
  const bag = trinkets(player);
  if (after) {
    const left = (bag[after] ?? refuse(ErrorCode.TRINKET_COUNT_INSUFFICIENT)) - 1;
    // The entry is deleted when the last one is taken. A stored 0 would get past the `??` check
    // above and the count would drop to -1.
    if (left) bag[after] = left;
    else delete bag[after];
  }
  if (before) bag[before] = (bag[before] ?? 0) + 1;
}

route(m.GearIdentifiedEquipRequest, (player, { ids, mountId, trinketId }) => {
  const own = character(player);
  if (mountId && !ownEntry(mounts(player), mountId)) refuse(ErrorCode.MOUNT_NOT_FOUND);
  // Looks up the type of each piece and refuses ids that the player doesn't own. Two pieces for
  // one slot make the map smaller than the list.
  const worn = new Map(
    (ids ?? []).map((id) => [resolve(GearConfig).cfg(ownGear(player, id).cfgId).type, id]),
  );
  if (worn.size < (ids ?? []).length) refuse(ErrorCode.GEAR_DUPLICATED_TYPE);
  // This is the last step that can refuse, and it needs the old trinket, so it must run before the
  // character's slots are overwritten.
  changeTrinket(player, own.trinket ?? 0, trinketId ?? 0);
  // The request replaces the whole outfit: slots without a piece are cleared, and so are a missing
  // mount and trinket.
  const slots = GEAR_TYPE_LIST.map((slot) => [GearType[slot], worn.get(slot) ?? '']);
  Object.assign(own, Object.fromEntries(slots), { mount: mountId ?? '', trinket: trinketId ?? 0 });
  // Must follow the assignment so that the new outfit is already in place.
  pushCombatPower(player);
});
