import type { ReferralPb } from './messages';

/** A player (`refereeId`) has entered the code of the player who invited them (`referrerId`). */
export interface Referral {
  id: string;
  referrerId: string;
  refereeId: string;
  /** The rewards that one of the two players has claimed, see `asInviter` and `asInvited`. */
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

/** In the result, `claimed` contains the rewards of the inviting player. */
export const asInviter = (record: ReferralPb) => toReferral(record, record.referrerClaimed);
/** In the result, `claimed` contains the rewards of the invited player. */
export const asInvited = (record: ReferralPb) => toReferral(record, record.refereeClaimed);

export const withClaimed = (referral: Referral, tierId: number): Referral =>
  referral.claimed.includes(tierId) ? referral : { ...referral, claimed: [...referral.claimed, tierId] };
