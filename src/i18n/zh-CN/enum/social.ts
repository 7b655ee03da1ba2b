/*
 * Chinese labels for sign-in providers, chat channels, media review, contacts, guild ranks, mail
 * states and reports. Key spelling follows each enum, which is why some tables use upper case.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  AuthProvider,
  ChatChannel,
  CommunityMediaStatus,
  ContactType,
  GuildPosition,
  MailStatus,
  TextCheckType,
} from '@/proto-enums';

export const authProvider = enumTexts(AuthProvider, {
  username: '用户名',
  email: '邮箱地址',
  google: 'Google帐号',
  apple: 'Apple帐号',
  guest: '访客',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: '公共',
  GUILD: '公会',
  PRIVATE: '私聊',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: '待审核',
  approved: '已通过',
  rejected: '已驳回',
});

export const contactType = enumTexts(ContactType, {
  PENDING: '申请',
  FRIEND: '好友',
  BLOCKED: '屏蔽',
  APPROVABLE: '待审核',
});

/**
 * The guild log's promote and demote sentences insert these ranks through an enum tag.
 */
export const guildPosition = enumTexts(GuildPosition, {
  member: '成员',
  officer: '官员',
  leader: '会长',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: '未读',
  claimable: '可领取',
  read: '已读',
  claimed: '已领取',
});

/**
 * Keyed by TextCheckType despite the export's name. The second text states the penalty after
 * several reports, a login ban for names and a mute for chat.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['公会名称'],
  playerName: ['玩家名', '如果该玩家的名字被多个其他玩家举报，其将被禁止登录'],
  chat: ['聊天消息', '如果该玩家的聊天发言被多个其他玩家举报，其将被禁言'],
  email: ['邮件'],
  communityPost: ['社区帖'],
  communityComment: ['社区评论'],
});
