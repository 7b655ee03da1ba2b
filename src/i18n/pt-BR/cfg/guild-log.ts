/*
 * Brazilian Portuguese guild log lines, tied to the log type enum by key name and filled with
 * named values.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Placeholders sit inside tokens, so playerId 42 turns [player:{playerId}] into [player:42]. Keep
 * the brackets and names intact when rewording; actorId is the member who acted, playerId the one
 * affected.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'O nome da guilda foi alterado para {name}',
  create: '[player:{leaderId}] criou a guilda {name}',
  demote: '[player:{playerId}] foi rebaixado para [enum:guildPosition.{position}] por [player:{actorId}]',
  election: '[player:{newLeaderId}] foi eleito o novo Líder da Guilda',
  join: '[player:{playerId}] entrou na guilda',
  kickOut: '[player:{playerId}] foi removido da guilda por [player:{actorId}]',
  killBoss: 'Os membros da guilda uniram forças e derrotaram o chefe do estágio {cfgId}',
  promote: '[player:{playerId}] foi promovido para [enum:guildPosition.{position}] por [player:{actorId}]',
  quit: '[player:{playerId}] saiu da guilda',
  transfer: '[player:{leaderId}] transferiu a liderança da guilda para [player:{newLeaderId}]',
});
