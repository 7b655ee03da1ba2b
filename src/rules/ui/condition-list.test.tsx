// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { condWheelTimes } from '../conditions';
import type { CompareText } from '../conditions/compare';
import { ConditionList } from './condition-list';
import { metClass } from './met-class';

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
