/*
 * Takes one hero through the gem requests in order: upgrade, locked upgrade, conversion,
 * confirmation and refinement. Each step builds on the state left by the one before, so the order
 * matters.
 */
import { expect, test } from 'vitest';
import {
  HeroGemConvertRequest,
  type HeroGemConvertResponse,
  HeroGemRefineRequest,
  HeroGemReplaceRequest,
  HeroGemUpgradeRequest,
} from '@/hero/messages';
import { ErrorCode } from '@/proto-enums';
import { heroes, items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import { refreshCombatPower } from '../battle/combat-power';

test('the first gem is free, upgrades cost items, and a conversion changes the attribute after confirmation', async () => {
  const { player, send } = await createWorldWithPlayer();
  // The last hero is in the player's lineup.
  const id = Object.keys(heroes(player)).at(-1);
  const hero = () => heroes(player)[id!]!;
  const upgrade = (lock = false) => send(HeroGemUpgradeRequest.create({ id, lock }));
  // A new hero is below the unlock level, so even the free gem is refused.
  await expect(upgrade()).rejects.toMatchObject({ code: ErrorCode.HERO_LEVEL_TOO_LOW });
  hero().level = 40;
  // The second terms are what should remain: the locked upgrade takes 9500 gold, 5 diamonds and 35
  // items, leaving 1500, 0 and 4.
  Object.assign(player.profile, { gold: 9500 + 1500, diamond: 5 });
  items(player)[10_006] = 35 + 4;
  await upgrade();
  const { gemAttr } = hero();
  await upgrade(true);
  expect(hero()).toMatchObject({ gem: 2, gemAttr });
  expect([player.profile.gold, player.profile.diamond, items(player)[10_006]]).toEqual([1500, 0, 4]);

  const replace = () => send(HeroGemReplaceRequest.create({ id }));
  await expect(replace()).rejects.toMatchObject({ code: ErrorCode.HERO_GEM_TEMP_NOT_FOUND });
  const rolled = await send<HeroGemConvertResponse>(HeroGemConvertRequest.create({ id }));
  // The rolled attribute is only an offer until it is confirmed.
  expect(hero().gemAttr).toBe(gemAttr);
  await replace();
  expect(hero().gemAttr).toBe(rolled.gemAttr);
  // The combat power already includes the new attribute.
  expect(refreshCombatPower(player)).toBe(0);
  // Refining needs the highest gem level, and this gem is at 2.
  await expect(send(HeroGemRefineRequest.create({ id }))).rejects.toMatchObject({
    code: ErrorCode.HERO_GEM_LEVEL_TOO_LOW,
  });
});
