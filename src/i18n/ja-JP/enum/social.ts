/*
 * Supplies the Japanese texts for sign-in, chat, community media, contacts, guild ranks, mail and
 * reports.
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
  username: 'ユーザー名',
  email: 'メールアドレス',
  google: 'Googleアカウント',
  apple: 'Appleアカウント',
  guest: 'ゲスト',
});

/**
 * Keys must be spelled like the enum members, hence the capitals.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'ワールド',
  GUILD: 'ギルド',
  PRIVATE: '個人チャット',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: '審査待ち',
  approved: '承認済み',
  rejected: '却下',
});

/**
 * PENDING is a request under way, and APPROVABLE one that awaits approval.
 */
export const contactType = enumTexts(ContactType, {
  PENDING: '申請中',
  FRIEND: 'フレンド',
  BLOCKED: 'ブロック',
  APPROVABLE: '承認待ち',
});

/**
 * The guild log shows these titles through its guildPosition tags.
 */
export const guildPosition = enumTexts(GuildPosition, {
  member: 'メンバー',
  officer: 'サブマスター',
  leader: 'ギルドマスター',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: '未読',
  claimable: '受取可能',
  read: '既読',
  claimed: '受取済み',
});

/**
 * Built on TextCheckType despite its own name. For player names and chat, the second text warns
 * what happens after reports from several players.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['ギルド名'],
  playerName: ['プレイヤー名', '複数のプレイヤーから名前を通報されると、ログインできなくなります。'],
  chat: ['チャット', '複数のプレイヤーからチャットを通報されると、発言できなくなります。'],
  email: ['メール'],
  communityPost: ['コミュニティ投稿'],
  communityComment: ['コミュニティコメント'],
});
