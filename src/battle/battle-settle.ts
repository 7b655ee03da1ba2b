import type { CmdResultsPb } from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { waitTwoFrames } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import type { SettleContext } from './battle-options';

/**
 * How most modes settle: the gains and costs of the fight reach the stores and are shown, as a dialog after a
 * fight that was watched, else in passing. `merge` false keeps one row per result.
 */
export async function showBattleSettle(
  results: CmdResultsPb | null | undefined,
  skipped: boolean,
  context: SettleContext,
  merge = true,
) {
  const inPassing = skipped || context.isOvertaken();
  if (skipped && context.verdict === 'defeat')
    await eventBus.emit('notifier', 'error', currentTranslation.t.ui.battle.defeat);
  if (results) {
    await eventBus.emit('cmds', results, inPassing ? 'toast' : 'dialog', merge);
    if (!inPassing) await waitTwoFrames();
  }
  context.markSettleReady();
}
