/*
 * Collects Filipino wording for sign-in methods, chat channels, media moderation, contacts, guild
 * ranks, mail states and report reasons. Key spelling varies between tables, with chat and contact
 * members in capitals.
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
  username: 'Pangalan ng gumagamit',
  email: 'Email',
  google: 'Account ng Google',
  apple: 'Account ng Apple',
  guest: 'Bisita',
});

/**
 * The capitalised keys must stay as they are, because they name the enum members.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Pampubliko',
  GUILD: 'Guild',
  PRIVATE: 'Pribado',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Naghihintay ng review',
  approved: 'Naaprubahan',
  rejected: 'Tinanggihan',
});

/**
 * PENDING says only "waiting", while APPROVABLE says that approval is awaited.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Naghihintay',
  FRIEND: 'Kaibigan',
  BLOCKED: 'Naka-block',
  APPROVABLE: 'Naghihintay ng Apruba',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Miyembro',
  officer: 'Opisyal',
  leader: 'Guild Leader',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Hindi pa nabasa',
  claimable: 'Maaaring kunin',
  read: 'Nabasa na',
  claimed: 'Nakuha na',
});

/**
 * Where a second text exists, it warns of the penalty after reports from many players: a login ban
 * for a player name, but a mute for chat.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Pangalan ng guild'],
  playerName: [
    'Pangalan ng manlalaro',
    'Maba-ban sa pag-login ang manlalarong ini-report ng maraming iba dahil sa pangalan.',
  ],
  chat: [
    'Mensahe sa chat',
    'Mamu-mute ang manlalarong ini-report ng maraming iba dahil sa mga mensahe sa chat.',
  ],
  email: ['Email'],
  communityPost: ['Post sa komunidad'],
  communityComment: ['Komento sa komunidad'],
});
