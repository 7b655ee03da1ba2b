import { HeroRules } from '@/hero/hero-rules';
import { AvatarTile } from '@/kit/tiles';
import { PlayerAvatarButton } from '@/social/player/player-entry';
import { mobHeroId } from '../../mob-members';

interface OpponentAvatarProps {
  playerId?: string | null;
  /** Ignored if there is a `playerId`. */
  mobGroupId: number;
}

/** A player's avatar opens a menu. A mob group is shown as its first mob. */
export const OpponentAvatar = ({ playerId, mobGroupId }: OpponentAvatarProps) =>
  playerId ? (
    <PlayerAvatarButton playerId={playerId} />
  ) : (
    <AvatarTile icon={HeroRules.icon(mobHeroId(mobGroupId))} className="w-12 shrink-0" />
  );
