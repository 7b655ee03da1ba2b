/*
 * Lists the VIP packs a player has bought and sells each pack once, at the price and for the gain
 * in its level's config.
 */
import { resolve } from '@/core/container';
import { VipLevelConfig } from '@/player/tables/vip-level';
import {
  VipClaimRequest,
  VipClaimResponse,
  VipDataRequest,
  VipDataResponse,
  VipPb,
} from '@/player/vip/messages';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { definePlayerData } from '../../world/world';

/** The VIP levels whose pack the player has already bought. */
const boughtPacks = definePlayerData<number[]>('vip', () => []);

// Sends a copy, so the response doesn't share the saved array.
route(VipDataRequest, (player) =>
  VipDataResponse.create({ vip: VipPb.create({ claimed: [...boughtPacks(player)] }) }),
);

route(VipClaimRequest, (player, { level }) => {
  // Level 0 has a pack too, so the check is whether a config exists, not whether the level is
  // truthy.
  const cfg = resolve(VipLevelConfig).tryCfg(level) ?? refuse(ErrorCode.VIP_CONFIG_NOT_FOUND);
  requireCond(player, cfg.bonusCond);
  if (boughtPacks(player).includes(cfg.level)) refuse(ErrorCode.VIP_BONUS_CLAIMED);
  const results = apply(player, CmdSource.VIP_CLAIM, cfg.bonusCost, cfg.bonusGain);
  // Recorded after apply: if the payment throws, the pack can still be bought.
  boughtPacks(player).push(cfg.level);
  return VipClaimResponse.create({ results });
});
