import { BattleMetaCampaignPb, BattleStartRequest, BattleStartResponse } from '@/alias/battle';
import { MobGroupConfig } from '@/modes/mob-groups';
import { ErrorCode } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { resolve } from '@/core/container';
import { makeFight } from '../../fight/make-fight';
import { playerSide } from './player-side';
import { mobFighter } from '../../fight/sides';
import { refuse } from '../../world/refusal';
import { route } from '../../wire/routes';

/** A fight without consequences against the enemies of a campaign stage. */
route(BattleStartRequest, (player, { meta }) => {
  if (!meta) return refuse(ErrorCode.BAD_REQUEST);
  const stage = (meta instanceof BattleMetaCampaignPb && meta.campaignId) || 1;
  const { cfgs } = resolve(MobGroupConfig).cfg(GAME_LIMITS.mob.campaignBase + stage);
  const battle = makeFight(meta, playerSide(player), { fighters: cfgs.map(mobFighter) });
  return BattleStartResponse.create({ battle });
});
