import type { CmdResultsPb } from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { waitTwoFrames } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import type { SettleContext } from './battle-options';

/**
 * Shows the rewards in a dialog or, after a skipped battle, in a toast. If `merge` is false, equal rewards aren't added
 * up.
 */
export async function showBattleSettle(
  results: CmdResultsPb | null | undefined,
  skipped: boolean,
  context: SettleContext,
  merge = true,
) {
  const asToast = skipped || context.hasLeftScreen();
  if (skipped && context.outcome === 'defeat')
    await eventBus.emit('notifier', 'error', currentTranslation.t.ui.battle.defeat);
  if (results) {
    await eventBus.emit('cmds', results, asToast ? 'toast' : 'dialog', merge);
    if (!asToast) await waitTwoFrames();
  }
  context.markSettleReady();
}
