/*
 * Opens the editor for one type of lineup and waits until it has closed. The player works on a
 * clone from the lineup store, which is prepared first and then shared by the selection store and
 * the drawer. Expeditions bring their own cleanup, selection store and variant. If a fight is to
 * follow, the idle battle pauses while the editor is open, and the battle page is preloaded.
 */
import { pauseIdleBattle, releaseIdleBattle } from '@/battle/idle/decorative-battle';
import { preloadPage } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { ensureModulesInitialized } from '@/core/store-tiers';
import type { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { isPuppetId } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { currentTranslation } from '@/i18n-shared';
import { openDialogForResult } from '@/kit/open-dialog';
import { LineupType } from '@/proto-enums';
import { ExpeditionCharacterEntry, ExpeditionHeroEntry } from './expedition-entries';
import { ExpeditionLineupRules } from './expedition-lineup';
import { type LineupEditVariant, LineupEditDrawer } from './lineup-edit-drawer';
import { createLineupHeroSelection } from './lineup-selection';
import type { LineupConfirm } from './save-lineup';

/**
 * The tips come from `currentTranslation` because no component is rendering here, so a hook can't
 * be used.
 */
const expeditionVariant = (lineup: Lineup, store: HeroSelectionStore): LineupEditVariant => ({
  character: <ExpeditionCharacterEntry lineup={lineup} store={store} />,
  heroRender: (_, hero) => <ExpeditionHeroEntry hero={hero} store={store} />,
  autoSelect: ExpeditionLineupRules.autoSelect,
  tips: currentTranslation.t.ui.lineup.expeditionTips,
});

/**
 * Resolves when the editor has closed. Its button saves the lineup and then calls `onConfirm`, usually to start a
 * fight. `isUnavailable` returns true when the fight is no longer possible. The editor then closes, unless the player
 * has changed the lineup.
 */
export async function openLineupEditor(
  type: LineupType,
  onConfirm?: LineupConfirm,
  isUnavailable?: () => boolean,
) {
  // Changes go to the clone, so the stored lineup stays as it was until the player saves. Without
  // a lineup of this type, the function returns before it pauses anything.
  const lineup = (await ensureModulesInitialized()) && lineupStore.findByType(type)?.clone();
  if (!lineup) return;
  // Remove dummies, because they can only fight in training.
  lineup.setAll(lineup.positions.map((id) => (isPuppetId(id) ? null : id)));
  const expedition = type === LineupType.expedition;
  // Must come before the selection store is created, because that store is built from the members
  // left in the lineup.
  if (expedition) ExpeditionLineupRules.sanitizeLineup(lineup);
  const store = expedition
    ? ExpeditionLineupRules.createSelectStore(lineup)
    : createLineupHeroSelection(lineup);
  const variant = expedition ? expeditionVariant(lineup, store) : undefined;
  // The arena defense doesn't count as a fight even with `onConfirm`. `saveLineup` then closes the
  // editor first and calls `onConfirm` afterwards.
  const battle = !!onConfirm && type !== LineupType.arenaDefense;

  if (battle) {
    pauseIdleBattle();
    preloadPage(ROUTES.GAME_BATTLE);
  }
  try {
    await openDialogForResult(({ dismiss }) => (
      <LineupEditDrawer
        lineup={lineup}
        store={store}
        battle={battle}
        onConfirm={onConfirm}
        isUnavailable={isUnavailable}
        variant={variant}
        dismiss={dismiss}
      />
    ));
  } finally {
    // Runs even if the dialog throws. The condition is the same as for the pause, so a battle that
    // wasn't paused here isn't released.
    if (battle) releaseIdleBattle();
  }
}
