/*
 * Translates the enums for sign-in, chat, contacts, guild ranks, mail and reports, with arrays
 * where a second text may follow the name.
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
  username: 'Tên người dùng',
  email: 'Email',
  google: 'Tài khoản Google',
  apple: 'Tài khoản Apple',
  guest: 'Khách',
});

/**
 * Keys here and in contactType are upper case, unlike the other tables, because they must match
 * the enum's own member names.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Công khai',
  GUILD: 'Bang hội',
  PRIVATE: 'Riêng tư',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Chờ duyệt',
  approved: 'Đã duyệt',
  rejected: 'Từ chối',
});

/**
 * PENDING says merely waiting; APPROVABLE says waiting for approval. Keep the two distinct.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Đang chờ',
  FRIEND: 'Bạn bè',
  BLOCKED: 'Đã chặn',
  APPROVABLE: 'Đang chờ duyệt',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Thành viên',
  officer: 'Phó bang chủ',
  leader: 'Bang chủ',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Chưa đọc',
  claimable: 'Có thể nhận',
  read: 'Đã đọc',
  claimed: 'Đã nhận',
});

/**
 * Keyed by TextCheckType despite the export's name. The second text warns of the penalty: a login
 * ban for reported names, a chat ban for reported messages.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Tên bang hội'],
  playerName: ['Tên người chơi', 'Người chơi bị nhiều người khác báo cáo tên sẽ bị cấm đăng nhập.'],
  chat: ['Tin nhắn chat', 'Người chơi bị nhiều người khác báo cáo tin nhắn sẽ bị cấm chat.'],
  email: ['Email'],
  communityPost: ['Bài viết cộng đồng'],
  communityComment: ['Bình luận cộng đồng'],
});
