/*
 * Provides the Turkish title and content of the mails, keyed by MailType. Most entries are fixed
 * sentences, some with a {rank} to fill in, while admin and user mails take their text from the
 * mail's own data. MailType is a normal import because the computed keys need its values at run
 * time; the English module serves only as a type.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * The full stop after {rank} in the contents is the Turkish ordinal sign, not the end of a
 * sentence: 3 gives "3. sırada", in third place. The titles use the bare number. adminSent is the
 * one entry built with createMarkupTemplate, and it passes title and content through whole.
 * userSent has no title of its own: its title comes from the same {content}, put through the trunc
 * tag with 20.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Arena Günlük Ödülü - Sıralama {rank}'),
    content: createTemplate(
      'Günlük arena sıralaması istatistiklerinde {rank}. sırada yer aldınız, lütfen ödülünüzü alın.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Arena Sezon Ödülü - Sıralama {rank}'),
    content: createTemplate(
      'Önceki arena sezonu sıralama istatistiklerinde {rank}. sırada yer aldınız, lütfen ödülünüzü alın.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Açık Artırma Satıldı'),
    content: createTemplate('Açık artırmanız satıldı. Lütfen vergi sonrası kazancınızı alın.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Başlangıç Paketi'),
    content: createTemplate(
      'Bağımsız oyunuma hoş geldiniz, her türlü görüş ve önerinizi duymayı çok isterim. Lütfen bu başlangıç paketini alın, iyi yolculuklar!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Günlük Takım Arenası Ödülü - Sıra {rank}'),
    content: createTemplate(
      'Bugünkü takım arenası sıralamasında {rank}. sırada yer aldınız, lütfen ödülünüzü alın.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Takım Arenası Sezon Ödülü - Sıra {rank}'),
    content: createTemplate(
      'Önceki takım arenası sezon sıralamasında {rank}. sırada yer aldınız, lütfen ödülünüzü alın.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Hazine Lordu Katletme Ödülü'),
    content: createTemplate('Arkadaşınızın bulduğu Hazine Lordunu yendiniz, lütfen ödülünüzü alın.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Hazine Lordu Kaşif Ödülü'),
    content: createTemplate('Bulduğunuz Hazine Lordu başarıyla yenildi, lütfen ödülünüzü alın.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Hazine Puanı Ödülü - Sıralama {rank}'),
    content: createTemplate(
      'Bir haftalık çabanın ardından hazine puanı sıralamasında {rank}. sıraya ulaştınız, lütfen ödülünüzü alın.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
