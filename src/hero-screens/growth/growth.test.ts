/*
 * Checks three calculations behind the growth screens with the registered tables: the available
 * actions, the level-up options and the gains from a revert. The imports without names run for
 * their side effects, so that the tables exist before a test resolves them. Each block turns its
 * result into short strings or a flat object, which keeps a case on one line.
 */
import '@/player/register';
import { runInAction } from 'mobx';
import { describe, expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { Hero } from '@/hero/hero';
import { calcHeroLevelUpOptions } from '@/hero/level-up-options';
import { HeroPb } from '@/hero/messages';
import { HeroRevertConfig } from '@/hero/tables/hero-revert';
import { playerStore } from '@/player/player-store';
import { AssetType } from '@/proto-enums';
import '@/inventory/register-tables';
import { availableHeroActions } from './growth-actions';
import { heroRevertGains } from './revert-gains';

const hero = (cfgId: number, level = 1, worn: object = {}) =>
  Hero.fromPb(HeroPb.create({ id: '1', cfgId, level, ...worn }));

describe('available actions', () => {
  // The names in the last column follow the property order of the object that
  // `availableHeroActions` returns. Reordering those properties breaks these cases.
  it.each([
    ['a new hero', 110_705, 1, 'levelUp'],
    ['a hero above level 1', 110_705, 2, 'revert levelUp'],
    ['a five-star hero at its highest level', 110_705, 100, 'revert fuse'],
    ['a hero at its highest star and level', 110_505, 100, 'revert'],
    ['a training dummy, which has no fusion', 110_005, 100, 'revert'],
    ['a six-star hero', 110_706, 1, 'revert convert levelUp ascend'],
    ['a hero with 15 stars', 110_715, 300, 'revert convert'],
  ])('offers the possible actions for %s', (_, cfgId, level, expected) => {
    const open = Object.entries(availableHeroActions(hero(cfgId, level))).flatMap(([name, on]) =>
      on ? [name] : [],
    );
    expect(open.join(' ')).toBe(expected);
  });
});

describe('level-up options', () => {
  // Each expected row reads `levels: costs`. 28050 gold pays for exactly 25 levels, so with 28049
  // the last option drops to 24 while the first two stay.
  it.each([
    ['enough for 25 levels', 8465, 28_050, ['1: 17 72', '10: 890 3870', '25: 8465 28050']],
    ['one gold too little for 25 levels', 8465, 28_049, ['1: 17 72', '10: 890 3870', '24: 6984 24548']],
  ])('offers 1 level, 10 levels and as many as possible: %s', (_, heroExp, gold, expected) => {
    runInAction(() => Object.assign(playerStore, { heroExp, gold }));
    const rows = calcHeroLevelUpOptions(hero(110_101)).map(({ level, assets }) => {
      // Costs are negative counts, so -17 becomes 17. Sorting makes the result independent of the
      // order in which the costs are listed.
      const costs = assets.cost.map(({ count }) => -count!).sort((a, b) => a - b);
      return `${level}: ${costs.join(' ')}`;
    });
    expect(rows).toEqual(expected);
  });
});

describe('reverting a hero', () => {
  // `free` includes the place that the reverted hero leaves. With 15, the count is 86, and the
  // function gets back 100 - (86 - 1) = 15. Assets without a cfgId appear under the name of their
  // type.
  const gains = (subject: Hero, free: number) =>
    Object.fromEntries(
      heroRevertGains(subject, resolve(HeroRevertConfig).cfg(subject.cfgId), {
        heroCapacity: 100,
        heroCount: 101 - free,
      }).map(({ type, cfgId, count }) => [cfgId ?? AssetType[type], count]),
    );

  // The second case shows the full gain of 110706: two of 110705 and six of 110005. With one
  // place, one 110705 fits, and the other seven heroes become 959 of asset 10002.
  it.each([
    ['13 stars, 15 free places', hero(110_713), 15, { 110705: 14, 110010: 1, 10002: 10_165 }],
    ['6 stars, enough free places', hero(110_706), 100, { 110705: 2, 110005: 6 }],
    ['6 stars, no additional places', hero(110_706), 1, { 110705: 1, 10002: 959 }],
    ['3 stars, level 40', hero(110_303, 40), 50, { heroExp: 53_559, gold: 121_178, 110303: 1 }],
  ])('reverting a hero gives shards if the heroes do not fit: %s', (_, subject, free, expected) => {
    expect(gains(subject, free)).toEqual(expected);
  });
});
