/*
 * Provides French labels for sign-in methods, chat, community media, contacts, guild ranks, mail
 * and reports, one table per enum.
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
  username: 'Identifiant',
  email: 'E-mail',
  google: 'Compte Google',
  apple: 'Compte Apple',
  guest: 'Invité',
});

/**
 * Keys are upper case here and in contactType, unlike the other tables, so copy their spelling
 * exactly.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Public',
  GUILD: 'Guilde',
  PRIVATE: 'Privé',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'En attente de validation',
  approved: 'Approuvé',
  rejected: 'Rejeté',
});

/**
 * PENDING and APPROVABLE share the text "En attente"; the label cannot show which of the two a
 * contact is in.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'En attente',
  FRIEND: 'Amis',
  BLOCKED: 'Bloqués',
  APPROVABLE: 'En attente',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Membre',
  officer: 'Officier',
  leader: 'Chef',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Non lu',
  claimable: 'À réclamer',
  read: 'Lu',
  claimed: 'Réclamé',
});

/**
 * Built on TextCheckType although exported as reportType. playerName and chat alone add a second
 * string, which warns what follows when several players report the text.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nom de guilde'],
  playerName: [
    'Nom de joueur',
    'Si plusieurs joueurs signalent ce nom, le joueur ne pourra plus se connecter.',
  ],
  chat: [
    'Message de chat',
    'Si plusieurs joueurs signalent ces messages, leur auteur sera réduit au silence.',
  ],
  email: ['Courrier'],
  communityPost: ['Publication'],
  communityComment: ['Commentaire'],
});
