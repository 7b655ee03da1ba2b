/*
 * Requests the status of two gifts, claims them, and writes the outcome to the store that the
 * caller passes in. The stores call the status methods from their `load`, and a claim ends with
 * either a new status or a reload. The store is imported only as a type, because its module
 * imports this one at runtime.
 */
import type { CmdResultsPb } from '@/alias/cmd-results';
import { sendRequest, perform } from '@/core/requests';
import type { RecordClass } from '@/net/record';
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

async function claimGift(
  store: GiftStatusStore,
  request: object,
  type: RecordClass<{ results?: CmdResultsPb | null }>,
) {
  // The store changes only after a successful claim, so a failed one never shows the gift as
  // claimed.
  const claimed = await perform(request, type, 'dialog', {
    after: () => store.setStatus(ClaimStatus.claimed),
  });
  // The player might have claimed the gift on another device, or the response was lost.
  if (!claimed) await store.refresh();
  // The reload has finished by now, so a caller that gets false already sees the latest known
  // status.
  return claimed;
}

/** Rewards for linking an account and for joining the Discord server. */
export const GiftService = {
  async accountBindRewardStatus(store: GiftStatusStore) {
    const request = AccountBindRewardStatusRequest.create({});
    const response = await sendRequest(request, AccountBindRewardStatusResponse);
    // Without a response the last status stays. A response without a status counts as active.
    if (response) store.setStatus(response.status ?? ClaimStatus.active);
  },

  accountBindRewardClaim: (store: GiftStatusStore) =>
    claimGift(store, AccountBindRewardClaimRequest.create({}), AccountBindRewardClaimResponse),

  async discordClaimStatus(store: GiftStatusStore) {
    const request = DiscordClaimStatusRequest.create({});
    const response = await sendRequest(request, DiscordClaimStatusResponse);
    if (response) store.setStatus(response.status ?? ClaimStatus.active);
  },

  discordClaim: (store: GiftStatusStore) =>
    claimGift(store, DiscordClaimRequest.create({}), DiscordClaimResponse),
};
