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
  username: 'Nume utilizator',
  email: 'E-mail',
  google: 'Cont Google',
  apple: 'Cont Apple',
  guest: 'Oaspete',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'General',
  GUILD: 'Breaslă',
  PRIVATE: 'Privat',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'În așteptarea revizuirii',
  approved: 'Aprobat',
  rejected: 'Respins',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'În așteptare',
  FRIEND: 'Prieteni',
  BLOCKED: 'Blocați',
  APPROVABLE: 'În așteptare',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Membru',
  officer: 'Ofițer',
  leader: 'Lider',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Necitit',
  claimable: 'Revendicabil',
  read: 'Citit',
  claimed: 'Revendicat',
});

export const reportType = enumNames(TextCheckType, {
  guildName: ['Nume breaslă'],
  playerName: [
    'Nume jucător',
    'Un jucător nu se va mai putea autentifica dacă mai mulți jucători îi raportează numele.',
  ],
  chat: [
    'Mesaj chat',
    'Unui jucător i se va interzice să scrie dacă mai mulți jucători îi raportează mesajele.',
  ],
  email: ['Mesaj'],
  communityPost: ['Postare comunitate'],
  communityComment: ['Comentariu comunitate'],
});
