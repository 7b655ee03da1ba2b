/*
 * Labels sign-in methods, chat channels, contact and guild states, mail states and report reasons
 * in Indonesian. Most tables give one string per enum member through enumTexts, while the report
 * reasons use enumNames so that some can carry a warning.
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
  username: 'Nama Pengguna',
  email: 'Email',
  google: 'Akun Google',
  apple: 'Akun Apple',
  guest: 'Tamu',
});

/**
 * Keys are upper case here and in contactType, unlike the camel-case tables around them, and must
 * keep that spelling.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Publik',
  GUILD: 'Guild',
  PRIVATE: 'Pribadi',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Menunggu tinjauan',
  approved: 'Disetujui',
  rejected: 'Ditolak',
});

/**
 * PENDING and APPROVABLE are different states, so their labels, "Tertunda" and "Menunggu", must
 * not be merged.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Tertunda',
  FRIEND: 'Teman',
  BLOCKED: 'Diblokir',
  APPROVABLE: 'Menunggu',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Anggota',
  officer: 'Petugas',
  leader: 'Ketua',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Belum baca',
  claimable: 'Bisa klaim',
  read: 'Dibaca',
  claimed: 'Diklaim',
});

/**
 * Built on TextCheckType although the export speaks of reports. Only playerName and chat have a
 * second string, which warns of the penalty: blocked sign-in for names, muting for chat.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nama guild'],
  playerName: ['Nama pemain', 'Pemain akan diblokir masuk jika banyak pemain lain melaporkan nama mereka.'],
  chat: ['Pesan chat', 'Pemain akan dibisukan jika banyak pemain lain melaporkan pesan chat mereka.'],
  email: ['Email'],
  communityPost: ['Postingan komunitas'],
  communityComment: ['Komentar komunitas'],
});
