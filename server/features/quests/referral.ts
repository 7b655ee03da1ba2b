/*
 * Links an invited player to the player who invited them, and rewards both when the invited player
 * reaches the levels of configured tiers. Bindings are kept in one world-wide list, which the
 * paged lists and both claim routes read. A binding has to exist before either side can claim. The
 * two sides have separate tiers and separate lists of claimed ids on the same referral record.
 */
import { resolve } from '@/core/container';
import { AuthProvider, CmdSource, ErrorCode, EventType } from '@/proto-enums';
import type { ReferralTierCfg } from '@/quests/event/tables/event-cfg';
import { EventConfig } from '@/quests/event/tables/event-config';
import * as m from '@/quests/referral/messages';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { findUserById } from '../../world/users';
import { type Complete, type Player, world, defineWorldData } from '../../world/world';
import { findPlayer } from '../player/player';

type Referral = Complete<m.ReferralPb>;

const PAGE_SIZE = 20;
const BINDING_PROVIDERS: readonly AuthProvider[] = [AuthProvider.google, AuthProvider.apple];

/** Accepted invitations, the oldest first. */
const allReferrals = defineWorldData<Referral[]>('referrals', () => []);

/**
 * There is at most one match, because the bind route refuses a player who already is a referee.
 */
const findByReferee = (id?: string | null) => allReferrals().find(({ refereeId }) => refereeId === id);

/** The newest referral is first. `after` is the last id of the previous page. */
function pageOf({ id }: Player, after?: string | null) {
  const own = allReferrals()
    .filter(({ referrerId }) => referrerId === id)
    .toReversed();
  // An unknown `after` gives -1 + 1 = 0, so the first page is returned again. With 45 referrals
  // and `after` at index 19, the page covers 20 to 39, and `more` is true because 45 > 40.
  const start = after ? own.findIndex((referral) => referral.id === after) + 1 : 0;
  const referrals = own.slice(start, start + PAGE_SIZE);
  return { referrals, more: own.length > start + referrals.length };
}

route(m.ReferralDataRequest, (player) =>
  m.ReferralDataResponse.create({ referral: findByReferee(player.id), ...pageOf(player) }),
);
route(m.ReferralListRequest, (player, { id }) => m.ReferralListResponse.create(pageOf(player, id)));

route(m.ReferralBindRequest, (player, { referrerId }) => {
  const referrer = findPlayer(referrerId);
  // If the user isn't found, the list is empty and the binding is refused below.
  const identities = findUserById(player.userId)?.identities ?? [];
  if (!identities.some(({ provider }) => BINDING_PROVIDERS.includes(provider)))
    refuse(ErrorCode.REFERRAL_INVALID_ACCOUNT_TYPE);
  if (findByReferee(player.id)) refuse(ErrorCode.REFERRAL_ALREADY_EXISTS);
  if (referrer === player) refuse(ErrorCode.REFERRAL_NOT_FOUND);
  const referral: Referral = {
    id: world().nextId(),
    referrerId: referrer.id,
    refereeId: player.id,
    refereeClaimed: [],
    referrerClaimed: [],
    createdAt: Date.now(),
  };
  allReferrals().push(referral);
  return m.ReferralBindResponse.create({ referral });
});

/** `level` is the level of the invited player. */
function claimTier(
  tiers: readonly ReferralTierCfg[],
  id: number | null | undefined,
  claimed: number[],
  level: number,
) {
  const tier = tiers.find((each) => each.id === id) ?? refuse(ErrorCode.REFERRAL_CONFIG_NOT_FOUND);
  // All checks come before the push, so a refused claim leaves `claimed` as it was. The array
  // belongs to the stored referral, so the push itself records the claim.
  if (claimed.includes(tier.id)) refuse(ErrorCode.REFERRAL_IS_CLAIMED);
  if (level < tier.level) refuse(ErrorCode.REFERRAL_LEVEL_NOT_ENOUGH);
  claimed.push(tier.id);
  return tier.gain;
}
const rewardsEvent = () => resolve(EventConfig).cfgByType(EventType.referralRewards)!;

route(m.ReferralClaimRefereeRequest, (player, { id }) => {
  const referral = findByReferee(player.id) ?? refuse(ErrorCode.REFERRAL_NOT_FOUND);
  const gain = claimTier(rewardsEvent().refereeCfgs, id, referral.refereeClaimed, player.profile.level);
  const results = apply(player, CmdSource.EVENT_REFEREE_REWARDS, gain);
  return m.ReferralClaimRefereeResponse.create({ results });
});

route(m.ReferralClaimReferrerRequest, (player, { refereeId, id }) => {
  const referral = findByReferee(refereeId);
  // A missing referral gives undefined here, so it is refused with the same error as a referral of
  // another referrer.
  if (referral?.referrerId !== player.id) return refuse(ErrorCode.REFERRAL_NOT_FOUND);
  // The tier depends on the progress of the invited player, although the referrer gets the reward.
  const { level } = findPlayer(refereeId).profile;
  const gain = claimTier(rewardsEvent().referrerCfgs, id, referral.referrerClaimed, level);
  const results = apply(player, CmdSource.EVENT_REFERRER_REWARDS, gain);
  return m.ReferralClaimReferrerResponse.create({ results });
});
