// @vitest-environment jsdom
import '../register';
import '@/inventory/register';
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { CmdChangeQuestResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { currentTranslation, setTranslation, toPlainText } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { itemStore } from '@/inventory/item/item-store';
import { NetError, type NetErrorHandler } from '@/net/net-error';
import { recordMeta } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ClaimStatus, CmdType, ErrorCode } from '@/proto-enums';
import { NpcConfigService } from '../npc/npc-table';
import type { QuestPb } from './messages';
import { StoryQuestHelper } from './story-quest-helper';
import { StoryQuestService } from './story-quest-service';
import { storyQuestStore as store } from './story-quest-store';
import { findActiveQuestTalk, getQuestName, getQuestTexts } from './story-quest-texts';
import { StoryQuestConfig } from './tables/story-quests';

const { acceptable, active, claimable, failed, claimed } = ClaimStatus;
const [HUT, VILLAGE, WOOD] = [90_003, 90_001, 90_005];
const [DREAM, VILLAGER, ELDER] = [100_001, 100_002, 100_003];
const kills = (npc: number, value: number) => [{ valueId: `55/${npc}:`, value }];

/**
 * Maps the path of a request to its answer: an object is the response, anything else is an error
 * code. A path without an entry gets an empty object, which counts as success.
 */
let responses: Record<string, object | ErrorCode>;
const [sent, reported] = [vi.fn(), vi.fn()];

/**
 * An error goes to the handler from the request's options, or to `reported` if there is none.
 * Because the handler is awaited, one that throws rejects the request; if it returns, the request
 * resolves to null.
 */
async function respond(request: object, _: unknown, options?: { errorHandler?: NetErrorHandler }) {
  const { path } = recordMeta(request);
  sent(path);
  const response = responses[path] ?? {};
  if (typeof response === 'object') return response;
  await (options?.errorHandler ?? reported)(new NetError(response));
  return null;
}

beforeEach(() => {
  responses = {};
  sent.mockClear();
  reported.mockClear();
  provide(RsocketClient, { request: respond, handleUnexpectedError: reported } as unknown as RsocketClient);
  runInAction(() => Object.assign(playerStore, { level: 40, name: 'Mira' }));
});
// A quest left in the store would change the statuses of its whole chain in the next test.
afterEach(() => store.dispose());

const addQuests = (...quests: Partial<QuestPb>[]) => store.addOrUpdate(quests as QuestPb[]);
const statuses = (...ids: number[]) => ids.map((id) => StoryQuestHelper.getClaimStatus(id));

test('each quest follows the previous one of its chain, without gaps', () => {
  const { cfgs } = resolve(StoryQuestConfig);
  // Collects the quests that break the order, so a failure lists their ids. The first quest of a
  // chain needs `prevId` 0, and the others must name the row right before them: 1_001_002 needs
  // 1_001_001.
  const unavailable = cfgs.filter(({ chainId, prevId }, index) => {
    const previous = cfgs[index - 1];
    return prevId !== (previous?.chainId === chainId ? previous.id : 0);
  });
  expect(unavailable.map(({ id }) => id)).toEqual([]);
});

test('the NPCs of all quests are on the map', () => {
  const npcIds = resolve(StoryQuestConfig).cfgs.flatMap(({ givenBy, returnTo }) => [givenBy, returnTo]);
  expect(npcIds.filter((id) => !resolve(NpcConfigService).cfgs(id).length)).toEqual([]);
});

test('the last main quest pays 12,000 gold and 3,140 experience', () => {
  expect(resolve(StoryQuestConfig).cfg(1_001_012).returnCmds).toEqual([
    { type: CmdType.changePlayer, gold: 12_000, exp: 3140 },
  ]);
});

describe('a quest chain', () => {
  // Each case has the player's tile, the stored quests and the statuses expected for 1_001_001 and
  // 1_001_002. The id 1_001_099 of the last case isn't in the table, so the store falls back to
  // the last known quest of the chain and treats it as claimed, even without a status in the
  // record.
  it.each([
    ['starts on the tile of its first NPC', HUT, [], [acceptable, null]],
    ['is not offered on other tiles', VILLAGE, [], [null, null]],
    ['continues with the next quest', WOOD, [{ cfgId: 1_001_001, status: claimed }], [claimed, acceptable]],
    ['stops at a failed quest', WOOD, [{ cfgId: 1_001_001, status: failed }], [failed, null]],
    [
      'includes all previous quests as claimed',
      0,
      [{ cfgId: 1_001_005, status: active }],
      [claimed, claimed],
    ],
    ['is claimed if a newer server has more quests', HUT, [{ cfgId: 1_001_099 }], [claimed, claimed]],
  ])('%s', (_, tileId, quests, expected) => {
    characterStore.setTileId(tileId);
    addQuests(...quests);
    expect(statuses(1_001_001, 1_001_002)).toEqual(expected);
  });

  test('lets the player hand in a quest when its counters reach their targets', () => {
    characterStore.setTileId(VILLAGE);
    // With 9 of 10 the quest stays `active`, and the NPC where it ends shows the same status. The
    // next record raises the counter to 10, and the quest becomes `claimable` although the record
    // still says `active`, because the goals count too.
    addQuests({ cfgId: 1_001_005, status: active, values: kills(100_012, 9) });
    expect([statuses(1_001_005), StoryQuestHelper.getNpcClaimStatus(ELDER)]).toEqual([[active], active]);
    addQuests({ cfgId: 1_001_005, status: active, values: kills(100_012, 10) });
    expect(statuses(1_001_004, 1_001_005, 1_001_006)).toEqual([claimed, claimable, null]);
    expect(StoryQuestHelper.getNpcClaimStatus(ELDER)).toBe(claimable);
    expect(StoryQuestHelper.getQuestByNpcCfgId(ELDER).map(({ id }) => id)).toEqual([1_001_005]);
  });

  test('marks the NPCs that offer a quest', () => {
    characterStore.setTileId(HUT);
    // The method can be passed to `map` without its object because it doesn't use `this`, and it
    // ignores the index that `map` adds.
    expect([DREAM, VILLAGER].map(StoryQuestHelper.getNpcClaimStatus)).toEqual([acceptable, null]);
  });

  test('lets the player hand in a quest without accepting it if its goals are already met', async () => {
    characterStore.setTileId(90_002);
    addQuests({ cfgId: 1_001_005, status: claimed });
    expect([statuses(3_000_001), StoryQuestHelper.isDirect(3_000_001)]).toEqual([[acceptable], false]);
    // Returns false before a request is sent: without the items the quest is `acceptable` but not
    // direct. That is why `sent` holds a single path at the end.
    expect(await StoryQuestService.claim(3_000_001)).toBe(false);
    itemStore.addOrUpdate([{ id: '1', cfgId: 50_001, count: 5 }]);
    expect(StoryQuestHelper.isDirect(3_000_001)).toBe(true);
    expect(await StoryQuestService.claim(3_000_001)).toBe(true);
    expect(sent.mock.calls).toEqual([['/api/quest/claim']]);
    // `afterEach` clears only the quest store, so the items have to be removed here.
    itemStore.dispose();
  });
});

test('the store applies responses and results, and keeps its quests if a load fails', async () => {
  responses['/api/quest/data'] = { quests: [{ id: '1', cfgId: 1_001_003, status: active }] };
  await store.initialize();
  // Keeps the object to show that the result below updates it in place. The chain moves from
  // 1_001_003 to 1_001_004, and code that holds this quest sees the new id.
  const [quest] = store.quests;
  const results = [
    CmdChangeQuestResultPb.create({
      type: CmdType.changeQuest,
      quest: { id: '1', cfgId: 1_001_004, status: active },
    }),
  ];
  await eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');
  expect([store.quests, quest!.cfgId]).toEqual([[quest], 1_001_004]);

  // The load tolerates only the error for a level that is too low. A timeout is reported once and
  // rejects the sync, and the quest loaded before must survive that.
  responses['/api/quest/data'] = ErrorCode.REQUEST_TIMEOUT;
  await expect(store.forceSyncData()).rejects.toThrow();
  expect([store.quests.length, reported.mock.calls.length]).toEqual([1, 1]);

  // No answer is set for this path, so the response has no previous quest, and the store removes
  // the entry instead of updating it.
  expect(await StoryQuestService.delete(quest!)).toBe(true);
  expect(store.quests).toEqual([]);
});

test('texts contain the names of NPCs and the player', () => {
  setTranslation(I18N_EN_US);
  const { t } = currentTranslation;
  const plain = (texts: ReturnType<typeof getQuestTexts>) =>
    texts.map(({ title, content }) => [toPlainText(title), toPlainText(content)]);
  expect(toPlainText(getQuestName(t, 1_001_002))).toBe('Speak with Elder');
  expect(plain(getQuestTexts(t, 1_001_010, acceptable))[2]).toEqual([
    'Elder',
    'Only a crab. May the dawn walk beside you, Mira, and bring you back to us.',
  ]);
  // The NPC has lines for the quest, but they stay hidden until the quest is active in the store.
  expect(findActiveQuestTalk(t, 100_008)).toBeNull();
  addQuests({ cfgId: 5_000_001, status: active });
  expect(findActiveQuestTalk(t, 100_008)).toMatchObject({
    questCfgId: 5_000_001,
    texts: [{ title: '', content: 'There you are, little one! Somebody misses you terribly.' }],
  });
});
