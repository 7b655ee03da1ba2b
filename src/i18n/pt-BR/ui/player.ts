import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Toque no avatar para trocar',
  },
  crystal: {
    convert: 'Converter em diamantes',
    convertTips: 'Diamantes não podem voltar a ser cristais',
  },
  deleted: '[Excluído]',
  identifier: 'ID',
  leaderboardTips: 'A classificação mostra apenas jogadores ativos nos últimos 3 dias.',
  lineup: {
    tips: 'Toque em um herói para ver detalhes',
  },
  me: 'Eu',
  menu: {
    add: 'Adicionar amigo',
    block: 'Bloquear',
    chat: 'Conversar',
    mail: 'Correio',
    report: 'Denunciar',
    view: 'Ver',
  },
  name: {
    change: 'Mudar nome',
    create: {
      cardTitle: 'Criar personagem',
      submit: 'Criar',
    },
    invalid: 'Caracteres especiais não são permitidos. Um espaço no meio é permitido.',
    label: 'Nome do personagem',
    maxWidth: createTemplate('O nome do personagem não pode exceder {1} caracteres'),
    minWidth: createTemplate('O nome do personagem deve ter pelo menos {1} caracteres'),
    random: 'Aleatório',
  },
  status: {
    offline: 'Desconectado',
    online: 'Conectado',
  },
};
