/*
 * Shows the candidates of a selection store in a virtual grid and turns taps into changes of that
 * store. Each hero entry is an observer of its own, so it reads its selected and disabled state
 * directly from the store. An optional cell for the player's character comes first;
 * `CharacterSelectEntry` offers one that toggles the character in a lineup. Callers can also
 * replace the hero entries with `heroRender`.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useMemo } from 'react';
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { NamedCell } from '@/kit/named-cell';
import { VirtualGrid } from '@/kit/virtual-grid';
import { playerStore } from '@/player/player-store';

interface SelectableHeroEntryProps {
  store: HeroSelectionStore;
  hero: Hero;
  /** Called with the tapped hero after the selection has been updated. */
  onSelect?: (hero: Hero) => void;
  /** A tap on a locked hero offers to unlock it. */
  unlockable?: boolean;
}

export const SelectableHeroEntry = observer(function SelectableHeroEntry({
  store,
  hero,
  onSelect,
  unlockable,
}: SelectableHeroEntryProps) {
  function choose() {
    // With a limit of 0, a tap does nothing: `onSelect` isn't called either.
    if (store.maxCount === 0) return;
    // Without `onSelect`, taps toggle heroes. With it, a tap selects the hero, so tapping a
    // selected one again still counts as a choice. The exception is an optional single selection,
    // where a second tap has to be able to clear the choice.
    if (!onSelect || (store.optional && store.maxCount === 1)) store.toggle(hero);
    else store.select(hero);
    // Must come last: the handler of `HeroSelectDialog` reads the new selection from the store.
    onSelect?.(hero);
  }
  return (
    <HeroIconEntry
      hero={hero}
      selected={store.isSelected(hero)}
      disabled={store.checkDisabled?.(hero) ?? false}
      unlockable={unlockable}
      onClick={choose}
    />
  );
});

interface CharacterSelectEntryProps {
  lineup: Lineup;
  store: HeroSelectionStore;
  /** The player can't remove the character. */
  fixed?: boolean;
}

export const CharacterSelectEntry = observer(function CharacterSelectEntry({
  lineup,
  store,
  fixed = false,
}: CharacterSelectEntryProps) {
  const selected = LineupRules.hasCharacter(lineup);
  const { name, avatarId } = playerStore;
  return (
    <NamedCell
      name={name}
      quality={resolve(HeroConfigService).tryCfg(avatarId)?.quality}
      {...(!fixed && {
        'aria-pressed': selected,
        // A fixed character gets neither this handler nor `aria-pressed`, so it isn't announced as
        // a toggle button.
        onClick: () => LineupRules.toggleCharacter(lineup, store),
      })}
    >
      <CharacterAvatarIcon selected={selected} />
    </NamedCell>
  );
});

/**
 * Marks the character's place in the item list and is also its grid key, so no hero may have this
 * id.
 */
const CHARACTER = 'avatar';
type Item = Hero | typeof CHARACTER;
const keyOf = (item: Item) => (item === CHARACTER ? CHARACTER : item.id);

interface HeroSelectGridProps extends Pick<SelectableHeroEntryProps, 'store' | 'onSelect' | 'unlockable'> {
  /** The player's character, shown before the heroes. */
  character?: ReactNode;
  /**
   * Replaces the usual entry of a hero. Must be the same function in each render. Otherwise, all heroes render again.
   */
  heroRender?: (store: HeroSelectionStore, hero: Hero) => ReactNode;
  /** The page scrolls instead of the grid. */
  autoResize?: boolean;
}

export const HeroSelectGrid = observer(function HeroSelectGrid({
  store,
  character,
  heroRender,
  onSelect,
  unlockable,
  autoResize,
}: HeroSelectGridProps) {
  const { candidates } = store;
  // A boolean, because `character` is usually a new element in each render of the parent.
  // Depending on the element itself would rebuild `items` each time. Null still reserves a cell;
  // only undefined omits it.
  const hasCharacter = character !== undefined;
  const items = useMemo<readonly Item[]>(
    () => (hasCharacter ? [CHARACTER, ...candidates] : candidates),
    [hasCharacter, candidates],
  );
  // Depends on `character` itself, so that a changed element reaches the grid although `items`
  // stays the same.
  const renderItem = useCallback(
    (item: Item) => {
      // Has to come first, as the code below needs a hero. If `heroRender` returns null or
      // undefined for a hero, the usual entry appears.
      if (item === CHARACTER) return character;
      return (
        heroRender?.(store, item) ?? (
          <SelectableHeroEntry store={store} hero={item} onSelect={onSelect} unlockable={unlockable} />
        )
      );
    },
    [store, character, heroRender, onSelect, unlockable],
  );
  return <VirtualGrid items={items} renderItem={renderItem} getItemKey={keyOf} autoResize={autoResize} />;
});
