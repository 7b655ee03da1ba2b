/*
 * Chinese title and content templates for each mail type, checked at compile time against the
 * shape of the English table. The English import is type-only, so it adds nothing at run time. The
 * adminSent entry is built with createMarkupTemplate, the other types with createTemplate.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * The five ranking mails need rank for both title and content, while auctionSold, starterReward,
 * treasureBossKiller and treasureBossOwner take no values. A userSent mail has no title of its
 * own: the title is the same content value passed through the trunc tag with 20, so both templates
 * must receive content.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('竞技场每日奖励-排名{rank}'),
    content: createTemplate('您在当天竞技场排名统计中，获得竞技场排行第{rank}名，请领取您的奖励。'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('竞技场赛季奖励-排名{rank}'),
    content: createTemplate('您在上一竞技场赛季排名统计中，获得竞技场排行第{rank}名，请领取您的奖励。'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('拍卖成交'),
    content: createTemplate('您的拍卖已售出，请领取税后收益。'),
  },
  [MailType.starterReward]: {
    title: createTemplate('新手礼包'),
    content: createTemplate(
      '欢迎来到我的独立游戏，我非常期待听到您的任何意见或建议。请领取这份新手礼包，祝您旅途愉快！',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('组队竞技场每日奖励-排名{rank}'),
    content: createTemplate('您在当天组队竞技场排名统计中，获得组队竞技场排行第{rank}名，请领取您的奖励。'),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('组队竞技场赛季奖励-排名{rank}'),
    content: createTemplate(
      '您在上一组队竞技场赛季排名统计中，获得组队竞技场排行第{rank}名，请领取您的奖励。',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('击杀探宝领主奖励'),
    content: createTemplate('您击杀了好友搜寻到的领主，请领取您的奖励。'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('探宝领主发现者奖励'),
    content: createTemplate('您搜寻到的领主被成功击杀，请领取您的奖励。'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('探宝积分奖励-排名{rank}'),
    content: createTemplate('经过一周的努力，您在探宝积分排行达到了{rank}名，请领取您的奖励。'),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
