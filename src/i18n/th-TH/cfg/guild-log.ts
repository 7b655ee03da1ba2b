/*
 * Thai texts for the events in a guild's log, keyed by the names of the GuildLogType members
 * instead of their numbers.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Values can complete a tag: a position of 2 turns [enum:guildPosition.{position}] into
 * [enum:guildPosition.2]. Placeholder names must stay as in English.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'เปลี่ยนชื่อกิลด์เป็น {name}',
  create: '[player:{leaderId}] สร้างกิลด์ {name}',
  demote: '[player:{actorId}] ลดตำแหน่ง [player:{playerId}] เป็น [enum:guildPosition.{position}]',
  election: '[player:{newLeaderId}] ได้รับเลือกเป็นหัวหน้ากิลด์คนใหม่',
  join: '[player:{playerId}] เข้าร่วมกิลด์',
  kickOut: '[player:{actorId}] เตะ [player:{playerId}] ออกจากกิลด์',
  killBoss: 'สมาชิกกิลด์ร่วมกันปราบบอสด่าน {cfgId}',
  promote: '[player:{actorId}] เลื่อนตำแหน่ง [player:{playerId}] เป็น [enum:guildPosition.{position}]',
  quit: '[player:{playerId}] ออกจากกิลด์',
  transfer: '[player:{leaderId}] โอนหัวหน้ากิลด์ให้ [player:{newLeaderId}]',
});
