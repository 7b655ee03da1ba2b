// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { ClaimStatus, CondType, EventCategory, EventType } from '@/proto-enums';
import { cmdDiamond } from '@/rules/commands';
import { conditionStore } from '@/rules/condition-store';
import { condAlways } from '@/rules/conditions';
import { ValuePackPb } from '../messages';
import { valuePacks } from '../tables/value-packs';
import { createEventData } from './create-event-data';

/**
 * The condition store's key for the purchase counter. Its payment id must match the one passed to
 * `valuePacks` below, or the values set in the test wouldn't reach the pack's condition.
 */
const COUNTER = `${CondType.paidId}/200301:valuePack`;
/**
 * An event with a single pack that can be claimed 3 times.
 */
const cfg = {
  id: 1,
  type: EventType.valuePack,
  when: condAlways(),
  category: EventCategory.common,
  order: 0,
  ...valuePacks([200_301, 3, 5, [cmdDiamond(100)]]),
} as const;

// The second and third cases differ only in the number of claims, which shows that the limit wins
// over an open purchase.
test.each([
  { situation: 'no new purchase', bought: 0, count: 1, status: ClaimStatus.active },
  { situation: 'a new purchase', bought: 1, count: 1, status: ClaimStatus.claimable },
  { situation: 'a new purchase after 3 claims', bought: 1, count: 3, status: ClaimStatus.claimed },
])('a pack can be claimed once for each purchase, up to 3 times: $situation', ({ bought, count, status }) => {
  // The store is shared between the cases, so each one sets the counter itself.
  conditionStore.setValues([{ valueId: COUNTER, value: bought }]);
  const record = ValuePackPb.create({ type: EventType.valuePack, stages: [{ id: 1, count }] });
  expect(createEventData(cfg, record)!.status).toBe(status);
  // Claiming the pack subtracts 1 from this counter.
  expect(cfg.cfgs[0]!.gain[0]).toMatchObject({ valueId: COUNTER, value: -1 });
});
