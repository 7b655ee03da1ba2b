/*
 * Defines the Spanish title and content of each mail type as a pair of templates, keyed by
 * MailType members. Values such as a rank or a message body come in through named placeholders
 * when a mail is rendered. MailType is a regular import because its members are evaluated as
 * object keys, whereas the English module only lends its type.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * The ranking mails use {rank} in both title and content, so the sender has to supply it for
 * either part. In adminSent both parts come entirely from parameters, and it is the one entry
 * built with createMarkupTemplate; keep that difference in mind when copying an entry. userSent
 * has no title parameter: its title is derived from the message through [trunc:{content}:20], so
 * content alone feeds both parts. Other entries, such as auctionSold and starterReward, are fixed
 * text without parameters.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Recompensa diaria de arena - Puesto {rank}'),
    content: createTemplate(
      'En la clasificación diaria de la arena, quedaste en el puesto {rank}. Reclama tus recompensas.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Recompensa de temporada de arena - Puesto {rank}'),
    content: createTemplate(
      'En la clasificación de la temporada anterior de la arena, quedaste en el puesto {rank}. Reclama tus recompensas.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Venta en subasta'),
    content: createTemplate('Tu objeto se vendió en la subasta. Reclama tus ganancias, ya sin la comisión.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Paquete de inicio'),
    content: createTemplate(
      '¡Te damos la bienvenida a Quarnveil! El camino es largo, así que te preparamos algunas cosas. Reclama tu Paquete de inicio, y que el alba ilumine tu camino.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Recompensa diaria de arena de equipo - Puesto {rank}'),
    content: createTemplate(
      'En la clasificación de la arena de equipo de hoy, quedaste en el puesto {rank}. Reclama tus recompensas.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Recompensa de temporada de arena de equipo - Puesto {rank}'),
    content: createTemplate(
      'En la clasificación de la temporada anterior de la arena de equipo, quedaste en el puesto {rank}. Reclama tus recompensas.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Recompensa por derrotar al Señor del Tesoro'),
    content: createTemplate(
      'Derrotaste a un Señor del Tesoro descubierto por un amigo. Reclama tus recompensas.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Recompensa por descubrir al Señor del Tesoro'),
    content: createTemplate('El Señor del Tesoro que descubriste fue derrotado. Reclama tus recompensas.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Recompensa de puntos del tesoro - Puesto {rank}'),
    content: createTemplate(
      'Tras una semana de esfuerzo, alcanzaste el puesto {rank} en la clasificación de puntos del tesoro. Reclama tus recompensas.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
