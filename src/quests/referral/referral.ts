import type { ReferralPb } from './messages';

/** An accepted invitation to the game. */
export interface Referral {
  id: string;
  /** The player who sent the invitation. */
  referrerId: string;
  /** The player who was invited. */
  refereeId: string;
  /** Ids of the rewards that the current player has claimed for this invitation. */
  claimed: readonly number[];
  createdAt: number;
}

export const toReferral = (record: ReferralPb, claimed: ReferralPb['refereeClaimed']): Referral => ({
  id: record.id ?? '',
  referrerId: record.referrerId ?? '',
  refereeId: record.refereeId ?? '',
  claimed: claimed ?? [],
  createdAt: record.createdAt ?? 0,
});

export const withClaimed = (referral: Referral, tierId: number): Referral =>
  referral.claimed.includes(tierId) ? referral : { ...referral, claimed: [...referral.claimed, tierId] };
