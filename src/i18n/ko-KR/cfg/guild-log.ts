import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

export const guildLog = enumTemplates(GuildLogType, {
  changeName: '길드명이 {name}(으)로 변경되었어요',
  create: '[player:{leaderId}]님이 {name} 길드를 생성했어요',
  demote:
    '[player:{playerId}]님이 [player:{actorId}]님에 의해 [enum:guildPosition.{position}]으로 강등되었어요',
  election: '[player:{newLeaderId}]님이 새로운 길드장으로 선출되었어요',
  join: '[player:{playerId}]님이 길드에 가입했어요',
  kickOut: '[player:{playerId}]님이 [player:{actorId}]님에 의해 길드에서 추방되었어요',
  killBoss: '길드원들이 힘을 합쳐 스테이지 {cfgId} 보스를 처치했어요',
  promote:
    '[player:{playerId}]님이 [player:{actorId}]님에 의해 [enum:guildPosition.{position}]으로 승급되었어요',
  quit: '[player:{playerId}]님이 길드를 탈퇴했어요',
  transfer: '[player:{leaderId}]님이 길드장직을 [player:{newLeaderId}]님에게 양도했어요',
});
