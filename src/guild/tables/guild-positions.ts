/*
 * Maps each guild position to its authorities: none for a member, `config` for an officer and all
 * seven destructured ones for a leader.
 */
import { GuildAuthority, GuildPosition } from '@/proto-enums';

const { transfer, kickOut, config, promote, demote, changeName, changeBadge } = GuildAuthority;

export const GUILD_AUTHORITIES: Readonly<Record<GuildPosition, readonly GuildAuthority[]>> = {
  [GuildPosition.member]: [],
  [GuildPosition.officer]: [config],
  [GuildPosition.leader]: [transfer, kickOut, config, promote, demote, changeName, changeBadge],
};
