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
import { rollGear } from './gear-rolls';

type Piece = ReturnType<typeof rollGear>;
export const identifiedGears = definePlayerData<Record<string, Piece>>('identifiedGears', () => ({}));

const ownGear = (player: Player, id?: string | null) =>
  ownEntry(identifiedGears(player), id) ?? refuse(ErrorCode.GEAR_NOT_FOUND);

export const modelOf = (piece: Piece) => IdentifiedGear.fromPb(m.GearIdentifiedPb.create(piece))!;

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
    const piece = ownEntry(identifiedGears(player), id);
    return (piece && modelOf(piece)) ?? [];
  });

export function requireFreeGear(player: Player, id: string) {
  const piece = ownGear(player, id);
  if (piece.locked) refuse(ErrorCode.GEAR_IS_LOCKED);
  if (wornIds(player).includes(id)) refuse(ErrorCode.GEAR_ALREADY_EQUIPPED);
  return piece;
}

export function addPiece(player: Player, piece: Piece) {
  identifiedGears(player)[piece.id] = piece;
  return [
    CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear: piece }),
    ...runCommands(player, cmdCountAction(CondType.gearIdentified)),
  ];
}
onCommand(CmdAddIdentifiedGearPb, (player, { cfgId, quality, bound }) => {
  const cfg = resolve(GearConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GEAR_CONFIG_NOT_FOUND);
  const piece = rollGear(cfg, player.profile.level, { quality });
  return addPiece(player, { ...piece, bound: bound ?? true });
});
onCommand(CmdDelIdentifiedGearPb, (player, { id }) => {
  delete identifiedGears(player)[ownGear(player, id).id];
  return CmdDelIdentifiedGearResultPb.create({ id });
});

route(m.GearIdentifiedListRequest, (player) =>
  m.GearIdentifiedListResponse.create({ gears: Object.values(identifiedGears(player)) }),
);

route(m.GearIdentifiedLockRequest, (player, { id, locked }) => {
  ownGear(player, id).locked = !!locked;
});

route(m.GearIdentifiedSellRequest, (player, { ids }) => {
  if (!ids?.length || new Set(ids).size < ids.length) return refuse(ErrorCode.BAD_REQUEST);
  const gold = ids
    .map((id) => resolve(GearConfig).cfg(requireFreeGear(player, id).cfgId).price)
    .reduce((sum, price) => sum + price, 0);
  const deletions = ids.map((id) => ({ type: CmdType.delIdentifiedGear, id }));
  return m.GearIdentifiedSellResponse.create({
    results: apply(player, CmdSource.GEAR_IDENTIFIED_SELL, deletions, cmdGold(gold)),
  });
});

route(m.GearIdentifiedUnbindRequest, (player, { id }) => {
  const piece = requireFreeGear(player, id!);
  if (!piece.bound) return refuse(ErrorCode.GEAR_ALREADY_UNBOUND);
  const cost = cmdDiamond(-IdentifiedGearRules.calcUnbindCost(modelOf(piece)));
  const results = apply(player, CmdSource.GEAR_IDENTIFIED_UNBIND, cost);
  piece.bound = false;
  return m.GearIdentifiedUnbindResponse.create({ results });
});

route(m.GearIdentifiedExpandCapacityRequest, (player) => {
  const cost = resolve(HeroAttrSettings).cfg.expandGearBagCosts[player.profile.gearBagExpandTimes];
  if (!cost) return refuse(ErrorCode.GEAR_BAG_EXPAND_LIMIT);
  const more = { type: CmdType.changePlayer, gearBagExpandTimes: 1 };
  return m.GearIdentifiedExpandCapacityResponse.create({
    results: apply(player, CmdSource.GEAR_IDENTIFIED_EXPAND_CAPACITY, cost, more),
  });
});

function changeTrinket(player: Player, before: number, after: number) {
  if (before === after) return;
  const bag = trinkets(player);
  if (after) {
    const left = (bag[after] ?? refuse(ErrorCode.TRINKET_COUNT_INSUFFICIENT)) - 1;
    if (left) bag[after] = left;
    else delete bag[after];
  }
  if (before) bag[before] = (bag[before] ?? 0) + 1;
}

route(m.GearIdentifiedEquipRequest, (player, { ids, mountId, trinketId }) => {
  const own = character(player);
  if (mountId && !ownEntry(mounts(player), mountId)) refuse(ErrorCode.MOUNT_NOT_FOUND);
  const worn = new Map(
    (ids ?? []).map((id) => [resolve(GearConfig).cfg(ownGear(player, id).cfgId).type, id]),
  );
  if (worn.size < (ids ?? []).length) refuse(ErrorCode.GEAR_DUPLICATED_TYPE);
  changeTrinket(player, own.trinket ?? 0, trinketId ?? 0);
  const slots = GEAR_TYPE_LIST.map((slot) => [GearType[slot], worn.get(slot) ?? '']);
  Object.assign(own, Object.fromEntries(slots), { mount: mountId ?? '', trinket: trinketId ?? 0 });
  pushCombatPower(player);
});
