// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { ClaimStatus, CmdSource, CondType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { dailyQuestStore } from './daily-quest-store';
import { DailyQuestClaimResponse, DailyQuestListResponse, DailyQuestPb } from './messages';
import { QuestService } from './quest-service';
import { DailyQuestConfig } from './tables/daily-quests';

const { claimable, claimed } = ClaimStatus;
const request = vi.fn();
const quest = (cfgId: number, status: ClaimStatus) => DailyQuestPb.create({ cfgId, status });

beforeEach(() => {
  // The store gets its client from the container, so the mock answers its requests.
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // The tests share one store. Disposing it rebuilds the records and so drops the statuses from
  // the test before.
  dailyQuestStore.dispose();
  conditionStore.setValues([]);
});

test('every quest has a separate counter for the day', () => {
  const table = resolve(DailyQuestConfig);
  expect(table.cfgs.filter(({ cond }) => !cond.valueId?.endsWith(':dailyQuest'))).toEqual([]);
  expect(table.cfg(10301).cond.valueId).toBe(`${CondType.heroSummon}/${CmdSource.SUMMON_BASIC}:dailyQuest`);
});

test('each quest has the id of the next one in its chain, and the last one has 0', () => {
  const nextIdOf = (id: number) => resolve(DailyQuestConfig).cfg(id).nextId;
  // 10101 + 1 and 10201 + 1 exist in the table, so they are the next ids.
  expect([10101, 10201].map(nextIdOf)).toEqual([10102, 10202]);
  // 10105 and 10203 don't exist, so both chains end here.
  expect([10104, 10202].map(nextIdOf)).toEqual([0, 0]);
});

test('lists claimable quests first and claimed ones last, without milestones', async () => {
  const { cfgs, milestones } = resolve(DailyQuestConfig);
  const { cond } = resolve(DailyQuestConfig).cfg(11001);
  // The server sends no status for quest 11001. It becomes claimable because its counter reaches
  // the target.
  conditionStore.setValues([{ valueId: cond.valueId, value: cond.target }]);
  // Id 99999 is not in the table, so it must show up neither in the list nor in `claimed`.
  const quests = [
    quest(10101, claimed),
    quest(10201, claimed),
    quest(10501, claimable),
    quest(99999, claimed),
  ];
  request.mockResolvedValueOnce(DailyQuestListResponse.create({ quests }));
  // The condition of 11001 is already met, but the store isn't loaded yet.
  expect(dailyQuestStore.attention).toBe(false);
  await dailyQuestStore.initialize();

  const sorted = dailyQuestStore.sorted.map(({ cfgId }) => cfgId);
  expect(sorted).toHaveLength(cfgs.length - milestones.length);
  // The claimable quests 10501 and 11001 lead, followed by 10202 as the first active one. The
  // claimed 10201 ends the list, and 10101 is absent because it is a milestone.
  expect([sorted.slice(0, 3), sorted.at(-1)]).toEqual([[10501, 11001, 10202], 10201]);
  expect([dailyQuestStore.claimed, dailyQuestStore.attention]).toEqual([[10101, 10201], true]);
});

test('updates the quest after a claim', async () => {
  // This test doesn't initialize the store. The record of 10501 exists because the dispose in
  // `beforeEach` has filled the list.
  request.mockResolvedValueOnce(DailyQuestClaimResponse.create({ quest: quest(10501, claimed) }));
  expect(await QuestService.claimDaily(10501)).toBe(true);
  expect(request.mock.lastCall![0]).toMatchObject({ cfgId: 10501 });
  expect(dailyQuestStore.claimed).toEqual([10501]);
});
