/*
 * Turns a leaderboard entry into a row. The leaderboard type decides what the entry's id means and
 * what stands beside the rank: a guild, a team or a player. Guild and team details are looked up
 * by id in facade caches, while the rank and the value come from the entry itself.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { GuildBadgeIcon, MemberCount } from '@/guild/screens/guild-facts';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { LeaderboardType } from '@/proto-enums';
import { guildFacadeCache } from '@/social/facades/guild-facade-cache';
import { teamArenaTeamCache } from '@/social/facades/team-arena-team-cache';
import { PlayerEntry, AvatarRow } from '@/social/player/player-entry';
import { TeamFacts } from '../../team-arena/screens/team-facts';
import type { LeaderboardRank } from '../leaderboard-store';
import { LeaderboardRankRow } from './leaderboard-rank-row';

/**
 * `bdi` isolates the direction of the name, so a right-to-left name doesn't reorder the text
 * around it.
 */
const Name = ({ children }: { children: ReactNode }) => (
  <bdi className="truncate font-semibold">{children}</bdi>
);

/**
 * Reads the cache in an observer of its own, so a change to observable guild data re-renders this
 * part and not the whole row.
 */
const GuildMain = observer(function GuildMain({ id }: { id: string }) {
  const { name, badge, memberCount, memberLimit } = guildFacadeCache.getGuild(id);
  return (
    <AvatarRow avatar={<GuildBadgeIcon badge={badge} className="size-12" />} name={<Name>{name}</Name>}>
      <MemberCount count={memberCount} limit={memberLimit} />
    </AvatarRow>
  );
});

const TeamMain = observer(({ id }: { id: string }) => <TeamFacts team={teamArenaTeamCache.getTeam(id)} />);

interface LeaderboardRowProps {
  type: LeaderboardType;
  row: LeaderboardRank;
  /** Makes the row larger if its rank is 1. */
  featured?: boolean;
}

export function LeaderboardRow({ type, row: { id, rank, value }, featured }: LeaderboardRowProps) {
  const { t } = useTranslation();
  const place = { rank, featured, valueLabel: t.enum.leaderboardType[type].desc };
  if (type === LeaderboardType.guild) {
    // The value of a guild entry is experience. The row shows the level derived from it, not the
    // number itself.
    const { level } = resolve(GuildLevelConfig).getByExp(value);
    return <LeaderboardRankRow {...place} main={<GuildMain id={id} />} value={level} />;
  }
  // Types other than guild and team arena use `id` as a player id.
  const main =
    type === LeaderboardType.teamArena ? (
      <TeamMain id={id} />
    ) : (
      <PlayerEntry playerId={id} cp={type !== LeaderboardType.combatPower} />
    );
  return <LeaderboardRankRow {...place} main={main} value={formatNumber(t, value)} />;
}
