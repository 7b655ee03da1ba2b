import { sendRequest, perform } from '@/core/requests';
import { ClaimStatus } from '@/proto-enums';
import type { GiftStatusStore } from './gift-status-store';
import {
  AccountBindRewardClaimRequest,
  AccountBindRewardClaimResponse,
  AccountBindRewardStatusRequest,
  AccountBindRewardStatusResponse,
  DiscordClaimRequest,
  DiscordClaimResponse,
  DiscordClaimStatusRequest,
  DiscordClaimStatusResponse,
} from './messages';

/** Rewards for linking an account and for joining the Discord server. */
export const GiftService = {
  async accountBindRewardStatus(store: GiftStatusStore) {
    const request = AccountBindRewardStatusRequest.create({});
    const response = await sendRequest(request, AccountBindRewardStatusResponse);
    if (response) store.setStatus(response.status ?? ClaimStatus.active);
  },

  accountBindRewardClaim: (store: GiftStatusStore) =>
    perform(AccountBindRewardClaimRequest.create({}), AccountBindRewardClaimResponse, 'dialog', {
      after: () => store.setStatus(ClaimStatus.claimed),
    }),

  async discordClaimStatus(store: GiftStatusStore) {
    const request = DiscordClaimStatusRequest.create({});
    const response = await sendRequest(request, DiscordClaimStatusResponse);
    if (response) store.setStatus(response.status ?? ClaimStatus.active);
  },

  discordClaim: (store: GiftStatusStore) =>
    perform(DiscordClaimRequest.create({}), DiscordClaimResponse, 'dialog', {
      after: () => store.setStatus(ClaimStatus.claimed),
    }),
};
