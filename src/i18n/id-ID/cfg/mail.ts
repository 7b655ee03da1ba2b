/*
 * Maps each mail type to an Indonesian title and body template. MailType is a normal import
 * because its members are computed as keys at run time, while the English module is needed only
 * for its type. Keep the parameter names in braces unchanged when translating, as they are filled
 * from the mail's own data.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Ranking mails use {rank} in both title and content, so rank 3 gives a title ending in "Peringkat
 * 3". The auction, starter, killer and finder mails take no parameters. adminSent is the one entry
 * built with createMarkupTemplate, and its whole title and body come from parameters. userSent has
 * no title parameter: its title comes from the same {content} as the body, through a trunc tag
 * with the argument 20.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Hadiah Arena Harian - Peringkat {rank}'),
    content: createTemplate(
      'Dalam peringkat arena hari ini, Anda menempati peringkat {rank}. Silakan klaim hadiah Anda.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Hadiah Musim Arena - Peringkat {rank}'),
    content: createTemplate(
      'Dalam peringkat arena musim lalu, Anda menempati peringkat {rank}. Silakan klaim hadiah Anda.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Lelang Terjual'),
    content: createTemplate('Barang lelang Anda terjual. Silakan klaim hasilnya setelah pajak.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Paket Pemula'),
    content: createTemplate(
      'Selamat datang di Quarnveil, petualang! Jalan di depan masih panjang, jadi kami siapkan sedikit bekal. Klaim Paket Pemula Anda, dan semoga fajar menerangi jalan Anda.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Hadiah Harian Arena Tim - Peringkat {rank}'),
    content: createTemplate(
      'Dalam peringkat arena tim hari ini, Anda menempati peringkat {rank}. Silakan klaim hadiah Anda.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Hadiah Musim Arena Tim - Peringkat {rank}'),
    content: createTemplate(
      'Dalam peringkat arena tim musim lalu, Anda menempati peringkat {rank}. Silakan klaim hadiah Anda.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Hadiah Pembunuh Treasure Lord'),
    content: createTemplate('Anda mengalahkan boss yang ditemukan teman. Silakan klaim hadiah Anda.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Hadiah Penemu Treasure Lord'),
    content: createTemplate('Boss yang Anda temukan telah dikalahkan. Silakan klaim hadiah Anda.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Hadiah Poin Harta - Peringkat {rank}'),
    content: createTemplate(
      'Setelah seminggu berjuang, Anda mencapai peringkat {rank} dalam poin harta. Silakan klaim hadiah Anda.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
