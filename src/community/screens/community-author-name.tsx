/*
 * Decides which name to show for an author: the official label, the current player name from the
 * cache, or the name saved with the post.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { playerCache } from '@/social/player/player-cache';
import { PlayerName } from '@/social/player/player-entry';
import { OFFICIAL_AUTHOR } from '../community-store';

interface CommunityAuthorNameProps {
  playerId?: string | null;
  /** The name that is saved in the post. Shown until the current name has loaded. */
  fallbackName?: string | null;
}

export const CommunityAuthorName = observer(function CommunityAuthorName({
  playerId,
  fallbackName,
}: CommunityAuthorNameProps) {
  const { t } = useTranslation();
  // A missing id counts as official too, so the cache is asked only for real ids.
  if (!playerId || playerId === OFFICIAL_AUTHOR) return t.ui.community.officialAuthor;
  const { initialized, deleted, name } = playerCache.getPlayer(playerId);
  // A deleted player needs no name here, because `PlayerName` shows the deletion. Loaded data with
  // neither a name nor a deletion falls through to the saved name.
  if (initialized && (deleted || name)) return <PlayerName id={playerId} />;
  // `bdi` isolates the text direction, so a right-to-left name can't reorder the text around it.
  return <bdi>{fallbackName || playerId}</bdi>;
});
