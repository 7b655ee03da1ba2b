import type { ReferralPb } from './messages';

/** The link between a player and a friend who came by the player's code, as one of the two sees it. */
export interface Referral {
  id: string;
  referrerId: string;
  refereeId: string;
  /** The tiers whose reward this side has claimed. */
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

/** The link as the player sees it who handed out the code. */
export const seenByReferrer = (record: ReferralPb) => toReferral(record, record.referrerClaimed);
/** The link as the friend sees it who used the code. */
export const seenByReferee = (record: ReferralPb) => toReferral(record, record.refereeClaimed);

export const withClaimed = (referral: Referral, tierId: number): Referral =>
  referral.claimed.includes(tierId) ? referral : { ...referral, claimed: [...referral.claimed, tierId] };
