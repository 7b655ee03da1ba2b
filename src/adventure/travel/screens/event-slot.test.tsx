// @vitest-environment jsdom
import '@/adventure/register';
import { expect, test } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { TravelEventType } from '@/proto-enums';
import { TravelEventPb } from '../messages';
import { travelStore } from '../travel-store';
import { EventSlot } from './event-slot';

test.each([9001, 0, -3, 'bot', null])(
  'shows a traveler who is not a player and has the id %s',
  async (playerId) => {
    const encounter = { a: '1', b: playerId, c: 'Old Marten', d: 5 };
    travelStore.setEvent(TravelEventPb.fromAlias({ a: TravelEventType.encounter, d: encounter }));
    const { find } = await mount(<EventSlot />);
    expect(find('[data-testid=travel-event]')?.textContent).toContain('Old Marten');
  },
);
