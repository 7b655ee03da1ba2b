/*
 * Translates the enums for login providers, chat, community media, contacts, guilds, mail and
 * reports.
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
  username: '사용자 이름',
  email: '이메일',
  google: 'Google 계정',
  apple: 'Apple 계정',
  guest: '게스트',
});

/**
 * Keys follow the enum's own spelling, here in capitals, and must not be changed to match the
 * lowercase enums.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: '월드',
  GUILD: '길드',
  PRIVATE: '귓속말',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: '검토 대기',
  approved: '승인됨',
  rejected: '거절',
});

/**
 * PENDING says "waiting", while APPROVABLE says "waiting for approval".
 */
export const contactType = enumTexts(ContactType, {
  PENDING: '대기 중',
  FRIEND: '친구',
  BLOCKED: '차단',
  APPROVABLE: '승인 대기',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: '길드원',
  officer: '부길드장',
  leader: '길드장',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: '읽지 않음',
  claimable: '수령 가능',
  read: '읽음',
  claimed: '수령 완료',
});

/**
 * Built from TextCheckType despite the export's name. Player names and chat add a warning about
 * the ban that follows reports from several players.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['길드 이름'],
  playerName: ['플레이어 이름', '여러 플레이어가 이름을 신고하면 로그인이 금지됩니다.'],
  chat: ['채팅 메시지', '여러 플레이어가 채팅 메시지를 신고하면 채팅이 금지됩니다.'],
  email: ['메일'],
  communityPost: ['커뮤니티 게시물'],
  communityComment: ['커뮤니티 댓글'],
});
