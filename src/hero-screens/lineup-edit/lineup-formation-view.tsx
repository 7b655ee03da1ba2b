/*
 * Displays a lineup without letting the player edit it. `LineupFormationView` picks a formation,
 * derives the front and back positions from it and passes them to `LineupFormation`, which calls
 * back for each position. The member found there goes to a `LineupHeroCell`, which decides by
 * itself whether it reacts to a tap.
 */
import { BattleFormation, battleFormationOf, formationRows } from '@/battle/formation';
import { HeroRules } from '@/hero/hero-rules';
import type { LineupMemberView } from '@/hero/lineup/lineup';
import { openHeroDetails } from '@/hero/open-hero';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { ClassIcon } from '@/hero/ui/hero-labels';
import { useTranslation } from '@/i18n-shared';
import { BouncingMarker } from '@/kit/bouncing-marker';
import { HeroIconTile } from '@/kit/icon-tiles';
import { pressProps } from '@/kit/press-props';
import { LineupFormation } from './lineup-formation';

/** A tap on a member with an `id` opens its details. Enemies have no `id`. */
export type FormationMember = Pick<LineupMemberView, 'cfg' | 'level' | 'pos' | 'isCharacter' | 'isPuppet'> & {
  id?: string;
  /** 0 means defeated. */
  health?: number;
};

interface LineupHeroCellProps {
  /**
   * Left out for an empty slot, which still shows its frame and keeps its height, so that the
   * slots line up.
   */
  hero?: FormationMember;
  showMarker?: boolean;
  /**
   * The character ignores taps unless this is set. It makes no difference for dummies.
   */
  allowCharacterClick?: boolean;
  onClick?: (id: string) => void;
}

/** A slot that the player can't change. */
export function LineupHeroCell({
  hero,
  showMarker,
  allowCharacterClick,
  onClick = (id) => void openHeroDetails(id),
}: LineupHeroCellProps) {
  const { t } = useTranslation();
  // The empty object makes all three values undefined for an empty slot, so `opens` is falsy
  // there.
  const { id, isCharacter, isPuppet } = hero ?? {};
  const opens = id && !isPuppet && (!isCharacter || allowCharacterClick);
  return (
    <div
      data-testid="lineup-cell"
      className="relative flex flex-col items-center gap-1"
      {...pressProps(opens ? () => onClick(id) : undefined)}
    >
      {hero && showMarker && <BouncingMarker />}
      <div className="aspect-square w-full rounded-md border-2 border-amber-600/50 bg-amber-500/10">
        {hero && (
          <div className={hero.health === 0 ? 'grayscale' : ''}>
            {isCharacter ? (
              <CharacterAvatarIcon cfgId={hero.cfg.id} level={hero.level} name={t.ui.character.character} />
            ) : (
              <HeroIconTile cfg={hero.cfg} label={hero.level} name={HeroRules.getName(t, hero.cfg.baseId)} />
            )}
          </div>
        )}
      </div>
      <div className="h-5">{hero && !isCharacter && <ClassIcon cfg={hero.cfg} />}</div>
    </div>
  );
}

interface LineupFormationViewProps {
  heroes: readonly FormationMember[];
  /** Arranges the slots as in a battle, where a small group has fewer slots. */
  battleLayout?: boolean;
  /** The hero that gets a marker. */
  focusHeroId?: string;
}

export function LineupFormationView({ heroes, battleLayout = false, focusHeroId }: LineupFormationViewProps) {
  // Outside a battle layout, the number of members doesn't matter: a single hero is still shown
  // among all 6 slots.
  const formation = battleLayout ? battleFormationOf(heroes) : BattleFormation.standard;
  const { front, back } = formationRows(formation, heroes);
  return (
    <LineupFormation
      frontPos={front}
      backPos={back}
      render={(pos) => {
        // Compares `pos` and not the index, so `heroes` can be in any order and have gaps.
        const hero = heroes.find((member) => member.pos === pos);
        // Without the first check, an enemy, which has no `id`, would equal a missing
        // `focusHeroId` and get a marker.
        return <LineupHeroCell hero={hero} showMarker={!!focusHeroId && hero?.id === focusHeroId} />;
      }}
    />
  );
}
