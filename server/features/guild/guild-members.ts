/*
 * Manages the people in a guild: the member list, changes of position, kicks, the election of a
 * leader and the log. Requests aimed at another member first pass one shared check of authority
 * and target. Changes of position are then logged before the members are notified. An election is
 * only opened and joined here; these handlers don't decide it.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import * as m from '@/guild/messages';
import { GuildConfig } from '@/guild/tables/guild-config';
import { ErrorCode, GuildAuthority, GuildLogType, GuildPosition } from '@/proto-enums';
import { route } from '../../wire/routes';
import { connectionTimesOf } from '../../world/players';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import * as g from './guilds';

route(m.GuildMembersRequest, (player) => {
  const members = g.membersOf(g.ownGuild(player)).map((member) => {
    const { position, joinedAt, contribution } = g.membership(member);
    const { combatPower } = member.profile;
    return m.GuildMemberPb.create({ playerId: member.id, position, joinedAt, combatPower, contribution });
  });
  // Higher positions come first; the contribution decides only between members of equal position.
  members.sort((a, b) => b.position! - a.position! || b.contribution! - a.contribution!);
  return m.GuildMembersResponse.create({ members });
});

/**
 * Returns the guild, the target and the target's membership, or refuses. Authority is checked
 * first, so a player without it learns nothing about the target. A missing playerId matches nobody
 * and ends as member not found.
 */
function requireManagedMember(player: Player, authority: GuildAuthority, playerId?: string | null) {
  const guild = g.requireGuildAuthority(player, authority);
  if (playerId === player.id) refuse(ErrorCode.GUILD_CANNOT_KICK_SELF);
  const member =
    g.membersOf(guild).find(({ id }) => id === playerId) ?? refuse(ErrorCode.GUILD_MEMBER_NOT_FOUND);
  return { guild, member, membership: g.membership(member) };
}

function changePosition(player: Player, playerId: string | null | undefined, up: boolean) {
  const authority = up ? GuildAuthority.promote : GuildAuthority.demote;
  const { guild, membership } = requireManagedMember(player, authority, playerId);
  const [from, to] = [GuildPosition.member, GuildPosition.officer];
  // Moves only one step between member and officer. An officer can't be promoted further, and a
  // leader can't be demoted, so leadership changes hands through a transfer or an election.
  if (membership.position !== (up ? from : to)) refuse(ErrorCode.GUILD_INVALID_POSITION);
  membership.position = up ? to : from;
  const type = up ? GuildLogType.promote : GuildLogType.demote;
  g.addLog(guild, { type, playerId, position: membership.position, actorId: player.id });
  g.notifyMembers(guild);
}

route(m.GuildPromoteRequest, (player, { playerId }) => changePosition(player, playerId, true));
route(m.GuildDemoteRequest, (player, { playerId }) => changePosition(player, playerId, false));

route(m.GuildTransferRequest, (player, { playerId }) => {
  const { guild, member, membership } = requireManagedMember(player, GuildAuthority.transfer, playerId);
  membership.position = GuildPosition.leader;
  // The old leader becomes an ordinary member, not an officer. The shared check has ruled out a
  // transfer to oneself, which would end here with no leader at all.
  g.membership(player).position = GuildPosition.member;
  g.addLog(guild, { type: GuildLogType.transfer, leaderId: player.id, newLeaderId: member.id });
  g.notifyMembers(guild);
});

route(m.GuildKickOutRequest, (player, { playerId }) => {
  const { guild, member } = requireManagedMember(player, GuildAuthority.kickOut, playerId);
  g.addLog(guild, { type: GuildLogType.kickOut, playerId, actorId: player.id });
  g.leaveGuild(guild, member);
});

route(m.GuildElectionDataRequest, (player) => {
  const { election } = g.ownGuild(player);
  return m.GuildElectionDataResponse.create({
    election: election && m.GuildElectionPb.create({ ...election }),
  });
});

/** Makes the player a candidate for guild leader. The first candidate starts the election. */
route(m.GuildElectionRequest, (player) => {
  const guild = g.ownGuild(player);
  const leader = g.membersOf(guild).find((each) => g.membership(each).position === GuildPosition.leader);
  const { leaderAbsence } = resolve(GuildConfig).cfg;
  // Without a leader, an election can start at once. Otherwise the leader's last connection must
  // be at least leaderAbsence days ago.
  if (leader && Calendar.daysDiff(connectionTimesOf(leader).connectedAt) < leaderAbsence)
    refuse(ErrorCode.GUILD_LEADER_OFFLINE_TIME_NOT_MATCH);
  // Later candidates join the running election, so createdAt stays at the time of the first one.
  const { ids } = (guild.election ??= { createdAt: Date.now(), ids: [] });
  if (ids.includes(player.id)) refuse(ErrorCode.DUPLICATED_OPERATION);
  ids.push(player.id);
  g.notifyMembers(guild);
});

const LOG_PAGE = 20;

route(m.GuildLogsRequest, (player, { id }) => {
  const { log } = g.ownGuild(player);
  // The id of the last entry on one page asks for the next page; an empty id gives the first. This
  // needs ids that sort by age.
  const older = id ? log.filter((entry) => entry.id < id) : log;
  return m.GuildLogsResponse.create({
    logs: older
      .slice(0, LOG_PAGE)
      .map((entry) => m.GuildLogPb.create({ ...entry, data: JSON.stringify(entry.data) })),
    more: older.length > LOG_PAGE,
  });
});
