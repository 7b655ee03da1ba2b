import { perform } from '@/core/requests';
import { VipClaimRequest, VipClaimResponse } from './messages';
import { vipStore } from './vip-store';

export const VipService = {
  /** Buys the bonus pack of a VIP level. */
  claim: (level: number) =>
    perform(VipClaimRequest.create({ level }), VipClaimResponse, 'auto', {
      before: () => vipStore.addClaimed(level),
    }),
};
