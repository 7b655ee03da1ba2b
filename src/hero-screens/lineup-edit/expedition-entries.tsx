/*
 * Renders the entries for choosing expedition members, one for the player's character and one for
 * a hero, each with health and energy bars. Both look up their state by member id, for which the
 * character uses `CHARACTER_ID`. Whether a hero is selected comes from the selection store, but
 * for the character it comes from the lineup itself.
 */
import { observer } from 'mobx-react-lite';
import { HealthEnergyBars } from '@/battle/ui/health-energy-bars';
import type { Hero } from '@/hero/hero';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { mergeClassNames } from '@/kit/class-names';
import { memberState } from '@/modes/expedition/member-state';
import { playerStore } from '@/player/player-store';
import { ExpeditionLineupRules } from './expedition-lineup';

interface ExpeditionCharacterEntryProps {
  lineup: Lineup;
  store: HeroSelectionStore;
}

export const ExpeditionCharacterEntry = observer(function ExpeditionCharacterEntry({
  lineup,
  store,
}: ExpeditionCharacterEntryProps) {
  // For a dead character the click handler is left out as well, since `aria-disabled` only informs
  // assistive technology and doesn't block clicks.
  const dead = ExpeditionLineupRules.isCharacterDead();
  const selected = LineupRules.hasCharacter(lineup);
  return (
    <div className={mergeClassNames(dead && 'cursor-not-allowed opacity-50 grayscale')}>
      <CharacterAvatarIcon
        selected={selected}
        name={playerStore.name}
        aria-pressed={selected}
        aria-disabled={dead}
        onClick={dead ? undefined : () => ExpeditionLineupRules.toggleCharacter(lineup, store)}
      />
      <HealthEnergyBars {...memberState(CHARACTER_ID)} />
    </div>
  );
});

interface ExpeditionHeroEntryProps {
  hero: Hero;
  store: HeroSelectionStore;
}

/**
 * `checkDisabled` can be null, for example after `resetSelectForLineup`; the hero then counts as
 * enabled.
 */
export const ExpeditionHeroEntry = observer(function ExpeditionHeroEntry({
  hero,
  store,
}: ExpeditionHeroEntryProps) {
  return (
    <div>
      <HeroIconEntry
        hero={hero}
        showName={false}
        selected={store.isSelected(hero)}
        disabled={store.checkDisabled?.(hero) ?? false}
        onClick={() => store.toggle(hero)}
      />
      <HealthEnergyBars {...memberState(hero.id)} />
    </div>
  );
});
