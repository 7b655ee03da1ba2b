/*
 * Vietnamese guild log sentences, keyed by `GuildLogType` member name and bound to that enum by
 * `enumTemplates`.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * `playerId` is the member affected and `actorId` the one who acted, so swapping them reverses the
 * meaning. With player 7, position 2 and actor 3, `demote` becomes "[player:7] bị hạ chức xuống
 * [enum:guildPosition.2] bởi [player:3]", leaving tokens for names.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Tên Bang hội đã đổi thành {name}',
  create: '[player:{leaderId}] đã tạo bang hội {name}',
  demote: '[player:{playerId}] bị hạ chức xuống [enum:guildPosition.{position}] bởi [player:{actorId}]',
  election: '[player:{newLeaderId}] được bầu làm bang chủ mới',
  join: '[player:{playerId}] đã gia nhập bang hội',
  kickOut: '[player:{playerId}] bị xóa khỏi bang hội bởi [player:{actorId}]',
  killBoss: 'Thành viên Bang hội hợp sức đánh bại boss giai đoạn {cfgId}',
  promote: '[player:{playerId}] được thăng chức lên [enum:guildPosition.{position}] bởi [player:{actorId}]',
  quit: '[player:{playerId}] đã rời bang hội',
  transfer: '[player:{leaderId}] chuyển quyền bang hội cho [player:{newLeaderId}]',
});
