/*
 * Labels sign-in methods, chat channels, contacts, guild ranks, mail and moderation states in
 * Russian. Most maps hold one label per key; the report map uses enumNames so that an entry can
 * add an explanation.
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
 * The last entry, guest, is the sign-in option that names no login, mail address or outside
 * account.
 */
export const authProvider = enumTexts(AuthProvider, {
  username: 'Логин',
  email: 'Эл. почта',
  google: 'Аккаунт Google',
  apple: 'Аккаунт Apple',
  guest: 'Гость',
});

/**
 * Keys are in capitals here and in contactType, unlike the other maps.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Общий',
  GUILD: 'Гильдия',
  PRIVATE: 'Личные',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Ожидает проверки',
  approved: 'Одобрено',
  rejected: 'Отклонено',
});

/**
 * PENDING and APPROVABLE are two separate waiting states; only the second mentions approval.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: 'В ожидании',
  FRIEND: 'Друзья',
  BLOCKED: 'Чёрный список',
  APPROVABLE: 'Ожидает одобрения',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Участник',
  officer: 'Офицер',
  leader: 'Лидер',
});

/**
 * claimable marks mail that still holds a reward, while claimed marks one whose reward was taken.
 */
export const mailStatus = enumTexts(MailStatus, {
  unread: 'Новое',
  claimable: 'С наградой',
  read: 'Прочитано',
  claimed: 'Забрано',
});

/**
 * Built from TextCheckType but exported as reportType. The player name and chat entries add a
 * second text warning what repeated reports lead to: a blocked login or a loss of chat.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Название гильдии'],
  playerName: [
    'Имя игрока',
    'Игрок не сможет войти в игру, если на его имя пожалуются несколько других игроков.',
  ],
  chat: [
    'Сообщение в чате',
    'Игрок не сможет писать, если на его сообщения пожалуются несколько других игроков.',
  ],
  email: ['Письмо'],
  communityPost: ['Пост в сообществе'],
  communityComment: ['Комментарий в сообществе'],
});
