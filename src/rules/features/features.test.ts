/*
 * Checks that a route with a query string still finds its feature, that no two features share a
 * route, and that a feature unlocks with the player's level in the store.
 */
import '@/player/register';
import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { playerStore } from '@/player/player-store';
import { FeatureType } from '@/proto-enums';
import { FeatureGate, featureUnlockChecker } from './feature-gate';
import { FeatureTable, featureIconName } from './feature-table';

test('finds features by route', () => {
  expect(FeatureGate.findFeatureTypeByRoute('/game/tabs/tower?floor=3')).toBe(FeatureType.tower);
  expect(FeatureGate.findFeatureTypeByRoute('/game/tabs/home')).toBeNull();
  const routes = new FeatureTable().cfgs.map(({ route }) => route);
  expect(new Set(routes).size).toBe(routes.length);
  expect(() => featureIconName(999 as FeatureType)).toThrow('Unknown FeatureType: 999');
});

test("the player's level unlocks a feature", () => {
  const isUnlocked = featureUnlockChecker(FeatureType.arena);
  // One checker serves both levels, so it must read the store again at each call.
  const at = (level: number) => {
    runInAction(() => (playerStore.level = level));
    return isUnlocked();
  };
  // Level 18 is the exact threshold.
  expect([at(17), at(18)]).toEqual([false, true]);
});
