// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { BattleMetaCampaignPb, type BattlePb } from '@/alias/battle';
import { CmdChangePlayerResultPb, CmdResultsPb } from '@/alias/cmd-results';
import type { BattleRunOptions } from '@/battle/battle-options';
import type { BattlePlayback } from '@/battle/battle-playback';
import { battleStore } from '@/battle/battle-store';
import { BattleState } from '@/battle/model/battle-state';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { setTranslation, toPlainText } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { dialogManager } from '@/kit/dialog-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { CmdType } from '@/proto-enums';
import { annotateCmdDeltas, registerBalances } from '@/rules/results/delta-annotator';
import { CampaignService } from './campaign-service';
import { campaignStore } from './campaign-store';

/**
 * A log of events in the order they happen. The test compares it as a whole, so a missing,
 * additional or misplaced entry fails.
 */
const steps: string[] = [];
const stop = eventBus.on('cmds', ({ results }, mode) => {
  steps.push(`gains: ${mode}`);
  annotateCmdDeltas(results);
});
afterAll(stop);

let heldGold = 0;
registerBalances(() => ({ gold: heldGold }));

/**
 * The entry contains `clearedId` as it is at that moment, so an early update of the store would
 * show up as "ready at 1".
 */
const settleContext = {
  outcome: null,
  // With true, a watched victory would go to `showBattleSettle` instead of the reward dialog.
  hasLeftScreen: () => false,
  markSettleReady: () => void steps.push(`ready at ${campaignStore.clearedId}`),
};
const gold = CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, gold: 240 });
/**
 * The mocked `run` checks with `toBe` that this very battle object arrives, so its content doesn't
 * matter.
 */
const won = {
  battle: {} as BattlePb,
  results: CmdResultsPb.create({ results: [gold] }),
  campaign: { clearedId: 1 },
};

beforeEach(() => {
  setTranslation(I18N_EN_US);
  campaignStore.update({ clearedId: 0 });
  runInAction(() => (battleStore.playback = null));
  heldGold = 0;
  steps.length = 0;
});

// The columns are name, response, `skip`, expected log and the cleared stage afterwards. A watched
// victory emits its gains with `none` because the reward dialog shows them. A skipped one uses a
// toast and leaves no dialog to close, and a defeat has no gains.
it.each([
  ['a watched victory', won, false, ['gains: none', 'ready at 0', 'closed at 0'], 1],
  ['a skipped victory', won, true, ['gains: toast', 'ready at 0'], 1],
  ['a defeat', { ...won, results: undefined, campaign: { clearedId: 0 } }, false, ['ready at 0'], 0],
])('does not change the stage before the end of %s', async (_, response, skip, expected, clearedId) => {
  provide(RsocketClient, { request: async () => response } as unknown as RsocketClient);
  let options!: BattleRunOptions;
  vi.spyOn(battleStore, 'run').mockImplementation(async (battle, given) => {
    options = given!;
    expect(battle).toBe(response?.battle);
    // Simulates a reload of the stores during the fight, as after a lost connection.
    heldGold = 240;
    // Not awaited yet: after a watched victory it ends only when the loop below dismisses the
    // dialog, so waiting here would block the test.
    const settling = options.onSettle!(settleContext);
    await vi.waitUntil(() => steps.includes('ready at 0'), 4000);
    // Logs before dismissing, to capture the stage that the page shows while the dialog is still
    // open.
    for (const { dismiss } of dialogManager.dialogs.filter((dialog) => !dialog.dismissed)) {
      steps.push(`closed at ${campaignStore.clearedId}`);
      dismiss(null);
    }
    await settling;
  });
  expect(await CampaignService.challenge(skip)).toBe(!!response);
  expect([steps, campaignStore.clearedId]).toEqual([expected, clearedId]);
  // Without a playback, the title names the next stage: 2 after a victory, 1 after a defeat. The
  // recorded fight below is stage 1, so after a victory the two titles differ.
  const title = () => toPlainText(options.getTitle(I18N_EN_US as never));
  expect(title()).toBe(`Misty Forest (${clearedId + 1}) Easy`);
  const record = { meta: BattleMetaCampaignPb.create({ campaignId: 1 }) };
  runInAction(() => (battleStore.playback = { state: BattleState.playing, record } as BattlePlayback));
  expect(title(), 'the title of a replay').toBe('Misty Forest (1) Easy');
});

it('claims no fast reward for a higher price than shown, after claims on another device', async () => {
  let fastLoot = 1;
  const request = vi.fn(async () => ({ campaign: { fastLoot } }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // The store starts with 0 claims, when the next one is free. The single request is the price
  // check, which brings in 1 claim and a new price, so no claim follows.
  expect([await CampaignService.fastLoot(), request.mock.calls.length]).toEqual([false, 1]);
  fastLoot = 3;
  expect([await CampaignService.fastLoot(), request.mock.calls.length]).toEqual([false, 2]);
  // The store already knows of the 3 claims, so the price holds. One request for the check and one
  // for the claim raise the count from 2 to 4.
  expect([await CampaignService.fastLoot(), request.mock.calls.length]).toEqual([true, 4]);
});
