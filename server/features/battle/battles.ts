/*
 * Answers a start request with one simulated battle between the player's attack lineup and the mob
 * group that belongs to a campaign stage.
 */
import { BattleMetaCampaignPb, BattleStartRequest, BattleStartResponse } from '@/alias/battle';
import { resolve } from '@/core/container';
import { MobGroupConfig } from '@/modes/mob-groups';
import { ErrorCode } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { playerSide } from './player-side';

/** Starts a test battle against a campaign stage, without costs and rewards. */
route(BattleStartRequest, (player, { meta }) => {
  if (!meta) return refuse(ErrorCode.BAD_REQUEST);
  // A meta of another kind, or a `campaignId` of 0, falls back to stage 1. A `campaignId` of 7
  // leads to the group with id `campaignBase` + 7 below.
  const stage = (meta instanceof BattleMetaCampaignPb && meta.campaignId) || 1;
  const { cfgs } = resolve(MobGroupConfig).cfg(GAME_LIMITS.mob.campaignBase + stage);
  const battle = simulateBattle(meta, playerSide(player), { fighters: cfgs.map(mobFighter) });
  return BattleStartResponse.create({ battle });
});
