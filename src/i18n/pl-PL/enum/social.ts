/*
 * Supplies Polish labels for social enums such as login providers, chat channels and mail states.
 * Each table goes to a shared helper together with its enum, and the keys follow that enum's
 * spelling: upper case for ChatChannel and ContactType, camel case for the others.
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
  username: 'Login',
  email: 'E-mail',
  google: 'Konto Google',
  apple: 'Konto Apple',
  guest: 'Gość',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Publiczny',
  GUILD: 'Gildia',
  PRIVATE: 'Prywatny',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Oczekuje na weryfikację',
  approved: 'Zatwierdzone',
  rejected: 'Odrzucone',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'Oczekujące',
  FRIEND: 'Znajomi',
  BLOCKED: 'Zablokowani',
  APPROVABLE: 'Oczekuje',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Członek',
  officer: 'Oficer',
  leader: 'Lider',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Nowe',
  claimable: 'Do odebrania',
  read: 'Przeczytane',
  claimed: 'Odebrane',
});

/**
 * Uses enumNames because an entry here is an array: the label first, then an optional longer text.
 * Only playerName and chat have the second part, warning of a login ban and a chat ban.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nazwa gildii'],
  playerName: [
    'Nazwa gracza',
    'Jeśli nazwa gracza zostanie zgłoszona przez wielu innych graczy, otrzyma on zakaz logowania',
  ],
  chat: [
    'Wiadomość na czacie',
    'Jeśli wypowiedź gracza na czacie zostanie zgłoszona przez wielu innych graczy, otrzyma on zakaz pisania',
  ],
  email: ['Poczta'],
  communityPost: ['Post społeczności'],
  communityComment: ['Komentarz społeczności'],
});
