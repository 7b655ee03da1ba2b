/*
 * Builds the main travel screen from a player bar, the road with its current scene, and an action
 * bar in the footer. The page checks the feature gate first, then waits for `travelStore`, and
 * only then mounts the road, whose effects load the waves and end overdue reveals. The scene
 * follows from shared store state: a running battle comes first, then an unclaimed battle result,
 * then the last event with the player's figure. The components observe the stores, so updates made
 * by `TravelService` redraw them without props being passed down.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { battleStore } from '@/battle/battle-store';
import { BattleRoundBadge } from '@/battle/screens/battle-round-badge';
import { BattleTopActions } from '@/battle/screens/battle-top-actions';
import { DuelCards } from '@/battle/ui/duel-cards';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import { PageContainer, PageContent, PageFooter } from '@/page';
import { hasPendingStores } from '@/page/content-placeholder';
import { PageTitle } from '@/page/page-title';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { PlayerInfoBar } from '@/shell/home/player-info-bar';
import { revealMsOf } from '../travel-event';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';
import { TravelActionBar } from './action-bar';
import { EventSlot } from './event-slot';
import { TravelCharacterFigure } from './travel-figure';
import { TravelBattleResultPanel } from './travel-gains';
import { TravelSceneBackground } from './travel-scene';
import './travel.css';

const STORES = [travelStore];

/**
 * Applies to events without a text duration. It's longer than `APPROACH_MS`, so card events
 * normally end their own reveal first.
 */
const MAX_REVEAL_MS = 5000;
/**
 * Lets the text finish before the timeout: a trap with an approach of 1500 ms ends after 2000 ms.
 */
const REVEAL_MARGIN_MS = 500;

/** A tap anywhere on the page skips the animation of an event. */
const endReveal = () => travelStore.revealing && travelStore.setRevealing(false);

/** Ends the animation of an event after a timeout, in case nothing else has ended it. */
function useRevealTimeout() {
  const { revealing, revealNonce, lastEvent } = travelStore;
  const eventMs = revealMsOf(lastEvent);
  // The effect doesn't read `revealNonce`, but needs it as a dependency: two events in a row can
  // have the same duration, and the second one must get a full timer. The cleanup stops an old
  // timer from ending a newer reveal.
  useEffect(() => {
    if (!revealing) return;
    const ms = eventMs === undefined ? MAX_REVEAL_MS : eventMs + REVEAL_MARGIN_MS;
    const timer = setTimeout(() => travelStore.setRevealing(false), ms);
    return () => clearTimeout(timer);
  }, [revealing, revealNonce, eventMs]);
}

const TopBar = observer(function TopBar() {
  const { t } = useTranslation();
  const { travel } = t.ui;
  const { step, claimableRestores } = travelStore;
  return (
    <div className="flex min-h-11 flex-wrap items-center justify-between gap-x-3 text-outline">
      <span data-testid="travel-step" className="flex items-baseline gap-2">
        <span className="text-xs">{travel.step}</span>
        <b className="text-xl tabular-nums">{formatNumber(t, step)}</b>
      </span>
      {claimableRestores > 0 && (
        <AsyncButton bounce size="sm" onClick={() => TravelService.claimRestore()}>
          {travel.claimRestoreCharges(claimableRestores)}
        </AsyncButton>
      )}
    </div>
  );
});

const FightScene = () => (
  <>
    <BattleRoundBadge compact />
    {/* The padding leaves room for the card of the acting fighter, which grows for a moment. */}
    <div className="grid w-full grid-cols-[26%_26%] justify-between px-3 pt-[clamp(0rem,100cqh-21rem,4rem)] pb-4 low:grid-cols-[18%_18%]">
      <DuelCards />
    </div>
    <BattleTopActions />
  </>
);

const TravelScene = observer(function TravelScene() {
  const { lastBattleResults } = travelStore;
  // This check must come first, because the result can already be stored while the battle is still
  // busy.
  if (battleStore.busy) return <FightScene />;
  // `claimBattle` sets the stored result to null, which brings the event and the figure back. It
  // can be passed as a bare function because it doesn't use `this`.
  if (lastBattleResults)
    return <TravelBattleResultPanel gains={lastBattleResults} onConfirm={TravelService.claimBattle} />;
  return (
    <>
      <EventSlot />
      <TravelCharacterFigure />
    </>
  );
});

const Road = observer(function Road() {
  const { rolling, revealing } = travelStore;
  const { busy } = battleStore;
  useRevealTimeout();
  // `loadWaves` does nothing if waves are listed or loading, so mounting the road again doesn't
  // fetch a filled list twice. `void` keeps the promise from being returned to React as a cleanup
  // function.
  useEffect(() => void travelStore.loadWaves(), []);
  const content = useRef<HTMLDivElement>(null);
  // Scrolls only when a battle starts. When it ends, the effect runs again but leaves the position
  // alone.
  useEffect(() => {
    if (busy) content.current?.scrollIntoView({ block: 'start' });
  }, [busy]);
  return (
    <div className="travel-view">
      <TravelSceneBackground moving={(rolling || revealing) && !busy} />
      <PageContent columnClassName="flex min-h-full flex-col low:py-1">
        <div ref={content} className="flex flex-1 flex-col">
          <TopBar />
          <div className="travel-ground flex flex-1 flex-col items-center justify-end gap-4">
            <TravelScene />
          </div>
        </div>
      </PageContent>
    </div>
  );
});

export const TravelPage = observer(function TravelPage() {
  const { t } = useTranslation();
  // The effect only returns a cleanup, so the battle is aborted when the player leaves the page.
  // It has to stand above the early return, because hooks must run in the same order on each
  // render.
  useEffect(() => () => void battleStore.abort(), []);
  if (!FeatureGate.isEnabled(FeatureType.travel)) return renderFeatureLockedPage(t, FeatureType.travel);
  return (
    <PageContainer lowScreenSidebar="footer" stores={STORES} onClick={endReveal}>
      <header className="z-10 mx-auto w-full max-w-page pt-[calc(var(--safe-top)+0.5rem)]">
        <PageTitle className="sr-only">{FeatureGate.getName(t, FeatureType.travel)}</PageTitle>
        <PlayerInfoBar showAvatar={false} showSettings={false} className="border-0" />
      </header>
      {hasPendingStores(STORES) ? <PageContent /> : <Road />}
      <PageFooter defaultHref={ROUTES.TAB_HOME} backDisabled={battleStore.busy}>
        <TravelActionBar />
      </PageFooter>
    </PageContainer>
  );
});
