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
 * The community's chat can't be joined from here: the order "part" of the handleDevCommand says that a player has.
 */
const gifts = definePlayerData('gifts', () => ({ accountBind: false, discord: ClaimStatus.active }));

/** A guest or a user name alone ties the account to nothing. */
function accountBindStatus(player: Player) {
  if (gifts(player).accountBind) return ClaimStatus.claimed;
  const tied = findUserById(player.userId)?.identities.some(
    ({ provider, verified }) =>
      provider === AuthProvider.google ||
      provider === AuthProvider.apple ||
      (provider === AuthProvider.email && verified),
  );
  return tied ? ClaimStatus.claimable : ClaimStatus.active;
}

route(AccountBindRewardStatusRequest, (player) =>
  AccountBindRewardStatusResponse.create({ status: accountBindStatus(player) }),
);

route(AccountBindRewardClaimRequest, (player) => {
  const status = accountBindStatus(player);
  if (status === ClaimStatus.claimed) return refuse(ErrorCode.ACCOUNT_REWARD_CLAIMED);
  if (status !== ClaimStatus.claimable) return refuse(ErrorCode.ACCOUNT_PROVIDER_NOT_BOUND);
  gifts(player).accountBind = true;
  const { accountBindRewards } = resolve(SocialRewardConfig).cfg;
  return AccountBindRewardClaimResponse.create({
    results: apply(player, CmdSource.ACCOUNT_BIND_REWARD, accountBindRewards),
  });
});

route(DiscordClaimStatusRequest, (player) =>
  DiscordClaimStatusResponse.create({ status: gifts(player).discord ?? ClaimStatus.active }),
);

route(DiscordClaimRequest, (player) => {
  if (gifts(player).discord !== ClaimStatus.claimable) return refuse(ErrorCode.CONDITION_NOT_SATISFIED);
  gifts(player).discord = ClaimStatus.claimed;
  const { discordJoinRewards } = resolve(SocialRewardConfig).cfg;
  return DiscordClaimResponse.create({
    results: apply(player, CmdSource.DISCORD_JOIN_REWARDS, discordJoinRewards),
  });
});
