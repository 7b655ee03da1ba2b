/*
 * Tests experience and VIP rewards, the purchase of VIP packs, and the refusal of bad names and
 * avatars. Each test builds its own world, so changes to a profile don't carry over.
 */
import { expect, test } from 'vitest';
import { CmdCondValueResultPb } from '@/alias/cmd-results';
import {
  PlayerChangeAvatarRequest,
  PlayerChangeNameRequest,
  VipClaimRequest,
  VipDataRequest,
} from '@/player/messages';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { cmdExp, cmdVipExp } from '@/rules/commands';
import { apply } from '../../rules/engine';
import { createWorldWithPlayer } from '../../testing';

test('experience can raise several levels at once, and each one gives its reward', async () => {
  const { player } = await createWorldWithPlayer();
  const { diamond } = player.profile;
  // Both commands go through one apply call, so the results of all the rewards come back in a
  // single list.
  const { results } = apply(player, CmdSource.GM, cmdExp(35_000), cmdVipExp(5));
  const changes = results!.filter((result) => !(result instanceof CmdCondValueResultPb));
  // Twenty level rewards stand between the experience result and the VIP result. An empty object
  // matches any reward, so for these only the number and position are checked.
  expect(changes).toMatchObject([{ exp: 35_000, level: 21 }, ...Array(20).fill({}), { vipLevel: 2 }]);
  // The first 19 levels give 10 diamonds each, the 20th gives 20.
  expect(player.profile.diamond).toBe(diamond + 210);
});

test('the pack of a VIP level can be bought once, and only from this level on', async () => {
  const { player, send } = await createWorldWithPlayer();
  // A fixed balance makes the price visible: 1000 - 912 = 88 diamonds for the pack of level 0.
  player.profile.diamond = 1000;
  await send(VipClaimRequest.create({ level: 0 }));
  expect(player.profile).toMatchObject({ diamond: 912, heroExp: 300_000 });
  expect(await send(VipDataRequest.create({}))).toMatchObject({ vip: { claimed: [0] } });
  // Three different refusals: level 0 was just bought, level 1 is above the player's VIP level,
  // and level 99 has no config.
  const refused = (level: number) => send(VipClaimRequest.create({ level }));
  await expect(refused(0)).rejects.toMatchObject({ code: ErrorCode.VIP_BONUS_CLAIMED });
  await expect(refused(1)).rejects.toMatchObject({ code: ErrorCode.VIP_LEVEL_BELOW_REQUIREMENT });
  await expect(refused(99)).rejects.toMatchObject({ code: ErrorCode.VIP_CONFIG_NOT_FOUND });
});

// The names fail for a double space, for having only three letters, and for their length. The
// avatar is refused because it is neither free nor in the new player's hero codex.
test.each([
  [PlayerChangeNameRequest.create({ name: 'two  spaces' }), ErrorCode.PLAYER_NAME_INVALID_FORMAT],
  [PlayerChangeNameRequest.create({ name: 'Ann' }), ErrorCode.PLAYER_NAME_INVALID_FORMAT],
  [PlayerChangeNameRequest.create({ name: 'far too long for a name' }), ErrorCode.PLAYER_NAME_INVALID_FORMAT],
  [PlayerChangeAvatarRequest.create({ avatarId: 120_405 }), ErrorCode.PLAYER_INVALID_AVATAR],
])('refuses %j', async (request, code) => {
  const { send } = await createWorldWithPlayer();
  await expect(send(request)).rejects.toMatchObject({ code });
});
