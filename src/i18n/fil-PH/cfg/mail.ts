/*
 * Holds the Filipino title and content of system and player mails, keyed by mail type. Fixed texts
 * and texts with a {rank} go through createTemplate, while admin mail, whose wording comes
 * entirely from its arguments, goes through createMarkupTemplate. The English table supplies the
 * type, so both languages keep the same shape.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Computed MailType keys tie a text to the enum value, so reordering the entries changes nothing.
 * Ranking mails use {rank} in both title and content; with rank 3, the daily arena title ends in
 * "Rank 3". In adminSent both templates are a bare placeholder, so there is nothing in it to
 * translate. userSent needs no title argument: its title is derived from the same {content}
 * through the trunc tag with 20, which means that renaming that argument affects both lines.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Araw-araw na Gantimpala sa Arena - Rank {rank}'),
    content: createTemplate(
      'Sa ranking ng arena ngayong araw, nasa rank {rank} ka. Kunin ang iyong mga gantimpala.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Gantimpala sa Arena Season - Rank {rank}'),
    content: createTemplate(
      'Sa ranking ng nakaraang season ng arena, nasa rank {rank} ka. Kunin ang iyong mga gantimpala.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Nabentang Auction'),
    content: createTemplate('Nabenta na ang iyong auction. Kunin ang iyong kita pagkatapos ng buwis.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Starter Gift Pack'),
    content: createTemplate(
      "Maligayang pagdating sa Quarnveil, adventurer! Mahaba ang daan, kaya naghanda kami ng ilang bagay para sa iyo. Kunin ang iyong Starter Gift Pack at nawa'y gabayan ka ng liwayway.",
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Araw-araw na Gantimpala sa Arena ng Koponan - Ranggo {rank}'),
    content: createTemplate(
      'Sa ranking ng arena ng koponan ngayong araw, nasa ranggo {rank} ka. Kunin ang iyong mga reward.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Gantimpala sa Season ng Arena ng Koponan - Ranggo {rank}'),
    content: createTemplate(
      'Sa ranking ng nakaraang season ng arena ng koponan, nasa ranggo {rank} ka. Kunin ang iyong mga reward.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Gantimpala sa Treasure Lord Slayer'),
    content: createTemplate(
      'Natalo mo ang boss na natuklasan ng isang kaibigan. Kunin ang iyong mga gantimpala.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Gantimpala sa Treasure Lord Discoverer'),
    content: createTemplate('Natalo na ang boss na natuklasan mo. Kunin ang iyong mga gantimpala.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Gantimpala sa Treasure Points - Rank {rank}'),
    content: createTemplate(
      'Pagkatapos ng isang linggong pagsisikap, umabot ka sa rank {rank} sa ranking ng treasure points. Kunin ang iyong mga gantimpala.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
