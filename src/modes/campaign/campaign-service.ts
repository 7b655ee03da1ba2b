/*
 * Sends the campaign's requests and writes the answers into `campaignStore`. A challenge goes
 * through `fight`, which gets what is specific to the campaign as callbacks: the title, the next
 * battle and the way to settle. The other actions go through `perform` or `performWithResponse`
 * and update the store in `after`.
 */
import { BattleMetaCampaignPb } from '@/alias/battle';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { SettleContext } from '@/battle/battle-options';
import { showBattleSettle } from '@/battle/battle-settle';
import { battleStore } from '@/battle/battle-store';
import { fight } from '@/battle/fight';
import { eventBus } from '@/core/event-bus';
import { performWithResponse, perform } from '@/core/requests';
import { waitTwoFrames } from '@/core/timing';
import type { Translator } from '@/i18n-shared';
import { ResultSummary } from '@/rules/results/result-summary';
import { showRewardDialogAsync } from '@/rules/ui/reward-dialog';
import { campaignStore } from './campaign-store';
import {
  CampaignChallengeRequest,
  CampaignChallengeResponse,
  CampaignClaimRequest,
  CampaignClaimResponse,
  CampaignFastLootRequest,
  CampaignFastLootResponse,
  CampaignQuestClaimRequest,
  CampaignQuestClaimResponse,
} from './messages';
import { CampaignUnmetCondition } from './screens/unmet-condition';
import { stageLabel } from './stage-label';

/**
 * Shows the rewards and waits until the player closes the dialog. Only then does `onEnd` update `campaignStore`, so the
 * page behind the dialog still shows the old stage.
 */
async function showGains(results: CmdResultsPb, { markSettleReady }: SettleContext) {
  // Comes before the summary, because a listener may annotate these results and `ResultSummary` is
  // built from the same object.
  await eventBus.emit('cmds', results, 'none');
  // Keeps the promise instead of awaiting it, so readiness is reported while the dialog is open.
  // Awaiting it here would delay `markSettleReady` until the player closes it.
  const closed = showRewardDialogAsync(new ResultSummary(results));
  await waitTwoFrames();
  markSettleReady();
  await closed;
}

/** Names the stage of the fight that is played back, or the next stage if there is none. */
const battleTitle = (t: Translator) =>
  stageLabel(
    t,
    battleStore.metaOfRunningBattle(BattleMetaCampaignPb)?.campaignId ?? campaignStore.nextStageId,
  );

export const CampaignService = {
  /** Returns false if the request fails. */
  challenge(skip = false, isNext = false): Promise<boolean> {
    return fight(CampaignChallengeRequest.create({ skip }), CampaignChallengeResponse, {
      skip,
      isNext,
      getTitle: battleTitle,
      // A function, because the answer can change during the fight: `onEnd` may raise `clearedId`.
      hasNext: () => campaignStore.hasNextBattle,
      NoNextBattleReason: CampaignUnmetCondition,
      runNext: (skipNext) => CampaignService.challenge(skipNext, true),
      // The reward dialog needs results, a watched fight and a player who is still on the screen.
      // Any other case goes to `showBattleSettle`.
      settle: ({ results }, context) =>
        results && !skip && !context.hasLeftScreen()
          ? showGains(results, context)
          : showBattleSettle(results, skip, context),
      store: campaignStore,
      onEnd: ({ campaign }) => campaignStore.update(campaign),
    });
  },

  /** Returns whether there were idle rewards. */
  async claim() {
    const response = await performWithResponse(
      CampaignClaimRequest.create({}),
      CampaignClaimResponse,
      'dialog',
      {
        // `update` replaces all four fields and sets those missing from the record to 0. Without a
        // record it changes nothing.
        after: ({ campaign }) => campaignStore.update(campaign),
      },
    );
    return !!response?.results;
  },

  // Passes the cost as a getter so that it can be read again after a reload. If the price differs,
  // it returns false without claiming.
  async fastLoot() {
    if (await campaignStore.hasPriceChanged(() => campaignStore.fastLootCost)) return false;
    return perform(CampaignFastLootRequest.create({}), CampaignFastLootResponse, 'dialog', {
      after: ({ campaign }) => campaignStore.update(campaign),
    });
  },

  claimQuest: () =>
    perform(CampaignQuestClaimRequest.create({}), CampaignQuestClaimResponse, 'auto', {
      // A missing or zero `cfgId` leaves the last claimed quest as it is.
      after: ({ cfgId }) => cfgId && campaignStore.setClaimedQuest(cfgId),
    }),
};
