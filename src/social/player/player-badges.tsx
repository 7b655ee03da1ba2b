/*
 * Renders the small pieces that describe a player: relation, level, strength and presence. The
 * summary and `PlayerOnlineStatus` look the player up in `playerCache`, which returns a blank
 * record at once and requests the data in the background. Because they are MobX observers, they
 * render again when the record is filled. `OnlineStatus` takes a player object instead and does no
 * lookup of its own.
 */
import { observer } from 'mobx-react-lite';
import { ServerClock } from '@/core/server-clock';
import { guildStore } from '@/guild/guild-store';
import { guildMemberStore } from '@/guild/members/guild-member-store';
import { HeroRules } from '@/hero/hero-rules';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';
import { mergeClassNames } from '@/kit/class-names';
import { AvatarTile } from '@/kit/tiles';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { useSyncStores } from '@/page/use-sync-stores';
import { playerStore } from '@/player/player-store';
import { ContactType } from '@/proto-enums';
import { contactStore } from '../contact/contact-store';
import { playerCache } from './player-cache';
import { formatLastSeen, presenceOf } from './presence';

/**
 * Kept outside the component so that each render passes the same array to the hook.
 */
const GUILD_STORES = [guildStore, guildMemberStore];

interface PlayerIdProps {
  playerId: string;
}

/** Level 0 means that the player hasn't been loaded yet. */
export const PlayerLevel = ({ level }: { level: number }) =>
  level > 0 && (
    <span dir="ltr" className="text-xs whitespace-nowrap text-muted-foreground">
      Lv.{level}
    </span>
  );

export const PlayerBadges = observer(function PlayerBadges({ playerId }: PlayerIdProps) {
  const { t } = useTranslation();
  useSyncStores(GUILD_STORES, !guildStore.guild);
  // Conditions that don't hold leave a falsy entry, which the rendering below skips. A friend who
  // is also found in the guild member store gets two badges, in this order. The text doubles as
  // the React key, so the labels must differ from each other.
  const badges = [
    playerId === playerStore.id && t.ui.player.me,
    contactStore.contactType(playerId) === ContactType.FRIEND && t.enum.contactType[ContactType.FRIEND],
    guildMemberStore.find(playerId) && t.ui.guild.member.badge,
  ];
  return (
    <span className="flex flex-wrap justify-end gap-1">
      {badges.map((text) => text && <Badge key={text}>{text}</Badge>)}
    </span>
  );
});

interface OnlineStatusProps {
  player: Parameters<typeof presenceOf>[0];
  /** "detail" shows when the player was last online, "simple" only whether the player is online now. */
  mode?: 'detail' | 'simple';
  className?: string;
}

export const OnlineStatus = observer(function OnlineStatus({
  player,
  mode = 'detail',
  className,
}: OnlineStatusProps) {
  const { t } = useTranslation();
  // Read once per render, so that the colour of the dot and the "last seen" text are based on the
  // same moment.
  const { now } = ServerClock;
  const { online, lastSeen } = presenceOf(player, now);
  // In "simple" mode the word is visible text and the dot needs no label. In "detail" mode the
  // text shows a time instead, so the dot carries the word for screen readers. This way the word
  // isn't announced twice.
  const word = t.ui.player.status[online ? 'online' : 'offline'];
  return (
    <span
      className={mergeClassNames(
        'inline-flex items-center gap-1.5 text-xs whitespace-nowrap text-muted-foreground',
        className,
      )}
    >
      <span
        role={mode === 'detail' ? 'img' : undefined}
        aria-label={mode === 'detail' ? word : undefined}
        className={mergeClassNames('size-2 rounded-full', online ? 'bg-emerald-400' : 'bg-stone-500')}
      />
      {mode === 'detail' ? formatLastSeen(t, lastSeen, now) : word}
    </span>
  );
});

/** Shows nothing until the player has been loaded. */
export const PlayerOnlineStatus = observer(
  ({ playerId, mode }: PlayerIdProps & Pick<OnlineStatusProps, 'mode'>) => {
    const player = playerCache.getPlayer(playerId);
    // A blank record has `connectedAt` 0. The comparison turns that into false, which React
    // doesn't render, whereas a bare 0 would appear as text.
    return player.connectedAt > 0 && <OnlineStatus player={player} mode={mode} />;
  },
);

export const PlayerSummary = observer(function PlayerSummary({ playerId }: PlayerIdProps) {
  // Before the data arrives, level and VIP level are 0 and their badges stay hidden, while the
  // combat power badge is already there with the value 0.
  const { avatarId, level, combatPower, vipLevel } = playerCache.getPlayer(playerId);
  return (
    <div className="flex items-center gap-4">
      <AvatarTile icon={HeroRules.icon(avatarId)} className="w-16 shrink-0" />
      <div className="flex flex-col gap-2">
        <div className="flex flex-wrap items-center gap-x-4 gap-y-1">
          <PlayerLevel level={level} />
          <CombatPowerBadge value={combatPower} />
          {vipLevel > 0 && <VipLevelBadge level={vipLevel} />}
        </div>
        <PlayerOnlineStatus playerId={playerId} mode="simple" />
      </div>
    </div>
  );
});
