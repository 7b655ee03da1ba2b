/*
 * Supplies the Japanese sentences of the guild log, keyed by the member names of GuildLogType.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Named slots sit inside tags: the position slot completes a path into the guildPosition texts, so
 * those titles are not repeated here.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'ギルド名が{name}に変更されました',
  create: '[player:{leaderId}]がギルド {name} を作成しました',
  demote: '[player:{playerId}]が[player:{actorId}]によって[enum:guildPosition.{position}]に降格されました',
  election: '[player:{newLeaderId}]が新しいギルドマスターに選出されました',
  join: '[player:{playerId}]がギルドに加入しました',
  kickOut: '[player:{playerId}]が[player:{actorId}]によってギルドから追放されました',
  killBoss: 'ギルドメンバーの協力により、ステージ{cfgId}のボスを撃破しました',
  promote: '[player:{playerId}]が[player:{actorId}]によって[enum:guildPosition.{position}]に昇格されました',
  quit: '[player:{playerId}]がギルドを脱退しました',
  transfer: '[player:{leaderId}]が[player:{newLeaderId}]にギルドマスターの権限を譲渡しました',
});
