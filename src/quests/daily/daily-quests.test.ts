// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { resolve } from '@/core/container';
import { ClaimStatus, CmdSource, CondType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { dailyQuestStore } from './daily-quest-store';
import { DailyQuestPb } from './messages';
import { DailyQuestConfig } from './tables/daily-quests';

beforeEach(async () => {
  dailyQuestStore.dispose();
  conditionStore.setValues([]);
});

test('four milestones and sixteen quests, each with a counter of the day', () => {
  const { cfgs, milestones } = resolve(DailyQuestConfig);
  expect([cfgs.length, milestones.length]).toEqual([20, 4]);
  expect(cfgs.every(({ cond }) => cond.valueId?.endsWith(':dailyQuest'))).toBe(true);
  const { cond } = resolve(DailyQuestConfig).cfg(10301);
  expect(cond.valueId).toBe(`${CondType.heroSummon}/${CmdSource.SUMMON_BASIC}:dailyQuest`);
  expect([10101, 10104, 10201, 10202].map((id) => resolve(DailyQuestConfig).cfg(id).nextId)).toEqual([
    10102, 0, 10202, 0,
  ]);
});

test('a quest opens with its counter, and what is done moves to the end', () => {
  const quest = (cfgId: number) => dailyQuestStore.findByCfgId(cfgId)!;
  conditionStore.setValues([{ valueId: quest(11001).cfg.cond.valueId, value: 3 }]);
  dailyQuestStore.update(DailyQuestPb.create({ cfgId: 10201, status: ClaimStatus.claimed }));
  dailyQuestStore.update(DailyQuestPb.create({ cfgId: 10501, status: ClaimStatus.claimable }));
  dailyQuestStore.update(DailyQuestPb.create({ cfgId: 10101, status: ClaimStatus.claimed }));
  dailyQuestStore.update(DailyQuestPb.create({ cfgId: 99999, status: ClaimStatus.claimed }));

  const shown = dailyQuestStore.sorted.map(({ cfgId }) => cfgId);
  expect([shown.length, shown.slice(0, 3), shown.at(-1)]).toEqual([16, [10501, 11001, 10202], 10201]);
  expect(dailyQuestStore.claimed).toEqual([10101, 10201]);
  expect(dailyQuestStore.attention).toBe(false);
});
