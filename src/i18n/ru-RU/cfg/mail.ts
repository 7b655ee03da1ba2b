/*
 * Gives the Russian title and content of each kind of mail, keyed by the values of `MailType`,
 * which is therefore imported as a real value and not just as a type. Even texts without
 * placeholders are wrapped as templates, so the entries have one form. Administrator mail is the
 * exception in using markup templates, with both texts supplied whole as arguments.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * `rank` must be a bare number: 3 gives "место 3" in some texts and "3-е место" in others, where
 * the ending "-е" agrees with "место" whatever the number. A player's mail has no title argument;
 * its title puts the same `content` in a `trunc` tag with 20, so both templates need that value.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Ежедневная награда арены — место {rank}'),
    content: createTemplate('В сегодняшнем рейтинге арены вы заняли место {rank}. Получите свои награды.'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Награда сезона арены — место {rank}'),
    content: createTemplate(
      'В рейтинге предыдущего сезона арены вы заняли место {rank}. Получите свои награды.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Лот продан'),
    content: createTemplate('Ваш лот на аукционе продан. Получите выручку после вычета налога.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Стартовый набор'),
    content: createTemplate(
      'Добро пожаловать в мою инди-игру! Буду рад любым отзывам и предложениям. Примите этот стартовый набор и приятного путешествия!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Ежедневная награда командной арены — место {rank}'),
    content: createTemplate(
      'В сегодняшнем рейтинге командной арены вы заняли {rank}-е место. Получите награды.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Сезонная награда командной арены — место {rank}'),
    content: createTemplate(
      'В рейтинге предыдущего сезона командной арены вы заняли {rank}-е место. Получите награды.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Награда за победу над лордом сокровищ'),
    content: createTemplate('Вы победили лорда сокровищ, обнаруженного другом. Получите свои награды.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Награда за обнаружение лорда сокровищ'),
    content: createTemplate('Обнаруженный вами лорд сокровищ побеждён. Получите свои награды.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Награда за очки сокровищ — место {rank}'),
    content: createTemplate(
      'После недели усилий вы заняли место {rank} в рейтинге очков сокровищ. Получите свои награды.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
