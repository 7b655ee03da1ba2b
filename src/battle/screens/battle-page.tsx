/*
 * Lays out the battle page and connects the battle store with navigation, music and the preloading
 * of art. The page holds the auto state and `leave`, and hands both to the controls in the gap
 * between the formations. As an observer, it renders again when the store values it reads change.
 * Navigation is blocked while a battle is busy on the active page, and an active page without any
 * battle content leaves by itself.
 */
import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { playSound, SoundId } from '@/audio';
import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { useConfig } from '@/core/local-config';
import { navigateBack, navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { PageContainer, PageTitle, usePageLocation } from '@/page';
import { BlockNavigation } from '@/page/navigation-block';
import { useCanGoBack } from '@/page/page-history-context';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';
import { SparksCanvas } from '../sparks/sparks-canvas';
import { BattleFormationView } from '../ui/battle-formation-view';
import { preloadBattleArt } from '../vfx/preload';
import { BattleCenterControls } from './battle-center-controls';
import { BattleOutcome } from './battle-outcome';
import { BattleRoundBadge } from './battle-round-badge';
import { BattleSceneToggle, BattleSoundToggle } from './battle-toggles';
import { useAutoNext } from './use-auto-next';

/**
 * A replay or a possible next battle counts as well, so the page stays open between battles.
 */
const hasBattleContent = () => battleStore.busy || battleStore.hasReplay() || battleStore.hasNext();

/**
 * The home tab is the fallback if there is no page to go back to.
 */
const goAway = (canGoBack: boolean) =>
  canGoBack ? navigateBack() : navigateTo(ROUTES.TAB_HOME, ROOT_NAV_OPTIONS);

/**
 * Ties the battle music to the lifetime of the page: the empty dependency list starts it on
 * mounting, and the cleanup switches to the game music on unmounting.
 */
function useBattleMusic() {
  useEffect(() => {
    playSound(SoundId.bgmBattle, true);
    return () => playSound(SoundId.bgmGame);
  }, []);
}

export const BattlePage = observer(function BattlePage() {
  const { t } = useTranslation();
  const { active } = usePageLocation(ROUTES.GAME_BATTLE);
  const canGoBack = useCanGoBack();
  const autoNext = useAutoNext();
  // If this is off, the sparks are not rendered at all, but the berserk overlay stays and only
  // becomes static.
  const { battleScene } = useConfig().config.animation;
  useBattleMusic();

  // The store is deliberately no dependency: the check runs on mounting and when `active` or
  // `canGoBack` changes. So `endBattle()` in `leave` doesn't trigger a second navigation by
  // itself.
  useEffect(() => {
    if (!active || hasBattleContent()) return;
    // If the player has opened the page by its URL, there is no battle, so leave the page.
    battleStore.endBattle();
    void goAway(canGoBack);
  }, [active, canGoBack]);

  const { roles } = battleStore;
  // Runs again only if `roles` is another reference. A function returned by the preloading would
  // serve as the cleanup of the effect.
  useEffect(() => preloadBattleArt(roles), [roles]);

  // Navigates first and clears the store afterwards, so the battle isn't emptied while its page is
  // still shown. If the navigation fails, the battle is kept.
  const leave = async () => {
    await goAway(canGoBack);
    battleStore.endBattle();
  };

  const { busy, state, isBerserk } = battleStore;
  // A title that is empty or equal to the general one is not displayed, but the page still gets a
  // heading for screen readers.
  const title = battleStore.options.getTitle(t);
  return (
    <PageContainer className="battle-page">
      {active && busy && <BlockNavigation />}
      {battleScene && (
        <div data-testid="battle-sparks-drifting" className="battle-sparks">
          <SparksCanvas className="size-full" />
        </div>
      )}
      {isBerserk && (
        <div
          data-testid="battle-berserk-overlay"
          className={`battle-berserk-overlay ${battleScene ? '' : 'battle-berserk-overlay--static'}`}
        >
          <div className="battle-berserk-overlay__glow" />
        </div>
      )}
      <div className="battle-field">
        <div data-testid="battle-top-chrome" className="battle-top-chrome">
          {title && title !== t.ui.battle.title ? (
            <PageTitle data-testid="battle-progress-title" className="battle-title">
              {title}
            </PageTitle>
          ) : (
            <PageTitle className="sr-only">{t.ui.battle.title}</PageTitle>
          )}
          {state !== BattleState.idle && (
            <div data-testid="battle-top-controls" className="flex items-start justify-center gap-3">
              <BattleSceneToggle />
              <BattleRoundBadge />
              <BattleSoundToggle />
            </div>
          )}
        </div>
        <BattleFormationView top />
        <div data-testid="battle-formation-gap" className="battle-gap">
          <BattleOutcome />
          <BattleCenterControls autoNext={autoNext} leave={leave} />
        </div>
        <BattleFormationView top={false} />
        <div className="battle-close">
          {!autoNext.auto && !busy && (
            <AsyncCircleButton vectorIcon={X} aria-label={t.ui.word.close} onClick={leave} />
          )}
        </div>
      </div>
    </PageContainer>
  );
});
