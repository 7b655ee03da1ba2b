import type { ReferralPb } from './messages';

/** A player (`refereeId`) has entered the code of the player who invited them (`referrerId`). */
export interface Referral {
  id: string;
  referrerId: string;
  refereeId: string;
  /** Ids of the rewards that the current player has claimed, either as the referrer or as the referee. */
  claimed: readonly number[];
  createdAt: number;
}

const toReferral = (record: ReferralPb, claimed?: readonly number[] | null): Referral => ({
  id: record.id ?? '',
  referrerId: record.referrerId ?? '',
  refereeId: record.refereeId ?? '',
  claimed: claimed ?? [],
  createdAt: record.createdAt ?? 0,
});

/** For referrals whose referrer is the current player. */
export const asReferrer = (record: ReferralPb) => toReferral(record, record.referrerClaimed);
/** For the referral whose referee is the current player. */
export const asReferee = (record: ReferralPb) => toReferral(record, record.refereeClaimed);

export const withClaimed = (referral: Referral, tierId: number): Referral =>
  referral.claimed.includes(tierId) ? referral : { ...referral, claimed: [...referral.claimed, tierId] };
