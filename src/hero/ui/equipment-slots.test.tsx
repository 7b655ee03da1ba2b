// @vitest-environment jsdom
import '@/inventory/register-tables';
import { expect, it, vi } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { Hero } from '../hero';
import { HeroService } from '../hero-service';
import { HeroGemSlot } from './equipment-slots';

it.each([
  ['creates a gem for a hero without one', 0, 1],
  ['never pays for an upgrade of a gem that only a newer client knows', 99, 0],
])('a tap on the gem slot %s', async (_, gem, upgrades) => {
  // Level 40 is high enough to unlock the slot, so only the value of `gem` decides whether a tap
  // sends the request.
  const hero = Hero.fromPb({ id: '1', cfgId: 110_705, level: 40, gem, gemAttr: 1 });
  // Both cases spy on the same method. The reset drops the calls of the previous case, which would
  // otherwise be counted here.
  const upgrade = vi.spyOn(HeroService, 'gemUpgrade').mockReset().mockResolvedValue(true);
  const { find } = await mount(<HeroGemSlot hero={hero} />);
  await settle(() => find('button')!.click());
  expect(upgrade).toHaveBeenCalledTimes(upgrades);
});
