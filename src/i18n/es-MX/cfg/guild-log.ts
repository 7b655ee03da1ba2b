/*
 * Provides the Spanish guild log sentences, keyed by name and paired with GuildLogType through
 * enumTemplates.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Named placeholders must match the fields of the log entry. Some sit inside a tag, so the id is
 * filled into the reference: with position 2, the tag in promote reads [enum:guildPosition.2].
 * Keep the brackets and prefixes intact when rewording.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'El nombre del gremio cambió a {name}',
  create: '[player:{leaderId}] creó el gremio {name}',
  demote: '[player:{playerId}] fue degradado a [enum:guildPosition.{position}] por [player:{actorId}]',
  election: '[player:{newLeaderId}] fue elegido como el nuevo líder del gremio',
  join: '[player:{playerId}] se unió al gremio',
  kickOut: '[player:{playerId}] fue expulsado del gremio por [player:{actorId}]',
  killBoss: 'Los miembros del gremio se unieron y derrotaron al jefe de la etapa {cfgId}',
  promote: '[player:{playerId}] fue ascendido a [enum:guildPosition.{position}] por [player:{actorId}]',
  quit: '[player:{playerId}] abandonó el gremio',
  transfer: '[player:{leaderId}] transfirió el liderazgo del gremio a [player:{newLeaderId}]',
});
