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
  username: 'Username',
  email: 'Email',
  google: 'Google Account',
  apple: 'Apple Account',
  guest: 'Guest',
});

export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Public',
  GUILD: 'Guild',
  PRIVATE: 'Private',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Pending Review',
  approved: 'Approved',
  rejected: 'Rejected',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'Pending',
  FRIEND: 'Friends',
  BLOCKED: 'Blocked',
  APPROVABLE: 'Awaiting Approval',
});

export const guildPosition = enumTexts(GuildPosition, {
  member: 'Member',
  officer: 'Officer',
  leader: 'Leader',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Unread',
  claimable: 'Claimable',
  read: 'Read',
  claimed: 'Claimed',
});

export const reportType = enumNames(TextCheckType, {
  guildName: ['Guild name'],
  playerName: [
    'Player name',
    'A player will be banned from logging in if multiple other players report their name.',
  ],
  chat: ['Chat message', 'A player will be muted if multiple other players report their chat messages.'],
  email: ['Email'],
  communityPost: ['Community post'],
  communityComment: ['Community comment'],
});
