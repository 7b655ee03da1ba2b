/*
 * Builds Traditional Chinese guild log sentences, one template for each listed GuildLogType name.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Placeholders are named, so word order may change freely but the names may not. {position} is
 * filled inside the enum tag.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: '公會名稱改為了{name}',
  create: '[player:{leaderId}] 建立了 {name} 公會',
  demote: '[player:{playerId}]被[player:{actorId}]降級為[enum:guildPosition.{position}]',
  election: '[player:{newLeaderId}]競選成了新任會長',
  join: '[player:{playerId}]加入了公會',
  kickOut: '[player:{playerId}]被[player:{actorId}]請離了公會',
  killBoss: '公會成員齊心協力戰勝了{cfgId}號關卡首領',
  promote: '[player:{playerId}]被[player:{actorId}]提升為[enum:guildPosition.{position}]',
  quit: '[player:{playerId}]退出了公會',
  transfer: '[player:{leaderId}]將公會移交給了[player:{newLeaderId}]',
});
