/*
 * Supplies the Arabic title and body of system and player mails, keyed by MailType. Both parts are
 * templates that are filled with the values of one mail, such as its rank. The English table is
 * imported as a type only, so it shapes this object at compile time and isn't loaded with it.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * The five ranking mails use {rank} in the title and in the body, so a rank of 3 appears twice in
 * one mail. A userSent mail needs nothing but content: its title passes the same text to the trunc
 * tag with the argument 20. The adminSent entry is the one built with createMarkupTemplate, and it
 * takes both its title and its content from the values it is given.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('مكافأة الحلبة اليومية - المرتبة {rank}'),
    content: createTemplate('في تصنيف الحلبة اليوم، احتللت المرتبة {rank}. يرجى استلام مكافآتك.'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('مكافأة موسم الحلبة - المرتبة {rank}'),
    content: createTemplate('في تصنيف موسم الحلبة السابق، احتللت المرتبة {rank}. يرجى استلام مكافآتك.'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('تم بيع المزاد'),
    content: createTemplate('تم بيع مزادك. يرجى استلام أرباحك بعد خصم الضريبة.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('حزمة البداية'),
    content: createTemplate(
      'مرحباً بك في لعبتي المستقلة! أتطلع لسماع أي ملاحظات أو اقتراحات لديك. يرجى قبول حزمة البداية هذه، واستمتع برحلتك!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('مكافأة حلبة الفريق اليومية - المرتبة {rank}'),
    content: createTemplate('في تصنيف حلبة الفريق اليوم، حصلت على المرتبة {rank}. يرجى استلام مكافآتك.'),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('مكافأة موسم حلبة الفريق - المرتبة {rank}'),
    content: createTemplate('في تصنيف موسم حلبة الفريق السابق، حصلت على المرتبة {rank}. يرجى استلام مكافآتك.'),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('مكافأة قاتل أمير الكنز'),
    content: createTemplate('لقد هزمت أمير كنز اكتشفه صديق. يرجى استلام مكافآتك.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('مكافأة مكتشف أمير الكنز'),
    content: createTemplate('تم هزيمة أمير الكنز الذي اكتشفته. يرجى استلام مكافآتك.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('مكافأة نقاط الكنز - المرتبة {rank}'),
    content: createTemplate(
      'بعد أسبوع من الجهد، وصلت إلى المرتبة {rank} في تصنيف نقاط الكنز. يرجى استلام مكافآتك.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
