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
  /** The values that the client's text of the entry wants. */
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
  /** The newest first. */
  log: LogEntry[];
}

/** The player's place in the guild that the player's record names. */
export const membership = definePlayerData('membership', () => ({
  position: GuildPosition.member,
  joinedAt: Date.now(),
  donateAt: 0,
  contribution: 0,
  /** Fights with the boss on the day of the last one. */
  challengeTimes: 0,
  challengedAt: 0,
  /** The boss that the guild fought then. */
  joinedBossId: 1,
  /** When the player last left a guild without being sent away. */
  quitAt: 0,
}));

export const guilds = defineWorldData<Record<string, Guild>>('guildHalls', () => createBotGuilds());

/** The players whom the server plays; they come into the world with their guilds. */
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

/** An election is over at the end of its last day: the candidate who has given most leads from then on. */
function endElection(guild: Guild) {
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
  if (guild) endElection(guild);
});

/** The player's guild, with what the server's own players have done meanwhile. */
export function guildOf({ profile }: Player): Guild | undefined {
  const guild = guilds()[profile.guildId];
  if (guild) playBotDay(guild);
  return guild;
}

export const ownGuild = (player: Player) => guildOf(player) ?? refuse(ErrorCode.GUILD_NOT_A_MEMBER);

/** The guild of a player whose position there allows something. */
export function guildWithAuthority(player: Player, authority: GuildAuthority) {
  const guild = ownGuild(player);
  if (!GUILD_AUTHORITIES[membership(player).position].includes(authority))
    refuse(ErrorCode.GUILD_PERMISSION_DENIED);
  return guild;
}

/** What everyone may see of a guild. */
export function facadeOf(guild: Guild) {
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

/** Tells the members, and others whom it concerns, that something has changed. */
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
  // Donations and fights of today count, whatever guild they were for.
  Object.assign(own, { position, joinedAt: Date.now(), contribution: 0, joinedBossId: guild.boss.level });
  player.profile.guildId = guild.id;
}

/** A guild ends with its last member. */
export function leaveGuild(guild: Guild, player: Player) {
  player.profile.guildId = '0';
  membership(player).position = GuildPosition.member;
  if (guild.election) guild.election.ids = guild.election.ids.filter((id) => id !== player.id);
  if (!membersOf(guild).length) delete guilds()[guild.id];
  notifyMembers(guild, player);
}
