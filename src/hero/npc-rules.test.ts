/*
 * Checks which icon an NPC gets and how an enemy's attributes and combat power are calculated.
 */
import { expect, it } from 'vitest';
import { Attribute } from '@/proto-enums';
import { NpcRules } from './npc-rules';

// An icon wins over `heroId`, and its prefix isn't doubled. A hero with 7 stars uses the picture
// for 6.
it.each([
  [{ icon: 'crab1', heroId: 110_705 }, 'npc-crab1'],
  [{ icon: 'npc-crab1' }, 'npc-crab1'],
  [{ heroId: 110_707 }, 'hero-110706'],
  [{}, undefined],
])('the icon for %o is %s', (npc, icon) => expect(NpcRules.resolveIcon(npc)).toBe(icon));

it('an enemy without a hero has no combat power', () => {
  // Without `heroId`, the attribute set is empty.
  expect(NpcRules.calcMobCombatPower({ level: 9, star: 1 })).toBe(0);
});

it('the attributes of an enemy depend on its `star`, not on the star in `heroId`', () => {
  const attrs = NpcRules.getMobAttrs({ heroId: 110_705, level: 1, star: 6 });
  // (base + growth) × bonus of 6 stars: (1248 + 124.8) × 2.7.
  expect(attrs.find(({ attr }) => attr === Attribute.health)!.value).toBeCloseTo(3706.56, 6);
});
