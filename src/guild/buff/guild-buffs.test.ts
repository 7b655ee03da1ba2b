/*
 * Checks the buff prices, the bonuses per class and the refund against fixed numbers.
 */
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { AttrSource, Attribute, ClassType } from '@/proto-enums';
import { GuildBuffPb } from '../messages';
import { guildBuffAttrs } from './guild-buff-attrs';
import { guildBuffRefund } from './guild-buff-refund';
import { guildBuffStore } from './guild-buff-store';
import { GuildBuffConfig } from './guild-buff-table';

const table = resolve(GuildBuffConfig);

it('all buffs of a class together have the expected price', () => {
  const spent = { gold: 0, coins: 0 };
  for (const cfg of table.cfgByClassType(ClassType.priest))
    for (let level = 1; level <= cfg.maxLevel; level++) {
      // Gold is a negative amount in the command, but the coin count to remove is positive, hence
      // the different signs below.
      const [gold, coins] = cfg.cost(level);
      spent.gold -= gold!.gold!;
      spent.coins += coins!.count!;
    }
  // The 40 keys are 8 buffs for each of 5 classes.
  expect([table.keys.length, spent]).toEqual([40, { gold: 82_552_000, coins: 237_050 }]);
  // At level 20, the eighth buff costs 50,000 * 20 + 395,000 gold and 200 * 20 + 1400 coins.
  expect(table.cfg(3008).revert(20)).toMatchObject([{ gold: 1_395_000 }, { cfgId: 10_004, count: 5400 }]);
});

it('multiplies buffs by their level and applies them only to their class', () => {
  const buffs = [
    { cfgId: 1001, level: 60 },
    { cfgId: 1002, level: 0 },
    { cfgId: 2001, level: 9 },
    { cfgId: 99, level: 1 },
  ];
  // Only the first record may count: the others have level 0, another class and an unknown id.
  const [health, ...others] = guildBuffAttrs(ClassType.warrior, buffs);
  expect(others).toEqual([]);
  expect(health).toMatchObject({ attr: Attribute.health, source: AttrSource.guild });
  // 60 levels of 0.005 each. The comparison allows for floating-point rounding.
  expect(health!.value).toBeCloseTo(0.3, 10);
});

it('resetting the buffs of a class refunds all their levels', () => {
  guildBuffStore.update([
    GuildBuffPb.create({ cfgId: 1001, level: 3 }),
    GuildBuffPb.create({ cfgId: 2001, level: 1 }),
  ]);
  // Gold for levels 1 to 3 is 9950 + 14,950 + 19,950, and coins are 20 + 30 + 40.
  expect(guildBuffRefund(ClassType.warrior).gain).toMatchObject([{ count: 44_850 }, { count: 90 }]);
  expect(guildBuffRefund(ClassType.priest).gain).toEqual([]);
  // The store is shared, so the levels set here must not stay behind.
  guildBuffStore.dispose();
});
