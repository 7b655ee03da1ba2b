/*
 * Thai titles and contents of the game's mails, keyed by MailType. Ranking mails use {rank} in
 * both title and content, so the value is needed for each of them; a rank of 3 ends the title of
 * arenaDaily with "อันดับ 3".
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * adminSent is the one entry built with createMarkupTemplate, and its title and content consist of
 * nothing but the supplied values. userSent also shows supplied content but goes through
 * createTemplate, so the two entries are not interchangeable. The title of userSent is a trunc tag
 * around the content, which means that such a mail needs no title value of its own.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('รางวัลอารีน่ารายวัน - อันดับ {rank}'),
    content: createTemplate('วันนี้คุณได้อันดับที่ {rank} ในอารีน่า กรุณารับรางวัล'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('รางวัลอารีน่าฤดูกาล - อันดับ {rank}'),
    content: createTemplate('ฤดูกาลก่อนคุณได้อันดับที่ {rank} ในอารีน่า กรุณารับรางวัล'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('ประมูลขายแล้ว'),
    content: createTemplate('ประมูลของคุณขายแล้ว กรุณารับรายได้หลังหักภาษี'),
  },
  [MailType.starterReward]: {
    title: createTemplate('แพ็กเริ่มต้น'),
    content: createTemplate(
      'ยินดีต้อนรับสู่เกมอินดี้ของฉัน! หวังว่าจะได้รับฟีดแบ็กและข้อเสนอแนะจากคุณ กรุณารับแพ็กเริ่มต้นนี้และสนุกกับการผจญภัย!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('รางวัลทีมอารีน่ารายวัน - อันดับ {rank}'),
    content: createTemplate('ในการจัดอันดับทีมอารีน่าวันนี้ คุณได้อันดับ {rank} กรุณารับรางวัลของคุณ'),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('รางวัลฤดูกาลทีมอารีน่า - อันดับ {rank}'),
    content: createTemplate('ในการจัดอันดับฤดูกาลทีมอารีน่าก่อนหน้า คุณได้อันดับ {rank} กรุณารับรางวัลของคุณ'),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('รางวัลสังหารลอร์ดสมบัติ'),
    content: createTemplate('คุณปราบลอร์ดสมบัติที่เพื่อนค้นพบ กรุณารับรางวัล'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('รางวัลผู้ค้นพบลอร์ดสมบัติ'),
    content: createTemplate('ลอร์ดสมบัติที่คุณค้นพบถูกปราบแล้ว กรุณารับรางวัล'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('รางวัลคะแนนสมบัติ - อันดับ {rank}'),
    content: createTemplate('หลังความพยายามหนึ่งสัปดาห์ คุณได้อันดับที่ {rank} ในอันดับคะแนนสมบัติ กรุณารับรางวัล'),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
