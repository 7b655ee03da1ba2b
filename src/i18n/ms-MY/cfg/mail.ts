import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Ganjaran Arena Harian - Kedudukan {rank}'),
    content: createTemplate(
      'Dalam kedudukan arena hari ini, anda berada di tempat ke-{rank}. Sila tuntut ganjaran anda.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Ganjaran Musim Arena - Kedudukan {rank}'),
    content: createTemplate(
      'Dalam kedudukan arena musim lepas, anda berada di tempat ke-{rank}. Sila tuntut ganjaran anda.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Lelongan Terjual'),
    content: createTemplate('Barang lelongan anda telah terjual. Sila tuntut hasilnya selepas cukai.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pakej Permulaan'),
    content: createTemplate(
      'Selamat datang ke Quarnveil, pengembara! Perjalanan masih jauh, jadi kami sediakan sedikit bekalan. Tuntut Pakej Permulaan anda, dan semoga fajar menerangi jalan anda.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Ganjaran Harian Arena Pasukan - Tempat {rank}'),
    content: createTemplate(
      'Dalam kedudukan arena pasukan hari ini, anda berada di tempat ke-{rank}. Sila tuntut ganjaran anda.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Ganjaran Musim Arena Pasukan - Tempat {rank}'),
    content: createTemplate(
      'Dalam kedudukan arena pasukan musim lepas, anda berada di tempat ke-{rank}. Sila tuntut ganjaran anda.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Ganjaran Pembunuh Treasure Lord'),
    content: createTemplate('Anda menewaskan bos yang ditemui seorang rakan. Sila tuntut ganjaran anda.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Ganjaran Penemu Treasure Lord'),
    content: createTemplate('Bos yang anda temui telah ditewaskan. Sila tuntut ganjaran anda.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Ganjaran Mata Harta - Kedudukan {rank}'),
    content: createTemplate(
      'Selepas seminggu berusaha, anda mencapai tempat ke-{rank} dalam kedudukan mata harta. Sila tuntut ganjaran anda.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
