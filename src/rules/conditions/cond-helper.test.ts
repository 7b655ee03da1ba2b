/*
 * Checks how nested conditions are flattened and how conditions are turned into English text. The
 * texts come from the shared current translation, which has to be set before the tests run.
 */
import { beforeAll, expect, test } from 'vitest';
import { createTemplate, currentTranslation, setTranslation, toPlainText } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { CondType } from '@/proto-enums';
import { CondHelper } from './cond-helper';
import * as c from './index';

beforeAll(() => {
  setTranslation(I18N_EN_US);
});

const [a, b] = [c.condLevel(1), c.condLevel(2)];
const notB = c.condNot(b);
const both = c.condAnd(a, notB);
const goal = { type: CondType.goal, cond: a };

// The "and" inside the outer "not" isn't opened, so `a`, `b` and `notB` are absent from the second
// result.
test('flatten returns nested conditions first, and only the direct child of a "not"', () => {
  expect(CondHelper.flatten(both)).toEqual([a, b, notB, both]);
  expect(CondHelper.flatten(c.condNot(both))).toEqual([both, c.condNot(both)]);
  expect(CondHelper.flatten(goal)).toEqual([a, goal]);
  expect(CondHelper.flatten(undefined)).toEqual([]);
});

// By default, large targets are shortened, as in "250K". VIP EXP passes the plain number instead
// and therefore shows all digits.
test.each<[c.Cond, string]>([
  [c.condLevel(250_000), 'Reach level 250K'],
  [c.condVipExp(250_000), 'Earn 250000 VIP EXP'],
  [c.condHeroTotal(3), 'Get 3 heroes'],
  [c.condHeroTotal('>=', 3, 6), 'Get 3 6-star heroes'],
  [c.condPlayTime(5_400_000), 'Online for 1 hour 30 minutes'],
  [c.condGearTotal(2, 3), 'Get 2 Epic gear'],
  [c.condSolitaryStage(true, 30), 'Reach Solitary Dungeon floor 30 (Daily)'],
])('describes %j as "%s"', (cond, text) =>
  expect(toPlainText(CondHelper.getName(currentTranslation.t, cond))).toBe(text),
);

test('selects the plural form by the exact target, even if the text shows "150K"', () => {
  const { t } = currentTranslation;
  const arenaTimes = createTemplate('{target}: {target, plural, one {# time} other {# times}}');
  // Replaces one text in a copy, so the shared translation stays unchanged for other tests.
  const condType = { ...t.enum.condType, [CondType.arenaTimes]: arenaTimes };
  const getText = (target: number) =>
    toPlainText(
      CondHelper.getName({ ...t, enum: { ...t.enum, condType } } as typeof t, {
        type: CondType.arenaTimes,
        target,
      }),
    );
  // `{target}` shows the short text, while `#` and the choice of the plural use the exact number.
  expect([getText(1), getText(150_000)]).toEqual(['1: 1 time', '150K: 150,000 times']);
});

// The enclosing "and" has no target, so it gets no entry of its own.
test('getDescArgs returns the names of all parts', () =>
  expect(CondHelper.getDescArgs(currentTranslation.t, c.condAnd(a, c.condVipLevel(3)))).toEqual({
    desc1: 'Reach level 1',
    desc2: 'Reach VIP 3',
  }));
