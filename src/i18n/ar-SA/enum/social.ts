/*
 * Builds the Arabic labels for sign-in methods, chat channels, contacts, guild ranks, mail and
 * reports. Only the report map needs explanations, so it alone uses `enumNames`.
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

/**
 * Brand names stay in Latin script inside the Arabic phrase.
 */
export const authProvider = enumTexts(AuthProvider, {
  username: 'اسم المستخدم',
  email: 'البريد الإلكتروني',
  google: 'حساب Google',
  apple: 'حساب Apple',
  guest: 'زائر',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'عام',
  GUILD: 'النقابة',
  PRIVATE: 'خاص',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'قيد المراجعة',
  approved: 'تمت الموافقة',
  rejected: 'مرفوض',
});

/**
 * `PENDING` reads as plain waiting and `APPROVABLE` as waiting for approval; keep the two wordings
 * distinct.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'قيد الانتظار',
  FRIEND: 'الأصدقاء',
  BLOCKED: 'محظور',
  APPROVABLE: 'بانتظار الموافقة',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'عضو',
  officer: 'ضابط',
  leader: 'قائد',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'غير مقروء',
  claimable: 'للاستلام',
  read: 'مقروء',
  claimed: 'تم الاستلام',
});

/**
 * Keyed by `TextCheckType` despite the export's name. Only `playerName` and `chat` have a second
 * string, which warns of the penalty: a login ban or a mute after several players report.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['اسم النقابة'],
  playerName: ['اسم اللاعب', 'يُمنع اللاعب من تسجيل الدخول إذا أبلغ عدة لاعبين عن اسمه.'],
  chat: ['رسالة دردشة', 'يُكتم اللاعب إذا أبلغ عدة لاعبين عن رسائله.'],
  email: ['البريد'],
  communityPost: ['منشور في المجتمع'],
  communityComment: ['تعليق في المجتمع'],
});
