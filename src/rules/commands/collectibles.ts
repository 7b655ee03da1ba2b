/*
 * Builds commands that add or remove things with a configuration id, and a few that move the
 * player, start an interaction or change a counter. The functions only create data; nothing
 * changes until a command is run elsewhere.
 */
import { CmdType, CondType, type Quality } from '@/proto-enums';
import { makeValueId } from '../conditions/value-id';
import type { Cmd } from './cmd';

/**
 * The count stays positive for removals too. The command type gives the direction, and `AssetList`
 * adds the sign.
 */
const counted =
  (type: CmdType) =>
  (cfgId: number, count = 1): Cmd => ({ type, cfgId, count });

export const cmdAddItem = counted(CmdType.addItem);
export const cmdDelItem = counted(CmdType.delItem);
/**
 * Written out instead of using `counted`, because gear also needs `skipCond`: false lets quests
 * count it as received.
 */
export const cmdAddGear = (cfgId: number, count = 1): Cmd => ({
  type: CmdType.addGear,
  cfgId,
  count,
  skipCond: false,
});
export const cmdDelGear = counted(CmdType.delGear);
export const cmdAddHero = counted(CmdType.addHero);
export const cmdDelHero = counted(CmdType.delHero);
export const cmdAddTrinket = counted(CmdType.addTrinket);
export const cmdDelTrinket = counted(CmdType.delTrinket);
/**
 * Has no count; `AssetList` lists one mount per command.
 */
export const cmdAddMount = (cfgId: number): Cmd => ({ type: CmdType.addMount, cfgId });

/** Without a quality, the server chooses one at random. */
export const cmdAddIdentifiedGear = (cfgId: number, quality?: Quality): Cmd => ({
  type: CmdType.addIdentifiedGear,
  cfgId,
  skipCond: false,
  ...(quality === undefined ? {} : { quality }),
});

/**
 * `cfgId` holds the id of a tile here, and of an NPC in `cmdInteract`.
 */
export const cmdMoveTo = (tileId: number): Cmd => ({ type: CmdType.moveTo, cfgId: tileId });
export const cmdInteract = (npcId: number): Cmd => ({ type: CmdType.interact, cfgId: npcId });
export const cmdTowerTimes = (value = 1): Cmd => ({ type: CmdType.towerTimes, value });

/** Adds `value` to the player's counter with the id `valueId`. */
export const cmdCondValue = (condType: CondType, valueId: string, value: number): Cmd => ({
  type: CmdType.condValue,
  condType,
  valueId,
  value,
  overwrite: false,
});
/**
 * The payment's id is part of the counter's id, so payments are counted separately.
 */
export const cmdMarkPaid = (paymentId: number) =>
  cmdCondValue(CondType.paidId, makeValueId(CondType.paidId, paymentId), 1);
