import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Ricompensa Arena Giornaliera - Posizione {rank}'),
    content: createTemplate(
      "Nella classifica dell'arena di oggi ti sei piazzato in posizione {rank}. Riscatta le tue ricompense.",
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Ricompensa Stagione Arena - Posizione {rank}'),
    content: createTemplate(
      "Nella classifica della scorsa stagione dell'arena ti sei piazzato in posizione {rank}. Riscatta le tue ricompense.",
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate("Oggetto venduto all'asta"),
    content: createTemplate(
      'La tua asta si è conclusa con una vendita. Riscatta il ricavo al netto delle tasse.',
    ),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pacchetto Iniziale'),
    content: createTemplate(
      "Benvenuto a Quarnveil, avventuriero! La strada è lunga, così ti abbiamo preparato qualche scorta. Riscatta il tuo Pacchetto Iniziale, e che l'alba illumini il tuo cammino.",
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Ricompensa giornaliera Arena a squadre - Posizione {rank}'),
    content: createTemplate(
      "Nella classifica di oggi dell'arena a squadre ti sei piazzato in posizione {rank}. Riscatta le tue ricompense.",
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Ricompensa stagionale Arena a squadre - Posizione {rank}'),
    content: createTemplate(
      "Nella classifica della scorsa stagione dell'arena a squadre ti sei piazzato in posizione {rank}. Riscatta le tue ricompense.",
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Ricompensa per aver sconfitto il signore dei tesori'),
    content: createTemplate('Hai sconfitto un boss scoperto da un amico. Riscatta le tue ricompense.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Ricompensa per aver scoperto il signore dei tesori'),
    content: createTemplate('Il boss che hai scoperto è stato sconfitto. Riscatta le tue ricompense.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Ricompensa Punti Tesoro - Posizione {rank}'),
    content: createTemplate(
      'Dopo una settimana di fatiche hai raggiunto la posizione {rank} nella classifica dei punti tesoro. Riscatta le tue ricompense.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
