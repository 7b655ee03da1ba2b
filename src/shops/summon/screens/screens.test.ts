import { expect, it } from 'vitest';
import { splitCountLabel } from './count-label';
import { revealSteps } from './reveal-steps';

it.each([
  ['Summon ×10', 'Summon', '×10', true],
  ['Summon x1', 'Summon', 'x1', true],
  ['召唤×10', '召唤', '×10', false],
  ['Free', 'Free', '', false],
])('%s', (label, text, count, long) => {
  expect(splitCountLabel(label)).toEqual({ text, count, long });
});

it('heroes come one after another, and a great one has the light for itself first', () => {
  const steps = revealSteps([{ star: 3 }, { star: 5 }, { star: 4 }]);
  expect(steps.map(({ placed, spotlit }) => [placed, spotlit])).toEqual([
    [0, undefined],
    [1, undefined],
    [1, 1],
    [2, undefined],
    [3, undefined],
  ]);
});
