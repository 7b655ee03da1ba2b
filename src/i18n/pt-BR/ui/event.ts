import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Resgate todas as recompensas para obter a recompensa final',
  },
  checkIn: {
    day: 'Dia atual',
  },
  go: 'Ir',
  levelingFund: {
    expBonusTip:
      'Após ativar, você ganha 30% a mais de EXP de jogador enquanto estiver mais de 10 níveis abaixo do mais alto nas classificações de Campanha e Poder de Combate. O nível mais alto é atualizado periodicamente.',
    totalBasic: 'Total de recompensas básicas',
    totalExtra: 'Total de recompensas extras',
    totalRewards: 'Total de recompensas',
  },
  monthlyPass: {
    dailyGain: 'Recompensas diárias',
    gain: 'Recompensa imediata',
    helpTip: 'Cada compra estende as recompensas por 30 dias.',
    remainingDays: 'Dias restantes',
  },
  payDays: {
    days: 'Dias',
  },
  paySum: {
    amount: 'Total gasto',
  },
  remaining: 'Restante',
  sevenDayQuest: {
    nthDay: createTemplate('Dia {1}'),
  },
  social: {
    discord: 'Recompensa do Discord',
    discordTip: 'Entre no nosso servidor do Discord e resgate sua recompensa!',
    inviteCode: {
      invalid: 'Formato do código de convite inválido',
      max: createTemplate('O código de convite não pode exceder {1} caracteres'),
      min: createTemplate('O código de convite deve ter pelo menos {1} caracteres'),
      placeholder: 'Digite o código de convite',
    },
    link: 'Vincular',
    linked: 'Vinculado',
    linkTip:
      'Digite um código de convite e vincule para resgatar recompensas de nível (é preciso entrar com Apple ou Google; cada conta só pode participar uma vez).',
    referralEmpty: 'Ainda não há amigos convidados',
    referralList: 'Lista de convidados',
    rewardsRefereeTip: 'Suba de nível para desbloquear as recompensas de cada etapa',
    rewardsReferrerTip1:
      'Compartilhe o ID abaixo com seus amigos. Você pode convidar vários (eles precisam entrar com Apple ou Google; cada conta só pode participar uma vez).',
    rewardsReferrerTip2: 'Quando um amigo sobe de nível, você pode resgatar o baú da etapa correspondente.',
    type: {
      referee: 'Recompensa do convidado',
      referrer: 'Recompensa de indicação',
    },
  },
  timedExchange: {
    dialog: 'Troca por tempo limitado',
    dropTip: 'As recompensas offline da [feat:campaign] podem trazer itens de troca.',
    inactive: 'Este evento de troca não está ativo agora.',
    tips: 'Você pode guardar os itens e trocá-los na próxima rodada do evento',
  },
};
