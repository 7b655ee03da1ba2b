import type * as english from '@/i18n/en-US/cfg/mail';
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import { MailType } from '@/proto-enums';

export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Recompensa diária da arena - Rank {rank}'),
    content: createTemplate(
      'Na classificação da arena de hoje, você ficou em {rank}º lugar. Reivindique suas recompensas.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Recompensa de temporada da arena - Rank {rank}'),
    content: createTemplate(
      'Na classificação da temporada anterior da arena, você ficou em {rank}º lugar. Reivindique suas recompensas.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Leilão vendido'),
    content: createTemplate('Seu leilão foi vendido. Reivindique seus ganhos após impostos.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Pacote inicial'),
    content: createTemplate(
      'Bem-vindo ao meu jogo indie! Estou ansioso para ouvir qualquer feedback ou sugestão que você possa ter. Aceite este pacote inicial e aproveite sua jornada!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Recompensa diária da arena de equipe - Rank {rank}'),
    content: createTemplate(
      'Na classificação da arena de equipe de hoje, você ficou em {rank}º lugar. Reivindique suas recompensas.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Recompensa de temporada da arena de equipe - Rank {rank}'),
    content: createTemplate(
      'Na classificação da temporada anterior da arena de equipe, você ficou em {rank}º lugar. Reivindique suas recompensas.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Recompensa por derrotar o lorde do tesouro'),
    content: createTemplate(
      'Você derrotou um lorde do tesouro descoberto por um amigo. Reivindique suas recompensas.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Recompensa por descobrir o lorde do tesouro'),
    content: createTemplate(
      'O lorde do tesouro que você descobriu foi derrotado. Reivindique suas recompensas.',
    ),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Recompensa de pontos do tesouro - Rank {rank}'),
    content: createTemplate(
      'Após uma semana de esforço, você alcançou a posição {rank} na classificação de pontos do tesouro. Reivindique suas recompensas.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
