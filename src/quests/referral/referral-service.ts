import { ask, change, perform } from '@/core/requests';
import * as m from './messages';
import { seenByReferrer } from './referral';
import { referralStore } from './referral-store';

export const ReferralService = {
  /** None when the request has failed. */
  async list(id: string, createdAt: number) {
    const request = m.ReferralListRequest.create({ id, createdAt });
    const reply = await ask(request, m.ReferralListResponse);
    return reply && { records: (reply.referrals ?? []).map(seenByReferrer), more: !!reply.more };
  },

  async bind(referrerId: string) {
    const request = m.ReferralBindRequest.create({ referrerId });
    return !!(await change(request, m.ReferralBindResponse, (reply) =>
      referralStore.updateReferral(reply.referral),
    ));
  },

  async claimReferee(tierId: number) {
    const request = m.ReferralClaimRefereeRequest.create({ id: tierId });
    const reply = await perform(request, m.ReferralClaimRefereeResponse, 'auto');
    if (reply) referralStore.claimReferee(tierId);
    return !!reply;
  },

  async claimReferrer(refereeId: string, tierId: number) {
    const request = m.ReferralClaimReferrerRequest.create({ refereeId, id: tierId });
    const reply = await perform(request, m.ReferralClaimReferrerResponse, 'auto');
    if (reply) referralStore.claimReferrer(refereeId, tierId);
    return !!reply;
  },
};
