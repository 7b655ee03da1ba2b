/*
 * Holds the Polish title and content of each system or player mail, keyed by MailType value. Both
 * parts are templates built once when the module loads and filled in later with the values of a
 * particular mail. The English table is imported as a type, so it checks the shape of this one
 * without being loaded at runtime.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * For the ranking mails one rank value has to serve both parts: rank 3 gives "miejsce 3" in the
 * title and again in the content. The adminSent mail takes its whole text from parameters and is
 * built with createMarkupTemplate, while userSent uses createTemplate, so keep that difference
 * when editing. The userSent mail has no title parameter; its title is cut from content by the
 * trunc tag.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Dzienna nagroda areny – miejsce {rank}'),
    content: createTemplate('W dzisiejszym rankingu areny zająłeś miejsce {rank}. Odbierz nagrody.'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Nagroda sezonu areny – miejsce {rank}'),
    content: createTemplate('W rankingu poprzedniego sezonu areny zająłeś miejsce {rank}. Odbierz nagrody.'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Aukcja sprzedana'),
    content: createTemplate('Twoja aukcja została sprzedana. Odbierz zarobki po podatku.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pakiet startowy'),
    content: createTemplate(
      'Witaj w mojej niezależnej grze! Czekam na Twoje opinie i sugestie. Przyjmij ten pakiet startowy i miłej przygody!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Dzienna nagroda areny drużynowej – miejsce {rank}'),
    content: createTemplate(
      'W dzisiejszym rankingu areny drużynowej zająłeś miejsce {rank}. Odbierz nagrody.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Sezonowa nagroda areny drużynowej – miejsce {rank}'),
    content: createTemplate(
      'W rankingu poprzedniego sezonu areny drużynowej zająłeś miejsce {rank}. Odbierz nagrody.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Nagroda za pokonanie lorda skarbów'),
    content: createTemplate('Pokonałeś lorda skarbów odkrytego przez znajomego. Odbierz nagrody.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Nagroda za odkrycie lorda skarbów'),
    content: createTemplate('Lord skarbów, którego odkryłeś, został pokonany. Odbierz nagrody.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Nagroda punktów skarbu – miejsce {rank}'),
    content: createTemplate(
      'Po tygodniu wysiłku zająłeś miejsce {rank} w rankingu punktów skarbu. Odbierz nagrody.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
