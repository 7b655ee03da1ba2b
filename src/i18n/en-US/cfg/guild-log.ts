/*
 * Pairs the guild log types with English sentence templates, keyed by the names of the enum's
 * members.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * A placeholder may sit inside a bracket tag: with playerId 7, [player:{playerId}] becomes
 * [player:7], which stands for that player. Keep the tag and the placeholder names intact when
 * rewording.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Guild name changed to {name}',
  create: '[player:{leaderId}] created the {name} guild',
  demote: '[player:{playerId}] was demoted to [enum:guildPosition.{position}] by [player:{actorId}]',
  election: '[player:{newLeaderId}] was elected as the new Guild Leader',
  join: '[player:{playerId}] joined the guild',
  kickOut: '[player:{playerId}] was removed from the guild by [player:{actorId}]',
  killBoss: 'Guild members united and defeated stage boss {cfgId}',
  promote: '[player:{playerId}] was promoted to [enum:guildPosition.{position}] by [player:{actorId}]',
  quit: '[player:{playerId}] left the guild',
  transfer: '[player:{leaderId}] transferred guild leadership to [player:{newLeaderId}]',
});
