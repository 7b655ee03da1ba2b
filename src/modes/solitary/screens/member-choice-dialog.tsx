import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { runningBattles } from '@/battle/running-battles';
import { locationStore } from '@/core/location-store';
import { navigateBack } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { storesReady } from '@/core/store-tiers';
import { AutoSelect } from '@/hero-screens/lineup-edit/lineup-edit-drawer';
import { createLineupHeroSelection } from '@/hero-screens/lineup-edit/lineup-selection';
import { CandidateTotal } from '@/hero-screens/selection/candidate-total';
import { HeroSelectionFilterBar } from '@/hero-screens/selection/hero-filter-bar';
import { CharacterSelectEntry, HeroSelectGrid } from '@/hero-screens/selection/hero-select-grid';
import { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { type Dismiss, dialogManager } from '@/kit/dialog-manager';
import { openDialogForResult } from '@/kit/open-dialog';
import { STACKED_CONTENT_SPACING_CLASS } from '@/kit/panel-styles';
import { useAsyncAction } from '@/kit/use-async-action';
import { usePageVisible } from '@/page';
import { LineupType } from '@/proto-enums';
import { SolitaryService } from '../solitary-service';
import { solitaryStore } from '../solitary-store';

const MemberChoiceDialog = observer(function MemberChoiceDialog({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const [lineup] = useState(() => new Lineup(LineupType.attack));
  const [store] = useState(() => createLineupHeroSelection(lineup));
  const character = useMemo(() => <CharacterSelectEntry lineup={lineup} store={store} />, [lineup, store]);
  const ids = [
    ...(LineupRules.hasCharacter(lineup) ? [CHARACTER_ID] : []),
    ...store.selected.map(({ id }) => id),
  ];
  const [starting, start] = useAsyncAction(() => SolitaryService.start(ids));
  // The run might have started on another device, or in a request whose response was lost.
  const hasStarted = solitaryStore.heroes.length > 0;
  useEffect(() => {
    if (hasStarted) dismiss(true);
  }, [hasStarted, dismiss]);
  return (
    // Closing the dialog also closes the page, so don't let an accidental tap discard the selection.
    <Dialog dismissible={!ids.length}>
      {/* On low screens, the list of heroes is as high as the other controls allow, so that the buttons stay visible. */}
      <DialogContent
        hideCloseButton
        data-testid="solitary-members"
        className="low:flex low:max-h-[calc(100dvh-3.5rem-var(--safe-bottom))] low:flex-col"
      >
        <DialogHeader>
          <DialogTitle>{t.ui.solitary.lineup}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="text-foreground">{t.ui.solitary.lineupTip}</DialogDescription>
        {/* Changes during the request would be lost. */}
        <div
          className={`low:flex low:min-h-0 low:flex-col ${STACKED_CONTENT_SPACING_CLASS}`}
          inert={starting}
        >
          <div className="relative h-[min(45dvh,100dvh-var(--spacing)*54)] low:min-h-20">
            <div className="absolute inset-0 pt-2">
              <HeroSelectGrid store={store} character={character} />
            </div>
          </div>
          <div className="flex flex-wrap items-center justify-between gap-2">
            <HeroSelectionFilterBar store={store} />
            <AutoSelect lineup={lineup} store={store} />
            <CandidateTotal store={store} />
          </div>
        </div>
        <DialogFooter>
          <AsyncButton variant="outline" onClick={() => dismiss()}>
            {t.ui.word.back}
          </AsyncButton>
          <AsyncButton variant="bounce" disabled={!ids.length} data-testid="solitary-start" onClick={start}>
            {t.ui.word.save}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Lets the player choose the heroes for today's run, but not while yesterday's last fight is still played back. If
 * the player cancels, the page closes.
 */
export function useMemberChoice() {
  const visible = usePageVisible();
  // After a page reload, the dungeon run might load earlier than the heroes.
  const isNeeded = storesReady() && solitaryStore.attention && !runningBattles.any;
  const isChoosing = useRef(false);
  const chooseMembers = useEffectEvent(async () => {
    if (isChoosing.current) return;
    isChoosing.current = true;
    // Wait until the player has closed the rewards of the last fight.
    await when(() => !dialogManager.top);
    const isOnPage = locationStore.isPath(ROUTES.TABS_SOLITARY);
    const chosen =
      isOnPage && (await openDialogForResult(({ dismiss }) => <MemberChoiceDialog dismiss={dismiss} />));
    isChoosing.current = false;
    // If the player canceled the dialog, close the page, unless the player is already on another page.
    if (!chosen && locationStore.isPath(ROUTES.TABS_SOLITARY)) await navigateBack();
  });
  useEffect(() => {
    if (visible && isNeeded) void chooseMembers();
  }, [visible, isNeeded]);
}
