import { waitForPage } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';
import type { Dismiss } from '@/kit/dialog-manager';

/** False: the fight did not begin. */
export type LineupConfirm = () => unknown;

interface SaveLineupOptions {
  /** The lineup goes into battle at once. */
  battle: boolean;
  onConfirm?: LineupConfirm;
  dismiss: Dismiss;
}

/**
 * Saves an edited lineup and does what it was edited for, unless the player has closed the editor meanwhile. It
 * stays open when saving fails; a fight that begins closes it by opening the battle screen.
 */
export async function saveLineup(lineup: Lineup, { battle, onConfirm, dismiss }: SaveLineupOptions) {
  if (!(await LineupService.update(lineup))) return;
  if (battle) await waitForPage(ROUTES.GAME_BATTLE);
  if (!dismiss.isOpen()) return;
  if (!battle) dismiss();
  const done = await onConfirm?.();
  if (battle && !done) dismiss();
}
