/*
 * Pays two one-time rewards, one for binding an account and one for joining Discord. Each has a
 * status route and a claim route, and the stored gift data keeps a reward from being paid twice.
 * The account status is worked out from the user's identities at each request, whereas the Discord
 * status is stored and must be set to claimable elsewhere.
 */
import { resolve } from '@/core/container';
import { AuthProvider, ClaimStatus, CmdSource, ErrorCode } from '@/proto-enums';
import {
  AccountBindRewardClaimRequest,
  AccountBindRewardClaimResponse,
  AccountBindRewardStatusRequest,
  AccountBindRewardStatusResponse,
  DiscordClaimRequest,
  DiscordClaimResponse,
  DiscordClaimStatusRequest,
  DiscordClaimStatusResponse,
} from '@/quests/gift/messages';
import { SocialRewardConfig } from '@/quests/gift/social-reward-config';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { findUserById } from '../../world/users';
import { type Player, definePlayerData } from '../../world/world';

/**
 * This server can't detect whether a player has joined Discord. To make the reward claimable, use the developer command
 * `part`.
 */
const giftData = definePlayerData('gifts', () => ({ accountBind: false, discord: ClaimStatus.active }));

function accountBindStatus(player: Player) {
  if (giftData(player).accountBind) return ClaimStatus.claimed;
  // A guest identity alone doesn't count, nor does an email address until it is verified. If no
  // user is found, the result is undefined and the status is active.
  const isBound = findUserById(player.userId)?.identities.some(
    ({ provider, verified }) =>
      provider === AuthProvider.google ||
      provider === AuthProvider.apple ||
      (provider === AuthProvider.email && verified),
  );
  return isBound ? ClaimStatus.claimable : ClaimStatus.active;
}

route(AccountBindRewardStatusRequest, (player) =>
  AccountBindRewardStatusResponse.create({ status: accountBindStatus(player) }),
);

route(AccountBindRewardClaimRequest, (player) => {
  const status = accountBindStatus(player);
  if (status === ClaimStatus.claimed) return refuse(ErrorCode.ACCOUNT_REWARD_CLAIMED);
  if (status !== ClaimStatus.claimable) return refuse(ErrorCode.ACCOUNT_PROVIDER_NOT_BOUND);
  // Set once both checks have passed. From then on `accountBindStatus` returns claimed, even if
  // the identities change.
  giftData(player).accountBind = true;
  const { accountBindRewards } = resolve(SocialRewardConfig).cfg;
  return AccountBindRewardClaimResponse.create({
    results: apply(player, CmdSource.ACCOUNT_BIND_REWARD, accountBindRewards),
  });
});

route(DiscordClaimStatusRequest, (player) =>
  DiscordClaimStatusResponse.create({ status: giftData(player).discord ?? ClaimStatus.active }),
);

route(DiscordClaimRequest, (player) => {
  // One error code covers both other cases, not yet claimable and already claimed.
  if (giftData(player).discord !== ClaimStatus.claimable) return refuse(ErrorCode.CONDITION_NOT_SATISFIED);
  giftData(player).discord = ClaimStatus.claimed;
  const { discordJoinRewards } = resolve(SocialRewardConfig).cfg;
  return DiscordClaimResponse.create({
    results: apply(player, CmdSource.DISCORD_JOIN_REWARDS, discordJoinRewards),
  });
});
