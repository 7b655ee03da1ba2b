/*
 * Checks which page a condition leads to. Parts are searched in order, including nested ones, and
 * the first part with a page decides. Level has no page, so it is skipped, or gives an empty list
 * if it stands alone.
 */
import { expect, it } from 'vitest';
import { CondType } from '@/proto-enums';
import type { Cond } from './cond';
import { CondRouteResolver } from './cond-routes';

/**
 * Without parts, `conds.length` is 0, and spreading 0 adds no `conds` property.
 */
const cond = (type: CondType, ...conds: Cond[]): Cond => ({ type, ...(conds.length && { conds }) });
const { and, or, not, level, towerLevel, campaignLevel, trialTimes, friendshipSent } = CondType;

it.each([
  [cond(and, cond(level), cond(towerLevel)), ['/game/tabs/tower']],
  [cond(or, cond(campaignLevel), cond(towerLevel)), ['/game/tabs/campaign']],
  [cond(and, cond(level), cond(or, cond(towerLevel)), cond(campaignLevel)), ['/game/tabs/tower']],
  [{ type: not, cond: cond(trialTimes) }, ['/game/tabs/trial']],
  [cond(friendshipSent), ['/game/tabs/social?tab=friends']],
  [cond(level), []],
  [null, []],
])('finds the page where the player can make progress on the condition %j: %j', (given, routes) => {
  expect(CondRouteResolver.resolveRoutes(given)).toEqual(routes);
});
