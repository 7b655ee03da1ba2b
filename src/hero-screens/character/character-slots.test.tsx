// @vitest-environment jsdom
import '@/inventory/register';
import '@/player/register';
import { expect, test } from 'vitest';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { mount, settle } from '@/kit/testing/mount';
import { characterStore } from '@/player/character/character-store';
import { GearType } from '@/proto-enums';
import { CharacterGearSlot } from './character-slots';

// The weapon slot finds its gear through both stores, so the gear and the equipped id '1' are set
// before the mount.
test('shows whether the gear of the character is locked', async () => {
  identifiedGearStore.addOrUpdate([GearIdentifiedPb.create({ id: '1', cfgId: 1001, locked: true })]);
  characterStore.setEquipment(['1'], null, null);
  const { find } = await mount(<CharacterGearSlot slot={GearType.weapon} />);
  expect(find('.icon-slot-lock')).toBeTruthy();
  // This changes the stored gear itself and doesn't mount again, so the icon can only disappear if
  // the slot observes `locked`.
  await settle(() => identifiedGearStore.findById('1')!.setLocked(false));
  expect(find('.icon-slot-lock')).toBeFalsy();
});
