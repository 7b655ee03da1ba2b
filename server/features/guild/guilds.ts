import { resolve } from '@/core/container';
import { GuildConfig } from '@/guild/tables/guild-config';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import { GUILD_AUTHORITIES } from '@/guild/tables/guild-positions';
import { ErrorCode, type GuildAuthority, GuildLogType, GuildPosition, NoticeChannel } from '@/proto-enums';
import { EvictUpdateMessage } from '@/social/chat/messages';
import { push } from '../../wire/main-channel';
import { beforePlayerRequest } from '../../wire/routes';
import { isBot, isDeleted } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { type Boss, newBoss } from './boss';
import { createBotGuilds, playBotDay } from './bot-guilds';

interface LogEntry {
  id: string;
  createdAt: number;
  /** Values for the text of this entry. */
  data: { type: GuildLogType; [name: string]: unknown };
}

export interface Guild {
  id: string;
  name: string;
  badge: number;
  notice: string;
  exp: number;
  minLevel: number;
  minCp: number;
  boss: Boss;
  election?: { createdAt: number; ids: string[] };
  /** The newest entry is first. */
  log: LogEntry[];
}

/** The player's data as a guild member. The id of the guild is in `profile.guildId`. */
export const membership = definePlayerData('membership', () => ({
  position: GuildPosition.member,
  joinedAt: Date.now(),
  donateAt: 0,
  contribution: 0,
  /** Number of boss battles on the day of `challengedAt`. */
  challengeTimes: 0,
  challengedAt: 0,
  /** Level of the guild's boss when the player joined. */
  joinedBossId: 1,
  /** When the player last left a guild voluntarily. */
  quitAt: 0,
}));

export const guilds = defineWorldData<Record<string, Guild>>('guildHalls', () => createBotGuilds());

/** Returns all bots. Calls `guilds` first, which creates the bots of a new world. */
export function botPlayers(): Player[] {
  guilds();
  return Object.values(world().players).filter(isBot);
}

export const newGuild = (guild: Pick<Guild, 'id' | 'name' | 'badge'> & Partial<Guild>): Guild => ({
  notice: '',
  exp: 0,
  minLevel: 0,
  minCp: 0,
  boss: newBoss(1),
  log: [],
  ...guild,
});

export const membersOf = ({ id }: Guild) =>
  Object.values(world().players).filter((player) => player.profile.guildId === id && !isDeleted(player));

const leaderOf = (guild: Guild) =>
  membersOf(guild).find((player) => membership(player).position === GuildPosition.leader);

/** The candidate with the highest contribution becomes the leader. */
function endElectionIfDue(guild: Guild) {
  const { election } = guild;
  if (!election || resolve(GuildConfig).electionEnd(election.createdAt) > Date.now()) return;
  delete guild.election;
  const [winner] = membersOf(guild)
    .filter(({ id }) => election.ids.includes(id))
    .sort((a, b) => membership(b).contribution - membership(a).contribution);
  if (!winner) return;
  const before = leaderOf(guild);
  if (before) membership(before).position = GuildPosition.member;
  membership(winner).position = GuildPosition.leader;
  addLog(guild, { type: GuildLogType.election, newLeaderId: winner.id });
  notifyMembers(guild);
}

beforePlayerRequest(({ profile }) => {
  const guild = profile.guildId === '0' ? undefined : guilds()[profile.guildId];
  if (guild) endElectionIfDue(guild);
});

/** Returns the player's guild. The first call of a day also makes the guild's bots donate and attack the boss. */
export function guildOf({ profile }: Player): Guild | undefined {
  const guild = guilds()[profile.guildId];
  if (guild) playBotDay(guild);
  return guild;
}

export const ownGuild = (player: Player) => guildOf(player) ?? refuse(ErrorCode.GUILD_NOT_A_MEMBER);

export function requireGuildAuthority(player: Player, authority: GuildAuthority) {
  const guild = ownGuild(player);
  if (!GUILD_AUTHORITIES[membership(player).position].includes(authority))
    refuse(ErrorCode.GUILD_PERMISSION_DENIED);
  return guild;
}

export function publicDataOf(guild: Guild) {
  const { id, name, badge, exp, minLevel, minCp } = guild;
  return {
    id,
    name,
    badge,
    exp,
    minLevel,
    minCp,
    level: resolve(GuildLevelConfig).getByExp(exp).level,
    memberCount: membersOf(guild).length,
    leaderId: leaderOf(guild)?.id ?? '',
  };
}

/** Makes the clients of all members and `others` reload the guild. */
export function notifyMembers(guild: Guild, ...others: Player[]) {
  const notice = EvictUpdateMessage.create({ type: NoticeChannel.guild });
  for (const player of [...membersOf(guild), ...others]) push(player, notice);
}

const KEPT_LOGS = 200;

export function addLog(guild: Guild, data: LogEntry['data']) {
  const entry = { id: world().nextId(), createdAt: Date.now(), data };
  guild.log = [entry, ...guild.log].slice(0, KEPT_LOGS);
}

export function joinGuild(guild: Guild, player: Player, position = GuildPosition.member) {
  const own = membership(player);
  // Don't reset today's donation and boss battles: their limits still apply in the new guild.
  Object.assign(own, { position, joinedAt: Date.now(), contribution: 0, joinedBossId: guild.boss.level });
  player.profile.guildId = guild.id;
}

export function leaveGuild(guild: Guild, player: Player) {
  player.profile.guildId = '0';
  membership(player).position = GuildPosition.member;
  if (guild.election) guild.election.ids = guild.election.ids.filter((id) => id !== player.id);
  if (!membersOf(guild).length) delete guilds()[guild.id];
  notifyMembers(guild, player);
}
