/*
 * Tests two pure helpers of the summon screens: one splits the count from a label, the other plans
 * how summoned heroes appear.
 */
import { expect, it } from 'vitest';
import { splitCountLabel } from './count-label';
import { revealSteps } from './reveal-steps';

// The last value tells whether the label reaches a display width of 8.
it.each([
  ['Summon ×10', 'Summon ', '×10', true],
  ['Summon x1', 'Summon ', 'x1', true],
  ['召唤×10', '召唤', '×10', false],
  ['Free', 'Free', '', false],
])('splits the label "%s" into text and count', (label, text, count, long) => {
  expect(splitCountLabel(label)).toEqual({ text, count, long });
});

it('adds heroes to the row one by one, and shows each 5-star hero in the spotlight before adding it', () => {
  const steps = revealSteps([{ star: 3 }, { star: 5 }, { star: 4 }]);
  expect(steps.map(({ shownCount, spotlight }) => [shownCount, spotlight])).toEqual([
    [0, undefined],
    [1, undefined],
    [1, 1],
    [2, undefined],
    [3, undefined],
  ]);
});
