/*
 * Labels sign-in methods, chat channels, contacts, guild ranks, mail and reports in German. Just
 * the report table uses enumNames, because two of its entries need a longer warning beside the
 * name.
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
 * Google and Apple get "-Konto" so the brand reads as an account.
 */
export const authProvider = enumTexts(AuthProvider, {
  username: 'Benutzername',
  email: 'E-Mail',
  google: 'Google-Konto',
  apple: 'Apple-Konto',
  guest: 'Gast',
});

/**
 * Keys are upper case here and in contactType, unlike the camel case of the neighbouring tables.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Öffentlich',
  GUILD: 'Gilde',
  PRIVATE: 'Privat',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Ausstehend',
  approved: 'Genehmigt',
  rejected: 'Abgelehnt',
});

/**
 * "Ausstehend" and "Wartend" are near synonyms but belong to different states, PENDING and
 * APPROVABLE.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Ausstehend',
  FRIEND: 'Freunde',
  BLOCKED: 'Blockiert',
  APPROVABLE: 'Wartend',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Mitglied',
  officer: 'Offizier',
  leader: 'Gildenleiter',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Ungelesen',
  claimable: 'Abholbar',
  read: 'Gelesen',
  claimed: 'Abgeholt',
});

/**
 * Built from TextCheckType despite the export's name. The second texts spell out what repeated
 * reports lead to.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Gildenname'],
  playerName: [
    'Spielername',
    'Wenn der Name dieses Spielers von mehreren anderen Spielern gemeldet wird, wird er vom Login ausgeschlossen',
  ],
  chat: [
    'Chat-Nachricht',
    'Wenn die Chat-Nachrichten dieses Spielers von mehreren anderen Spielern gemeldet werden, wird er stummgeschaltet',
  ],
  email: ['Post'],
  communityPost: ['Community-Beitrag'],
  communityComment: ['Community-Kommentar'],
});
