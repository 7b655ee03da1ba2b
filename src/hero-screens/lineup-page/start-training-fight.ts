/*
 * Sends the opponents to the server, one field for each position, and plays the battle that comes
 * back.
 */
import { DEFAULT_BATTLE_OPTIONS } from '@/battle/battle-options';
import { battleStore } from '@/battle/battle-store';
import { sendRequest } from '@/core/requests';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupDrillRequest, LineupDrillResponse, LineupDrillSlotsPb } from '@/hero/lineup/messages';
import type { Translator } from '@/i18n-shared';

/** Starts a training fight, which has no cost and no reward. Returns whether the fight was shown. */
export async function startTrainingFight({ positions, artifact }: Lineup, isDrawerOpen: () => boolean) {
  const [pos0, pos1, pos2, pos3, pos4, pos5] = positions;
  const lineup = LineupDrillSlotsPb.create({ pos0, pos1, pos2, pos3, pos4, pos5 });
  const response = await sendRequest(
    LineupDrillRequest.create({ lineup, artifact: artifact ?? undefined, skip: false }),
    LineupDrillResponse,
  );
  // Checked after the request, because the player may have closed the drawer in the meantime. The
  // battle is then dropped, just as when the request brings none.
  if (!response?.battle || !isDrawerOpen()) return false;
  // A function, so the title is looked up with the translator it is given.
  const getTitle = (t: Translator) => t.ui.lineup.training;
  await battleStore.run(response.battle, { ...DEFAULT_BATTLE_OPTIONS, getTitle });
  return true;
}
