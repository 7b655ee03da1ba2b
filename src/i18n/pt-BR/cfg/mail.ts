/*
 * Defines the title and body of each kind of mail in Brazilian Portuguese, keyed by mail type. The
 * enum is imported as a value because its members are the computed keys, whereas the English
 * import is a type only. Templates are built when the module loads, and the values are filled in
 * later by name. Administrator mail goes through the markup variant of the template helper; the
 * other kinds use the ordinary one.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Ranking mails need rank, which for 3 gives "Rank 3" in the arena title and "3º lugar" in its
 * body. The sold item, starter pack and treasure lord kill or discovery mails take no values.
 * Administrator mail needs both title and content, while player mail needs content alone: its
 * title wraps the same content in a trunc token with 20 as the argument. Moving player mail to the
 * markup helper, or administrator mail off it, would change how their text is handled.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Recompensa diária da arena - Rank {rank}'),
    content: createTemplate(
      'Na classificação da arena de hoje, você ficou em {rank}º lugar. Resgate suas recompensas.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Recompensa de temporada da arena - Rank {rank}'),
    content: createTemplate(
      'Na classificação da temporada anterior da arena, você ficou em {rank}º lugar. Resgate suas recompensas.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Item vendido no leilão'),
    content: createTemplate('Seu item foi vendido no leilão. Resgate seus ganhos, já sem a taxa.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pacote inicial'),
    content: createTemplate(
      'Boas-vindas a Quarnveil! O caminho é longo, então preparamos algumas coisas para você. Resgate o seu Pacote inicial, e que o alvorecer ilumine o seu caminho.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Recompensa diária da arena de equipe - Rank {rank}'),
    content: createTemplate(
      'Na classificação da arena de equipe de hoje, você ficou em {rank}º lugar. Resgate suas recompensas.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Recompensa de temporada da arena de equipe - Rank {rank}'),
    content: createTemplate(
      'Na classificação da temporada anterior da arena de equipe, você ficou em {rank}º lugar. Resgate suas recompensas.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Recompensa por derrotar o lorde do tesouro'),
    content: createTemplate(
      'Você derrotou um lorde do tesouro descoberto por um amigo. Resgate suas recompensas.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Recompensa por descobrir o lorde do tesouro'),
    content: createTemplate('O lorde do tesouro que você descobriu foi derrotado. Resgate suas recompensas.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Recompensa de pontos do tesouro - Rank {rank}'),
    content: createTemplate(
      'Após uma semana de esforço, você alcançou a posição {rank} na classificação de pontos do tesouro. Resgate suas recompensas.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
