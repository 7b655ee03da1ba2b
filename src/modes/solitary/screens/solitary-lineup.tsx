/*
 * Shows the heroes of the current run in their formation, with health and energy, and lets the
 * player pick who fights next. A tap writes the hero's id to `solitaryStore`, and the slots then
 * redraw their selection mark from the store's `selected`.
 */
import { UserRoundX } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { HealthEnergyBars } from '@/battle/ui/health-energy-bars';
import { LineupFormation } from '@/hero-screens/lineup-edit/lineup-formation';
import { heroStore } from '@/hero/hero-store';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { playerStore } from '@/player/player-store';
import type { SavedFighter } from '../../saved-fighters';
import { solitaryStore } from '../solitary-store';

const SQUARE = 'aspect-square rounded-md border-2 border-amber-600/50 bg-black/40';

const MemberSlot = observer(function MemberSlot({ member }: { member: SavedFighter }) {
  const { heroId, ...state } = member;
  const hero = heroStore.findById(heroId);
  // Compares with `selected` and not with `selectedId`, so a hero is marked even before the first
  // tap: the store then falls back to the first one with health left.
  const selected = solitaryStore.selected?.heroId === heroId;
  const choose = () => solitaryStore.select(heroId);
  // The player's character has no entry to find in `heroStore`, so a missing hero alone doesn't
  // mean that the member is gone.
  if (!hero && !isCharacterHeroId(heroId))
    return (
      <div data-testid="solitary-member-gone" className={`grid place-items-center ${SQUARE}`}>
        <UserRoundX aria-hidden className="size-1/2 text-red-400" />
      </div>
    );
  // A member with a `healthRatio` of 0 stays visible but can't be chosen. The avatar loses its
  // click handler as well, because `aria-disabled` alone doesn't block taps.
  return (
    <div data-testid="solitary-member">
      {hero ? (
        <HeroIconEntry
          hero={hero}
          showName={false}
          selected={selected}
          disabled={!state.healthRatio}
          onClick={choose}
        />
      ) : (
        <CharacterAvatarIcon
          selected={selected}
          name={playerStore.name}
          aria-pressed={selected}
          aria-disabled={!state.healthRatio}
          className={state.healthRatio ? '' : 'grayscale'}
          onClick={state.healthRatio ? choose : undefined}
        />
      )}
      <HealthEnergyBars {...state} />
    </div>
  );
});

/** A tap selects the hero that fights next. */
export const SolitaryLineup = observer(function SolitaryLineup() {
  const { heroes } = solitaryStore;
  return (
    <LineupFormation
      showRowLabels={false}
      render={(pos) => {
        // The index in `heroes` is the position in the formation. With three heroes, only
        // positions 0 to 2 find a member, and the others show an empty square.
        const member = heroes[pos];
        return member ? <MemberSlot member={member} /> : <div className={SQUARE} />;
      }}
    />
  );
});
