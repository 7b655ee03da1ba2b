/*
 * Lays out one row with the avatar, name and relative creation time of an author, followed by the
 * caller's children. Missing values are passed on as they are, because the name component has its
 * own fallbacks. Only the avatar button gets a string in every case.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { PlayerAvatarButton } from '@/social/player/player-entry';
import { CommunityAuthorName } from './community-author-name';

interface AuthorRowProps {
  author: { authorId?: string | null; authorName?: string | null; createdAt?: number | null };
  /** Shown at the end of the row. */
  children?: ReactNode;
}

export const AuthorRow = observer(function AuthorRow({
  author: { authorId, authorName, createdAt },
  children,
}: AuthorRowProps) {
  const { t } = useTranslation();
  // `min-w-0` lets the middle column become narrower than its text. Without it, a long name would
  // not be cut off but would push the children out of the row.
  return (
    <div className="flex items-center gap-3">
      <PlayerAvatarButton playerId={authorId ?? ''} className="relative z-10 w-10" />
      <div className="flex min-w-0 flex-1 flex-col">
        <span className="truncate font-semibold">
          <CommunityAuthorName playerId={authorId} fallbackName={authorName} />
        </span>
        <time className="text-xs text-muted-foreground">{TimeFormat.formatPast(t, createdAt)}</time>
      </div>
      {children}
    </div>
  );
});
