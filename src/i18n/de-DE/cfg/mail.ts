/*
 * Holds the German title and body of every mail type listed here, keyed by MailType value. Fixed
 * wording goes through createTemplate, with parameters such as {rank} left open until a mail is
 * shown, while the mail sent by administrators uses createMarkupTemplate for both of its parts.
 * The templates are created once, when the module loads, so the table holds template results and
 * not raw strings. The English counterpart contributes its type and nothing at runtime.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Computed keys keep the table tied to the enum even if its numeric values change. A ranked mail
 * uses the same {rank} in title and body, so rank 3 in arenaDaily yields "Platz 3" in both. The
 * adminSent entry has no German wording of its own: title and content both arrive as parameters.
 * The userSent entry takes content alone and derives its title from it through the trunc tag with
 * a limit of 20, so a player's mail needs no separate title parameter. The auctionSold text has no
 * parameters, so it names neither the item nor the amount.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Tägliche Arena-Belohnung – Platz {rank}'),
    content: createTemplate(
      'In der heutigen Arena-Rangliste hast du Platz {rank} erreicht. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Arena-Saisonbelohnung – Platz {rank}'),
    content: createTemplate(
      'In der Arena-Rangliste der letzten Saison hast du Platz {rank} erreicht. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Gegenstand versteigert'),
    content: createTemplate('Dein Angebot wurde verkauft. Hole deinen Erlös nach Steuern ab.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Starter-Paket'),
    content: createTemplate(
      'Willkommen in Quarnveil! Der Weg vor dir ist weit, darum haben wir dir ein paar Dinge eingepackt. Hole dein Starter-Paket ab, und möge die Morgendämmerung deinen Weg erhellen.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Tägliche Team-Arena-Belohnung - Rang {rank}'),
    content: createTemplate(
      'In der heutigen Rangliste der Team-Arena hast du Rang {rank} erreicht. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Team-Arena-Saisonbelohnung - Rang {rank}'),
    content: createTemplate(
      'In der Team-Arena-Rangliste der letzten Saison hast du Rang {rank} erreicht. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Schatz-Lord-Schlächter-Belohnung'),
    content: createTemplate(
      'Du hast einen Boss besiegt, den ein Freund entdeckt hat. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Schatz-Lord-Entdecker-Belohnung'),
    content: createTemplate('Der Boss, den du entdeckt hast, wurde besiegt. Hole deine Belohnungen ab.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Schatzpunkte-Belohnung – Platz {rank}'),
    content: createTemplate(
      'Nach einer Woche voller Mühe hast du in der Rangliste der Schatzpunkte Platz {rank} erreicht. Hole deine Belohnungen ab.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
