// @vitest-environment jsdom
import '../../register';
import '@/inventory/register';
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { recordMeta } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ClaimStatus, ErrorCode, MenuType } from '@/proto-enums';
import { QuestPb } from '../../quest/messages';
import { storyQuestStore } from '../../quest/story-quest-store';
import { NpcConfigService } from '../npc-table';
import { openNpc, runNpcMenu } from './open-npc';

// Keeps the rest of the audio module and silences only `playSound`.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Stands in for the server: a request type that has a path is answered with an empty object.
 */
const sent = vi.fn(async (request: object) => recordMeta(request).path && {});

beforeEach(() => {
  sent.mockClear();
  // Replaces the network client in the container, so that requests end up in `sent`.
  provide(RsocketClient, { request: sent } as unknown as RsocketClient);
  runInAction(() => Object.assign(playerStore, { level: 40, name: 'Mira' }));
});
// Dialogs and quests live in shared stores and would otherwise leak into the next test. `settle`
// lets the resulting updates finish.
afterEach(() =>
  settle(() => {
    dialogManager.dismissAll();
    storyQuestStore.dispose();
  }),
);

/**
 * An NPC can stand on several tiles, so the tile selects the instance.
 */
const npc = (cfgId: number, tileId: number) =>
  resolve(NpcConfigService)
    .cfgs(cfgId)
    .find((each) => each.tileId === tileId)!;
const addQuest = (cfgId: number, status: ClaimStatus) =>
  storyQuestStore.addOrUpdate([QuestPb.create({ id: String(cfgId), cfgId, status })]);

const { active, claimed } = ClaimStatus;

// Each case gives the NPC, its tile, the quests of the player and the text that must appear. The
// ellipsis after the Fisherman is the fallback for an NPC without lines. The Horse Dealer sells
// only once quest 4_000_001 is claimed, which is why that case adds it.
it.each<[string, number, number, [quest: number, status: ClaimStatus][], RegExp]>([
  ['without menus says nothing', 100_004, 90_004, [], /Fisherman…/],
  ['with a single quest shows it', 100_003, 90_001, [[1_001_002, claimed]], /Campaign Trial/],
  ['that only sells opens its shop', 100_006, 90_002, [[4_000_001, claimed]], /Horse Dealer.*14,142/],
  ['that can be attacked shows its attributes', 100_012, 90_007, [], /Level 40.*Attack/],
  [
    'that an active quest requires starts the conversation of the quest',
    100_008,
    90_024,
    [[5_000_001, active]],
    /There you are/,
  ],
])('an NPC %s', async (_, cfgId, tileId, quests, shown) => {
  characterStore.setTileId(tileId);
  for (const quest of quests) addQuest(...quest);
  await mount(<DialogContainer />);
  await settle(() => openNpc(npc(cfgId, tileId)));
  // Runs of whitespace are collapsed so that the patterns do not depend on the markup.
  expect(document.querySelector('[role=dialog]')!.textContent!.replace(/\s+/g, ' ')).toMatch(shown);
});

test('a journey to a closed region is refused without a request', async () => {
  const errors = vi.fn();
  const off = eventBus.on('error', errors);
  const captain = npc(100_007, 90_029);
  // Takes the travel menu straight from the configuration, past the visibility filter of
  // `openNpc`, to reach the check that `runNpcMenu` makes itself.
  await runNpcMenu(
    captain.menus.find(({ type }) => type === MenuType.travel)!,
    captain,
  );
  // Exactly one error, the one specific to travel, and no request.
  expect([errors.mock.calls, sent.mock.calls]).toEqual([[[ErrorCode.REGION_NOT_OPEN]], []]);
  off();
});

test.each([
  ['starts when the battle page has loaded', () => {}, 1],
  ['is canceled if the player closes the dialog before that', () => dialogManager.dismissAll(), 0],
])('an attack %s', async (_, whileLoading, attacks) => {
  // With a lineup present, the attack goes ahead directly instead of opening the lineup editor
  // first.
  vi.spyOn(lineupStore, 'isEmpty').mockReturnValue(false);
  // Holds back the loading of the battle page until the test resolves it, which leaves time to
  // close the dialog in between.
  const battlePage = deferred<void>();
  const off = eventBus.on('waitForPage', () => battlePage.promise);
  await mount(<DialogContainer />);
  await settle(() => openNpc(npc(100_012, 90_007)));
  const buttons = [...document.querySelectorAll('button')];
  await settle(() => buttons.find(({ textContent }) => textContent === 'Attack')!.click());
  await settle(whileLoading);
  // Holds for both cases: while the page is loading, nothing may be sent.
  expect(sent).not.toHaveBeenCalled();
  await settle(() => battlePage.resolve());
  // One request if the drawer stayed open, none if it was closed in the meantime.
  expect(sent).toHaveBeenCalledTimes(attacks);
  off();
});
