/*
 * Registers the commands that add owned things to a player or remove them, and builds the result
 * that describes each change. Items, gear and trinkets are plain counts by configuration id and
 * share two helpers. Heroes are separate entries with their own ids, and mounts have one entry per
 * kind with a count. Adding gear or heroes also runs follow-up commands for the action counters,
 * whose results are appended to the handler's own.
 */
import {
  CmdAddGearResultPb,
  CmdAddHeroResultPb,
  CmdAddItemResultPb,
  CmdAddMountResultPb,
  CmdAddTrinketResultPb,
  CmdDelGearResultPb,
  CmdDelHeroByIdsResultPb,
  CmdDelHeroResultPb,
  CmdDelItemResultPb,
  CmdDelMountByIdResultPb,
  CmdDelTrinketResultPb,
} from '@/alias/cmd-results';
import {
  CmdAddGearPb,
  CmdAddHeroPb,
  CmdAddItemPb,
  CmdAddMountPb,
  CmdAddTrinketPb,
  CmdDelGearPb,
  CmdDelHeroByIdsPb,
  CmdDelHeroPb,
  CmdDelItemPb,
  CmdDelMountByIdPb,
  CmdDelTrinketPb,
} from '@/alias/commands';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { CondType, ErrorCode } from '@/proto-enums';
import { cmdCountAction } from '../../rules/action-counters';
import { onCommand, runCommands } from '../../rules/engine';
import { gears, heroes, items, keepInCodex, mounts, newHero, type Stacks, trinkets } from '../../rules/owned';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';

type Stacked = { cfgId?: number | null; count?: number | null };

/**
 * A missing count means one. The result carries the new total as well as the change: adding 2 to a
 * stack of 3 gives a count of 5 and a delta of 2.
 */
function add(stacks: Stacks, { cfgId, count }: Stacked) {
  const id = cfgId ?? refuse(ErrorCode.BAD_REQUEST);
  const delta = count ?? 1;
  stacks[id] = (stacks[id] ?? 0) + delta;
  return { stack: { id: String(id), cfgId: id, count: stacks[id] }, delta };
}

function remove(stacks: Stacks, { cfgId, count }: Stacked, errorCode: ErrorCode) {
  const id = cfgId ?? refuse(ErrorCode.BAD_REQUEST);
  const removed = count ?? 1;
  const left = (stacks[id] ?? 0) - removed;
  // A negative count is refused too, since subtracting it would increase the stack.
  if (left < 0 || removed < 0) refuse(errorCode);
  // An empty stack is deleted instead of kept at 0, so the lists sent to the client don't contain
  // it.
  if (left) stacks[id] = left;
  else delete stacks[id];
  return { cfgId: id, count: removed };
}

onCommand(CmdAddItemPb, (player, command) => {
  const { stack, delta } = add(items(player), command);
  return CmdAddItemResultPb.create({ item: stack, delta });
});
onCommand(CmdDelItemPb, (player, command) =>
  CmdDelItemResultPb.create(remove(items(player), command, ErrorCode.ITEM_COUNT_INSUFFICIENT)),
);
onCommand(CmdAddGearPb, (player, command) => {
  const { stack, delta } = add(gears(player), command);
  const result = CmdAddGearResultPb.create({ gear: stack, delta });
  // Gear that returns to the bag has already been counted.
  if (command.skipCond) return result;
  // The quality comes from the configuration, because a stack stores nothing but its count.
  const { quality } = resolve(GearConfig).cfg(stack.cfgId);
  return [result, ...runCommands(player, cmdCountAction(CondType.gearTotal, delta, quality))];
});
onCommand(CmdDelGearPb, (player, command) =>
  CmdDelGearResultPb.create(remove(gears(player), command, ErrorCode.GEAR_COUNT_INSUFFICIENT)),
);
onCommand(CmdAddTrinketPb, (player, command) => {
  const { stack, delta } = add(trinkets(player), command);
  return CmdAddTrinketResultPb.create({ trinket: stack, delta });
});
onCommand(CmdDelTrinketPb, (player, command) =>
  CmdDelTrinketResultPb.create(remove(trinkets(player), command, ErrorCode.TRINKET_COUNT_INSUFFICIENT)),
);

onCommand(CmdAddHeroPb, (player, { cfgId, count }) => {
  // The client can't show unknown heroes.
  if (!resolve(HeroConfigService).tryCfg(cfgId)) refuse(ErrorCode.BAD_REQUEST);
  // Every hero gets an entry and a result of its own, even if several of the same kind are added
  // at once.
  const added = Array.from({ length: count ?? 1 }, () => {
    const hero = newHero(cfgId!);
    heroes(player)[hero.id] = hero;
    return CmdAddHeroResultPb.create({ hero });
  });
  return [...added, ...runCommands(player, cmdCountAction(CondType.heroTotal, added.length, cfgId! % 100))];
});

function removeHeroes(player: Player, ids: readonly string[]) {
  const owned = heroes(player);
  for (const id of ids) {
    // The codex entry is made from the hero's data, so it has to be kept before the hero is
    // deleted. An id that occurs twice is refused the second time, as its hero is already gone.
    keepInCodex(player, ownEntry(owned, id) ?? refuse(ErrorCode.HERO_NOT_FOUND));
    delete owned[id];
  }
  return { ids: [...ids] };
}
onCommand(CmdDelHeroByIdsPb, (player, { ids }) =>
  CmdDelHeroByIdsResultPb.create(removeHeroes(player, ids ?? [])),
);
onCommand(CmdDelHeroPb, (player, { cfgId, count }) => {
  // Locked heroes don't count as available. With three heroes of a kind, one of them locked, a
  // request to remove three is refused.
  const same = Object.values(heroes(player)).filter((hero) => hero.cfgId === cfgId && !hero.locked);
  if (same.length < (count ?? 1)) refuse(ErrorCode.HERO_COUNT_INSUFFICIENT);
  const ids = same.slice(0, count ?? 1).map(({ id }) => id);
  return CmdDelHeroResultPb.create(removeHeroes(player, ids));
});

onCommand(CmdAddMountPb, (player, { cfgId }) => {
  const owned = mounts(player);
  // A kind that is already owned reuses its entry and id. A new entry starts at 0, because the
  // increment below applies to both cases.
  const mount = Object.values(owned).find((each) => each.cfgId === cfgId) ?? {
    id: world().nextId(),
    cfgId,
    count: 0,
  };
  mount.count = (mount.count ?? 0) + 1;
  owned[mount.id] = mount;
  return CmdAddMountResultPb.create({ mount });
});
onCommand(CmdDelMountByIdPb, (player, { id }) => {
  // This removes the entry whatever its count is, so callers that pay per mount must use the full
  // count.
  if (!id || !ownEntry(mounts(player), id)) return refuse(ErrorCode.MOUNT_NOT_FOUND);
  delete mounts(player)[id];
  return CmdDelMountByIdResultPb.create({ id });
});
