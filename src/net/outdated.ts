import { ErrorCode } from '@/proto-enums';

/** What the player lacks, has written or may not do, and a server in trouble. */
const NO_NEWS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.ERROR,
  ErrorCode.ERROR_NETWORK,
  ErrorCode.PERMISSION_DENIED,
  ErrorCode.OPERATION_TOO_FREQUENT,
  ErrorCode.USER_SUSPENDED,
  ErrorCode.SENSITIVE_CONTENT,
  ErrorCode.PLAYER_IS_MUTED,
  ErrorCode.PLAYER_BOUNTY_POINT_INSUFFICIENT,
  ErrorCode.PLAYER_CRYSTAL_INSUFFICIENT,
  ErrorCode.PLAYER_DIAMOND_INSUFFICIENT,
  ErrorCode.PLAYER_GOLD_INSUFFICIENT,
  ErrorCode.PLAYER_HERO_EXP_INSUFFICIENT,
  ErrorCode.PLAYER_SUMMON_SHARD_INSUFFICIENT,
  ErrorCode.PLAYER_NAME_EXISTS,
  ErrorCode.PLAYER_NAME_INVALID_FORMAT,
  ErrorCode.GUILD_NAME_EXISTS,
  ErrorCode.GUILD_NAME_INVALID_FORMAT,
]);

/** The screen offered what the server refuses, so it shows something that has changed elsewhere. */
export const isOutdated = (refusal: ErrorCode) => !NO_NEWS.has(refusal);
