import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Le nom de la guilde a été changé en {name}',
  create: '[player:{leaderId}] a créé la guilde {name}',
  demote:
    '[player:{playerId}] a été rétrogradé au rang de [enum:guildPosition.{position}] par [player:{actorId}]',
  election: '[player:{newLeaderId}] a été élu nouveau chef de guilde',
  join: '[player:{playerId}] a rejoint la guilde',
  kickOut: '[player:{playerId}] a été exclu de la guilde par [player:{actorId}]',
  killBoss: "Les membres de la guilde ont vaincu le boss de l'étape {cfgId}",
  promote: '[player:{playerId}] a été promu [enum:guildPosition.{position}] par [player:{actorId}]',
  quit: '[player:{playerId}] a quitté la guilde',
  transfer: '[player:{leaderId}] a transféré la guilde à [player:{newLeaderId}]',
});
