/*
 * Renders players as they appear in lists and texts: portrait, name, mention and complete row. The
 * components take an id and read `playerCache` during rendering, which queues a request when data
 * is needed and re-renders them once it arrives. Portrait, name with level and mention are wrapped
 * in `PlayerMenu`, so a tap on them opens the same menu. `PlayerEntry` combines these parts in the
 * layout of `AvatarRow`.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { logger } from '@/core/logger';
import { HeroRules } from '@/hero/hero-rules';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AvatarTile } from '@/kit/tiles';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { playerStore } from '@/player/player-store';
import type { PlayerMenuContext } from './player-actions';
import { PlayerLevel, PlayerOnlineStatus } from './player-badges';
import { playerCache } from './player-cache';
import { isRealId } from './player-id';
import { PlayerMenu } from './player-menu';

interface PlayerAvatarButtonProps {
  playerId: string;
  context?: PlayerMenuContext;
  /**
   * Flips the portrait horizontally in left-to-right languages. It has no effect in right-to-left
   * ones.
   */
  mirror?: boolean;
  className?: string;
}

/** A tap opens the player menu. Senders of automatic messages aren't players and have no menu. */
export const PlayerAvatarButton = observer(function PlayerAvatarButton({
  playerId,
  context,
  mirror = false,
  className = 'w-12',
}: PlayerAvatarButtonProps) {
  const { t, rtl } = useTranslation();
  // Used for the plain tile as well as for the tappable wrapper, so both take up the same space in
  // a row.
  const look = mergeClassNames('shrink-0', className);
  // Comes before the cache lookup, which throws for an empty id. It also gives the sender "0" the
  // default portrait, because the cached record of that id has no avatar.
  if (!isRealId(playerId)) return <AvatarTile icon={HeroRules.icon(DEFAULT_AVATAR_ID)} className={look} />;
  // The name is empty until the player has loaded; the general label then stands in for it for
  // screen readers.
  const { avatarId, name } = playerCache.getPlayer(playerId);
  return (
    <PlayerMenu playerId={playerId} context={context}>
      <div className={mergeClassNames('relative cursor-pointer', look)}>
        <ScreenReaderText>{name || t.ui.player.avatar.ariaLabel}</ScreenReaderText>
        <AvatarTile
          icon={HeroRules.icon(avatarId)}
          className={mirror && !rtl ? '[&_.sprite]:-scale-x-100' : ''}
        />
        {playerId === playerStore.id && (
          <span className="absolute inset-x-0 bottom-0 rounded-b-md bg-black/60 text-center text-2xs">
            {t.ui.player.me}
          </span>
        )}
      </div>
    </PlayerMenu>
  );
});

/**
 * Has no check for an empty id, and the cache throws for one, so callers must pass an id. "0" is
 * allowed and renders no name.
 */
export const PlayerName = observer(function PlayerName({ id }: { id: string }) {
  const { t } = useTranslation();
  // `deleted` is tested first because the cache keeps the earlier name of a deleted player. A real
  // id without a name is still loading, or failed to load, and shows "…". The `bdi` element keeps
  // a name in another writing direction from reordering the text around it.
  const { deleted, name } = playerCache.getPlayer(id);
  // Senders of automatic messages have no name.
  return deleted ? <s>{t.ui.player.deleted}</s> : <bdi>{name || (isRealId(id) && '…')}</bdi>;
});

/**
 * The name and the level look up the same id separately, but the cache queues an id only once
 * while it is pending, so this costs one request.
 */
export const PlayerNameLevel = observer(({ id }: { id: string }) => (
  <PlayerMenu playerId={id}>
    <span className="inline-flex max-w-full min-w-0 cursor-pointer items-baseline gap-1.5">
      <span className="truncate font-semibold">
        <PlayerName id={id} />
      </span>
      <PlayerLevel level={playerCache.getPlayer(id).level} />
    </span>
  </PlayerMenu>
));

/**
 * Shares the name component, so a mention also shows "…" while loading and the crossed-out label
 * for a deleted player.
 */
export const PlayerMention = observer(({ id }: { id: string }) => (
  <PlayerMenu playerId={id}>
    <span className="cursor-pointer font-medium text-sky-300">
      @<PlayerName id={id} />
    </span>
  </PlayerMenu>
));

interface AvatarRowProps {
  avatar: ReactNode;
  name: ReactNode;
  /** Small line below the name. */
  children?: ReactNode;
}

/**
 * Flex items don't shrink below the width of their content by default. `min-w-0` lifts that limit
 * on the row and on the text column, so that a long name can be truncated instead of pushing the
 * row wider.
 */
export const AvatarRow = ({ avatar, name, children }: AvatarRowProps) => (
  <div data-testid="player-entry" className="flex min-w-0 flex-1 items-center gap-3">
    {avatar}
    <div className="flex min-w-0 flex-1 flex-col items-start gap-1">
      <div className="flex w-full flex-wrap items-center gap-x-2">{name}</div>
      <div className="flex w-full flex-wrap items-center gap-x-3 gap-y-1 text-xs">{children}</div>
    </div>
  </div>
);

interface PlayerEntryProps {
  playerId: string;
  context?: PlayerMenuContext;
  /** Shown next to the name. */
  mark?: ReactNode;
  /** Whether to show the combat power. */
  cp?: boolean;
  /**
   * "none" leaves the status out. The other two values are passed on as the mode of the online
   * status, which stays empty until the player has loaded.
   */
  status?: 'detail' | 'simple' | 'none';
  vip?: boolean;
  /** Shown below the name, after the online status and the combat power. */
  children?: ReactNode;
}

export const PlayerEntry = observer(function PlayerEntry({
  playerId,
  context,
  mark,
  cp = true,
  status = 'detail',
  vip = false,
  children,
}: PlayerEntryProps) {
  // Drops the whole row, including `mark` and `children`, and keeps an empty id away from the
  // cache lookup below.
  if (!isRealId(playerId)) {
    logger.debug('PlayerEntry: invalid playerId', playerId);
    return null;
  }
  // Combat power 0 hides its badge even when `cp` is set. The VIP badge depends on `vip` alone, so
  // it also receives level 0.
  const { combatPower, vipLevel } = playerCache.getPlayer(playerId);
  return (
    <AvatarRow
      avatar={<PlayerAvatarButton playerId={playerId} context={context} />}
      name={
        <>
          <PlayerNameLevel id={playerId} />
          {mark}
        </>
      }
    >
      {status !== 'none' && <PlayerOnlineStatus playerId={playerId} mode={status} />}
      {vip && <VipLevelBadge level={vipLevel} />}
      {cp && combatPower > 0 && <CombatPowerBadge value={combatPower} />}
      {children}
    </AvatarRow>
  );
});
