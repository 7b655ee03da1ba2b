/*
 * Builds the Traditional Chinese title and content of each listed mail type. Entries are keyed by
 * MailType members rather than literal numbers, and values such as the rank are filled in through
 * named placeholders.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * adminSent takes both title and content from the mail and alone uses createMarkupTemplate;
 * userSent goes through createTemplate, so the two are not interchangeable. A userSent title is
 * derived from the content by a trunc tag with 20 as its limit. Ranking mails use {rank} in both
 * title and content.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('競技場每日獎勵-排名{rank}'),
    content: createTemplate('您在當天競技場排名統計中，獲得競技場排行第{rank}名，請領取您的獎勵。'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('競技場賽季獎勵-排名{rank}'),
    content: createTemplate('您在上一競技場賽季排名統計中，獲得競技場排行第{rank}名，請領取您的獎勵。'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('拍賣成交'),
    content: createTemplate('您的拍賣已售出，請領取稅後收益。'),
  },
  [MailType.starterReward]: {
    title: createTemplate('新手禮包'),
    content: createTemplate(
      '歡迎來到我的獨立遊戲，我非常期待聽到您的任何意見或建議。請領取這份新手禮包，祝您旅途愉快！',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('組隊競技場每日獎勵-排名{rank}'),
    content: createTemplate('您在當天組隊競技場排名統計中，獲得組隊競技場排行第{rank}名，請領取您的獎勵。'),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('組隊競技場賽季獎勵-排名{rank}'),
    content: createTemplate(
      '您在上一組隊競技場賽季排名統計中，獲得組隊競技場排行第{rank}名，請領取您的獎勵。',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('擊殺探寶領主獎勵'),
    content: createTemplate('您擊殺了好友搜尋到的領主，請領取您的獎勵。'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('探寶領主發現者獎勵'),
    content: createTemplate('您搜尋到的領主被成功擊殺，請領取您的獎勵。'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('探寶積分獎勵-排名{rank}'),
    content: createTemplate('經過一週的努力，您在探寶積分排行達到了{rank}名，請領取您的獎勵。'),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
