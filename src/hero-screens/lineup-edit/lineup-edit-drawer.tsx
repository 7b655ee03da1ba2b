import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { GuidedGlow } from '@/attention/attention-dots';
import type { Hero } from '@/hero/hero';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules, MAX_MEMBERS } from '@/hero/lineup/lineup-rules';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerTitle,
} from '@/kit/drawer';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { useAsyncAction } from '@/kit/use-async-action';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { BattleButton } from '@/rules/ui/battle-button';
import { HeroSelectionFilterBar } from '../selection/hero-filter-bar';
import { HeroPickBody } from '../selection/hero-pick-body';
import { CharacterSelectEntry, HeroSelectGrid } from '../selection/hero-select-grid';
import { SelectCountToggle } from '../selection/select-count-toggle';
import { ArtifactButton } from './artifact-button';
import { FactionCounterButton } from './faction-counter-button';
import { syncLineupWithSelection } from './lineup-selection';
import { LineupSlotsEditor } from './lineup-slots-editor';
import { type LineupConfirm, saveLineup } from './save-lineup';
import { useAfterTwoFrames } from './use-after-two-frames';

/** The parts of the lineup editor that a game mode can replace. */
export interface LineupEditVariant {
  character?: ReactNode;
  heroRender?: (store: HeroSelectionStore, hero: Hero) => ReactNode;
  autoSelect?: (lineup: Lineup, store: HeroSelectionStore) => void;
  tips?: ReactNode;
  /** Controls to select lineup members that aren't heroes, such as training dummies. */
  others?: ReactNode;
}

interface LineupProps {
  /** A copy of the saved lineup, so that unsaved changes don't affect the original. */
  lineup: Lineup;
  store: HeroSelectionStore;
}

/** Whether all slots are occupied or all available heroes are selected. */
const isFull = (lineup: Lineup, store: HeroSelectionStore) =>
  LineupRules.memberCheckedState(lineup, store) === true;

export const AutoSelect = observer(function AutoSelect({
  lineup,
  store,
  autoSelect = LineupRules.autoSelect,
}: LineupProps & Pick<LineupEditVariant, 'autoSelect'>) {
  const choose = (all: boolean) =>
    all ? autoSelect(lineup, store) : LineupRules.clearSelection(lineup, store);
  return (
    <div className="relative -me-2 rounded-md px-2">
      <SelectCountToggle
        showAutoSelectLabel
        count={LineupRules.getMemberCount(lineup, store)}
        maxCount={MAX_MEMBERS}
        checkedState={LineupRules.memberCheckedState(lineup, store)}
        onChange={choose}
      />
      <GuidedGlow value={!isFull(lineup, store)} />
    </div>
  );
});

interface LineupEditFrameProps extends LineupProps {
  title: string;
  variant?: LineupEditVariant;
  /** The button that saves the lineup or starts the fight. */
  action: ReactNode;
  /** Whether the button's action is running. The player can't change the lineup then: changes would be lost. */
  busy: boolean;
}

export const LineupEditFrame = observer(function LineupEditFrame({
  title,
  lineup,
  store,
  variant = {},
  action,
  busy,
}: LineupEditFrameProps) {
  const ready = useAfterTwoFrames();
  useEffect(() => syncLineupWithSelection(lineup, store), [lineup, store]);
  const character = useMemo(
    () => variant.character ?? <CharacterSelectEntry lineup={lineup} store={store} />,
    [variant, lineup, store],
  );
  return (
    <DrawerModal>
      <DrawerContent fillHeight data-testid="lineup-edit-drawer">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>
              <HyphenatedName text={title} />
            </DrawerTitle>
          </DrawerHeader>
          <DrawerAside>
            <FactionCounterButton size="sm" />
          </DrawerAside>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        <HeroPickBody
          locked={busy}
          heroes={
            ready && <HeroSelectGrid store={store} character={character} heroRender={variant.heroRender} />
          }
        >
          {variant.tips && <p className="text-center text-xs text-muted-foreground">{variant.tips}</p>}
          {variant.others}
          <HeroSelectionFilterBar store={store} />
          <div className="flex flex-wrap items-center justify-between gap-2 max-[330px]:gap-y-0">
            <ArtifactButton lineup={lineup} />
            <AutoSelect lineup={lineup} store={store} autoSelect={variant.autoSelect} />
          </div>
          <div className="min-h-24" data-testid="lineup-slots">
            {ready && <LineupSlotsEditor lineup={lineup} store={store} />}
          </div>
        </HeroPickBody>
        <DrawerFooter className="pt-2">
          <DrawerActions>{action}</DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

/** The editor removes heroes that the player no longer owns. This doesn't count as a change. */
function isUnchanged(lineup: Lineup, before: Lineup) {
  const ownedBefore = before.clone();
  ownedBefore.keepOnly(before.getHeroIds());
  return lineup.equals(ownedBefore);
}

interface LineupEditDrawerProps extends LineupProps {
  /** Whether the confirm button starts a fight. Otherwise, it saves the lineup. */
  battle: boolean;
  onConfirm?: LineupConfirm;
  /** Returns true when the fight is no longer possible, for example because a challenge has ended. */
  isUnavailable?: () => boolean;
  variant?: LineupEditVariant;
  dismiss: Dismiss;
}

export const LineupEditDrawer = observer(function LineupEditDrawer({
  lineup,
  store,
  battle,
  onConfirm,
  isUnavailable,
  variant,
  dismiss,
}: LineupEditDrawerProps) {
  const { t } = useTranslation();
  const [before] = useState(() => lineup.clone());
  const unavailable = isUnavailable?.() ?? false;
  // If the fight becomes unavailable, the editor closes, unless it has changes that the player can save.
  useDismissWhen(unavailable && isUnchanged(lineup, before), dismiss);
  const startsFight = battle && !unavailable;
  const [saving, save] = useAsyncAction(() =>
    saveLineup(lineup, { battle: startsFight, onConfirm: unavailable ? undefined : onConfirm, dismiss }),
  );
  const confirm = {
    disabled: lineup.isEmpty,
    'data-testid': 'lineup-confirm',
    onClick: save,
  };
  return (
    <LineupEditFrame
      title={LineupRules.typeName(t, lineup.type)}
      lineup={lineup}
      store={store}
      variant={variant}
      busy={saving}
      action={
        startsFight ? (
          <BattleButton {...confirm}>
            {t.ui.lineup.battleStart}
            <GuidedGlow value={isFull(lineup, store)} />
          </BattleButton>
        ) : (
          <AsyncButton variant="outline" {...confirm}>
            {t.ui.word.save}
          </AsyncButton>
        )
      }
    />
  );
});
