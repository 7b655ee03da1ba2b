/*
 * Keeps the world's guilds in a record by id and answers requests for the player's own guild, for
 * guilds by id and for the player's buffs. Membership is the guildId on the player's profile;
 * position, level and member count are not stored but worked out when a request comes in. The
 * command at the end adds exp, and the next read turns the new total into a level.
 */
import { CmdChangeGuildResultPb } from '@/alias/cmd-results';
import { CmdChangeGuildPb } from '@/alias/commands';
import {
  GuildBuffListRequest,
  GuildBuffListResponse,
  GuildBuffPb,
  GuildDataRequest,
  GuildDataResponse,
  GuildListByIdsRequest,
  GuildListByIdsResponse,
  GuildFacadePb,
  GuildPb,
  GuildPlayerPb,
} from '@/guild/messages';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import { ErrorCode, GuildPosition } from '@/proto-enums';
import { resolve } from '@/core/container';
import { onCommand } from '../engine';
import { refuse } from '../refusal';
import { route } from '../routes';
import { type Player, playerPart, world, worldPart } from '../world';

/** It was there before all players; its first member leads it. */
export const FIRST_GUILD_ID = '100000000000000001';

interface Guild {
  id: string;
  name: string;
  badge: number;
  notice: string;
  exp: number;
  /**
   * Empty until a member asks for the guild's data, then that member's id.
   */
  leaderId: string;
  minLevel: number;
  minCp: number;
}

const guilds = worldPart<Record<string, Guild>>('guilds', () => ({
  [FIRST_GUILD_ID]: {
    id: FIRST_GUILD_ID,
    name: 'Duskwardens',
    badge: 1003,
    notice: 'Every lantern counts.',
    exp: 620,
    leaderId: '',
    minLevel: 21,
    minCp: 0,
  },
}));

/** Of the player in the guild that the player's record names. */
const membership = playerPart('guild', () => ({
  joinedAt: Date.now(),
  donateAt: 0,
  challengeTimes: 0,
  contribution: 0,
}));

/** The levels of the player's own buffs. */
export const guildBuffs = playerPart<Record<number, number>>('guildBuffs', () => ({}));
export const guildBuffRecords = (player: Player) =>
  Object.entries(guildBuffs(player)).map(([cfgId, level]) =>
    GuildBuffPb.create({ cfgId: Number(cfgId), level }),
  );

/**
 * Gives undefined if the player has no guild or the record has no guild with that id.
 */
const ownGuild = ({ profile }: Player): Guild | undefined => guilds()[profile.guildId];

/**
 * The count goes through all players of the world, so it follows a changed guildId without further
 * bookkeeping.
 */
const seen = (guild: Guild) => ({
  ...guild,
  level: resolve(GuildLevelConfig).getByExp(guild.exp).level,
  memberCount: Object.values(world().players).filter(({ profile }) => profile.guildId === guild.id).length,
});

route(GuildDataRequest, (player) => {
  const guild = ownGuild(player);
  if (!guild) return GuildDataResponse.create({});
  // This has to come before the position is worked out, or the first member would be told they are
  // an ordinary one.
  guild.leaderId ||= player.id;
  const position = guild.leaderId === player.id ? GuildPosition.leader : GuildPosition.member;
  return GuildDataResponse.create({
    guild: GuildPb.create(seen(guild)),
    player: GuildPlayerPb.create({ ...membership(player), playerId: player.id, position }),
  });
});

route(GuildListByIdsRequest, (_, { ids }) =>
  GuildListByIdsResponse.create({
    guilds: (ids ?? []).flatMap((id) => {
      // An unknown id adds nothing, so the answer can be shorter than the list of ids.
      const guild = guilds()[id];
      if (!guild) return [];
      const { notice: _notice, ...facade } = seen(guild);
      return GuildFacadePb.create(facade);
    }),
  }),
);

route(GuildBuffListRequest, (player) => GuildBuffListResponse.create({ buffs: guildBuffRecords(player) }));

onCommand(CmdChangeGuildPb, (player, { exp }) => {
  const guild = ownGuild(player) ?? refuse(ErrorCode.GUILD_NOT_A_MEMBER);
  guild.exp += exp ?? 0;
  // Returns the new total and not the gain: 620 with a gain of 1000 gives 1620.
  return CmdChangeGuildResultPb.create({ guildId: guild.id, exp: guild.exp });
});
