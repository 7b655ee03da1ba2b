// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { mount, settle } from '@/kit/testing/mount';
import { condJoinedDays, condWheelTimes } from '../conditions';
import type { CompareText } from '../conditions/compare';
import { ConditionList } from './condition-list';
import { metClass } from './met-class';

// The shown number is capped at the target only while the condition is met: '>= 10' with 12 reads
// 10/10, but '<= 10' with 12 reads 12/10. The row '>' with 10 isn't met although its text is
// 10/10.
test.each<[CompareText, number, string, boolean]>([
  ['>=', 9, '(9/10)', false],
  ['>=', 12, '(10/10)', true],
  ['>', 10, '(10/10)', false],
  ['>', 11, '(10/10)', true],
  ['<=', 10, '(10/10)', true],
  ['<=', 12, '(12/10)', false],
])('the condition "%s 10" with the value %i shows %s, met: %s', async (op, value, text, met) => {
  const cond = condWheelTimes(op, 10);
  const { find } = await mount(<ConditionList cond={cond} values={[{ valueId: cond.valueId, value }]} />);
  expect(find(`.${metClass(met)}`)?.textContent).toBe(text);
});

test('counts the next day at midnight while the condition is shown', async () => {
  // One second before midnight UTC, so that advancing by 1000 ms reaches the next day. Day 0 of
  // target day 1 reads 1/2, because the text adds 1 to both numbers.
  const now = Date.UTC(2026, 2, 2, 23, 59, 59);
  vi.useFakeTimers({ now });
  ServerClock.initialize(now, now);
  const { find } = await mount(<ConditionList cond={condJoinedDays('>=', 1)} />);
  expect(find(`.${metClass(false)}`)?.textContent).toBe('(1/2)');
  await settle(() => vi.advanceTimersByTime(1000));
  expect(find(`.${metClass(true)}`)?.textContent).toBe('(2/2)');
  ServerClock.dispose();
  vi.useRealTimers();
});
