/*
 * Draws the team's formation as slots that can be rearranged by dragging. Each slot looks up its
 * fighter in the shared `slots` object and finds the matching member in the team, then shows
 * either a hero or a character. A drop calls `swap` on that object, and the observing slots render
 * again, so no callback to the parent is needed.
 */
import { observer } from 'mobx-react-lite';
import { DraggableSlots, useDraggableSlot } from '@/hero-screens/lineup-edit/draggable-slots';
import { LineupFormation } from '@/hero-screens/lineup-edit/lineup-formation';
import { LineupSlotFrame } from '@/hero-screens/lineup-edit/lineup-slot-frame';
import { HeroRules } from '@/hero/hero-rules';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { HeroIconTile } from '@/kit/icon-tiles';
import type { LineupPos } from '@/proto-enums';
import { playerCache } from '@/social/player/player-cache';
import type { TeamArenaAttackSlots } from '../attack-slots';
import type { TeamArenaSummaryPb } from '../messages';
import { findTeamMember, teamMemberHeroView } from '../team';

interface TeamArenaFormationProps {
  slots: TeamArenaAttackSlots;
  team: TeamArenaSummaryPb;
}

const FormationSlot = observer(function FormationSlot({
  slots,
  team,
  pos,
}: TeamArenaFormationProps & { pos: LineupPos }) {
  const { t } = useTranslation();
  const unit = slots.get(pos);
  // Falsy if the slot is empty or the member isn't in the team. Everything derived from it below
  // is then empty too.
  const member = unit && findTeamMember(team, unit.playerId);
  // At most one of `hero` and `player` is set, depending on `unit.character`. If a member brings
  // no hero, the slot looks empty although its unit is still in `slots`.
  const hero = member && !unit.character ? teamMemberHeroView(member) : null;
  const player = member && unit.character ? playerCache.getPlayer(unit.playerId) : null;
  const heroName = hero && HeroRules.getName(t, hero.cfg.baseId);
  const place = useDraggableSlot(pos, !!hero || !!player);
  // The name in the team data comes first, and the player cache fills in if it is missing or
  // empty.
  const name = member && (member.name || playerCache.getPlayer(unit.playerId).name);
  return (
    <LineupSlotFrame
      {...place}
      label={heroName ? `${heroName}, ${name}` : name!}
      footer={
        place.occupied && (
          <span aria-hidden className="w-full">
            {heroName && <CellCaption label={heroName} quality={hero!.cfg.quality} className="mt-0" />}
            <CellCaption label={name} className="mt-0 font-normal" />
          </span>
        )
      }
    >
      {hero && <HeroIconTile cfg={hero.cfg} label={hero.level} />}
      {player && <CharacterAvatarIcon cfgId={player.avatarId ?? undefined} level={player.level} />}
    </LineupSlotFrame>
  );
});

export const TeamArenaFormation = ({ slots, team }: TeamArenaFormationProps) => (
  <DraggableSlots onMove={(from, to) => slots.swap(from, to)}>
    <LineupFormation render={(pos) => <FormationSlot slots={slots} team={team} pos={pos} />} />
  </DraggableSlots>
);
