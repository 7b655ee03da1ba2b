/*
 * Covers the Italian labels for accounts, chat, contacts, guild ranks, mail and reports. Report
 * targets may add an explanation to the name, while the remaining tables map a member straight to
 * one label.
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
  username: 'Nome utente',
  email: 'Email',
  google: 'Account Google',
  apple: 'Account Apple',
  guest: 'Ospite',
});

/**
 * Upper-case keys mirror the enum member names; lower-casing them to match the neighbouring tables
 * would break the link.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Pubblico',
  GUILD: 'Gilda',
  PRIVATE: 'Privato',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'In attesa di revisione',
  approved: 'Approvato',
  rejected: 'Rifiutato',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'In attesa',
  FRIEND: 'Amici',
  BLOCKED: 'Bloccati',
  APPROVABLE: 'In attesa',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Membro',
  officer: 'Ufficiale',
  leader: 'Capo',
});

/**
 * Mail with something to collect uses the same pair as claimStatus, "Riscattabile" and then
 * "Riscattato".
 */
export const mailStatus = enumTexts(MailStatus, {
  unread: 'Non letto',
  claimable: 'Riscattabile',
  read: 'Letto',
  claimed: 'Riscattato',
});

/**
 * Player names and chat messages come with a warning about what repeated reports lead to: a login
 * ban for a name, muting for chat. The other targets show a name alone.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nome gilda'],
  playerName: [
    'Nome giocatore',
    "Un giocatore verrà bannato dall'accesso se più giocatori segnalano il suo nome.",
  ],
  chat: [
    'Messaggio chat',
    'Un giocatore verrà silenziato se più giocatori segnalano i suoi messaggi in chat.',
  ],
  email: ['Posta'],
  communityPost: ['Post community'],
  communityComment: ['Commento community'],
});
