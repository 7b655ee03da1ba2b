/*
 * Builds the Turkish labels for accounts, chat, contacts, guild ranks, mail and player reports.
 * Keys repeat the member names of each proto enum, including their case, which is why some tables
 * are in capitals and others are not.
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
  username: 'Kullanıcı Adı',
  email: 'E-posta',
  google: 'Google Hesabı',
  apple: 'Apple Hesabı',
  guest: 'Misafir',
});

/**
 * The capitals follow the enum's member names; lower-case keys would not match them.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Genel',
  GUILD: 'Lonca',
  PRIVATE: 'Özel',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'İnceleme bekliyor',
  approved: 'Onaylandı',
  rejected: 'Reddedildi',
});

/**
 * PENDING is simply waiting, while APPROVABLE says that an approval is awaited, so the two texts
 * must remain distinguishable.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Beklemede',
  FRIEND: 'Arkadaşlar',
  BLOCKED: 'Engellenenler',
  APPROVABLE: 'Onay Bekleniyor',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Üye',
  officer: 'Subay',
  leader: 'Lider',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Okunmadı',
  claimable: 'Alınabilir',
  read: 'Okundu',
  claimed: 'Alındı',
});

/**
 * Built from TextCheckType although it is exported as reportType. Only playerName and chat have a
 * second string, which warns of the penalty once several players report someone: blocked login for
 * a name, blocked chat for messages.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Lonca Adı'],
  playerName: [
    'Oyuncu Adı',
    'Eğer bu oyuncunun adı birden fazla oyuncu tarafından şikayet edilirse, girişi engellenecektir',
  ],
  chat: [
    'Sohbet Mesajı',
    'Eğer bu oyuncunun sohbet mesajları birden fazla oyuncu tarafından şikayet edilirse, sohbeti engellenecektir',
  ],
  email: ['Posta'],
  communityPost: ['Topluluk gönderisi'],
  communityComment: ['Topluluk yorumu'],
});
