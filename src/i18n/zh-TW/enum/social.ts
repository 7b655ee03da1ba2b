/*
 * Labels for login methods, chat, contacts, guild ranks, mail and reports; key casing follows each
 * enum, so chatChannel and contactType use capitals.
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
  username: '使用者名',
  email: '電子郵件地址',
  google: 'Google帳號',
  apple: 'Apple帳號',
  guest: '訪客',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: '公共',
  GUILD: '公會',
  PRIVATE: '私聊',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: '待審核',
  approved: '已通過',
  rejected: '已駁回',
});

/**
 * PENDING and APPROVABLE are distinct states, so their texts must stay different.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: '待處理',
  FRIEND: '好友',
  BLOCKED: '已封鎖',
  APPROVABLE: '待審核',
});

/**
 * The promote and demote prompts in ui/guild.ts refer to officer and member by key.
 */
export const guildPosition = enumTexts(GuildPosition, {
  member: '成員',
  officer: '官員',
  leader: '會長',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: '未讀',
  claimable: '可領取',
  read: '已讀',
  claimed: '已領取',
});

/**
 * Keyed by TextCheckType. The name and chat descriptions warn of different penalties: a login ban
 * and a mute.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['公會名稱'],
  playerName: ['玩家名稱', '多名玩家檢舉名稱後，該玩家將被禁止登入。'],
  chat: ['聊天訊息', '多名玩家檢舉聊天訊息後，該玩家將被禁言。'],
  email: ['電子郵件'],
  communityPost: ['社區帖'],
  communityComment: ['社區評論'],
});
