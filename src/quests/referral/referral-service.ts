/*
 * Sends the referral requests and feeds the outcome back into referralStore. list returns
 * converted records to its caller, bind replaces the player's own referral, and the two claims
 * pass a store update as the `after` callback because their responses hold no referral.
 */
import { sendRequest, change, perform } from '@/core/requests';
import * as m from './messages';
import { toReferral } from './referral';
import { referralStore } from './referral-store';

export const ReferralService = {
  /** Returns null if the request fails. */
  async list(id: string, createdAt: number) {
    const request = m.ReferralListRequest.create({ id, createdAt });
    const response = await sendRequest(request, m.ReferralListResponse);
    if (!response) return null;
    // Listed players were invited by the current player, so the inviter's claim list is the one to
    // keep.
    const records = (response.referrals ?? []).map((record) => toReferral(record, record.referrerClaimed));
    return { records, more: !!response.more };
  },

  bind: (referrerId: string) =>
    change(m.ReferralBindRequest.create({ referrerId }), m.ReferralBindResponse, (response) =>
      referralStore.updateReferral(response.referral),
    ),

  claimReferee: (tierId: number) =>
    perform(m.ReferralClaimRefereeRequest.create({ id: tierId }), m.ReferralClaimRefereeResponse, 'auto', {
      after: () => referralStore.claimReferee(tierId),
    }),

  claimReferrer(refereeId: string, tierId: number) {
    const request = m.ReferralClaimReferrerRequest.create({ refereeId, id: tierId });
    return perform(request, m.ReferralClaimReferrerResponse, 'auto', {
      after: () => referralStore.claimReferrer(refereeId, tierId),
    });
  },
};
