/*
 * Chinese sentences for guild log events, tied to GuildLogType by member name. Braces mark the
 * event's values, and tags wrap some of them: promote and demote put {position} inside an enum
 * tag, so the rank comes from the guildPosition texts.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

export const guildLog = enumTemplates(GuildLogType, {
  changeName: '公会名称改为了{name}',
  create: '[player:{leaderId}] 创建了 {name} 公会',
  demote: '[player:{playerId}]被[player:{actorId}]降级为[enum:guildPosition.{position}]',
  election: '[player:{newLeaderId}]竞选成了新任会长',
  join: '[player:{playerId}]加入了公会',
  kickOut: '[player:{playerId}]被[player:{actorId}]请离了公会',
  killBoss: '公会成员齐心协力战胜了{cfgId}号关卡首领',
  promote: '[player:{playerId}]被[player:{actorId}]提升为[enum:guildPosition.{position}]',
  quit: '[player:{playerId}]退出了公会',
  transfer: '[player:{leaderId}]将公会移交给了[player:{newLeaderId}]',
});
