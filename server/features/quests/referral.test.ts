/*
 * Invites players through the request handler and checks what the inviter can see and claim.
 * `join` creates a user and a player, and its `bind` sends the request as that player rather than
 * as the host. The steps build on each other: the bound friends fill the list that is then paged
 * through and claimed from.
 */
import { expect, test } from 'vitest';
import { PlayerCreateRequest } from '@/player/messages';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import * as m from '@/quests/referral/messages';
import { createWorldWithPlayer } from '../../testing';
import { handleRequest } from '../../wire/routes';
import { createUser, newIdentity, findPlayerByUser } from '../../world/users';

test('an invitation can be accepted once, and the inviter is rewarded for the levels of the invited player', async () => {
  const { player: host, send } = await createWorldWithPlayer('Host');
  const join = async (name: string, provider: AuthProvider) => {
    const user = createUser(newIdentity(provider, name));
    await handleRequest(PlayerCreateRequest.PATH, PlayerCreateRequest.create({ name }), { user });
    const player = findPlayerByUser(user)!;
    const request = m.ReferralBindRequest.create({ referrerId: host.id });
    return { player, bind: () => handleRequest(m.ReferralBindRequest.PATH, request, { user, player }) };
  };
  // The guest account is refused, so it doesn't appear in the list counted below.
  const guest = await join('Guest', AuthProvider.guest);
  await expect(guest.bind()).rejects.toMatchObject({ code: ErrorCode.REFERRAL_INVALID_ACCOUNT_TYPE });
  // Enough for one full page of 20 and 2 more on the next.
  for (let count = 0; count < 22; count++) {
    const friend = await join(`Friend ${count}`, AuthProvider.google);
    await friend.bind();
    await expect(friend.bind()).rejects.toMatchObject({ code: ErrorCode.REFERRAL_ALREADY_EXISTS });
  }

  const first = await send<m.ReferralDataResponse>(m.ReferralDataRequest.create({}));
  // The last id of a page is the cursor for the next one.
  const { id } = first.referrals!.at(-1)!;
  const next = await send<m.ReferralListResponse>(m.ReferralListRequest.create({ id }));
  expect([first.referrals!.length, first.more, next.referrals!.length, next.more]).toEqual([
    20,
    true,
    2,
    false,
  ]);

  const { refereeId } = next.referrals![0]!;
  // A claim names the invited player and a tier. Tier 1 is open right after the invitation, while
  // tier 2 needs a higher level.
  const claim = (tier: number) => send(m.ReferralClaimReferrerRequest.create({ refereeId, id: tier }));
  const { diamond } = host.profile;
  await claim(1);
  expect(host.profile.diamond).toBe(diamond + 100);
  await expect(claim(1)).rejects.toMatchObject({ code: ErrorCode.REFERRAL_IS_CLAIMED });
  await expect(claim(2)).rejects.toMatchObject({ code: ErrorCode.REFERRAL_LEVEL_NOT_ENOUGH });
});
