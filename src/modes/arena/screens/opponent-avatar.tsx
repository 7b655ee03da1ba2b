import { HeroRules } from '@/hero/hero-rules';
import { AvatarTile } from '@/kit/tiles';
import { PlayerAvatarButton } from '@/social/player/player-entry';
import { mobHeroId } from '../../mob-members';

interface OpponentAvatarProps {
  playerId?: string | null;
  /** Id of the mob group. Ignored if there is a `playerId`. */
  mobId: number;
}

/** The avatar of a player opens a menu. A mob group is shown as its first mob. */
export const OpponentAvatar = ({ playerId, mobId }: OpponentAvatarProps) =>
  playerId ? (
    <PlayerAvatarButton playerId={playerId} />
  ) : (
    <AvatarTile icon={HeroRules.icon(mobHeroId(mobId))} className="w-12 shrink-0" />
  );
