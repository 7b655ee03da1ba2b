/*
 * Builds the Turkish guild log sentences, one template per kind of entry. enumTemplates receives
 * the GuildLogType enum together with texts keyed by name, so the keys here must match the enum's
 * member names.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Placeholders go by name, which lets the Turkish sentence put the affected player before the one
 * who acted. In kickOut, playerId 7 and actorId 3 give "[player:7], [player:3] tarafından", that
 * is, 7 was removed by 3. In transfer, leaderId is the one who gives up the post.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Lonca adı {name} olarak değiştirildi',
  create: '[player:{leaderId}], {name} loncasını kurdu',
  demote:
    '[player:{playerId}], [player:{actorId}] tarafından [enum:guildPosition.{position}] rütbesine düşürüldü',
  election: '[player:{newLeaderId}] yeni Lonca Lideri seçildi',
  join: '[player:{playerId}] loncaya katıldı',
  kickOut: '[player:{playerId}], [player:{actorId}] tarafından loncadan atıldı',
  killBoss: 'Lonca üyeleri iş birliği yaparak {cfgId} numaralı bölüm sonu canavarını yendi',
  promote:
    '[player:{playerId}], [player:{actorId}] tarafından [enum:guildPosition.{position}] rütbesine yükseltildi',
  quit: '[player:{playerId}] loncadan ayrıldı',
  transfer: '[player:{leaderId}], lonca başkanlığını [player:{newLeaderId}] kişisine devretti',
});
