import { waitForPage } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';
import type { Dismiss } from '@/kit/dialog-manager';

/**
 * Called after the lineup has been saved, usually to start a fight. Returns a truthy value if a fight has started.
 * Otherwise, the editor closes.
 */
export type LineupConfirm = () => unknown;

interface SaveLineupOptions {
  /** Whether a fight starts after saving. */
  battle: boolean;
  onConfirm?: LineupConfirm;
  dismiss: Dismiss;
}

/**
 * Saves an edited lineup, then calls `onConfirm` unless the player has closed the editor. The editor stays open if
 * saving fails.
 */
export async function saveLineup(lineup: Lineup, { battle, onConfirm, dismiss }: SaveLineupOptions) {
  if (!(await LineupService.update(lineup))) return;
  if (battle) await waitForPage(ROUTES.GAME_BATTLE);
  if (!dismiss.isOpen()) return;
  if (!battle) {
    dismiss();
    await onConfirm?.();
    return;
  }
  const fightStarted = await onConfirm?.();
  // When a fight starts, the battle page closes the editor.
  if (!fightStarted) dismiss();
}
