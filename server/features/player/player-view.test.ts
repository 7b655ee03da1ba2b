/*
 * Checks what one player receives when asking for another's profile. Annabel gets a weapon and a
 * mount, equips both and has her gear and heroes locked; a second player, Robert, then requests
 * her by id. The response is tested raw for leaked locks, then through PublicProfile, which
 * derives gear slots, lineup and attributes from it.
 */
import { expect, test } from 'vitest';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { GearIdentifiedEquipRequest } from '@/inventory/identified-gear/messages';
import { PlayerViewRequest, PlayerViewResponse } from '@/player/messages';
import { Attribute, CmdSource, CmdType, ErrorCode, GearType } from '@/proto-enums';
import { PublicProfile } from '@/social/player/view/public-profile';
import { apply } from '../../rules/engine';
import { heroes, mounts } from '../../rules/owned';
import { addTestPlayer, createWorldWithPlayer } from '../../testing';
import { identifiedGears } from '../inventory/identified-gear';

test('players can see the lineup of others and the equipment of their character, but not their locks', async () => {
  const { player, send } = await createWorldWithPlayer('Annabel');
  apply(
    player,
    CmdSource.GM,
    { type: CmdType.addIdentifiedGear, cfgId: 1033 },
    { type: CmdType.addMount, cfgId: 10_001 },
  );
  const [weapon] = Object.keys(identifiedGears(player));
  const [mountId] = Object.keys(mounts(player));
  await send(GearIdentifiedEquipRequest.create({ ids: [weapon!], mountId }));
  // Set after equipping and before Robert's request. Without locked assets, the check for leaked
  // locks would pass no matter what the server sends.
  for (const asset of [identifiedGears(player)[weapon!]!, ...Object.values(heroes(player))])
    asset.locked = true;
  const bob = await addTestPlayer('Robert');
  const response = await bob.send<PlayerViewResponse>(PlayerViewRequest.create({ id: player.id }));
  expect([...response.gears!, ...response.heroes!].filter(({ locked }) => locked)).toEqual([]);
  const shown = new PublicProfile(response);
  // The belt slot was never filled, so it has to read as null; toEqual would not accept undefined
  // here.
  expect([shown.gearOfSlot(GearType.weapon)?.id, shown.gearOfSlot(GearType.belt)]).toEqual([weapon, null]);
  expect(shown.lineup!.toViewHeroes(shown.heroes)).toHaveLength(4);
  const attrs = shown.calcCharacterAttrs(shown.character!).getFinalList();
  expect(attrs).toContainEqual(expect.objectContaining({ attr: Attribute.moveSpeed, value: 80 }));

  // The profile applies guild buffs, and leaves out heroes with an unknown `cfgId`.
  const [hero] = shown.heroes;
  // The ids depend on the hero's class: a classType of 2 gives buffs 3001 to 3005.
  const guildBuffs = [1, 2, 3, 4, 5].map((id) => ({
    cfgId: (hero!.cfg.classType + 1) * 1000 + id,
    level: 9,
  }));
  const heroPbs = [...response.heroes!, { ...response.heroes![0]!, id: 'new', cfgId: 999_999 }];
  const later = new PublicProfile(PlayerViewResponse.create({ ...response, guildBuffs, heroes: heroPbs }));
  // The added entry with cfgId 999999 is dropped without an error.
  expect(later.heroes).toHaveLength(3);
  expect(calcCombatPower(later.calcHeroAttrs(hero!))).toBeGreaterThan(
    calcCombatPower(shown.calcHeroAttrs(hero!)),
  );
  // No player in this world has the id 7, so the request is refused rather than answered with an
  // empty profile.
  await expect(bob.send(PlayerViewRequest.create({ id: '7' }))).rejects.toMatchObject({
    code: ErrorCode.PLAYER_NOT_FOUND,
  });
});
