/*
 * Builds the Japanese title and content of each kind of mail. The entries are keyed by the value
 * of MailType, so the enum is a real import, while the English table is imported for its type
 * alone. Ranking mails take the rank as a named argument, and mails sent by admins or users take
 * their text from the arguments.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * The same rank goes into title and content: rank 3 ends the arena title with "順位3" and gives
 * "第3位" in the body. A user's mail has no separate title, so its content is used again there, cut
 * by the trunc tag with a limit of 20. Only adminSent uses createMarkupTemplate.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('アリーナデイリー報酬-順位{rank}'),
    content: createTemplate(
      '本日のアリーナランキング集計の結果、順位は第{rank}位でした。報酬をお受け取りください。',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('アリーナシーズン報酬-順位{rank}'),
    content: createTemplate(
      '前シーズンのアリーナランキング集計の結果、順位は第{rank}位でした。報酬をお受け取りください。',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('オークション成立'),
    content: createTemplate('オークションが成立しました。税引後の収益を受け取ってください。'),
  },
  [MailType.starterReward]: {
    title: createTemplate('初心者ギフト'),
    content: createTemplate(
      '冒険者よ、Quarnveilへようこそ！長い旅路に備えて、ささやかな品を用意しました。初心者ギフトを受け取って、黎明の光とともに歩み出してください。',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('チームアリーナデイリー報酬-順位{rank}'),
    content: createTemplate(
      '本日のチームアリーナランキング集計の結果、順位は第{rank}位でした。報酬をお受け取りください。',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('チームアリーナシーズン報酬-順位{rank}'),
    content: createTemplate(
      '前シーズンのチームアリーナランキング集計の結果、順位は第{rank}位でした。報酬をお受け取りください。',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('宝の領主討伐報酬'),
    content: createTemplate('フレンドが発見した領主を討伐しました。報酬をお受け取りください。'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('宝の領主発見者報酬'),
    content: createTemplate('あなたが発見した領主が討伐されました。報酬をお受け取りください。'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('トレジャーポイント報酬-順位{rank}'),
    content: createTemplate(
      '1週間の努力の結果、トレジャーポイントランキングで第{rank}位となりました。報酬をお受け取りください。',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
