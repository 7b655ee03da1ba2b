import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'La gilda ora si chiama {name}',
  create: '[player:{leaderId}] ha fondato la gilda {name}',
  demote: '[player:{playerId}] è stato degradato a [enum:guildPosition.{position}] da [player:{actorId}]',
  election: '[player:{newLeaderId}] è stato eletto nuovo Capo gilda',
  join: '[player:{playerId}] è entrato nella gilda',
  kickOut: '[player:{playerId}] è stato espulso dalla gilda da [player:{actorId}]',
  killBoss: 'I membri della gilda hanno unito le forze e sconfitto il boss della fase {cfgId}',
  promote: '[player:{playerId}] è stato promosso a [enum:guildPosition.{position}] da [player:{actorId}]',
  quit: '[player:{playerId}] ha lasciato la gilda',
  transfer: '[player:{leaderId}] ha ceduto la guida della gilda a [player:{newLeaderId}]',
});
