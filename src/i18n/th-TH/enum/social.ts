/*
 * Builds the Thai labels for sign-in methods, chat, community media, contacts, guild ranks, mail
 * and reports. Member names follow the spelling of each enum, so upper-case and camel-case keys
 * occur side by side.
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
  username: 'ชื่อผู้ใช้',
  email: 'อีเมล',
  google: 'บัญชี Google',
  apple: 'บัญชี Apple',
  guest: 'ผู้เยี่ยมชม',
});

/**
 * Keys are upper case because they must match the enum's member names.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'สาธารณะ',
  GUILD: 'กิลด์',
  PRIVATE: 'ส่วนตัว',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'รอตรวจสอบ',
  approved: 'อนุมัติแล้ว',
  rejected: 'ปฏิเสธ',
});

/**
 * `PENDING` says "awaiting action" and `APPROVABLE` "awaiting approval", so the two waiting states
 * remain distinguishable.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'รอดำเนินการ',
  FRIEND: 'เพื่อน',
  BLOCKED: 'บล็อก',
  APPROVABLE: 'รอการอนุมัติ',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'สมาชิก',
  officer: 'รองหัวหน้ากิลด์',
  leader: 'หัวหน้ากิลด์',
});

/**
 * `claimable` and `claimed` use the same wording as the claim states of quests.
 */
export const mailStatus = enumTexts(MailStatus, {
  unread: 'ยังไม่อ่าน',
  claimable: 'รับได้',
  read: 'อ่านแล้ว',
  claimed: 'รับแล้ว',
});

/**
 * Exported under a name different from its enum, `TextCheckType`. The second string warns of the
 * penalty: a login ban for reported names, a chat mute for reported messages.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['ชื่อกิลด์'],
  playerName: ['ชื่อผู้เล่น', 'ผู้เล่นที่ถูกผู้เล่นอื่นหลายคนรายงานชื่อจะถูกห้ามเข้าสู่ระบบ'],
  chat: ['ข้อความแชท', 'ผู้เล่นที่ถูกผู้เล่นอื่นหลายคนรายงานข้อความจะถูกปิดแชท'],
  email: ['อีเมล'],
  communityPost: ['โพสต์ชุมชน'],
  communityComment: ['ความคิดเห็นชุมชน'],
});
