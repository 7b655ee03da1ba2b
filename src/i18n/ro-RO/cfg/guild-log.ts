/*
 * Romanian guild log messages, one template per GuildLogType member, tied to the enum by
 * enumTemplates.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Braces take values from the log entry, and square brackets then look up a player or an enum
 * text. With position 2, [enum:guildPosition.{position}] becomes [enum:guildPosition.2], so keep
 * braces inside brackets and leave both untranslated.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Numele breslei a fost schimbat în {name}',
  create: '[player:{leaderId}] a creat breasla {name}',
  demote: '[player:{playerId}] a fost retrogradat la [enum:guildPosition.{position}] de [player:{actorId}]',
  election: '[player:{newLeaderId}] a fost ales noul lider al breslei',
  join: '[player:{playerId}] s-a alăturat breslei',
  kickOut: '[player:{playerId}] a fost exclus din breaslă de [player:{actorId}]',
  killBoss: 'Membrii breslei s-au unit și au învins boss-ul etapei {cfgId}',
  promote: '[player:{playerId}] a fost promovat la [enum:guildPosition.{position}] de [player:{actorId}]',
  quit: '[player:{playerId}] a părăsit breasla',
  transfer: '[player:{leaderId}] a transferat conducerea breslei către [player:{newLeaderId}]',
});
