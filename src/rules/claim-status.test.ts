/*
 * Pins down how a reward's status is derived, merged and sorted.
 */
import { expect, test } from 'vitest';
import { ClaimStatus } from '@/proto-enums';
import { ClaimStatusRules as rules } from './claim-status';

const { acceptable, active, claimable, claimed, failed } = ClaimStatus;

// The second value can be a claimed flag, a full status or missing. Statuses other than `active`
// win over the condition.
test.each<[boolean, boolean | ClaimStatus | undefined, ClaimStatus]>([
  [true, undefined, claimable],
  [false, false, active],
  [false, true, claimed],
  [true, active, claimable],
  [true, acceptable, acceptable],
  [false, claimable, claimable],
  [true, failed, failed],
])('only an active reward becomes claimable when its condition is met: %s, %s', (met, state, expected) =>
  expect(rules.status(met, state)).toBe(expected),
);

// An empty list counts as claimed, and so do `acceptable` and `failed`, because the merge doesn't
// look for them.
test.each([
  [[], claimed],
  [[acceptable, failed], claimed],
  [[claimed, active], active],
  [[active, claimable], claimable],
])(
  'the merged status is claimable if any status is claimable, otherwise active if any is active: %j',
  (statuses, expected) => expect(rules.mergeStatus(statuses)).toBe(expected),
);

// `claimed` and `failed` rank equally, so they keep the order of the input.
test('sorts claimable rewards first', () =>
  expect(rules.sort([claimed, failed, active, claimable, acceptable], (status) => status)).toEqual([
    claimable,
    acceptable,
    active,
    claimed,
    failed,
  ]));
