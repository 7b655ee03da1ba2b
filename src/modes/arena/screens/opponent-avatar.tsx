import { HeroRules } from '@/hero/hero-rules';
import { AvatarTile } from '@/kit/tiles';
import { PlayerAvatarButton } from '@/social/player/player-entry';

interface OpponentAvatarProps {
  playerId?: string | null;
  /** Ignored if there is a `playerId`. */
  avatarId: number | null;
}

/** A player's avatar opens a menu. A mob group is shown as its first mob. */
export const OpponentAvatar = ({ playerId, avatarId }: OpponentAvatarProps) =>
  playerId ? (
    <PlayerAvatarButton playerId={playerId} />
  ) : (
    <AvatarTile icon={HeroRules.icon(avatarId)} className="w-12 shrink-0" />
  );
