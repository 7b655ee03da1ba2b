import type * as english from '@/i18n/en-US/cfg/mail';
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import { MailType } from '@/proto-enums';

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
    title: createTemplate('Subasta vendida'),
    content: createTemplate('Tu subasta se vendió. Reclama tus ganancias después de impuestos.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Paquete de inicio'),
    content: createTemplate(
      '¡Bienvenido a mi juego independiente! Me encantaría escuchar tus comentarios o sugerencias. Acepta este paquete de inicio y disfruta tu aventura.',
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
    title: createTemplate('Recompensa por derrotar al lord del tesoro'),
    content: createTemplate(
      'Derrotaste a un lord del tesoro descubierto por un amigo. Reclama tus recompensas.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Recompensa por descubrir al lord del tesoro'),
    content: createTemplate('El lord del tesoro que descubriste fue derrotado. Reclama tus recompensas.'),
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
