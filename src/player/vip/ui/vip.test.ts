/*
 * Checks the progress calculation and the level navigation against the real VIP table, without
 * rendering a component.
 */
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { VipLevelConfig } from '../../tables/vip-level';
import { vipProgress } from './vip-exp-bar';
import { VipLevelNavigator } from './vip-level-navigator';

const levels = resolve(VipLevelConfig);

it('the bar is empty at the start of a level and full at the highest level', () => {
  const { totalExp, exp } = levels.cfg(5);
  expect(vipProgress(totalExp)).toEqual({ gained: 0, needed: exp, top: false, filled: 0 });
  expect(vipProgress(totalExp + exp / 2).filled).toBeCloseTo(0.5);
  // The surplus of 7 must not overflow the bar, although the highest level needs no more
  // experience.
  expect(vipProgress(levels.cfg(levels.maxKey).totalExp + 7)).toMatchObject({ top: true, filled: 1 });
});

it('the navigation stops at the first and the last level', () => {
  const navigator = new VipLevelNavigator(0);
  expect([navigator.hasPrev(), navigator.hasNext()]).toEqual([false, true]);
  // Does nothing at level 0, so the loop below still starts from there.
  navigator.prev();
  // More steps than there are levels, so the last calls must leave the level at 19.
  for (let pages = 0; pages < 30; pages++) navigator.next();
  expect([navigator.level, navigator.cfg.exp, navigator.hasNext()]).toEqual([19, 0, false]);
});
