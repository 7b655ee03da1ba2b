import { sendRequest, change, perform } from '@/core/requests';
import * as m from './messages';
import { seenByReferrer } from './referral';
import { referralStore } from './referral-store';

export const ReferralService = {
  /** None when the request has failed. */
  async list(id: string, createdAt: number) {
    const request = m.ReferralListRequest.create({ id, createdAt });
    const reply = await sendRequest(request, m.ReferralListResponse);
    return reply && { records: (reply.referrals ?? []).map(seenByReferrer), more: !!reply.more };
  },

  bind: (referrerId: string) =>
    change(m.ReferralBindRequest.create({ referrerId }), m.ReferralBindResponse, (reply) =>
      referralStore.updateReferral(reply.referral),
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
