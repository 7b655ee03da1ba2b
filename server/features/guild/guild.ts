/*
 * Answers the guild requests of players and one command that adds guild experience. The handlers
 * share the guild records and the memberships of the guilds module. A handler that changes
 * something checks the request first, where a refusal ends it, then takes the cost if there is
 * one, and only then edits the guild. Most changes are logged or announced to the members, and
 * responses are built last, because member count, leader and level are calculated from the current
 * state.
 */
import { CmdChangeGuildResultPb } from '@/alias/cmd-results';
import { CmdChangeGuildPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { displayWidth } from '@/core/texts';
import { DAY_MS } from '@/core/time-units';
import { joinCond } from '@/guild/join-cond';
import * as m from '@/guild/messages';
import { GUILD_BADGES } from '@/guild/tables/guild-badges';
import { GuildConfig, HIGHEST_MIN_CP, MAX_NOTICE_LENGTH } from '@/guild/tables/guild-config';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import { isName } from '@/player/name-rule';
import {
  CmdSource,
  ErrorCode,
  FeatureType,
  GuildAuthority,
  GuildLogType,
  GuildPosition,
} from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { GAME_LIMITS } from '@/rules/game-limits';
import { requireCond } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { bossRecord, claimsOf, bossTimesToday } from './guild-boss';
import * as g from './guilds';

/**
 * The index in a list request is an offset in guilds, not a page number, so the second page starts
 * at index 8.
 */
const PAGE = 8;

/**
 * Only this record carries the notice. The facade below leaves it out and is used for lists.
 */
const guildRecord = (guild: g.Guild) => m.GuildPb.create({ ...g.publicDataOf(guild), notice: guild.notice });
const facadeRecord = (guild: g.Guild) => m.GuildFacadePb.create(g.publicDataOf(guild));

/**
 * The stored boss counter belongs to the day of `challengedAt`, so the record takes the number
 * from bossTimesToday instead of the membership field.
 */
export const memberRecord = (player: Player) => {
  const { position, joinedAt, donateAt, contribution, joinedBossId } = g.membership(player);
  const own = { position, joinedAt, donateAt, contribution, joinedBossId };
  return m.GuildPlayerPb.create({ playerId: player.id, challengeTimes: bossTimesToday(player), ...own });
};

const guildDataOf = (guild: g.Guild, player: Player) => ({
  guild: guildRecord(guild),
  boss: bossRecord(guild),
  player: memberRecord(player),
});

// A player without a guild gets an empty response here, not an error as with `ownGuild`.
route(m.GuildDataRequest, (player) => {
  const guild = g.guildOf(player);
  if (!guild) return m.GuildDataResponse.create({});
  return m.GuildDataResponse.create({ ...guildDataOf(guild, player), claims: claimsOf(guild, player) });
});

// Guilds with the most experience come first. With 20 guilds, index 8 returns eight and `more` is
// true, while index 16 ends at 24, returns the last four and sets `more` to false.
route(m.GuildListRequest, (_, { index }) => {
  const all = Object.values(g.guilds()).sort((a, b) => b.exp - a.exp);
  const end = (index ?? 0) + PAGE;
  const guilds = all.slice(index ?? 0, end).map(facadeRecord);
  return m.GuildListResponse.create({ guilds, more: all.length > end });
});

// Unknown ids are left out of the answer, because flatMap drops the empty array.
route(m.GuildListByIdsRequest, (_, { ids }) =>
  m.GuildListByIdsResponse.create({
    guilds: (ids ?? []).flatMap((id) => ownEntry(g.guilds(), id) ?? []).map(facadeRecord),
  }),
);

/**
 * Names are compared exactly, and the guild's own present name counts as taken too.
 */
function checkName(name?: string | null): asserts name is string {
  if (!name || !isName(name)) refuse(ErrorCode.GUILD_NAME_INVALID_FORMAT);
  if (Object.values(g.guilds()).some((guild) => guild.name === name)) refuse(ErrorCode.GUILD_NAME_EXISTS);
}

function checkBadge(badge?: number | null): asserts badge is number {
  if (!GUILD_BADGES.includes(badge!)) refuse(ErrorCode.BAD_REQUEST);
}

function requireCanJoinGuild(player: Player) {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.guild).cond);
  if (g.guildOf(player)) refuse(ErrorCode.GUILD_IS_ALREADY_A_MEMBER);
}

route(m.GuildCreateRequest, (player, { name, badge }) => {
  requireCanJoinGuild(player);
  checkName(name);
  checkBadge(badge);
  // The cost is taken after the checks, so a bad name or badge costs nothing, and before the guild
  // exists, so a refused payment leaves no guild behind.
  const results = apply(player, CmdSource.GUILD_CREATE, resolve(GuildConfig).cfg.createCost);
  const guild = g.newGuild({ id: world().nextId(), name, badge });
  g.guilds()[guild.id] = guild;
  // The founder must join before the response is built, since memberCount and leaderId come from
  // the players' data.
  g.joinGuild(guild, player, GuildPosition.leader);
  g.addLog(guild, { type: GuildLogType.create, leaderId: player.id, name });
  return m.GuildCreateResponse.create({ ...guildDataOf(guild, player), results });
});

route(m.GuildJoinRequest, (player, { id }) => {
  requireCanJoinGuild(player);
  const guild = ownEntry(g.guilds(), id) ?? refuse(ErrorCode.GUILD_NOT_FOUND);
  // This is a full 24 hours from the moment of quitting, not the next calendar day. Players who
  // never quit have 0 here and pass.
  if (Date.now() < g.membership(player).quitAt + DAY_MS) refuse(ErrorCode.GUILD_REJOIN_TIME_LIMIT);
  const { memberLimit } = resolve(GuildLevelConfig).getByExp(guild.exp);
  // The player isn't counted yet, so a guild that already has `memberLimit` members is full.
  if (g.membersOf(guild).length >= memberLimit) refuse(ErrorCode.GUILD_IS_FULL);
  requireCond(player, joinCond(guild));
  g.joinGuild(guild, player);
  g.addLog(guild, { type: GuildLogType.join, playerId: player.id });
  g.notifyMembers(guild);
  return m.GuildJoinResponse.create(guildDataOf(guild, player));
});

route(m.GuildQuitRequest, (player) => {
  const guild = g.ownGuild(player);
  const leads = g.membership(player).position === GuildPosition.leader;
  // A leader can go only as the last member, and leaveGuild then deletes the empty guild.
  if (leads && g.membersOf(guild).length > 1) refuse(ErrorCode.GUILD_LEADER_QUIT_NON_EMPTY_ERROR);
  g.membership(player).quitAt = Date.now();
  g.addLog(guild, { type: GuildLogType.quit, playerId: player.id });
  g.leaveGuild(guild, player);
});

/**
 * A missing value counts as 0. Fractions and NaN fail, and both bounds are allowed.
 */
const isWithin = (value: number | null | undefined, max: number) =>
  Number.isInteger(value ?? 0) && (value ?? 0) >= 0 && (value ?? 0) <= max;

route(m.GuildConfigRequest, (player, { minCp, minLevel, notice }) => {
  const guild = g.requireGuildAuthority(player, GuildAuthority.config);
  const valid = isWithin(minCp, HIGHEST_MIN_CP) && isWithin(minLevel, GAME_LIMITS.player.maxLevel);
  if (!valid || displayWidth(notice ?? '') > MAX_NOTICE_LENGTH) refuse(ErrorCode.BAD_REQUEST);
  // Omitted settings are reset, not kept: a request with only a notice sets both minimums to 0.
  Object.assign(guild, { minCp: minCp ?? 0, minLevel: minLevel ?? 0, notice: notice ?? '' });
  g.notifyMembers(guild);
  return m.GuildConfigResponse.create({ guild: guildRecord(guild) });
});

route(m.GuildChangeNameRequest, (player, { name }) => {
  const guild = g.requireGuildAuthority(player, GuildAuthority.changeName);
  checkName(name);
  // Paying comes after the name check and before the rename, so a refusal at either step keeps the
  // old name.
  const results = apply(player, CmdSource.GUILD_CHANGE_NAME, resolve(GuildConfig).cfg.changeNameCost);
  guild.name = name;
  g.addLog(guild, { type: GuildLogType.changeName, name });
  g.notifyMembers(guild);
  return m.GuildChangeNameResponse.create({ results });
});

route(m.GuildChangeBadgeRequest, (player, { badge }) => {
  const guild = g.requireGuildAuthority(player, GuildAuthority.changeBadge);
  checkBadge(badge);
  guild.badge = badge;
  g.notifyMembers(guild);
});

// The level is derived from `exp` when it is needed, so no level has to be updated here.
onCommand(CmdChangeGuildPb, (player, { exp }) => {
  const guild = g.ownGuild(player);
  guild.exp += exp ?? 0;
  return CmdChangeGuildResultPb.create({ guildId: guild.id, exp: guild.exp });
});
