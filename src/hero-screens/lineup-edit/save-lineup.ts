import type { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';

/** False: the fight did not begin. */
export type LineupConfirm = () => unknown;

interface SaveLineupOptions {
  /** The lineup goes into battle at once. */
  battle: boolean;
  onConfirm?: LineupConfirm;
  close: () => void;
}

/**
 * Saves an edited lineup and does what it was edited for. The editor stays open when saving fails; a fight
 * that begins closes it by opening the battle screen.
 */
export async function saveLineup(lineup: Lineup, { battle, onConfirm, close }: SaveLineupOptions) {
  if (!(await LineupService.update(lineup))) return;
  if (!battle) close();
  const done = await onConfirm?.();
  if (battle && !done) close();
}
