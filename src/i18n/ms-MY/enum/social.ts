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
  email: 'E-mel',
  google: 'Akaun Google',
  apple: 'Akaun Apple',
  guest: 'Tetamu',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Awam',
  GUILD: 'Persatuan',
  PRIVATE: 'Peribadi',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Menunggu semakan',
  approved: 'Diluluskan',
  rejected: 'Ditolak',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'Tertunda',
  FRIEND: 'Rakan',
  BLOCKED: 'Disekat',
  APPROVABLE: 'Menunggu',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Ahli',
  officer: 'Pegawai',
  leader: 'Ketua',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Belum baca',
  claimable: 'Boleh dituntut',
  read: 'Dibaca',
  claimed: 'Dituntut',
});

export const reportType = enumNames(TextCheckType, {
  guildName: ['Nama persatuan'],
  playerName: ['Nama pemain', 'Pemain akan disekat masuk jika banyak pemain lain melaporkan nama mereka.'],
  chat: ['Mesej sembang', 'Pemain akan dibisukan jika banyak pemain lain melaporkan mesej sembang mereka.'],
  email: ['E-mel'],
  communityPost: ['Siaran komuniti'],
  communityComment: ['Komen komuniti'],
});
