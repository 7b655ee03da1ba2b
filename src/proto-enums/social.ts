export enum ChatChannel {
  PUBLIC = 0,
  GUILD = 1,
  PRIVATE = 2,
}

export enum ContactType {
  /** A friend request without a response. */
  PENDING = 0,
  FRIEND = 1,
  BLOCKED = 2,
  /** Unused. */
  APPROVABLE = 3,
}

export enum MailStatus {
  unread = 0,
  claimable = 1,
  read = 2,
  claimed = 3,
}

export enum MailType {
  adminSent = 0,
  arenaDaily = 1,
  arenaSeason = 2,
  starterReward = 3,
  treasureBossKiller = 4,
  treasureBossOwner = 5,
  treasureBossSeason = 6,
  userSent = 7,
  auctionSold = 8,
  teamArenaDaily = 9,
  teamArenaSeason = 10,
}

/**
 * The server sends one of these values when data has changed. The client then reloads the data or, for chats and mails,
 * only loads the new messages.
 */
export enum NoticeChannel {
  chatGuild = 0,
  chatPrivate = 1,
  chatPublic = 2,
  contact = 3,
  friendBoss = 4,
  guild = 6,
  mail = 7,
  worldBoss = 8,
}

/** What players can share in the chat. */
export enum ShareType {
  identifiedGear = 0,
  hero = 1,
  mount = 2,
  trinket = 3,
  guildInvite = 4,
  teamArenaInvite = 5,
  auctionListing = 6,
}

/** Why something that a player has shared in the chat (a hero, an item or an auction) is no longer available. */
export enum AuctionEndReason {
  expired = 0,
  destroyed = 1,
  delisted = 2,
  sold = 3,
  notFound = 4,
}

/** Texts that players can report as offensive. */
export enum TextCheckType {
  guildName = 0,
  playerName = 1,
  chat = 2,
  email = 3,
  communityPost = 4,
  communityComment = 5,
}

/** Why a player can't accept an invitation to a guild or team. */
export enum GuildJoinRefusal {
  alreadyMember = 0,
  full = 1,
  conditionNotMet = 2,
  notRecruiting = 3,
}

export enum GuildPosition {
  member = 0,
  officer = 1,
  leader = 2,
}

export enum GuildAuthority {
  transfer = 0,
  kickOut = 1,
  config = 2,
  promote = 3,
  demote = 4,
  changeName = 5,
  changeBadge = 6,
}

export enum GuildLogType {
  changeName = 0,
  create = 1,
  demote = 2,
  election = 3,
  join = 4,
  kickOut = 5,
  killBoss = 6,
  promote = 7,
  quit = 8,
  transfer = 9,
}
