/*
 * Romanian mail titles and bodies, keyed by MailType, so that the mail kind selects a pair of
 * templates and the mail's own values fill them. System mails carry translated sentences, while
 * mails written by an administrator or a player pass their text through untranslated. The English
 * table fixes which mail types and fields must exist.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Only adminSent uses createMarkupTemplate; its title and content both come from the mail itself.
 * A userSent mail has no title of its own: [trunc:{content}:20] derives one from the body with a
 * limit of 20, so a short message shows the same text twice. The ranking mails use {rank} in both
 * title and body, so rank 3 reads "Locul 3" above and "locul 3" below. One defeated treasure boss
 * has two texts, one for the player who beat it and one for the player who found it.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Recompensă zilnică Arenă - Locul {rank}'),
    content: createTemplate(
      'În clasamentul arenei de azi ai ocupat locul {rank}. Revendică-ți recompensele.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Recompensă sezon Arenă - Locul {rank}'),
    content: createTemplate(
      'În clasamentul arenei din sezonul trecut ai ocupat locul {rank}. Revendică-ți recompensele.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Obiect vândut la licitație'),
    content: createTemplate('Licitația ta s-a încheiat cu o vânzare. Revendică-ți câștigul rămas după taxe.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pachet de început'),
    content: createTemplate(
      'Bun venit în Quarnveil! Drumul e lung, așa că ți-am pregătit câte ceva. Revendică Pachetul de început, și fie ca zorii să-ți lumineze calea.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Recompensă zilnică arenă de echipă - Locul {rank}'),
    content: createTemplate(
      'În clasamentul de azi al arenei de echipă ai ocupat locul {rank}. Revendică-ți recompensele.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Recompensă de sezon arenă de echipă - Locul {rank}'),
    content: createTemplate(
      'În clasamentul arenei de echipă din sezonul trecut ai ocupat locul {rank}. Revendică-ți recompensele.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Recompensă pentru înfrângerea lordului de comori'),
    content: createTemplate('Ai învins un boss descoperit de un prieten. Revendică-ți recompensele.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Recompensă pentru descoperirea lordului de comori'),
    content: createTemplate('Boss-ul descoperit de tine a fost învins. Revendică-ți recompensele.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Recompensă puncte comoară - Locul {rank}'),
    content: createTemplate(
      'După o săptămână de eforturi ai ajuns pe locul {rank} în clasamentul punctelor de comoară. Revendică-ți recompensele.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
