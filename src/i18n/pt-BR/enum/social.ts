/*
 * Labels sign-in methods, chat channels, contacts, guild ranks, mail and reports in Portuguese.
 * Each table is tied to its enum through the helper, and only the report reasons carry a second,
 * explanatory text.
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
  username: 'Nome de usuário',
  email: 'E-mail',
  google: 'Conta Google',
  apple: 'Conta Apple',
  guest: 'Convidado',
});

/**
 * Keys are upper case here and in contactType, unlike the camel-case keys of the other tables.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Público',
  GUILD: 'Guilda',
  PRIVATE: 'Privado',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Aguardando revisão',
  approved: 'Aprovado',
  rejected: 'Rejeitado',
});

/**
 * Plural forms, since they name groups of contacts rather than one person.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'Pendentes',
  FRIEND: 'Amigos',
  BLOCKED: 'Bloqueados',
  APPROVABLE: 'Aguardando',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Membro',
  officer: 'Oficial',
  leader: 'Líder',
});

/**
 * Mail with something to collect has its own pair, claimable and claimed, beside unread and read.
 */
export const mailStatus = enumTexts(MailStatus, {
  unread: 'Não lido',
  claimable: 'Resgatável',
  read: 'Lido',
  claimed: 'Resgatado',
});

/**
 * Exported as reportType although the enum is TextCheckType. The second text warns what repeated
 * reports lead to, and only playerName and chat have one.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nome da guilda'],
  playerName: [
    'Nome do jogador',
    'Se vários jogadores denunciarem o nome, o jogador não poderá mais entrar.',
  ],
  chat: ['Mensagem do chat', 'Se vários jogadores denunciarem as mensagens, o jogador será silenciado.'],
  email: ['Correio'],
  communityPost: ['Publicação da comunidade'],
  communityComment: ['Comentário da comunidade'],
});
