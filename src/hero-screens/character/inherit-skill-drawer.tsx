/*
 * Lets the player pick one hero whose skills the character inherits. A selection store made for
 * this drawer holds the pick, and the grid, the filter bar and the entries all work on it. The
 * drawer reads the picked hero from it to preview the skills. The confirm button needs both a
 * picked hero and a ticked checkbox, then calls `CharacterService` and closes the drawer on
 * success.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useId, useState } from 'react';
import { eventBus } from '@/core/event-bus';
import { ALL_FACTIONS } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { HeroRules } from '@/hero/hero-rules';
import { inheritSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerTitle,
} from '@/kit/drawer';
import { Label } from '@/kit/label';
import { openDialog } from '@/kit/open-dialog';
import { CharacterService } from '@/player/character/character-service';
import { HeroSkillStrip } from '@/skills/ui/skill-strip';
import { HeroSelectionFilterBar } from '../selection/hero-filter-bar';
import { HeroSelectGrid } from '../selection/hero-select-grid';

/**
 * The drawer passes this function to `useState` without calling it, so it runs when the drawer
 * mounts and not at each render. Each opened drawer therefore starts with an empty selection of
 * its own and reads the hero list at that moment. The same lock check is used here and in
 * `InheritEntry`, so a hero that can't be selected also looks disabled.
 */
const createSelection = () =>
  new HeroSelectionStore()
    .setSorter(inheritSorter)
    .setMaxCount(1)
    .setOptional(true)
    .setFactionCandidates(ALL_FACTIONS)
    .setCandidates(heroStore.heroes)
    .setCheckDisabled(isHeroLockedForUse);

/**
 * A hero that fails `canInheritSkill` is dimmed but not disabled, because a tap on it must still
 * reach `onClick`. The tap then shows a notice with the `minInheritStar` of that hero and leaves
 * the selection as it is. Only heroes locked for use get `disabled`.
 */
const InheritEntry = observer(({ store, hero }: { store: HeroSelectionStore; hero: Hero }) => {
  const canInherit = HeroRules.canInheritSkill(hero);
  const { inheritSkillStarTooHigh } = currentTranslation.t.ui.character;
  return (
    <HeroIconEntry
      hero={hero}
      selected={store.isSelected(hero)}
      disabled={isHeroLockedForUse(hero)}
      unlockable
      className={canInherit ? '' : 'opacity-50'}
      onClick={() =>
        canInherit
          ? store.toggle(hero)
          : eventBus.emit('notifier', 'info', inheritSkillStarTooHigh(hero.cfg.minInheritStar))
      }
    />
  );
});

/** The character learns the skills of a hero. The hero is consumed. */
export const CharacterInheritSkillDrawer = observer(function CharacterInheritSkillDrawer({
  dismiss,
}: {
  dismiss: Dismiss;
}) {
  const { t } = useTranslation();
  const id = useId();
  const [store] = useState(createSelection);
  const [confirmed, setConfirmed] = useState(false);
  // Undefined while nothing is selected, which hides the skill strip and keeps the confirm button
  // disabled.
  const [hero] = store.selected;
  // The callback gets the store as an argument and captures nothing, so the empty dependency list
  // can't make it stale. It keeps the same identity when the checkbox or the selection renders the
  // drawer again.
  const renderHero = useCallback(
    (selection: HeroSelectionStore, item: Hero) => <InheritEntry store={selection} hero={item} />,
    [],
  );
  return (
    <DrawerModal>
      <DrawerContent data-testid="inherit-skill">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{t.ui.character.inheritSkill}</DrawerTitle>
          </DrawerHeader>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        {/* On low screens, the heroes are next to the controls. */}
        <div className="flex min-h-0 flex-col gap-3 px-4 low:grid low:grid-cols-2 low:gap-x-4">
          <div className="h-[32dvh] min-h-0 low:h-[45dvh]">
            <HeroSelectGrid store={store} heroRender={renderHero} />
          </div>
          <div className="flex min-w-0 shrink-0 flex-col gap-3">
            <HeroSelectionFilterBar store={store} />
            {/* The minimum height keeps the hero list in place when the skills appear. */}
            <div className="min-h-12.5">
              {hero && <HeroSkillStrip heroCfg={hero.cfg} level={hero.level} includeAttack={false} />}
            </div>
            <Label htmlFor={id} className="flex items-center gap-2 text-sm">
              <Checkbox
                id={id}
                checked={confirmed}
                onCheckedChange={(checked) => setConfirmed(checked === true)}
              />
              {t.ui.character.inheritSkillConfirm}
            </Label>
          </div>
        </div>
        <DrawerFooter className="pt-3">
          <DrawerActions>
            <AsyncButton
              disabled={!confirmed || !hero}
              onClick={async () => {
                // The drawer closes only after the service reports success. On a false result it
                // stays open with the hero and the checkbox unchanged, so the player can try
                // again.
                if (hero && (await CharacterService.inheritSkill(hero.id))) dismiss();
              }}
            >
              {t.ui.word.confirm}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openCharacterInheritSkillDrawer = () =>
  openDialog(({ dismiss }) => <CharacterInheritSkillDrawer dismiss={dismiss} />);
