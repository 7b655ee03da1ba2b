import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import * as m from './messages';
import { seenByReferrer } from './referral';
import { referralStore } from './referral-store';

export const ReferralService = {
  async data() {
    const reply = await resolve(RsocketClient).request(
      m.ReferralDataRequest.create({}),
      m.ReferralDataResponse,
    );
    if (reply) referralStore.initStore(reply.referral, reply.referrals ?? [], !!reply.more);
    return reply !== null;
  },

  /** None when the request has failed. */
  async list(id: string, createdAt: number) {
    const request = m.ReferralListRequest.create({ id, createdAt });
    const reply = await resolve(RsocketClient).request(request, m.ReferralListResponse);
    return reply && { records: (reply.referrals ?? []).map(seenByReferrer), more: !!reply.more };
  },

  async bind(referrerId: string) {
    const request = m.ReferralBindRequest.create({ referrerId });
    const reply = await resolve(RsocketClient).request(request, m.ReferralBindResponse);
    if (reply) referralStore.updateReferral(reply.referral);
    return reply !== null;
  },

  async claimReferee(tierId: number) {
    const request = m.ReferralClaimRefereeRequest.create({ id: tierId });
    const reply = await perform(request, m.ReferralClaimRefereeResponse, 'auto');
    if (reply) referralStore.claimReferee(tierId);
    return reply !== null;
  },

  async claimReferrer(refereeId: string, tierId: number) {
    const request = m.ReferralClaimReferrerRequest.create({ refereeId, id: tierId });
    const reply = await perform(request, m.ReferralClaimReferrerResponse, 'auto');
    if (reply) referralStore.claimReferrer(refereeId, tierId);
    return reply !== null;
  },
};
