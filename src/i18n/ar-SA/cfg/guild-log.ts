/*
 * Turns guild events into Arabic sentences by pairing each key with a member name of GuildLogType.
 * Player ids stay in [player:…] tags and ranks are looked up through guildPosition, so no name is
 * written into the text itself.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * In demote, promote and kickOut, playerId is the member affected and actorId the one who acted;
 * swapping them reverses the meaning.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'تم تغيير اسم النقابة إلى {name}',
  create: '[player:{leaderId}] أنشأ نقابة {name}',
  demote: '[player:{playerId}] تم تخفيض رتبته إلى [enum:guildPosition.{position}] بواسطة [player:{actorId}]',
  election: '[player:{newLeaderId}] تم انتخابه قائدًا جديدًا للنقابة',
  join: '[player:{playerId}] انضم إلى النقابة',
  kickOut: '[player:{playerId}] تمت إزالته من النقابة بواسطة [player:{actorId}]',
  killBoss: 'اتحد أعضاء النقابة وهزموا زعيم المرحلة {cfgId}',
  promote: '[player:{playerId}] تمت ترقيته إلى [enum:guildPosition.{position}] بواسطة [player:{actorId}]',
  quit: '[player:{playerId}] غادر النقابة',
  transfer: '[player:{leaderId}] نقل قيادة النقابة إلى [player:{newLeaderId}]',
});
