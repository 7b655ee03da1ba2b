/*
 * Handles the commands that change a player's currencies and experience, and those that change
 * counters for conditions. Each handler stores its own change first, then runs the commands that
 * follow from it, such as level gains or further counters, and returns all results together with
 * its own result first.
 */
import { CmdChangePlayerResultPb, CmdCondValueResultPb } from '@/alias/cmd-results';
import { CmdChangePlayerPb, CmdCondValuePb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { VipLevelConfig } from '@/player/tables/vip-level';
import { CondType, ErrorCode } from '@/proto-enums';
import { cmdCondValue } from '@/rules/commands';
import { cmdCountAction, counterExpiresAt, otherCountersOf } from '../../rules/action-counters';
import { changeAmounts } from '../../rules/amounts';
import { counterValue } from '../../rules/conditions';
import { onCommand, runCommands } from '../../rules/engine';
import { counters } from '../../rules/owned';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';

/**
 * The error for each profile field, given to `changeAmounts` for amounts that the player doesn't
 * have.
 */
const INSUFFICIENT_ERRORS = {
  bountyPoint: ErrorCode.PLAYER_BOUNTY_POINT_INSUFFICIENT,
  gold: ErrorCode.PLAYER_GOLD_INSUFFICIENT,
  diamond: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT,
  crystal: ErrorCode.PLAYER_CRYSTAL_INSUFFICIENT,
  exp: ErrorCode.BAD_REQUEST,
  heroExp: ErrorCode.PLAYER_HERO_EXP_INSUFFICIENT,
  summonShard: ErrorCode.PLAYER_SUMMON_SHARD_INSUFFICIENT,
  vipExp: ErrorCode.BAD_REQUEST,
  vipLevel: ErrorCode.BAD_REQUEST,
  bagExpandTimes: ErrorCode.BAD_REQUEST,
  gearBagExpandTimes: ErrorCode.BAD_REQUEST,
} as const;

onCommand(CmdChangePlayerPb, (player, command) => {
  const { profile } = player;
  const result = CmdChangePlayerResultPb.create(changeAmounts(profile, command, INSUFFICIENT_ERRORS));
  // The VIP level is derived from the total experience, so this must run after the amounts have
  // changed.
  if (command.vipExp)
    profile.vipLevel = result.vipLevel = resolve(VipLevelConfig).getByExp(profile.vipExp).level;
  const { diamond = 0, vipExp = 0 } = command;
  // Counters record spending as a positive number: a change of -100 diamonds counts as 100.
  // Diamonds that are gained aren't counted here.
  const actions = [
    ...(diamond! < 0 ? cmdCountAction(CondType.costDiamond, -diamond!) : []),
    ...(vipExp ? cmdCountAction(CondType.vipExp, vipExp) : []),
  ];
  return [result, ...runCommands(player, [...(command.exp ? levelUp(profile, result) : []), ...actions])];
});

/** Updates the player's level. Returns the gains of all new levels. */
function levelUp(profile: Player['profile'], result: CmdChangePlayerResultPb) {
  const levels = resolve(PlayerLevelConfig);
  const { level } = levels.getByExp(profile.exp);
  // The level never goes down, and without a new level there are no gains.
  if (level <= profile.level) return [];
  // Going from level 10 to 12 takes the entries at indexes 10 and 11, which are levels 11 and 12
  // in a table that starts at level 1. This needs the old level, so it must come before the
  // update.
  const reached = levels.cfgs.slice(profile.level, level);
  profile.level = result.level = level;
  return reached.flatMap(({ gain }) => gain);
}

onCommand(CmdCondValuePb, (player, { condType, valueId, value, overwrite }) => {
  if (!valueId) return refuse(ErrorCode.BAD_REQUEST);
  let counter = counters(player)[valueId];
  // A counter whose current value is 0 is replaced, so that it gets a new expiry time and no old
  // amount is added.
  if (!counter || counterValue(counter) === 0)
    counter = counters(player)[valueId] = { type: condType!, value: 0, expiresAt: counterExpiresAt(valueId) };
  // With a stored 5 and a `value` of 3, the result is 8, or 3 with `overwrite`.
  counter.value = (overwrite ? 0 : counter.value) + (value ?? 0);
  const result = CmdCondValueResultPb.create({
    condType,
    valueId,
    value: counter.value,
    expiresAt: counter.expiresAt,
  });
  // Some features, e.g. events, count the same purchase separately, so change their counters, too.
  const isPurchase = condType === CondType.paidId && valueId.endsWith(':') && value! > 0;
  const others = isPurchase ? otherCountersOf(valueId) : [];
  return [
    result,
    ...runCommands(
      player,
      others.map((other) => cmdCondValue(condType!, other, value!)),
    ),
  ];
});
